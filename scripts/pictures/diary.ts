/*
 * Builds the record of diary signs, from names to pictures of 44 by 44, with the 32 by 32 face for
 * no mood as the one exception. Small builders do the work: `sign` makes the picture, `thing`
 * fills it with one drawing of the collection, `marked` cuts a gap and sets a mark in it, and
 * `back`, `front` and `arm` draw a part of the body and lay the spots over it. Drawings pass
 * between them as strings of SVG, so the order of the arguments is the order of painting. The
 * faces come ready from `faces`, and some get a mark here.
 */
import { icons as healthicons } from '@iconify-json/healthicons';
import { paint } from './colours';
import { faces, noMood, pain } from './faces';
import { area, circle, clip, ellipse, group, picture, rect, stroke, type Picture } from './svg';
import { centre, type How } from './things';

/*
 * The signs of the diary, 44 by 44. How somebody feels shows in a face, where it hurts on a body; everything else is one
 * coloured thing, and a mark at its lower right says what is wrong with it.
 */

const { coral, sky, mid, navy, slate, white, dark } = paint;
/**
 * The spots of `pain` carry the same value as a literal of their own in `faces.ts`, so a new red
 * has to be set there too.
 */
const red = '#E34951';
/**
 * Used for the figures drawn here and, through `flesh`, for the collection's hands, feet, nose and
 * ear, so both kinds change together.
 */
const [skin, skinShade] = ['#F3C3A6', '#DE9F80'];

/** The collection's hands and feet in the skin of our figures. */
const flesh = { swap: { '#eebfaa': skin, '#d6a089': skinShade } };

const sign = (...body: string[]): Picture => picture(44, 44, ...body);
/**
 * 40 wide around 22, 22, the same measure as the faces, so things and faces look equally large
 * side by side.
 */
const thing = (name: string, how?: How): string => centre(name, 22, 22, 40, how);

/** The mark lies in a gap, so that it reads on every ground. */
const marked = (body: string, mark: string): Picture =>
  sign(
    `<mask id="gap">${rect(0, 0, 44, 44, '#fff')}${circle(33.5, 33.5, 11, '#000')}</mask>`,
    `<g mask="url(#gap)">${group('translate(-1 -1) scale(.95)', body)}</g>`,
    mark,
  );
/**
 * The middle must stay that of the circle cut out in `marked`. That circle is 22 across and the
 * mark 18, which leaves a gap of 2 all round. The mask sits outside the scaled group, so the gap
 * keeps its place while the body shrinks.
 */
const mark = (name: string, how?: How) => centre(name, 33.5, 33.5, 18, how);
/**
 * Kept apart from `bolt` because the headache sets the same red bolt twice at its own size, once
 * flipped.
 */
const redBolt = { swap: { '#ff822d': red } };
const bolt = mark('high-voltage', redBolt);
const drops = mark('sweat-droplets');
const lock = mark('locked');
const barred = mark('prohibited');

/** A filled drawing of Health Icons in two tones. */
function organ(name: string): string {
  // An unknown name gives an empty drawing and no error; the sign would then show its mark alone.
  const body = healthicons.icons[name]?.body ?? '';
  // With 'nonzero' the holes of a shape are filled, with 'evenodd' they stay open. For the second
  // layer the rule is replaced by itself, so only the colour changes.
  const layer = (rule: string, fill: string) =>
    body.replace(/currentColor/g, fill).replace(/(fill|clip)-rule="evenodd"/g, `$1-rule="${rule}"`);
  // The pale full shape must come first: it shows through the openings of the darker one above it.
  // Health Icons are drawn on 48 units, and 48 × .9167 is 44.
  return group('scale(.9167)', layer('nonzero', '#F6BDB8'), layer('evenodd', '#DB6A6D'));
}
/**
 * The replacement closes the attribute early: `fill="currentColor"` becomes a fill, a stroke and a
 * stroke width, whose last quote is the one already in the icon. It works only where
 * `currentColor` stands alone between double quotes.
 */
const bowel = group(
  'scale(.9167)',
  (healthicons.icons.intestine?.body ?? '').replace(/currentColor/g, '#EE9A97" stroke="#DB6A6D" stroke-width="1.6'),
);

/**
 * The bare skin under both `back` and `front`. The clothes there repeat its edges, such as 12 and
 * 32 for the sides, so points moved here must be moved in them as well.
 */
