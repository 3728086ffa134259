/*
 * Draws the cow, the sitting pets, the bowl with its milk, and the farm scenery. The cow's body
 * has no face: the face is a separate picture laid over it, so that the level can swap it for one
 * with hearts. UDDER serves as her anchor: 0.33 * 360 is about 119 from the left and 0.13 * 300 =
 * 39 from the bottom, just below the teats, so her position is the spot where the milk lands. The
 * crossed-out cows of the bowl's sides are painted in as part of its picture.
 */
import heart from 'noto:red-heart';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * DIM is used beyond the cow: it edges the milk and, shaded, the two small signs on the bowl.
 */
const [WHITE, DIM, BROWN, PINK, HOOF] = ['#fdf8f2', '#e3dad2', '#bc8954', '#ffc2a6', '#5b4438'];

/** Where her milk lands, as shares of a cow's picture. */
export const UDDER = { anchorX: 0.33, anchorY: 0.13 };

/** A cow from her side; her face is a picture of its own at `COW_FACE`. */
export const cowBody = drawn(
  'cow-body',
  360,
  300,
  shadow(170, 286, 150),
  line('M42 112Q8 124 20 196', DIM, 11) + circle(21, 202, 12, BROWN),
  row(2, (i) => line(`M${92 + i * 132} 190V262`, DIM, 30) + line(`M${92 + i * 132} 268V276`, HOOF, 30)),
  oval(119, 212, 40, 26, PINK),
  row(2, (i) => line(`M${104 + i * 30} 226V240`, '#f5a98b', 13)),
  shape(
    'M34 138C32 92 62 78 112 80H226C276 76 296 104 294 148C292 198 258 214 208 212H104C60 214 36 186 34 138Z',
    WHITE,
  ),
  shape('M92 80H172C176 116 158 140 126 138C98 136 84 108 92 80Z', BROWN),
  shape('M228 212C206 206 202 176 226 168C252 160 280 178 276 192C262 208 246 212 228 212Z', BROWN),
  shape('M36 150C52 146 66 160 62 184C60 194 56 198 54 198C42 186 36 170 36 150Z', BROWN),
  row(2, (i) => line(`M${60 + i * 196} 190V264`, WHITE, 32) + line(`M${60 + i * 196} 270V278`, HOOF, 32)),
);
/**
 * Measured in the body's picture from its top left corner, y downwards; the prefab turns it into
 * an offset from the udder, y upwards. A change to the body's size or to UDDER is followed there
 * by the same sum.
 */
export const COW_FACE = { x: 272, y: 82, width: 158 };

/** A sitting body with its tail, for a face above it. */
export const seated = (fur: string, belly: string, tail: string): Picture =>
  drawn(
    'seated',
    220,
    180,
    shadow(110, 168, 84),
    line('M166 142Q214 140 200 84', tail, 20),
    shape('M110 8C156 8 172 62 172 112C172 150 150 166 110 166C70 166 48 150 48 112C48 62 64 8 110 8Z', fur),
    oval(110, 84, 30, 48, belly),
    oval(64, 150, 28, 17, shade(fur)) + oval(156, 150, 28, 17, shade(fur)),
    line('M92 92V148M128 92V148', fur, 27),
    oval(90, 156, 20, 12, belly) + oval(130, 156, 20, 12, belly),
  );

/** A face with hearts for eyes. */
export const smitten = (face: Picture, eyes: readonly (readonly [x: number, y: number])[]): Picture =>
  drawn(
    `smitten-${face.name}`,
    128,
    128,
    placed(face, 64, 64),
    ...eyes.map(([x, y]) => placed(heart, x, y, 31)),
  );

/**
 * The rim, the inside and the shaded side are tints and shades of this one colour, so changing it
 * recolours the whole bowl.
 */
const BOWL = colours.cool;

