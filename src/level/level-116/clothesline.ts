/*
 * Draws a wide picture of four single socks pegged to a sagging line between two wooden posts.
 */
import { at, box, colours, drawn, line, row, shade, shape } from '../../look';

/**
 * Centred on x and reaching from 12 above y to 14 below it.
 */
const peg = (x: number, y: number): string => box(x - 5, y - 12, 10, 26, colours.warm, 4);

/**
 * The line hangs between about 43 and 49 where the socks are, so a peg from 32 to 58 covers it at
 * one fixed height.
 */
const sock = (x: number, colour: string): string =>
  at(
    x,
    44,
    shape('M-14 0H14V44L36 56Q44 74 28 76H0Q-14 76 -14 60Z', colour) + box(-14, 0, 28, 11, shade(colour), 3),
  ) + peg(x, 44);

/** Odd socks only: their partners are a mystery. */
export const clothesline = drawn(
  'clothesline',
  750,
  330,
  row(
    2,
    (i) => box(i ? 690 : 42, 10, 18, 320, colours.wood, 7) + box(i ? 664 : 16, 24, 70, 14, colours.wood, 7),
  ),
  line('M51 32Q375 66 699 32', colours.white, 5),
  sock(190, colours.orange),
  sock(312, colours.purple),
  sock(434, colours.cool),
  sock(556, colours.yellow),
);
