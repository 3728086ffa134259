/*
 * Draws a hen in two layers, a body in any colour and a face with one of three expressions. Body
 * and faces are equally wide, so a face needs only the vertical shift of `HEN_FACE` to fit.
 */
import type { Picture } from '../../engine';
import { circle, colours, drawn, line, oval, shade, shape, symmetric } from '../../look';

/** A hen that looks at the player. Her face is a picture of its own. */
export const henBody = (colour: string = colours.white): Picture =>
  drawn(
    'hen',
    260,
    290,
    line('M104 262V284M84 286H118M156 262V284M142 286H176', colours.orange, 9),
    shape('M96 52Q84 14 112 20Q116 -4 134 12Q156 2 154 30Q172 40 158 58Z', colours.red),
    shape('M130 34C180 34 196 84 204 130C232 180 222 268 130 268S28 180 56 130C64 84 80 34 130 34Z', colour),
    shape('M58 150Q18 160 12 214Q52 232 78 194Z', shade(colour)),
    shape('M202 150Q242 160 248 214Q208 232 182 194Z', shade(colour)),
    line('M112 214q9 12 18 0q9 12 18 0M100 238q10 12 20 0q10 12 20 0q10 12 20 0', shade(colour), 5),
  );

const beak = shape('M112 62L130 54L148 62L130 88Z', colours.orange) + oval(130, 98, 9, 13, colours.red);

/**
 * All are 260 by 130, so one can replace another without moving. With the shift of 62, a face's
 * upper edge lies 145 - 62 - 65 = 18 below the body's: eyes drawn at 50 land at 68.
 */
export const henFaces = {
  calm: drawn('calm', 260, 130, symmetric(130)(circle(98, 50, 10, colours.ink)), beak),
  wide: drawn(
    'wide',
    260,
    130,
    symmetric(130)(
      circle(94, 46, 20, colours.white) + circle(96, 46, 12, colours.ink) + circle(100, 41, 4, colours.white),
    ),
    beak,
  ),
  glad: drawn('glad', 260, 130, symmetric(130)(line('M82 54Q96 36 110 54', colours.ink, 8)), beak),
};
/** Where a face lies on the body. */
export const HEN_FACE = { y: 62 };
