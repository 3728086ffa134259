/*
 * Draws the river, the penguin on land and in the water, his two faces, the rucksack and a canoe
 * with a hole. Body and face are separate pictures, so his mood can change by swapping the face
 * alone. Each drawing counts from its own top left corner with y going down, and later shapes
 * cover earlier ones. Shared colours and shapes keep the pictures matched where one takes the
 * place of another.
 */
import anchor from 'noto:anchor';
import canoePicture from 'noto:canoe';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/**
 * Also colours the water round the swimming penguin, which has to blend into the river.
 */
const WATER = '#3f9fd0';

/** A river between two banks of snow: as wide as the screen, and too wide to jump. */
export const river = drawn(
  'river',
  750,
  300,
  shape('M0 20Q90 0 190 18T380 14T570 20T750 8V280H0Z', '#8fc9e8'),
  shape('M0 40Q90 20 190 38T380 34T570 40T750 28V280H0Z', WATER),
  row(9, (i) => {
    // Scattered values from 0 to 1 give x 20 to 680. A ripple is 64 long, so it ends at 744 at
    // most, inside the 750, and y stays between 74 and 224, above the near bank.
    const [x, y] = [20 + scattered(i) * 660, 74 + scattered(i, 5) * 150];
    // The t command mirrors the curve before it: the first 32 units bow up, the next 32 bow down.
    return line(`M${x} ${y}q16 -9 32 0t32 0`, tint(WATER, 0.4), 6);
  }),
  ...[
    [130, 120, 62],
    [610, 170, 78],
    [420, 96, 40],
  ].map(([x, y, r]) => oval(x, y + 9, r, r * 0.3, '#9bcfe9') + oval(x, y, r, r * 0.3, '#f4fbff')),
  shape('M0 258Q120 238 250 256T500 252T750 262V300H0Z', '#cfe6f3'),
  shape('M0 270Q120 250 250 268T500 264T750 274V300H0Z', '#ffffff'),
);

/**
 * Used for the penguin on land and in the water, so he is seen to be the same one.
 */
const BACK = '#39414f';

/**
 * Drawn for the left side; the right one is mirrored about x 90, half the width of 180, so an edge
 * at 8 comes out at 172. The body is drawn afterwards and covers where the wing joins it.
 */
const wing = shape('M40 96Q6 124 8 184Q22 196 42 172Z', shade(BACK));
/**
 * Begins at y 214 while the body reaches down to 226, so the body hides the upper edge and the
 * foot seems to grow out from under it.
 */
const foot = shape('M50 232Q44 214 66 214Q88 214 84 232Q76 240 67 234Q58 240 50 232Z', colours.warm);

/** A penguin without his face. His middle is the picture's. */
export const penguin = drawn(
  'penguin',
  180,
  250,
  oval(90, 236, 64, 10, 'rgba(40,80,110,.18)'),
  foot + mirrored(90, foot),
  wing + mirrored(90, wing),
  shape('M90 10C136 10 148 52 148 92C158 150 150 226 90 226C30 226 22 150 32 92C32 52 44 10 90 10Z', BACK),
  shape('M90 86C128 86 136 140 130 176Q120 214 90 214Q60 214 50 176C44 140 52 86 90 86Z', '#ffffff'),
  circle(66, 68, 30, '#ffffff') + circle(114, 68, 30, '#ffffff') + oval(90, 88, 34, 22, '#ffffff'),
  oval(46, 102, 11, 16, colours.warm) + oval(134, 102, 11, 16, colours.warm),
);

/**
 * Part of both faces at the same spot, so the beak doesn't jump when one face replaces the other.
 */
const beak =
  shape('M74 52Q90 40 106 52Q98 68 90 70Q82 68 74 52Z', colours.warm) +
  line('M78 55Q90 60 102 55', shade(colours.warm), 4);
/**
 * Takes the middle of the eye. The glint sits 3 to the left in either eye, as if from one light,
 * which is why the eyes are drawn twice and not mirrored.
 */
const eye = (x: number) => circle(x, 36, 9, '#2b2430') + circle(x - 3, 32, 3.2, '#ffffff');

/** His face, worn out and relieved. */
export const tired = drawn(
  'tired',
  180,
  90,
  eye(62) + eye(118) + beak,
  line('M48 22L70 14M132 22L110 14', '#2b2430', 6),
  shape('M150 8Q164 28 158 38Q150 46 142 38Q138 28 150 8Z', '#6fc7f5'),
);
/**
 * Has the same canvas as the tired face, so the swap moves nothing. The closed eyes run from 50 to
 * 74 and from 106 to 130, with their middles at 62 and 118, just where the open ones were.
 */
export const relieved = drawn(
  'relieved',
  180,
  90,
  line('M50 38Q62 22 74 38M106 38Q118 22 130 38', '#2b2430', 7) + beak,
  oval(44, 54, 10, 6, 'rgba(240,121,159,.5)') + oval(136, 54, 10, 6, 'rgba(240,121,159,.5)'),
);

/**
 * The base for the whole pack: the darker shade goes underneath and the lighter tint on the pocket
 * flaps. The dark back ends at 60 + 262 = 322 and the front at 308, which leaves a rim of 14 as
 * the shaded underside.
 */
const PACK = '#e8635c';

/** All that one might need, and an anchor. */
export const rucksack = drawn(
  'rucksack',
  330,
  340,
  box(62, 60, 206, 262, shade(PACK), 50) + box(62, 54, 206, 254, PACK, 50),
  box(30, 170, 52, 118, shade(PACK), 22) + box(248, 170, 52, 118, shade(PACK), 22),
  box(36, 162, 42, 22, tint(PACK, 0.2), 10) + box(252, 162, 42, 22, tint(PACK, 0.2), 10),
  box(40, 12, 250, 62, shade(colours.fresh), 31) + box(40, 8, 250, 58, colours.fresh, 29),
  circle(262, 38, 25, tint(colours.fresh, 0.4)) +
    circle(262, 38, 14, colours.fresh) +
    circle(262, 38, 5, tint(colours.fresh, 0.4)),
  box(98, 4, 18, 76, colours.ink, 6) + box(206, 4, 18, 76, colours.ink, 6),
  placed(anchor, 282, 226, 116, 14),
  line('M34 118Q8 150 30 186', colours.steel, 8) +
    circle(34, 214, 30, colours.steel) +
    circle(34, 214, 21, tint(colours.steel, 0.25)),
);

/** He swims: what one sees of him. */
export const swimming = drawn(
  'swimming',
  220,
  190,
  oval(110, 128, 104, 34, tint(WATER, 0.5)) + oval(110, 128, 84, 24, WATER),
  at(20, 10, shape('M90 0C130 0 142 40 142 78V112Q90 138 38 112V78C38 40 50 0 90 0Z', BACK)),
  circle(86, 66, 28, '#ffffff') +
    circle(134, 66, 28, '#ffffff') +
    oval(110, 86, 34, 22, '#ffffff') +
    box(76, 90, 68, 36, '#ffffff', 14),
  line('M20 130Q60 148 110 144T200 130', tint(WATER, 0.55), 10),
);

/** One sees the snow through its side. */
export const leaky = drawn(
  'leaky',
  190,
  190,
  placed(canoePicture, 95, 95, 190),
  shape('M92 102L112 94L124 104L146 98L152 118L138 136L116 130L98 138L86 120Z', '#3f2417'),
  shape('M98 108L113 101L124 111L142 106L145 118L135 129L116 123L101 130L94 120Z', '#f4fbff'),
  line('M88 122L78 128M152 112L162 108M118 132L114 142', '#3f2417', 4),
);
