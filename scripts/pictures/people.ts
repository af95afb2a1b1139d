/*
 * Draws busts of people as strings of SVG, put together once when the module loads. A description
 * of looks goes through `bust`, which picks the hair, has `face` draw the features and joins the
 * parts in painting order: hair behind, clothes, neck, head, then what is worn or held in front.
 * Later shapes cover earlier ones, so the order of the strings alone decides what lies before
 * what. The finished drawings wait in one table, from which `person` takes one by name, scales it,
 * mirrors it if asked and sets it in place.
 */
import { paint } from './colours';
import { heart } from './ownThings';
import { area, circle, ellipse, group, rect, round, stroke } from './svg';

/*
 * Heads and shoulders, 120 wide and 150 high, which the lower edge of a picture cuts. The face lies around 60, 54.
 */

const { coral, coralDark, coralLight, rose, yellow, amber, leaf, leafDark, mint, navy, blue, mid } = paint;
const { sky, ice, violet, paper, steel, slate, dark, white } = paint;
const whiteShade = '#CFDCE7';

/**
 * The first colour fills the skin, the second shades ears, nose and neck. `as const` makes each a
 * fixed pair, so taking it apart gives two strings.
 */
const skins = { light: ['#F8D3BA', '#EBB597'], warm: ['#F1C4A2', '#DDA380'] } as const;
type Skin = (typeof skins)[keyof typeof skins];

/** What lies behind the head, and what frames the face. */
type Hair = (fill: string) => { behind?: string; front: string };

/**
 * `front` is painted over the face and `behind` before the clothes, so a style that shows nothing
 * at the back leaves the second out. `satisfies` checks the shapes yet keeps the names, which
 * `Looks` uses as the permitted hairstyles.
 */
const hairs = {
  bob: (fill) => ({
    behind: area(
      'M33 50C30 24 42 11 60 11S90 24 87 50C87 66 93 74 88 85C81 92 73 89 70 84H50C47 89 39 92 32 85C27 74 33 66 33 50Z',
      fill,
    ),
    front: area('M36 55C34 34 44 20 60 20S86 34 84 55C81 46 77 39 69 33C60 42 47 46 41 44C38 47 37 50 36 55Z', fill),
  }),
  // The knot's middle at y 10 and its radius of 11 put its top at -1; `bust` moves the hair down
  // by 5, which brings it to 4, inside the drawing.
  bun: (fill) => ({
    behind: circle(60, 10, 11, fill),
    front: area('M36 54C32 32 43 16 60 16S88 32 84 54C83 44 77 36 61 31C44 35 37 44 36 54Z', fill),
  }),
  long: (fill) => ({
    behind: area('M33 50C30 24 42 11 60 11S90 24 87 50C87 78 96 92 92 112H28C24 92 33 78 33 50Z', fill),
    front: area('M36 56C33 34 43 19 60 19S87 34 84 56C81 44 76 37 61 28C50 34 40 42 36 56Z', fill),
  }),
  short: (fill) => ({
    front: area(
      'M37 52C30 34 38 22 47 20C58 8 88 14 84 36Q86 44 83 52Q82 44 79 40C77 36 75 34 74 31C64 36 52 35 45 32C42 38 41 42 40 44Q38 47 37 52Z',
      fill,
    ),
  }),
  parted: (fill) => ({
    front: area(
      'M37 53C32 30 42 15 61 15S88 30 83 53C82 45 80 41 78 37C66 38 55 34 50 27C48 35 43 39 41 42C39 45 38 48 37 53Z',
      fill,
    ),
  }),
} satisfies Record<string, Hair>;

/**
 * Only the hairstyle is required. The defaults for skin and hair colour stand in both `face` and
 * `bust`, so change them together.
 */
interface Looks {
  skin?: Skin;
  hair: keyof typeof hairs;
  /**
   * Colours the brows as well as the hair.
   */
  hairColour?: string;
  /** The mouth, and whether the eyes look down. */
  mood?: 'smile' | 'laugh' | 'down';
  hasGlasses?: boolean;
  /**
   * A finished drawing in the coordinates of the head, not a name; it moves down with the head.
   */
  hat?: string;
}

/**
 * The mood is read twice: `down` swaps the open eyes for lowered lids and keeps the smile, `laugh`
 * swaps the mouth and keeps the eyes open.
 */
