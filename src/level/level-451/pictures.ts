/*
 * Draws the wall, the calendar and the stages of hatching for level 451. The three eggs come from
 * one function with one outline and canvas, so that when one fades into the next only the cracks
 * seem to change. The last picture is meant to be read in two ways: upright it is a duck, and
 * after a quarter turn its bill becomes a pair of ears.
 */
import {
  at,
  box,
  circle,
  colours,
  darkBackdrop,
  drawn,
  line,
  oval,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const RED = '#c9483d';
const GOLD = '#f0bf5a';

/** A wall on a feast day. */
export function feast() {
  // One stroke in three parts: a foot 120 wide with its middle at `x`, and two curls above it. `y`
  // is the height of the foot.
  const cloud = (x: number, y: number): string =>
    line(
      `M${x - 60} ${y}h120M${x - 40} ${y - 16}q0 -24 24 -24q22 0 22 22q0 14 -14 14M${x + 4} ${y - 30}q18 -18 36 0q14 20 -8 28`,
      '#d7604f',
      8,
    );
  // Pairs each height with the x at the same index, so both lists need the same length. The gold
  // strip begins 10 above the floor and is drawn last, which hides the seam between wall and
  // floor.
  return darkBackdrop(
    'feast',
    box(0, 0, 750, 2000, RED),
    [70, 250, 740, 1000, 1330].map((y, i) => cloud([130, 600, 560, 90, 660][i], y)).join(''),
    box(0, 1500, 750, 500, '#7f2f33'),
    box(0, 1490, 750, 16, GOLD),
  );
}

/** A round calendar with a place for each of the twelve animals. */
export const calendar = drawn(
  'calendar',
  660,
  670,
  circle(330, 342, 326, 'rgba(0,0,0,.18)'),
  circle(330, 330, 328, GOLD),
  circle(330, 330, 314, '#fff3d6'),
  row(12, (i) => at(330, 330, line('M0 -196V-312', '#f0d9ac', 5), 1, 15 + i * 30)),
  circle(330, 330, 196, GOLD),
  circle(330, 330, 186, '#ffe5ea'),
);

/** Which one is missing? */
export const gap = drawn(
  'gap',
  100,
  100,
  `<circle cx="50" cy="50" r="42" fill="#f0d9ac" stroke="${shade('#f0d9ac')}" stroke-width="5" stroke-dasharray="13 11"/>`,
);

/**
 * Nine twigs, each 28 further to the right; the last ends at 18 + 8 * 28 + 44 = 286, inside the
 * canvas of 300. Colour and slope alternate, and the remainder by 3 spreads them over three
 * heights.
 */
export const nest = drawn(
  'nest',
  300,
  110,
  shape('M8 30Q150 84 292 30Q288 96 150 104Q12 96 8 30Z', '#b98a4e'),
  row(9, (i) =>
    line(`M${18 + i * 28} ${44 + (i % 3) * 9}l${44} ${i % 2 ? 14 : -6}`, i % 2 ? '#8a5a33' : '#d9b06c', 6),
  ),
);

// ---- What hatches --------------------------------------------------------------------------------------

const SHELL = '#fff7e8';
/**
 * Symmetrical about x = 150 and shared by all the eggs. The shaded part in `egg` follows its right
 * side, so a change here needs the same change there.
 */
const eggOutline =
  'M150 20C214 20 252 120 252 196C252 262 208 300 150 300S48 262 48 196C48 120 86 20 150 20Z';
/**
 * The cracks are drawn last, over shell, shading and spots. Without any, the egg is whole.
 */
const egg = (name: string, ...cracks: string[]) =>
  drawn(
    name,
    300,
    310,
    shape(eggOutline, SHELL),
    shape('M214 76Q252 130 252 196C252 262 208 300 150 300Q110 300 84 284Q214 282 214 76Z', shade(SHELL)),
    circle(112, 120, 13, '#f3c9a0') + circle(176, 92, 9, '#f3c9a0') + circle(96, 214, 10, '#f3c9a0'),
    oval(108, 70, 12, 22, '#ffffff'),
    ...cracks,
  );
export const whole = egg('egg');
/**
 * The crack stays between 60 and 240, inside the shell at that height.
 */
export const cracked = egg(
  'egg-cracked',
  line('M60 160L92 180L116 152L146 184L174 156L206 182L240 158', '#a87040', 7),
);
/**
 * Here the crack runs from edge to edge, 48 to 252. The dark hole comes next and the eye on top of
 * it; in another order the hole would cover the eye.
 */
export const broken = egg(
  'egg-broken',
  line('M48 176L92 190L116 162L146 194L174 166L206 192L252 170', '#a87040', 7),
  shape('M84 120L110 88L140 104L166 84L186 118L160 146L128 138L104 150Z', '#5a3b2a'),
  circle(122, 118, 9, '#ffffff') + circle(124, 119, 5, '#2d2430'),
);

/**
 * Body, head and neck have the same colour, so their overlapping shapes read as one. The darker
 * shade is left for the tail, or foot, and the wing.
 */
const FUR = '#ffe6a8';
/**
 * Used plain for one half of the bill and shaded for the other, so the two stay apart as two
 * halves, or as two ears.
 */
const LOBE = '#ff9350';
/** Seen one way it is a duck. */
export const duck = drawn(
  'duck',
  400,
  400,
  // The bill, or two long ears.
  at(70, 132, oval(0, 0, 66, 21, LOBE) + oval(-8, 0, 44, 9, tint(LOBE, 0.35)), 1, 6),
  at(76, 178, oval(0, 0, 62, 21, shade(LOBE)) + oval(-8, 0, 40, 9, LOBE), 1, -10),
  // The tail, or a hind foot; and what is soft below.
  at(318, 262, oval(0, 0, 22, 46, shade(FUR)), 1, 14),
  circle(226, 350, 28, '#ffffff'),
  oval(226, 262, 98, 92, FUR),
  shape('M112 190Q150 250 140 290L250 180Q214 180 204 120Z', FUR),
  circle(160, 158, 64, FUR),
  line('M196 262Q232 206 290 238Q300 300 236 318', shade(FUR), 9),
  oval(172, 97, 14, 11, '#e8788a'),
  oval(178, 170, 15, 12, '#ffc9a8'),
  circle(138, 138, 12, colours.ink) + circle(134, 134, 4.5, '#ffffff'),
);
