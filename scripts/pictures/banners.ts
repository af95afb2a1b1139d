/*
 * Turns a table of article pages into finished pictures, two for each page, one for spring and one
 * for autumn. An entry of `pages` names the place and the things that stand in it, each as a name
 * with its numbers and, where needed, changes to its look. The light is not part of the entry: it
 * comes from `lights`, found by the first character of the page's key. `scene` then draws both
 * banners from the same place but with different light and things. All of this runs once, when the
 * module loads, and the result is the `banners` record.
 */
import { person } from './people';
import type { Light } from './places';
import { scene, type Things } from './scenes';
import type { Picture } from './svg';
import { wears } from './things';

/*
 * The heads of the article pages, in spring and summer and in autumn and winter. The deeper the page, the nearer the
 * view: a place, then some things, then the thing itself.
 */

const floats = { floats: true };
/** A tent, a house and balls in colours of their own. */
const yellowTent = { without: ['#ffb02e'], shade: 110, swap: { '#86d72f': '#F6C667', '#44911b': '#D99A45' } };
/**
 * Belongs to the autumn house on page 7_1. The spring house there leaves out the same '#00f397'
 * and is just as large, so the two swaps are what make the autumn one look like another house. A
 * change to `without` has to be made in both places, because the spring entry spells its own out.
 */
const blueRoof = { without: ['#00f397'], swap: { '#f8312f': '#5B8DC0', '#f3c07b': '#F2CB98' } };
/**
 * Shared by both handball players in the autumn banner of page 3_2, so that their balls and
 * shadows match. The man spreads it into a new object to add `flip`, which leaves this one as it
 * is for the woman.
 */
const orangeBall = { shade: 56, swap: { '#cdc4d6': '#F0A15E' } };

// prettier-ignore
const lights: Record<string, { spring: Light; autumn: Light }> = {
  1: { spring: ['#D3E9F5', '#EDF6FB', '#8FC2DE'], autumn: ['#E3E8F1', '#F7EFE2', '#A5AFCB'] },
  2: { spring: ['#FFF0CF', '#FFDD9A', '#F3B183'], autumn: ['#FBE3C8', '#F6C48E', '#C98257'] },
  3: { spring: ['#CFEBE6', '#FFE3A0', '#7CC3A9'], autumn: ['#FBEBD3', '#FFCE85', '#DB9A66'] },
  4: { spring: ['#CDE6F5', '#FFF3D1', '#CFA57F'], autumn: ['#F6DDD0', '#FFF0CF', '#A97458'] },
  5: { spring: ['#E1E4F6', '#F5F6FD', '#A9B6E0'], autumn: ['#EBE0EA', '#FFF3E6', '#B79CB8'] },
  6: { spring: ['#D5EEEE', '#F3FBFA', '#7FC3C6'], autumn: ['#F3E4D6', '#FFF7EC', '#8FB1AE'] },
  7: { spring: ['#FBE3DA', '#FFF6E6', '#EFA48F'], autumn: ['#F9E6CB', '#FFF3DC', '#C9795A'] },
};

/**
 * Taken from the fourth parameter of `scene`, as the index counts from 0, so a misspelt place in
 * `pages` fails the type check. A parameter added to `scene` before that one would make this the
 * wrong type, and the index must then move along with it.
 */
type Place = Parameters<typeof scene>[3];