function face({ skin = skins.light, hairColour = dark, mood = 'smile', hasGlasses = false }: Looks): string {
  const [, shade] = skin;
  const eyes =
    mood === 'down'
      ? stroke('M46 57q5 4 10 0M64 57q5 4 10 0', dark, 2.2)
      : ellipse(51, 56, 2.5, 3.1, dark) + ellipse(69, 56, 2.5, 3.1, dark);
  // The white teeth must follow the dark mouth, which would cover them otherwise.
  const mouth =
    mood === 'laugh'
      ? area('M51 68.500Q60 71 69 68.500Q68 78 60 78T51 68.500Z', '#A8454A') +
        area('M52.500 69Q60 71 67.500 69L67 72Q60 73.500 53 72Z', white)
      : stroke('M53 70q7 5.500 14 0', '#B4545A', 2.4);
  // The glasses come last to lie over the eyes and share their middles, 51 and 69. With a radius
  // of 7.6 the rims end at 58.6 and 61.4, where the bridge from 58.5 to 61.5 joins them.
  return (
    stroke('M46 48q4.500-3 9-.8M65 47.200q4.500-2.200 9 .8', hairColour, 1.9) +
    eyes +
    stroke('M60 58.500q2.600 4.500-1 5.500', shade, 2) +
    circle(45.5, 65, 4.2, coral, 'opacity=".22"') +
    circle(74.5, 65, 4.2, coral, 'opacity=".22"') +
    mouth +
    (hasGlasses
      ? [51, 69].map((x) => circle(x, 56, 7.6, 'none', `stroke="${blue}" stroke-width="1.900"`)).join('') +
        stroke('M58.500 55q1.500-1.200 3 0M43.500 55L38.500 53M76.500 55L81.500 53', blue, 1.9)
      : '')
  );
}

/** The neck is part of the clothes, which lie over the hair behind and under the chin. */
function bust(looks: Looks, clothes: string, ...over: string[]): string {
  const { skin = skins.light, hair, hairColour = dark, hat = '' } = looks;
  const [fill, shade] = skin;
  // The type is written out because some styles have no `behind`: it makes the key optional for
  // all of them, and the empty default then draws nothing.
  const { behind = '', front }: ReturnType<Hair> = hairs[hair](hairColour);
  // From back to front: the ears lie under the edge of the head, the features on the skin, the
  // hair over the forehead and the hat over the hair.
  const head = [
    ellipse(37.5, 57, 4.5, 6, shade),
    ellipse(82.5, 57, 4.5, 6, shade),
    area(
      'M37.500 48C37.500 28 47 23 60 23S82.500 28 82.500 48V58C82.500 74 72 83.500 60 83.500S37.500 74 37.500 58Z',
      fill,
    ),
    face(looks),
    front,
    hat,
  ];
  // Both layers of hair move down by the same 5, or they would come apart. The neck stays with the
  // clothes, and its shadow precedes the head so that the chin covers the shadow's upper edge.
  return [
    group('translate(0 5)', behind),
    clothes,
    rect(51, 76, 18, 26, fill, 8),
    area('M51 84Q60 95 69 84V90Q60 100 51 90Z', shade),
    group('translate(0 5)', ...head),
    ...over,
  ].join('');
}

const shoulders = 'M12 150C12 122 20 109 43 102L51 98Q60 106 69 98L77 102C100 109 108 122 108 150Z';
/**
 * The shade repeats the right edge of the shoulders from 77, 102 to 108, 150, so both paths must
 * change together.
 */
const torso = (fill: string, shade: string) =>
  area(shoulders, fill) + area('M77 102C100 109 108 122 108 150H92C92 126 88 112 77 102Z', shade);

/** A hand with four fingers up and the thumb aside, its wrist at 0, 0. */
const openHand = (x: number, y: number, turn: number, [fill]: Skin) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    stroke('M-4.500-12V-19M0-12V-21M4.500-12V-19.500M8.500-9L10-15', fill, 4),
    stroke('M-5-5L-10.500-10', fill, 4),
    rect(-6.8, -14, 14, 15, fill, 6),
  );

const stethoscope =
  stroke('M45 101C40 116 43 127 49 131M75 101C80 112 79 118 77 125', navy, 3) +
  circle(77, 128, 5.5, slate) +
  circle(77, 128, 2.6, white) +
  stroke('M49 131q-5 2-5 8M49 131q5 2 5 8', navy, 2.4);

/**
 * The shirt precedes the lapels, which cover its slanting sides and meet at 60, 133, just above
 * its tip at 134.
 */
const coat = (shirt: string) =>
  torso(white, whiteShade) +
  area('M47 99L60 134L73 99L69 97H51Z', shirt) +
  area('M47 99.500L39 107L58 146L60 133Z', '#E9F0F5') +
  area('M73 99.500L81 107L62 146L60 133Z', '#D3DFE9') +
  stroke('M60 136V150', steel, 1.8) +
  rect(82, 133, 14, 2.6, steel, 1.3);

const sweater = (fill: string, shade: string) => torso(fill, shade) + stroke('M49 99.500Q60 110 71 99.500', shade, 4);

/**
 * The top reaches to about y -2; the shift of the head by 5 brings it back inside the drawing. The
 * band comes last and hides where the puffed top meets the straight part.
 */
const chefHat =
  area('M38 36H82V21Q60 15 38 21Z', white) +
  area('M38 24C26 22 26 6 40 7C44-4 58-4 61 1C68-5 80-2 81 7C94 6 94 22 82 24Q60 18 38 24Z', paper) +
  stroke('M50 14V20M60 12V19M70 14V20', steel, 2) +
  area('M38 29Q60 24 82 29V36Q60 31 38 36Z', '#DFE8F0');