const trunk = area(
  'M18.600 14h6.800c.6 2.800 2.600 3.600 6 4.400 4 1 5.400 3 5.900 6.800L39.400 42H33.600L32 30V44H12V30L10.400 42H4.600L6.700 25.200c.5-3.800 1.900-5.800 5.900-6.800 3.400-.8 5.400-1.600 6-4.400z',
  skin,
);
/** Somebody from behind, from the head to the hips. */
const back = (...spots: string[]): Picture =>
  sign(
    trunk,
    area('M12 38.500H32V44H12Z', mid),
    stroke('M22 20V35M16.500 23.500q2.500 1 3 4M27.500 23.500q-2.500 1-3 4M12 29V38M32 29V38', skinShade, 1.1),
    area(
      'M15.600 8.500C15.600 4 18 1.500 22 1.500S28.400 4 28.400 8.500 25.800 15 22 15 15.600 13 15.600 8.500Z',
      dark,
    ),
    ...spots,
  );
/**
 * Somebody facing us, so a spot right of the middle, like the chest pain at x 26, lies on the
 * body's own left. The marks come last, or the shirt would cover them.
 */
const front = (...marks: string[]): Picture =>
  sign(
    trunk,
    area(
      'M16.600 17.600Q22 22.500 27.400 17.600L31.400 18.400C35.400 19.400 36.800 21.400 37.300 25.200L38.200 32H32.300L32 30V44H12V30L11.700 32H5.800L6.700 25.200C7.200 21.400 8.600 19.400 12.600 18.400Z',
      sky,
    ),
    stroke('M12 29V38M32 29V38', mid, 1.1),
    circle(22, 8.6, 6.2, skin),
    area(
      'M15.400 9C14.500 3.500 18 1.500 22 1.500S29.500 3.500 28.600 9C27.500 6.500 25 6 22 6S16.500 6.500 15.400 9Z',
      dark,
    ),
    ...marks,
  );

/**
 * The figure is clipped to a rounded frame from x 7 to 37, and the belly, 15 to each side of 22,
 * just fills it. The arrows lie outside that frame and so must stay outside `clip`. The shirt's
 * hem is painted after the belly to cover its top.
 */
const belly: Picture = sign(
  clip(
    'frame',
    rect(7, 1, 30, 42, '#000', 7),
    rect(7, 0, 30, 20, sky),
    area('M8 34H36V44H24L22 40L20 44H8Z', navy),
    ellipse(22, 25, 15, 14, skin),
    area('M31 13.700A15 14 0 0 1 12 35.500A17 16 0 0 0 31 13.700Z', skinShade, 'opacity=".55"'),
    area('M7 0H37V17Q22 9 7 17Z', sky),
    stroke('M6 17Q22 9 38 17', mid, 1.4),
    stroke('M22 26.500v2.200', skinShade, 2),
  ),
  stroke('M5 25H1.300M3.400 22.500L.9 25L3.400 27.500M39 25H42.700M40.600 22.500L43.100 25L40.600 27.500', red, 1.8),
);

/** A raised forearm with its hand, seen from behind. */
const arm = (...marks: string[]): Picture =>
  sign(
    area('M11 44C10 34 12 27 14 20H30C32 27 34 34 33 44Z', skin),
    area('M24 20H30C32 27 34 34 33 44H27C28 34 27 27 24 20Z', skinShade, 'opacity=".5"'),
    rect(13.5, 9, 17, 15, skin, 6),
    stroke('M16 11V5.500M20.300 10V3M24.600 10V3.300M28.600 11.500V6.500', skin, 4.1),
    stroke('M14 19L8.500 13.500', skin, 4.6),
    stroke('M18.200 9V12M22.500 8V12M26.700 9V12', skinShade, 1),
    ...marks,
  );

/**
 * A string and not a picture, since `marked` wraps it. The lids' control points at y 0 and 44
 * bring the curves only to 11 and 33, and the iris, from 12.3 to 30.7, fits between them.
 */
const eye =
  area(
    'M1.500 22Q22 0 42.500 22Q22 44 1.500 22Z',
    white,
    `stroke="${slate}" stroke-width="1.800" stroke-linejoin="round"`,
  ) +
  stroke('M5 22L10 20.500L12 22.500M7 19L11 17M39 22L34 20.500L32 23', red, 1.2) +
  circle(22, 21.5, 9.2, '#8A5A44') +
  circle(22, 21.5, 4.8, dark) +
  circle(25, 18.5, 2.1, white);

/** Three fingers of the other hand, from the right. */
const scratchingHand =
  rect(33.5, 23.5, 10.5, 18.5, skinShade, 5) +
  stroke('M38 27.500L25.500 25.500M38 32.700L26 31.500M38 38L27.500 37.500', skinShade, 6.4) +
  rect(34.5, 24.4, 8.6, 16.7, '#F8D3BA', 4.2) +
  stroke('M38 27.500L25.500 25.500M38 32.700L26 31.500M38 38L27.500 37.500', '#F8D3BA', 4.6);

