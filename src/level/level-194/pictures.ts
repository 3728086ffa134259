/*
 * Draws a box of chocolates, open and shut, its six sweets and the table. Both boxes are measured
 * from the same canvas and tray constants, so the rule can swap the frames without the box
 * jumping. CUPS gives the places of the sweets from the middle of the box with y upwards, while
 * drawings count y downwards from the upper left corner. The lines of the table top grow further
 * apart towards the viewer, from 97 to 137, which gives it depth.
 */
import { at, box, circle, colours, drawn, line, oval, row, shade, shadow, shape, tint } from '../../look';

const [PAPER, LINING, RIBBON] = ['#e4486f', '#ffe1e8', colours.yellow];

/** Both boxes have the same canvas, so that one can take the other's place. */
const [WIDTH, HEIGHT] = [520, 476];
/** The upper edge of the lower part, and its height. */
const [TRAY, DEPTH] = [206, 256];

/**
 * Drawn around its own origin, so x and y give roughly its middle. The size is a factor and no
 * width: at 1 the heart is 64 high.
 */
const heart = (x: number, y: number, size: number, colour: string) =>
  at(x, y, shape('M0 34C-44 6 -40 -30 -18 -30Q-4 -30 0 -14Q4 -30 18 -30C40 -30 44 6 0 34Z', colour), size);

/** Where the chocolates lie, from the middle of the box. */
export const CUPS = Array.from({ length: 6 }, (_, index) => ({
  x: -138 + (index % 3) * 138,
  y: HEIGHT / 2 - TRAY - 66 - Math.floor(index / 3) * 102,
}));

/**
 * The inner oval is darker and lies 4 higher, which makes the cup look hollow. Both sit a little
 * below the given point, so that the chocolate seems to rest in it.
 */
const cup = (x: number, y: number) =>
  oval(x, y + 12, 58, 38, shade(LINING)) + oval(x, y + 8, 50, 31, shade(shade(LINING)));

/**
 * The tray comes after the lid and covers its lowest 14. Cups are turned back into canvas measure:
 * the first has x = -138 and y = -34, so it is drawn at 122, 272.
 */
export const openBox = drawn(
  'open-box',
  WIDTH,
  HEIGHT,
  shadow(WIDTH / 2, HEIGHT - 14, 240),
  // The lid stands upright behind the box.
  box(34, 0, WIDTH - 68, 214, shade(PAPER), 26),
  box(46, 12, WIDTH - 92, 190, LINING, 18),
  heart(WIDTH / 2, 96, 1.7, tint(PAPER, 0.35)),
  heart(122, 108, 0.7, tint(PAPER, 0.6)) + heart(WIDTH - 122, 108, 0.7, tint(PAPER, 0.6)),
  box(14, TRAY - 6, WIDTH - 28, DEPTH, shade(PAPER), 26),
  box(14, TRAY - 6, WIDTH - 28, DEPTH - 14, PAPER, 26),
  box(34, TRAY + 10, WIDTH - 68, DEPTH - 48, LINING, 16),
  row(6, (i) => cup(WIDTH / 2 + CUPS[i].x, HEIGHT / 2 - CUPS[i].y)),
);

/**
 * The space above the lid stays empty to keep the tray where it is in the open box. The lid juts
 * out 10 on both sides and ends at 422, so 34 of the tray still shows below it.
 */
export const shutBox = drawn(
  'shut-box',
  WIDTH,
  HEIGHT,
  shadow(WIDTH / 2, HEIGHT - 14, 240),
  box(14, TRAY - 6, WIDTH - 28, DEPTH, shade(PAPER), 26),
  box(4, TRAY - 20, WIDTH - 8, DEPTH - 20, shade(PAPER), 28),
  box(4, TRAY - 20, WIDTH - 8, DEPTH - 34, PAPER, 28),
  box(WIDTH / 2 - 26, TRAY - 20, 52, DEPTH + 10, shade(RIBBON)) +
    box(WIDTH / 2 - 26, TRAY - 20, 52, DEPTH - 34, RIBBON),
  at(
    WIDTH / 2,
    TRAY + 62,
    shape('M0 0C-30 -74 -130 -76 -124 -14C-120 34 -40 26 0 0Z', RIBBON) +
      shape('M0 0C30 -74 130 -76 124 -14C120 34 40 26 0 0Z', RIBBON) +
      shape('M-14 -4C-50 -44 -100 -44 -98 -14C-94 12 -44 12 -14 -4Z', shade(RIBBON)) +
      shape('M14 -4C50 -44 100 -44 98 -14C94 12 44 12 14 -4Z', shade(RIBBON)) +
      circle(0, -2, 24, tint(RIBBON, 0.25)),
  ),
  heart(104, TRAY + 110, 0.9, tint(PAPER, 0.4)) + heart(WIDTH - 104, TRAY + 110, 0.9, tint(PAPER, 0.4)),
);

const [DARK, MILK, WHITE] = ['#6b3f2a', '#a5673f', '#fff0d6'];

/**
 * Each body is drawn twice, first a shaded copy 8 lower as its side, then the top. All are centred
 * on x = 60, so every decoration fits every shape.
 */
const SHAPES: Record<string, (colour: string) => string> = {
  round: (c) => oval(60, 62, 50, 40, shade(c)) + oval(60, 54, 50, 40, c),
  square: (c) => box(14, 20, 92, 80, shade(c), 18) + box(14, 12, 92, 78, c, 18),
  heart: (c) => heart(60, 62, 1.28, shade(c)) + heart(60, 54, 1.28, c),
};

/**
 * Chosen by index: 0 is a wave, 1 a drop, 2 three slanting strokes. They are placed on the upper
 * face and not on the shaded side.
 */
const DECORATIONS = [
  (c: string) => line('M30 46Q44 66 58 46T88 46', c, 7),
  (c: string) => circle(60, 48, 15, shade(c)) + circle(58, 45, 14, c),
  (c: string) => line('M34 62L56 32M52 72L78 36M72 74L92 48', c, 6),
];

/**
 * The layers go from body to topping to gloss. The gloss is a lighter tone of the body's colour,
 * not of the topping's.
 */
const chocolate = (name: keyof typeof SHAPES, colour: string, decoration: number, topping: string) =>
  drawn(
    `chocolate-${name}-${decoration}`,
    120,
    110,
    SHAPES[name](colour),
    DECORATIONS[decoration](topping),
    line('M34 32Q44 24 56 23', tint(colour, 0.4), 6),
  );

/**
 * Six, as many as there are cups. Each topping differs from the colour of its body, or it would
 * not be seen.
 */
export const chocolates = [
  chocolate('round', DARK, 0, WHITE),
  chocolate('heart', MILK, 1, colours.pink),
  chocolate('square', WHITE, 2, MILK),
  chocolate('square', MILK, 1, WHITE),
  chocolate('round', WHITE, 0, colours.pink),
  chocolate('heart', DARK, 2, colours.warm),
];

/** A table seen from above its near side; it goes on below the screen. */
export const tableTop = drawn(
  'table-top',
  750,
  820,
  box(0, 0, 750, 820, '#f7d9b0'),
  row(6, (i) => line(`M0 ${90 + i * 92 + i * i * 5}H750`, '#ecc592', 5)),
  box(0, 0, 750, 14, '#fdeacb'),
);