/** The cat's bowl: a bottle of milk is painted on it. */
export const bowl = drawn(
  'bowl',
  230,
  120,
  shadow(115, 108, 106),
  shape('M10 24H220L200 98Q197 110 184 110H46Q33 110 30 98Z', BOWL),
  shape('M196 24H220L200 98Q197 110 184 110H160Q184 70 196 24Z', shade(BOWL)),
  oval(115, 24, 107, 19, tint(BOWL, 0.35)),
  oval(115, 26, 94, 14, shade(BOWL)),
  // Nobody shall carry it to the cow.
  row(2, (i) =>
    at(
      42 + i * 146,
      54,
      circle(0, 2, 14, shade(DIM)) + circle(0, 0, 13, '#eef2f5') + line('M-8 -4L8 4', '#7d8794', 5),
    ),
  ),
  shape('M105 48H125V58Q137 64 137 74V94Q137 101 130 101H100Q93 101 93 94V74Q93 64 105 58Z', WHITE),
  box(103, 44, 24, 9, colours.red, 3),
);

/** Lies over the bowl's inside. */
export const milk = drawn('milk', 190, 30, oval(95, 15, 94, 14, DIM), oval(95, 13, 90, 12, '#ffffff'));

/** On its way there. */
export const squirts = drawn(
  'squirts',
  50,
  50,
  row(2, (i) => line(`M${10 + i * 30} 5Q${14 + i * 22} 24 ${16 + i * 18} 45`, '#ffffff', 8)),
);

/**
 * The left edge of the cloth at height y: 40 at the top, 20 at y = 75, 0 at y = 150. The right
 * edge mirrors it at 700 minus this, which gives the cloth its perspective.
 */
const cloth = (y: number): number => 40 - (y / 150) * 40;

/** A picnic cloth on the grass. */
export const picnic = drawn(
  'picnic',
  700,
  150,
  shape('M40 6H660L700 144H0Z', 'rgba(0,0,0,.12)'),
  shape('M40 0H660L700 138H0Z', '#fff7ec'),
  row(7, (i) => {
    // Turns a share of the cloth's width into x at height y, hiding the imported `at` in here. The
    // share 0.5 gives 350 at both ends, while 0.035 gives 61.7 at the top and 24.5 at the bottom,
    // so stripes fan out.
    const at = (share: number, y: number) => cloth(y) + share * (700 - 2 * cloth(y));
    // Each stripe takes 0.07 of the width out of a step of 1/7, about half, and the margin of
    // 0.035 centres it in its step.
    const [left, right] = [i / 7 + 0.035, i / 7 + 0.105];
    return shape(`M${at(left, 0)} 0H${at(right, 0)}L${at(right, 150)} 138H${at(left, 150)}Z`, '#f58f8577');
  }),
  row(2, (i) => {
    // The nearer band is thicker, 82 to 116 against 20 to 50. Both colours are half transparent,
    // so crossings with the stripes come out darker, as in woven check.
    const [top, bottom] = [20 + i * 62, 50 + i * 66];
    return shape(
      `M${cloth(top)} ${top}H${700 - cloth(top)}L${700 - cloth(bottom)} ${bottom}H${cloth(bottom)}Z`,
      '#f58f8577',
    );
  }),
);

/** A red barn, far behind. */
export const barn = drawn(
  'barn',
  300,
  260,
  shape('M30 110L70 44L150 8L230 44L270 110V254H30Z', '#d9605a'),
  row(7, (i) => line(`M${58 + i * 31} ${i === 3 ? 30 : 66}V250`, '#c9524d', 4)),
  line('M24 112L68 42L150 6L232 42L276 112', '#fbe9dc', 15),
  box(96, 142, 108, 112, '#fbe9dc', 4),
  box(106, 152, 88, 102, '#b8463f', 2),
  line('M110 156L190 250M190 156L110 250', '#fbe9dc', 9),
  circle(150, 84, 25, '#fbe9dc') + circle(150, 84, 16, '#7a3d3a'),
);
