import { area, clip, picture, round, type Picture } from './svg';

type Point = readonly [x: number, y: number];

/*
 * The outline of one half, from the neck down the outside of the arm, up its inside and down the leg; x counts from the
 * middle of the body. To change a build, move points.
 */
// prettier-ignore
const builds: Record<'man' | 'woman', readonly Point[]> = {
  man: [[13, 50], [13, 84], [32, 98], [57, 105], [75, 122], [83, 152], [89, 188], [96, 224], [105, 254], [112, 296], [120, 316], [121, 340], [116, 362], [107, 366], [101, 354], [98, 340], [93, 348], [87, 345], [89, 328], [94, 312], [94, 298], [80, 258], [71, 226], [62, 188], [56, 158], [52, 196], [47, 232], [49, 272], [53, 312], [50, 364], [39, 416], [42, 456], [29, 540], [34, 566], [37, 582], [22, 587], [14, 574], [15, 540], [17, 460], [13, 416], [10, 370], [0, 330]],
  woman: [[11, 50], [11, 86], [26, 100], [48, 107], [63, 122], [70, 152], [77, 188], [86, 224], [96, 256], [106, 298], [115, 318], [117, 340], [112, 361], [104, 365], [99, 354], [96, 340], [91, 347], [85, 344], [86, 328], [91, 313], [90, 300], [73, 262], [63, 228], [53, 190], [47, 158], [45, 190], [36, 226], [46, 264], [56, 304], [52, 364], [37, 418], [39, 456], [25, 540], [30, 566], [33, 582], [19, 587], [12, 574], [13, 540], [14, 460], [11, 418], [8, 372], [0, 336]],
};

const MIDDLE = 46;

/** A closed line that bends smoothly through all points. */
function smooth(points: readonly Point[]): string {
  const at = (i: number) => points[(i + points.length) % points.length] as Point;
  const curves = points.map((from, i) => {
    const [before, to, after] = [at(i - 1), at(i + 1), at(i + 2)];
    const first = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6].map(round);
    const second = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6].map(round);
    return `C${first.join(' ')} ${second.join(' ')} ${to.join(' ')}`;
  });
  return `M${at(0).join(' ')}${curves.join('')}Z`;
}

const [light, shade, cloth, hair] = ['#DCE9F2', '#C9DCE9', '#8FB4CF', '#6E9ABB'];

const clothes = {
  man: area('M-20 262Q46 272 112 262V346Q80 352 50 346L46 332L42 346Q12 352 -20 346Z', cloth),
  woman:
    area('M-10 284Q46 296 102 284V326Q70 322 46 340Q22 322 -10 326Z', cloth) +
    area('M16 96L24 128Q46 146 68 128L76 96H84L92 190Q46 200 0 190L8 96Z', cloth),
};
const hairs = {
  man: { behind: '', front: 'M20 38C16 12 28 2 46 2S76 12 72 38C70 26 64 22 56 22Q40 24 30 20Q22 26 20 38Z' },
  woman: {
    behind: area('M12 44C10 8 26 2 46 2S82 8 80 44C80 66 84 80 80 92C68 100 24 100 12 92C8 80 12 66 12 44Z', hair),
    front: 'M20 44C16 12 28 2 46 2S76 12 72 44C70 30 60 26 50 16Q38 30 20 44Z',
  },
};

/**
 * A standing body from the front, 200 by 600. The left side of the screen cuts it. The points of the key report lie on
 * it: head 46, 38; throat 46, 127; heart 53, 175; liver 38, 197; belly 53, 223; kidney 29, 253; hand 155, 341; shin 72, 487.
 */
export function standingBody(who: 'man' | 'woman'): Picture {
  const half = builds[who];
  const outline = smooth([
    ...half.map(([x, y]): Point => [MIDDLE + x, y]),
    ...half
      .slice(0, -1)
      .reverse()
      .map(([x, y]): Point => [MIDDLE - x, y]),
  ]);
  return picture(
    200,
    600,
    hairs[who].behind,
    area(outline, light),
    clip('body', area(outline, '#000'), area('M46 60H200V600H46Z', shade, 'opacity=".55"'), clothes[who]),
    area('M46 8C66 8 72 22 71 40C70 60 58 76 46 76S22 60 21 40C20 22 26 8 46 8Z', light),
    area('M46 8C66 8 72 22 71 40C70 60 58 76 46 76Z', shade, 'opacity=".55"'),
    area(hairs[who].front, hair),
  );
}
