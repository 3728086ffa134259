/*
 * Draws the two round marks and the cells they go into.
 */
import { box, circle, colours, drawn, line, shade, tint } from '../../look';

/**
 * The darker disc lies 6 lower than the coloured one, so it shows as a rim below.
 */
const sticker = (name: string, colour: string, sign: string) =>
  drawn(
    name,
    100,
    106,
    circle(50, 56, 48, shade(colour)),
    circle(50, 50, 48, colour),
    circle(50, 50, 40, tint(colour, 0.16)),
    line(sign, colours.white, 14),
  );

export const tick = sticker('tick', '#56b85c', 'M28 52L44 68L74 34');
export const cross = sticker('cross', colours.red, 'M33 33L67 67M67 33L33 67');

/**
 * With cells 180 by 150 apart, this size leaves a gap of 8 each way.
 */
export const cell = (isDark: boolean) =>
  drawn('cell', 172, 142, box(0, 0, 172, 142, isDark ? '#f3e4c4' : '#f9eed6', 16));
