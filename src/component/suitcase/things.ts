/*
 * Makes the things that can be packed, each as the squares it fills and a picture to go with them.
 * In `rows` an X is a filled square and a dot an empty one. Some things go through `made`, which
 * hands the same rows to `soft`, so shape and picture start from one list. The others bring a
 * drawing of their own, whose size has to be kept in step with `rows` by hand: 84 for each square,
 * less 14 in all.
 */
import type { Picture } from '../../engine';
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
  shape,
  tint,
} from '../../look';
import { type Rows, soft, type Thing } from './grid';

// Things to pack. They are light and warm in colour, so that they can turn red. Details are drawn in squares of 84.

const made = (rows: Rows, name: string, colour: string, ...details: string[]): Thing => ({
  rows,
  frame: soft(name, rows, colour, ...details),
});

/** Any picture on a square area of two by two, or smaller. */
export const round = (name: string, icon: Picture, squares = 2): Thing => {
  // Two squares give 154 units and one gives 70, so 7 stay free at each edge and neighbours don't
  // touch. The icon sits in the middle, 4 units larger than the frame.
  const side = squares * 84 - 14;
  return {
    rows: Array.from({ length: squares }, () => 'X'.repeat(squares)),
    frame: drawn(name, side, side, placed(icon, side / 2, side / 2, side + 4)),
    isRound: true,
  };
};

export const tShirt = (colour: string, print: Picture): Thing =>
  made(
    ['XXXX', '.XX.', '.XX.'],
    't-shirt',
    colour,
    shape('M122 10H214Q208 46 168 46T122 10Z', shade(colour)),
    shape('M130 8H206Q200 36 168 36T130 8Z', tint(colour, 0.6)),
    line('M20 16V66M316 16V66', colours.white, 8),
    placed(print, 168, 136, 104),
  );

/**
 * `legs` counts the rows below the waist. Only the hems depend on it: they stay 22 units above the
 * lower end, at 230 of 252 for two rows, one in the first column and one in the third.
 */
export const trousers = (colour: string, legs = 2): Thing =>
  made(
    ['XXX', ...Array.from({ length: legs }, () => 'X.X')],
    'trousers',
    colour,
    box(14, 14, 224, 17, shade(colour), 6),
    box(112, 10, 28, 25, colours.yellow, 6),
    line('M126 40V72', shade(colour), 5),
    line('M22 66Q62 70 66 38M230 66Q190 70 186 38', shade(colour), 5),
    row(2, (i) => line(`M${18 + i * 168} ${legs * 84 + 62}h48`, tint(colour, 0.55), 7)),
  );

export const boot = (colour: string): Thing =>
  made(
    ['X.', 'X.', 'XX'],
    'boot',
    colour,
    box(10, 14, 64, 26, tint(colour, 0.55), 10),
    box(12, 222, 144, 18, colours.steel, 8),
    line('M24 70V160', tint(colour, 0.5), 9),
    line('M88 200Q116 180 146 196', tint(colour, 0.4), 7),
  );

/**
 * Drawn for an upright sock of 168 by 168 units, and kept inside its three filled squares. It is a
 * single string, so that `otherSock` can turn it as a whole: x, y becomes 168 - x, 168 - y, which
 * fits the turned rows.
 */
const sockDetails = (colour: string): string =>
  box(9, 14, 66, 20, tint(colour, 0.65), 8) +
  line('M14 52H70M14 72H70', colours.white, 9) +
  shape('M11 128Q44 122 50 157H26Q11 156 11 142Z', tint(colour, 0.5)) +
  shape('M124 92H146Q158 94 158 108V142Q158 157 144 157H124Q112 124 124 92Z', tint(colour, 0.5));

export const sock = (colour: string): Thing => made(['X.', 'XX'], 'sock', colour, sockDetails(colour));

