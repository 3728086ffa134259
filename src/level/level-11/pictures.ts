/*
 * Draws the cave, the rock painting, its worn gaps, the lights and the photo shown at the end. The
 * painting is built from two strings of shapes, `rock` and `painted`, and `part` cuts its round
 * pieces from the same strings, so a piece fits the wall exactly. Coordinates on the wall run from
 * its upper left corner with y downwards, and PARTS uses them too. Whoever moves the face, the
 * device or the mammoth therefore has to adjust PARTS.
 */
import grin from 'noto:grinning-face-with-big-eyes';
import mammoth from 'noto:mammoth';
import phone from 'noto:mobile-phone';
import { type Picture, picture } from '../../engine';
import {
  at,
  box,
  caveman,
  circle,
  colours,
  drawn,
  flattened,
  inside,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  silhouette,
  tint,
} from '../../look';

/** The smooth part of the rock, with the painting on it. */
export const WALL = { width: 670, height: 440 };
/** The radius of a spot of light. */
export const SPOT = 80;

/** Where time eats the paint, from the wall's upper left corner: one part goes when the one before it is found. */
export const PARTS = {
  smile: { x: 226, y: 196 },
  trunk: { x: 404, y: 200 },
  phone: { x: 92, y: 116 },
} as const;
/**
 * The order of the keys matters as well: the prefab numbers lights, pieces and gaps by it, so
 * 'smile' belongs to light0 and 'phone' to light2.
 */
export type PartName = keyof typeof PARTS;

const ROCK = '#d3a877';
const OCHRE = '#9c3f1d';
const SOOT = '#43291d';
const CHALK = '#fbeed3';

// ---- The painting ---------------------------------------------------------------------------------------

const face =
  circle(226, 186, 46, OCHRE) +
  circle(226, 186, 37, CHALK) +
  circle(213, 178, 6, SOOT) +
  circle(241, 178, 6, SOOT) +
  line('M207 194Q227 214 247 194', SOOT, 7) +
  line('M190 154l-16 -18M208 143l-7 -22M228 140v-24M249 144l9 -21M264 156l17 -16', SOOT, 9);

/**
 * The device is drawn around its own middle, then moved to 92, 112 and turned by -14. The last
 * line stays outside `at` because it is given in wall coordinates: it starts at 118, 158, just
 * where the arm in `painted` ends.
 */
const device =
  at(
    92,
    112,
    box(-29, -48, 58, 96, SOOT, 12) +
      box(-21, -37, 42, 68, CHALK, 4) +
      circle(0, 40, 4, CHALK) +
      line('M-44 -40l-14 -10M-48 -10h-18M44 -52l10 -12M50 -22l16 -6', OCHRE, 7),
    1,
    -14,
  ) + line('M118 158L104 150', OCHRE, 20);

/**
 * Later entries cover earlier ones. The face comes after the body and the arms so that it hides
 * where they begin, and the device lies over the end of the arm that holds it.
 */
const painted = [
  row(7, (i) => line(`M${30 + i * 92} ${404 + (i % 2) * 8}q30 -12 62 0`, '#b7824f', 7)),
  placed(silhouette(mammoth, OCHRE), 484, 252, 340),
  circle(412, 176, 9, CHALK) + circle(414, 177, 4, SOOT),
  line('M378 232Q372 276 404 284M424 240Q420 276 452 272', CHALK, 13),
  line('M226 236V322M226 322L196 396M226 322L262 396', SOOT, 20),
  shape('M190 262L262 262L276 344L256 332L240 350L224 334L206 350L194 332L178 344Z', OCHRE),
  line('M222 256Q160 220 118 158', SOOT, 18),
  line('M230 256Q290 280 310 232', SOOT, 18),
  line('M310 232l-8 -28M310 232l16 -26', SOOT, 9),
  face,
  device,
].join('');

/**
 * The speckles are strewn by `scattered` from their index instead of by chance, so the rock under
 * a cut-out piece can match the rock on the wall.
 */
const rock =
  shape('M44 22Q200 -8 380 10T632 30Q690 220 644 408Q420 450 220 430T34 406Q-18 220 44 22Z', ROCK) +
  row(26, (i) =>
    oval(
      30 + Math.round(scattered(i) * 610),
      24 + Math.round(scattered(i, 4) * 390),
      8 + (i % 4) * 6,
      4 + (i % 3) * 2,
      i % 2 ? '#c59a69' : '#dfb88a',
    ),
  );

export const painting = drawn('painting', WALL.width, WALL.height, rock, painted);