// prettier-ignore
const pages: Record<string, [place: Place, spring: Things, autumn: Things]> = {
  1: ['table',
    [['calendar', 88, 160, 68], ['loudspeaker', 184, 162, 92], ['newspaper', 292, 161, 62]],
    [['newspaper', 186, 162, 96], ['bell', 284, 162, 68], ['blueMug', 92, 162, 72]]],
  '2_1': ['table',
    [['water', 316, 158, 66], ['avocado', 92, 160, 64], ['green-salad', 188, 162, 98], ['tomato', 262, 164, 50], ['lemon', 134, 168, 32]],
    [['teapot', 86, 161, 70], ['pot-of-food', 188, 162, 100], ['tangerine', 276, 164, 50], ['tangerine', 312, 166, 42], ['chestnut', 136, 168, 32]]],
  '2_2': ['room',
    [['potted-plant', 330, 150, 66], person('cook', 200, 176, 162), ['broccoli', 294, 166, 50], ['tomato', 104, 168, 42]],
    [['honey-pot', 330, 154, 56], person('chef', 200, 176, 162), ['roasted-sweet-potato', 294, 168, 42], ['ear-of-corn', 104, 168, 54]]],
  '2_3': ['close',
    [['watermelon', 112, 162, 92], ['greenApple', 200, 168, 106], ['strawberry', 282, 168, 72]],
    [['pear', 116, 164, 104], ['apple', 200, 168, 106], ['grapes', 284, 167, 78]]],
  '3_1': ['park',
    [['person-biking-light', 128, 160, 94], ['woman-running-facing-right-light', 254, 157, 92, { ...wears('coral', 'brown'), shade: 56 }]],
    [['woman-biking-light', 246, 160, 94], ['man-running-facing-right-light', 124, 159, 92, { ...wears('green'), shade: 56 }]]],
  '3_2': ['park',
    [['bench', 130, 150, 42, { shade: 92 }], ['woman-in-lotus-position-light', 250, 166, 112, { ...wears('yellow', 'brown'), shade: 110 }]],
    [['man-playing-handball-light', 128, 162, 98, { ...orangeBall, flip: true }], ['woman-playing-handball-light', 246, 164, 98, orangeBall]]],
  '3_3': ['close',
    [['badminton', 98, 160, 96, { shade: 50 }], ['running-shoe', 196, 166, 54, { shade: 104 }], ['stopwatch', 298, 166, 80, { shade: 60 }]],
    [['ping-pong', 104, 162, 78, { shade: 50 }], ['basketball', 192, 168, 104, { shade: 70 }], ['dumbbell', 292, 166, 46]]],
  '4_1': ['lake',
    [['tent', 138, 157, 66, { without: ['#ffb02e'], shade: 110 }], ['canoe', 292, 158, 26, { without: ['#00a6ed'], floats: true }]],
    [['tent', 138, 157, 66, yellowTent], ['fire', 226, 160, 30, { shade: 30 }], ['sailboat', 300, 150, 42, { without: ['#00a6ed'], floats: true }]]],
  '4_2': ['park',
    [['backpack', 176, 164, 98], ['hiking-boot', 262, 164, 58], ['camera', 100, 165, 44]],
    [['luggage', 178, 164, 100, { shade: 60 }], ['world-map', 266, 164, 56], ['compass', 104, 165, 54]]],
  '4_3': ['table',
    [['open-book', 116, 164, 74, { shade: 90 }], ['mug', 214, 164, 88], ['sunflower', 298, 166, 62]],
    [['guitar', 106, 166, 104, { shade: 60 }], ['blueMug', 204, 164, 88], ['maple-leaf', 290, 168, 52]]],
  '5_1': ['room',
    [person('doctor', 204, 176, 168), ['heartBubble', 300, 82, 52, floats], ['telephone', 318, 164, 50]],
    [person('seniorDoctor', 204, 176, 168), ['dotsBubble', 300, 84, 52, floats], ['potted-plant', 324, 164, 64]]],
  '5_2': ['table',
    [['telephone', 188, 163, 92], ['heartBubble', 290, 92, 54, floats], ['dotsBubble', 84, 108, 44, floats], ['potted-plant', 306, 163, 54]],
    [['laptop', 190, 163, 92, { shade: 120 }], ['heartBubble', 296, 96, 54, floats], ['blueMug', 90, 163, 66]]],
  '5_3': ['close',
    [['phone', 188, 168, 136, { shade: 90 }], ['heartBubble', 278, 92, 56, floats], ['headphone', 100, 164, 74]],
    [['headphone', 188, 166, 118], ['phone', 288, 164, 92, { shade: 56 }], ['dotsBubble', 104, 92, 54, floats]]],
  '6_1': ['park',
    [['hospital', 176, 152, 106, { shade: 140 }], ['ambulance', 292, 164, 52, { shade: 60 }]],
    [['hospital', 208, 152, 106, { shade: 140 }], ['woman-walking-facing-right-light', 98, 164, 72, { ...wears('white', 'brown'), shade: 34 }], ['man-in-manual-wheelchair-facing-right-light', 128, 166, 56, { ...wears('green', 'grey'), shade: 44 }]]],
  '6_2': ['table',
    [['clipboard', 94, 161, 80], ['bag', 190, 163, 92], ['stethoscope', 286, 163, 76]],
    [['lotion-bottle', 98, 162, 82], ['bottle', 190, 163, 108], ['thermometer', 286, 162, 74, { shade: 40 }]]],
  '6_3': ['close',
    [['adhesive-bandage', 102, 160, 64], ['red-heart', 190, 164, 112, { shade: 70 }], ['thermometer', 284, 164, 84, { shade: 50 }]],
    [['red-heart', 92, 164, 66, { shade: 40 }], ['monitor', 194, 166, 104, { shade: 130 }], ['pill', 294, 166, 58, { shade: 50 }]]],
  '7_1': ['park',
    [['house', 150, 154, 104, { without: ['#00f397'] }], ['man-walking-facing-right-light', 244, 164, 74, { shade: 34 }], ['woman-walking-light', 290, 166, 70, { ...wears('coral', 'brown'), shade: 32 }]],
    [['house', 246, 154, 104, blueRoof], ['woman-walking-facing-right-light', 112, 164, 74, { ...wears('green', 'grey'), shade: 34 }], ['dog', 156, 167, 38, { flip: true, shade: 36 }]]],
  '7_2': ['room',
    [['armchair', 318, 158, 74], person('mother', 200, 176, 164)],
    [['lamp', 342, 158, 112, { shade: 40 }], person('grandmother', 274, 176, 146), person('father', 188, 176, 160)]],
  '7_3': ['close',
    [['baby-bottle', 104, 164, 76], ['teddy-bear', 190, 167, 122], ['balloon', 284, 140, 96, floats]],
    [['wrapped-gift', 104, 164, 76], ['carousel-horse', 194, 167, 122], ['kite', 290, 130, 84, floats]]],
};