/** What hangs out of a shut case, on its left: a foot with its heel and its toes, however little shows. */
export function sockFoot(colour: string): string {
  // Heel and toes share this tone. The foot is drawn to the right of 0 and then mirrored there, so
  // its toes end at -186 instead of 186.
  const toes = tint(colour, 0.5);
  return mirrored(
    0,
    shape('M92 0V56Q92 78 114 78H166Q186 78 186 60Q186 44 166 42Q140 40 140 30V0Z', shade(colour)) +
      shape('M96 0V56Q96 74 114 74H166Q182 74 182 60Q182 48 166 46Q136 44 136 30V0Z', colour) +
      shape('M96 50V56Q96 74 114 74H124Q122 54 96 50Z', toes) +
      shape('M158 74H166Q182 74 182 60Q182 48 166 46H158Q166 60 158 74Z', toes),
  );
}

/** The other one: heel up, toes down. */
export const otherSock = (colour: string): Thing =>
  made(['XX', '.X'], 'other-sock', colour, at(168, 168, sockDetails(colour), 1, 180));

/** Shut, with its handle on the right; it lies, or stands on its tip. */
export function umbrella(colour: string, squares = 4, stands = false): Thing {
  // 322 for four squares. The handle's parts count back from this length and the tip's from 0, so
  // more squares only stretch the cloth between them, which here ends at 236.
  const length = squares * 84 - 14;
  const lying =
    line(`M8 35H${length - 30}`, colours.steel, 9) +
    line(`M${length - 74} 35H${length - 22}Q${length - 7} 35 ${length - 7} 22`, colours.brown, 13) +
    shape(`M26 35Q60 12 ${length - 86} 3V67Q60 58 26 35Z`, colour) +
    shape(`M26 35Q60 34 ${length - 86} 34V67Q60 58 26 35Z`, shade(colour)) +
    shape(`M26 35Q60 24 ${length - 86} 22V46Q60 46 26 35Z`, tint(colour, 0.45)) +
    box(length - 150, 4, 15, 62, colours.white, 5);
  // A quarter turn takes x, y to -y, x; the shift by 70 brings that back into a frame 70 wide and
  // as high as the umbrella is long.
  return stands
    ? {
        rows: Array.from({ length: squares }, () => 'X'),
        frame: drawn('umbrella', 70, length, at(70, 0, lying, 1, 90)),
      }
    : { rows: ['X'.repeat(squares)], frame: drawn('umbrella', length, 70, lying) };
}

/** Sun cream, or something hot for cold days: `lid` and `sign` tell which. */
export const bottle = (colour: string, cap: string, sign: Picture): Thing => ({
  rows: ['X', 'X'],
  frame: drawn(
    'bottle',
    70,
    154,
    box(17, 0, 36, 36, cap, 8),
    box(0, 28, 70, 126, shade(colour), 20),
    box(0, 28, 64, 121, colour, 20),
    box(0, 66, 67, 60, colours.white),
    placed(sign, 34, 96, 54),
  ),
});

export const skis = (colour: string): Thing => {
  // `y` is a ski's upper edge, and its drawing reaches from 4 above that to 28 below. The pair at
  // 5 and 39 thus takes up 1 to 33 and 35 to 67: they don't touch, and both fit into 70.
  const ski = (y: number): string =>
    shape(
      `M8 ${y}H440Q474 ${y} 486 ${y - 4}Q474 ${y + 27} 440 ${y + 27}H8Q0 ${y + 27} 0 ${y + 14}T8 ${y}Z`,
      colour,
    ) +
    line(`M20 ${y + 9}H420`, tint(colour, 0.5), 6) +
    box(190, y - 1, 74, 29, colours.steel, 7) +
    box(206, y + 5, 42, 12, colours.white, 5);
  return { rows: ['XXXXXX'], frame: drawn('skis', 490, 70, ski(5), ski(39)) };
};

/** A woolly hat, flat. */
export const hat = (colour: string): Thing => ({
  rows: ['XX'],
  frame: drawn(
    'hat',
    154,
    70,
    circle(77, 13, 13, colours.white),
    shape('M12 48Q16 12 77 12T142 48Z', colour),
    row(5, (i) => line(`M${29 + i * 24} 40L${41 + i * 18} 24`, tint(colour, 0.5), 6)),
    box(0, 40, 154, 30, tint(colour, 0.6), 13),
    row(8, (i) => line(`M${15 + i * 18} 49V61`, colour, 5)),
  ),
});