/**
 * `faces` must be spread first: Headache, Hiccups, Insomnia and Dreamful are set again below and
 * replace the plain faces with marked ones built from the same bodies.
 */
export const diarySigns: Record<string, Picture> = {
  ...faces,
  RegularHours: sign(thing('alarm-clock')),
  HealthyDiet: sign(thing('green-salad')),
  Defecation: sign(thing('toilet')),
  Exercise: sign(group('rotate(-38 22 22)', centre('dumbbell', 22, 22, 44))),
  DrinkWater: sign(thing('water')),
  Headache: sign(
    group('translate(3.5 7) scale(.84)', faces.Headache.body),
    centre('high-voltage', 7, 8.5, 15, redBolt),
    centre('high-voltage', 37, 8.5, 15, { ...redBolt, flip: true }),
  ),
  NasalCongestion: marked(thing('nose-medium-light', flesh), barred),
  RunnyNose: marked(thing('nose-medium-light', flesh), mark('droplet')),
  ToothpPain: marked(thing('tooth'), bolt),
  EyeDiscomfort: marked(eye, bolt),
  Tinnitus: sign(
    centre('ear-medium-light', 14.5, 22, 38, flesh),
    stroke('M30 17Q33.500 22 30 27M34.500 12.500Q41 22 34.500 31.500', red, 2.6),
  ),
  NeckPain: back(pain(22, 16)),
  ShoulderPain: back(pain(32.5, 21)),
  UpperBackPain: back(pain(22, 24)),
  LowerBackPain: back(pain(22, 35)),
  WaistPain: back(pain(29.5, 34)),
  Backache: back(...[19, 25, 31, 37].map((y) => pain(22, y, 1.9))),
  BodyAches: back(pain(22, 17, 2.2), pain(34, 24, 2.2), pain(10, 27, 2.2), pain(22, 35, 2.2)),
  ChestTightness: front(
    stroke('M12.500 27H18M15.500 24L18.500 27L15.500 30M31.500 27H26M28.500 24L25.500 27L28.500 30', red, 2.2),
  ),
  ChestPain: front(pain(26, 27)),
  Cramp: sign(thing('leg-medium-light', flesh), pain(27, 27)),
  Edema: marked(thing('foot-medium-light', flesh), mark('droplet')),
  Palpitation: sign(thing('beating-heart')),
  ColdHandFeet: marked(thing('hand-with-fingers-splayed-medium-light', flesh), mark('snowflake')),
  Dysmenorrhea: marked(organ('female-reproductive-system'), bolt),
  Hiccups: marked(faces.Hiccups.body, centre('up', 33.5, 33.5, 15)),
  StomachAcid: marked(organ('stomach'), mark('fire')),
  Flatulence: belly,
  AbdominalPain: marked(bowel, bolt),
  Diarrhea: marked(bowel, drops),
  Constipation: marked(bowel, lock),
  Fart: sign(thing('dashing-away', { swap: { '#bebebe': '#A9B884', '#dadada': '#C6D2A4', '#e6e6e6': '#DCE5C2' } })),
  PoorAppetite: marked(thing('fork-and-knife-with-plate'), barred),
  Itch: arm(stroke('M15 27L19.500 24M14.500 32L20 28.500M16 37L21 33.500', red, 2), scratchingHand),
  Rash: arm(
    ...(
      [
        [17, 26, 1.9],
        [23, 24, 1.5],
        [27.5, 28.5, 2],
        [21, 31, 2.2],
        [15.5, 34, 1.6],
        [27, 36, 2.2],
        [21, 39, 1.8],
      ] as const
    ).map(([x, y, r]) => circle(x, y, r, coral)),
  ),
  Blister: arm(
    circle(22, 31, 8, coral, 'opacity=".4"'),
    circle(22, 31, 5.5, '#FFF3EC'),
    stroke('M19 30a3.400 3.400 0 0 1 2.600-2.400', white, 1.6),
  ),
  UrinationDifficult: marked(organ('bladder'), lock),
  FrequentUrination: marked(organ('bladder'), drops),
  Hematuria: marked(organ('bladder'), mark('drop-of-blood')),
  Insomnia: marked(faces.Insomnia.body, mark('crescent-moon')),
  Dreamful: marked(faces.Dreamful.body, mark('star')),
  Burnout: sign(thing('low-battery')),
  ic_mood_nomood: noMood,
};