/**
 * Each page gives two pairs of name and picture: '2_1' becomes `banner_ss_2_1` and
 * `banner_aw_2_1`. `flatMap` takes away one level of nesting only, so the pairs stay whole for
 * `Object.fromEntries`. The names are built from the keys of `pages`, so renaming a key renames
 * both banners for whoever looks them up. One place serves both seasons except for 'park', which
 * is drawn as 'lawn' in autumn; `pages` itself therefore says 'park' even for the autumn things.
 */
export const banners: Record<string, Picture> = Object.fromEntries(
  Object.entries(pages).flatMap(([page, [place, spring, autumn]]) => {
    // The first character is the chapter: '4_2' and '4_3' both take light 4, and '1' takes light
    // 1. This holds for one digit only. A page '10_1' would quietly get light 1, so a tenth
    // chapter needs another way to split the key.
    const light = lights[page.charAt(0)];
    // Reached when a page's first character has no entry in `lights`, as with a new '8_1' before
    // light 8 is added. It is thrown while the module loads, so one such page stops all banners
    // instead of leaving a single one without colours.
    if (!light) throw new Error(`Page ${page} has no light.`);
    return [
      [`banner_ss_${page}`, scene(375, 176, 'spring', place, light.spring, spring)],
      [`banner_aw_${page}`, scene(375, 176, 'autumn', place === 'park' ? 'lawn' : place, light.autumn, autumn)],
    ];
  }),
);