export const torch = (colour: string): Thing => ({
  rows: ['XXX'],
  frame: drawn(
    'torch',
    238,
    70,
    box(0, 14, 180, 42, shade(colour), 14),
    box(0, 14, 180, 36, colour, 14),
    shape('M160 14L196 0H222V70H196L160 56Z', tint(colour, 0.35)),
    box(214, 0, 24, 70, '#fff3a8', 9),
    row(4, (i) => line(`M${26 + i * 16} 24V44`, shade(colour), 6)),
    box(112, 22, 34, 14, colours.white, 7),
  ),
});

/** An animal with a neck of some squares that looks out over all others. */
function longNeck(name: string, colour: string, neck: number, face: string, coat: string): Thing {
  // A neck of 2 gives X., X. and XX. Face and coat come with fixed places, the body's in the last
  // row, so a change of `neck` means moving the coat as well. The face goes last, to lie on top.
  const rows = [...Array.from({ length: neck }, () => 'X.'), 'XX'];
  return made(rows, name, colour, coat, face);
}

export const flamingo = (): Thing =>
  longNeck(
    'flamingo',
    '#ff9fc0',
    2,
    circle(27, 34, 9, colours.white) +
      circle(57, 34, 9, colours.white) +
      circle(28, 35, 5, colours.ink) +
      circle(56, 35, 5, colours.ink) +
      shape('M26 50Q42 42 58 50Q60 74 42 92Q24 74 26 50Z', '#fff3d6') +
      shape('M30 72Q42 66 54 72Q50 84 42 92Q34 84 30 72Z', colours.steel),
    shape('M60 186Q104 164 152 190Q140 234 92 230Q62 222 60 186Z', '#f57ba6') +
      line('M84 206Q108 216 136 200', '#ff9fc0', 7),
  );

/**
 * With three squares of neck the body's row runs from 252 to 336, so patches beyond the first
 * column have to stay below 252. Each patch is x, y and size; a size of 14 gives radii of 14 and
 * 11.9.
 */
export const giraffe = (): Thing =>
  longNeck(
    'giraffe',
    '#ffd05e',
    3,
    oval(40, 62, 27, 15, '#ffe9b8') +
      circle(32, 60, 3.5, colours.brown) +
      circle(48, 60, 3.5, colours.brown) +
      circle(28, 34, 8, colours.white) +
      circle(54, 34, 8, colours.white) +
      circle(29, 35, 4.5, colours.ink) +
      circle(53, 35, 4.5, colours.ink),
    [
      [24, 104, 11],
      [56, 122, 14],
      [28, 160, 14],
      [58, 190, 11],
      [30, 222, 13],
      [52, 262, 15],
      [94, 284, 14],
      [128, 306, 13],
      [90, 316, 9],
      [24, 300, 11],
      [140, 276, 9],
    ]
      .map(([x, y, size]) => oval(x, y, size, size * 0.85, '#c98436'))
      .join(''),
  );

/** One never knows: a small suitcase. */
export const smallCase = (colour: string): Thing => ({
  rows: ['XX', 'XX', 'XX'],
  frame: drawn(
    'small-case',
    154,
    238,
    line('M50 30V8H104V30', colours.steel, 11),
    box(0, 24, 154, 214, shade(colour), 26),
    box(0, 24, 154, 206, colour, 26),
    row(3, (i) => line(`M${40 + i * 37} 52V202`, shade(colour), 8)),
    box(18, 34, 60, 8, tint(colour, 0.5), 4),
    circle(77, 128, 34, colours.white),
    circle(66, 122, 4.5, colours.ink) + circle(88, 122, 4.5, colours.ink),
    line('M62 136Q77 150 92 136', colours.ink, 5),
  ),
});

/**
 * The cross on the yellow disc has the cover's own colour and so looks cut out; another cover
 * colour has to go into both.
 */
export const passport = (): Thing => ({
  rows: ['X'],
  frame: drawn(
    'passport',
    70,
    70,
    box(7, 0, 58, 70, '#b9605a', 9),
    box(5, 0, 56, 67, '#e8857c', 9),
    circle(33, 27, 15, colours.yellow),
    line('M18 27H48M33 12V42', '#e8857c', 4),
    line('M20 54H46', colours.yellow, 6),
  ),
});