const cookJacket =
  torso(white, whiteShade) +
  stroke('M60 106Q66 120 64 150', steel, 1.8) +
  [118, 131, 144].map((y) => circle(53, y, 2.4, slate) + circle(74, y, 2.4, slate)).join('');
const kerchief = (fill: string, shade: string) =>
  area('M46 97Q60 109 74 97L77 103Q60 117 43 103Z', fill) +
  area('M58 107L49 121L59 118L66 122L63 107Z', shade) +
  circle(60, 108, 4, fill);

/** An arm bent in front of the body, with its hand. */
const heldArm = (d: string, sleeve: string, handX: number, handY: number, [skin]: Skin) =>
  stroke(d, sleeve, 17) + ellipse(handX, handY, 8, 6.5, skin);

/**
 * Drawn around 0, 0, then turned and moved as one. The head follows the wrap to lie on it, and its
 * skin is a colour of its own that does not depend on who holds the baby.
 */
const baby = (wrap: string, shade: string) =>
  group(
    'translate(58 131) rotate(-14)',
    area('M-34 0C-34-20-14-22 6-18C30-14 40-4 40 6C40 18 20 22 0 21C-24 20-34 14-34 0Z', wrap),
    area('M-8-19C10-18 40-10 40 6C40 18 20 22 0 21C16 12 10-8-8-19Z', shade),
    circle(-17, -3, 13.5, '#FBDDC8'),
    area('M-25-12Q-17-20-9-13Q-15-14-18-10Q-21-13-25-12Z', dark),
    stroke('M-24-2q2.500 2 5 0M-15-2q2.500 2 5 0', dark, 1.6),
    stroke('M-19.500 4q2.500 2 5 0', '#B4545A', 1.6),
    circle(-24.5, 2, 2.2, coral, 'opacity=".3"'),
    circle(-9.5, 2, 2.2, coral, 'opacity=".3"'),
  );

/** Held up in the left hand. */
const spoon = ([skin]: Skin) =>
  group(
    'translate(99 132) rotate(12)',
    rect(-2.5, -46, 5, 52, '#D9A066', 2.5),
    ellipse(0, -50, 8, 11, '#D9A066'),
    ellipse(0, -50, 5, 8, '#C2864C'),
  ) +
  stroke('M101 152V146', paper, 18) +
  ellipse(100, 133, 8.5, 7.5, skin);

const brown = '#5B4038';
const grey = '#A9B0BE';

/**
 * What follows the clothes is painted in the order given, so the baby comes before the arm that
 * holds it. Hands do not follow the looks: pass them the same skin, and give sleeves the colour of
 * the torso.
 */
export const people = {
  doctor: bust({ hair: 'bob', mood: 'laugh' }, coat(mid), stethoscope),
  seniorDoctor: bust({ hair: 'parted', hairColour: grey, hasGlasses: true, skin: skins.warm }, coat(leaf), stethoscope),
  youngDoctor: bust({ hair: 'short' }, coat(sky), stethoscope),
  nurse: bust(
    { hair: 'bun', hairColour: brown },
    torso(leaf, leafDark) +
      area('M47 99L60 122L73 99L69 97H51Z', mint) +
      rect(73, 126, 17, 13, '#4C9D86', 3) +
      rect(77, 120, 3, 12, white, 1.5),
    stroke('M24 140C12 130 8 120 9 112', leaf, 17),
    openHand(9, 105, -8, skins.light),
  ),
  cook: bust(
    { hair: 'bob', hairColour: brown, mood: 'laugh', hat: chefHat },
    cookJacket,
    kerchief(coral, coralDark),
    spoon(skins.light),
  ),
  chef: bust(
    { hair: 'short', skin: skins.warm, hat: chefHat },
    cookJacket,
    kerchief(leaf, leafDark),
    spoon(skins.warm),
  ),
  mother: bust(
    { hair: 'long', hairColour: brown, mood: 'down' },
    sweater(yellow, amber),
    baby(ice, sky),
    heldArm('M103 126Q108 150 82 148', yellow, 74, 146, skins.light),
  ),
  father: bust(
    { hair: 'short', mood: 'down', skin: skins.warm },
    sweater(mid, blue),
    baby(rose, coralLight),
    heldArm('M103 126Q108 150 82 148', mid, 74, 146, skins.warm),
  ),
  grandmother: bust(
    { hair: 'bun', hairColour: grey, hasGlasses: true, mood: 'laugh' },
    sweater(violet, '#62669F'),
    heart(84, 128, 11, rose),
  ),
};

/** The person stands behind the lower edge: `y` is where the drawing ends. */
export function person(who: keyof typeof people, x: number, y: number, height: number, flip = false): string {
  const scale = round(height / 150);
  // The transforms work from right to left: the middle of the lower edge, 60, 150, first moves to
  // 0, 0, so scaling and mirroring leave it there, and then it goes to `x`, `y`. With a height of
  // 300 the scale is 2, and the point 60, 0 lands 300 above `y`.
  return group(`translate(${round(x)} ${y}) scale(${flip ? -scale : scale} ${scale}) translate(-60 -150)`, people[who]);
}