/** What thirty thousand years leave of a part. */
export const gap = drawn(
  'gap',
  2 * SPOT,
  2 * SPOT,
  circle(SPOT, SPOT, SPOT - 14, '#e6c79d'),
  row(14, (i) => {
    // Fourteen blobs stand evenly around the middle. At radius 54 neighbours are about 24 apart
    // and each is 28 wide, so they overlap into one ragged edge.
    const angle = (i / 14) * 2 * Math.PI;
    // With scattered between 0 and 1 the blobs' middles lie 54 to 65 out. Their own radius of 14
    // takes them to 79 at most, just inside the picture's 80.
    const radius = 54 + scattered(i, 2) * 11;
    const [x, y] = [Math.cos(angle), Math.sin(angle)].map((way) => Math.round(SPOT + way * radius));
    return circle(x, y, 14, '#e6c79d');
  }),
);

/** A part as it once was, round like the light. */
export const part = (name: PartName): Picture => {
  // The whole wall is shifted so that the part's middle lands in the middle of the circle. For
  // 'smile' the shift is 80 - 226 = -146 and 80 - 196 = -116, which brings the point 226, 196 to
  // 80, 80.
  const { x, y } = PARTS[name];
  return drawn(
    `part-${name}`,
    2 * SPOT,
    2 * SPOT,
    inside(`spot-${name}`, circle(SPOT, SPOT, SPOT, ROCK), at(SPOT - x, SPOT - y, rock + painted)),
  );
};

// ---- Light ----------------------------------------------------------------------------------------------

/** The light of the torch on bare rock, and its rim. */
export const spot = drawn('spot', 2 * SPOT, 2 * SPOT, circle(SPOT, SPOT, SPOT, 'rgba(255,214,110,.5)'));
/**
 * A stroke lies half on either side of its radius: the yellow ring covers 70 to 80 and ends
 * exactly at the light's edge, and the pale one covers 64.5 to 69.5 inside it.
 */
export const rim = drawn(
  'rim',
  2 * SPOT,
  2 * SPOT,
  `<circle cx="${SPOT}" cy="${SPOT}" r="${SPOT - 5}" fill="none" stroke="#ffd45e" stroke-width="10"/>`,
  `<circle cx="${SPOT}" cy="${SPOT}" r="${SPOT - 13}" fill="none" stroke="rgba(255,255,255,.55)" stroke-width="5"/>`,
);

// ---- What it shows --------------------------------------------------------------------------------------

const him = flattened('him', 300, 360, caveman('him', { face: grin, arms: ['up', 'out'] }));

/** The day itself. */
export const photo = drawn(
  'photo',
  WALL.width,
  WALL.height,
  box(0, 0, WALL.width, WALL.height, colours.white, 26),
  inside(
    'photo',
    box(20, 20, WALL.width - 40, WALL.height - 40, colours.white, 10),
    box(0, 0, WALL.width, WALL.height, '#a8e0f7') +
      shape('M0 260L120 130L220 240L330 110L470 250L560 170L670 260V440H0Z', '#d6eefa') +
      shape(
        'M120 130L156 170L128 164L100 176L86 166ZM330 110L372 156L338 148L306 164L286 156Z',
        colours.white,
      ) +
      shape('M0 290Q340 230 670 290V440H0Z', '#b9d98a') +
      placed(mammoth, 484, 236, 380) +
      placed(him, 206, 290, 330) +
      placed(phone, 116, 156, 90, -14),
  ),
);

// ---- The cave -------------------------------------------------------------------------------------------

const STONE = '#6b4a3c';
/**
 * The base starts at 470, 2 above the lower edge of the dark ceiling, so that no seam shows. The
 * tip hangs at 500 plus the length: x 20, length 170 and width 60 give a base from -40 to 80 and a
 * tip at 670.
 */
const stalactite = (x: number, length: number, width: number, colour: string): string =>
  shape(
    `M${x - width} 470H${x + width}Q${x + width * 0.3} ${500 + length * 0.5} ${x} ${500 + length}Q${x - width * 0.3} ${500 + length * 0.5} ${x - width} 470Z`,
    colour,
  );

/**
 * The three lists for the stalactites belong together by index and need six entries each. The
 * longest hang at the sides, which keeps the space over the painting free.
 */
export const cave = picture(
  'background',
  drawn(
    'cave',
    750,
    2000,
    box(0, 0, 750, 2000, STONE),
    oval(375, 1070, 560, 384, tint(STONE, 0.07)),
    oval(375, 1100, 470, 340, tint(STONE, 0.13)),
    box(0, 0, 750, 472, shade(STONE)),
    row(6, (i) =>
      stalactite(
        [20, 96, 190, 560, 652, 730][i],
        [170, 70, 40, 36, 80, 190][i],
        [60, 40, 28, 26, 42, 60][i],
        shade(STONE),
      ),
    ),
    shape('M0 1250Q180 1214 375 1240T750 1226V2000H0Z', '#8d6650'),
    shape('M0 1250Q180 1214 375 1240T750 1226V1248Q560 1238 375 1262T0 1272Z', tint('#8d6650', 0.2)),
    row(12, (i) =>
      oval(40 + Math.round(scattered(i) * 670), 1310 + i * 34, 16 + (i % 3) * 8, 7, shade('#8d6650')),
    ),
  ),
);
