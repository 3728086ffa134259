/*
 * Draws a sheep and a wolf as costumes of equal size, the heaps they leave when they fall, and the
 * parts of a zip. Feet and zip are made once and used in both costumes at the same place, so the
 * figures match when one takes the other's place. Shapes are strings joined in painting order,
 * with y growing downwards. ZIP and COSTUME give the measures that whoever puts the parts together
 * needs.
 */
import wolfFace from 'noto:wolf';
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
  shade,
  shadow,
  shape,
} from '../../look';

/** All costumes are drawn to this size, with their soles at the lower edge. */
const [WIDTH, HEIGHT] = [360, 490];
/**
 * The axis of symmetry, 180. Most parts are placed as a distance from it.
 */
const MIDDLE = WIDTH / 2;
const [FUR, BELLY, WOOL, SKIN, INK] = ['#9a9fa8', '#d9dce1', '#fffaf0', '#f3cfa9', '#3a2a2c'];

/** Where a zip begins below the upper edge of a costume, and how long it is. */
export const ZIP = { top: 236, length: 196 };

/**
 * Takes the shapes of one half and adds their mirror image, so a change to ear, eye or foot
 * reaches both sides.
 */
const bothSides = (side: string): string => side + mirrored(MIDDLE, side);

/**
 * Twelve teeth, alternately 9 and 1 to the left of the middle and 10 wide, so that they interlock.
 * The last begins at 236 + 9 + 11 * 15.5 = 415.5 and ends at 423.5, still within the band, which
 * ends at 432.
 */
const zip =
  box(MIDDLE - 14, ZIP.top, 28, ZIP.length, '#7d8794', 12) +
  row(12, (i) => box(MIDDLE - (i % 2 ? 1 : 9), ZIP.top + 9 + i * 15.5, 10, 8, '#e3e9ee', 2));

/** Grey feet with claws: no costume hides them. */
const feet = bothSides(
  oval(MIDDLE + 58, 462, 46, 25, FUR) +
    row(3, (i) => line(`M${MIDDLE + 36 + i * 22} 470V482`, shade(shade(FUR)), 6)),
);

/**
 * Sets tufts of wool evenly on an ellipse around x, y, with `wide` and `high` as its half axes.
 */
const curls = (count: number, x: number, y: number, wide: number, high: number, radius: number): string =>
  row(count, (i) => {
    // The index stops short of `count`, so the last tuft doesn't fall on the first. With 9 tufts
    // they are 40 degrees apart, beginning at the right.
    const angle = (i / count) * 2 * Math.PI;
    return circle(
      Math.round(x + Math.cos(angle) * wide),
      Math.round(y + Math.sin(angle) * high),
      radius,
      WOOL,
    );
  });

/**
 * Drawn around 0, 0, so that at() can set it down and turn it: on the sheep's head, and again on
 * the fleece.
 */
const bow =
  shape('M0 0L-40 -22Q-50 0 -38 22ZM0 0L40 -22Q50 0 38 22Z', colours.pink) +
  circle(0, 0, 13, shade(colours.pink));

/**
 * The oval fills the hole in the ring of tufts. The sheep paints this twice, first 7 units lower
 * with WOOL replaced by a darker colour in the finished string. A part in another colour would
 * keep it in that lower layer.
 */
const wool = curls(14, MIDDLE, 338, 112, 96, 42) + oval(MIDDLE, 338, 122, 108, WOOL);

/**
 * The order is the depth: the wool covers the tops of the feet, the head covers the wool, and the
 * zip lies over everything.
 */
export const sheep = drawn(
  'sheep',
  WIDTH,
  HEIGHT,
  shadow(MIDDLE, 474, 130),
  feet,
  at(0, 7, wool.replaceAll(WOOL, shade('#efe2cd'))),
  wool,
  bothSides(oval(MIDDLE + 122, 336, 30, 46, '#f1e6d2') + circle(MIDDLE + 126, 384, 20, '#5b4a50')),
  bothSides(at(MIDDLE + 112, 120, oval(20, 0, 46, 22, SKIN) + oval(22, 2, 30, 12, '#f0a5a5'), 1, 16)),
  oval(MIDDLE, 138, 92, 98, shade(SKIN)),
  oval(MIDDLE, 132, 92, 98, SKIN),
  curls(9, MIDDLE, 62, 66, 24, 33),
  oval(MIDDLE, 64, 70, 30, WOOL),
  bothSides(
    oval(MIDDLE + 38, 130, 13, 17, INK) +
      circle(MIDDLE + 34, 123, 5, '#ffffff') +
      circle(MIDDLE + 62, 164, 15, 'rgba(240,110,120,.35)') +
      line(`M${MIDDLE + 50} 104L${MIDDLE + 58} 98`, INK, 5),
  ),
  line(
    `M${MIDDLE - 9} 164Q${MIDDLE} 174 ${MIDDLE + 9} 164M${MIDDLE} 172V184Q${MIDDLE + 12} 198 ${MIDDLE + 26} 188M${MIDDLE} 184Q${MIDDLE - 12} 198 ${MIDDLE - 26} 188`,
    INK,
    6,
  ),
  at(MIDDLE + 62, 40, bow, 1, 18),
  zip,
);

/**
 * Keeps feet and zip exactly where the sheep has them; what lies between is different. The arms
 * are painted before the body, which covers their shoulders.
 */
export const wolf = drawn(
  'wolf',
  WIDTH,
  HEIGHT,
  shadow(MIDDLE, 474, 120),
  feet,
  bothSides(line(`M${MIDDLE + 86} 262Q${MIDDLE + 138} 300 ${MIDDLE + 120} 366`, shade(FUR), 44)),
  bothSides(circle(MIDDLE + 119, 372, 26, FUR)),
  shape(
    `M${MIDDLE} 214C${MIDDLE + 96} 214 ${MIDDLE + 112} 330 ${MIDDLE + 106} 400Q${MIDDLE + 96} 456 ${MIDDLE} 458Q${MIDDLE - 96} 456 ${MIDDLE - 106} 400C${MIDDLE - 112} 330 ${MIDDLE - 96} 214 ${MIDDLE} 214Z`,
    FUR,
  ),
  oval(MIDDLE, 352, 72, 92, BELLY),
  placed(wolfFace, MIDDLE, 118, 240),
  zip,
);

/** A costume that nobody is in any more. */
const heap = (name: string, colour: string, ...remains: string[]) =>
  drawn(
    name,
    380,
    120,
    shadow(190, 104, 170),
    row(9, (i) => circle(40 + i * 37, 78 - (i % 2) * 10, 30 + (i % 3) * 5, shade(colour))),
    row(7, (i) => circle(70 + i * 40, 62 - (i % 2) * 14, 32, colour)),
    ...remains,
  );
/**
 * An ear and the bow lie on top, as `remains`, and show whose costume it was.
 */
export const fleece = heap(
  'fleece',
  WOOL,
  at(84, 44, oval(0, 0, 44, 20, SKIN) + oval(2, 2, 28, 11, '#f0a5a5'), 1, -28),
  at(266, 34, bow, 1, 24),
);
/**
 * Both ears are the same two shapes, turned by -20 and by 34 degrees.
 */
export const fur = heap(
  'fur',
  FUR,
  at(110, 44, shape('M-30 20L-8 -40L30 14Z', '#7d828b') + shape('M-14 14L-5 -16L14 12Z', BELLY), 1, -20),
  at(250, 46, shape('M-30 20L-8 -40L30 14Z', '#7d828b') + shape('M-14 14L-5 -16L14 12Z', BELLY), 1, 34),
);

/** The wolf's: it hangs out of the sheep. */
export const tail = drawn(
  'tail',
  170,
  190,
  shape('M10 150C70 176 120 150 116 92C112 58 120 30 152 6C176 60 170 126 128 162Q80 196 10 178Z', FUR),
  shape('M118 50C120 34 130 20 152 6C164 32 168 58 164 84Q146 60 118 50Z', '#5d626b'),
);

/** What a zip leaves open. */
export const opening = (colour: string) =>
  drawn(
    'opening',
    120,
    ZIP.length,
    shape(`M0 0H120Q96 ${ZIP.length * 0.6} 60 ${ZIP.length}Q24 ${ZIP.length * 0.6} 0 0Z`, colour),
  );

/**
 * The ring is drawn twice. The darker one is 2 units lower and its stroke 1 unit wider, so it
 * shows as an edge below the yellow.
 */
export const pull = drawn(
  'pull',
  44,
  84,
  box(8, 0, 28, 24, '#9aa5b1', 7),
  `<rect x="9" y="22" width="26" height="52" rx="13" fill="none" stroke="${shade(colours.warm)}" stroke-width="11"/>`,
  `<rect x="9" y="20" width="26" height="52" rx="13" fill="none" stroke="${colours.yellow}" stroke-width="10"/>`,
);

/** Hers, should it be one: nobody will ever know. */
export const oneMore = drawn(
  'one-more',
  44,
  90,
  box(13, 4, 18, 86, '#7d8794', 8),
  row(7, (i) => box(i % 2 ? 21 : 16, 12 + i * 10.5, 7, 5, '#e3e9ee', 2)),
  placed(pull, 22, 32, 26),
);

/**
 * The size of the canvas, and the fur's colour for parts that have to match it.
 */
export const COSTUME = { width: WIDTH, height: HEIGHT, fur: FUR };
