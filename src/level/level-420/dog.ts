/*
 * Draws a white dog and, apart from it, the seven marks that can lie on him, and hands both to
 * retouched. Marks with stays are his own spots; the three without it are mud, to be washed off.
 * The results, among them the clean and the messy picture, the daubs and the scene, are what the
 * prefab builds the level from. The order of the pieces matters beyond this place, because the
 * answers name them by their index.
 */
import { retouched } from '../../component/daub-game';
import { at, circle, colours, line, oval, shape, symmetric, tint } from '../../look';

const [WIDTH, HEIGHT] = [300, 340];
/**
 * The body, head and tail are each painted in SHADE first and again in COAT slightly shifted or
 * smaller, which leaves a rim that sets the white dog off from his surroundings.
 */
const COAT = '#fffdf8';
const SHADE = '#dcd8df';
const INK = '#2e2a35';
/**
 * Mud is brown and his own spots are INK, so colour as well as outline tells them apart.
 */
const MUD = '#5d4433';

/**
 * Mirrors a shape about x 150, so the eye at 124 gets its counterpart at 176.
 */
const pair = symmetric(WIDTH / 2);
/**
 * Called once more by the spot over the right eye, whose ink would otherwise swallow the eye
 * beneath. There a COAT circle of radius 10 goes under the pupil of radius 9 and leaves a thin
 * pale ring round it.
 */
const eye = (x: number): string => circle(x, 96, 9, INK) + circle(x - 3, 92, 3, '#ffffff');

/**
 * Painted from back to front: shadow, tail, body, legs, collar, head, ears, eyes, muzzle. Moving a
 * part up the list puts it behind those that follow.
 */
const ground = [
  oval(150, 322, 112, 14, 'rgba(0,0,0,.13)'),
  line('M226 290Q280 280 270 226', SHADE, 20) + line('M226 287Q274 276 266 228', COAT, 15),
  shape('M104 150Q56 196 60 262Q64 322 150 322T240 262Q244 196 196 150Z', SHADE),
  shape('M106 146Q60 192 64 258Q68 316 150 316T236 258Q240 192 194 146Z', COAT),
  pair(line('M118 236Q112 280 120 304', SHADE, 5)),
  pair(oval(108, 312, 34, 16, SHADE) + oval(107, 309, 33, 15, COAT) + line('M98 306v8M114 306v8', SHADE, 4)),
  shape('M110 152Q150 178 190 152L188 168Q150 192 112 168Z', colours.red),
  circle(150, 186, 11, colours.yellow),
  oval(150, 92, 68, 66, SHADE),
  oval(150, 88, 67, 64, COAT),
  pair(
    shape('M98 46Q58 40 56 96Q58 142 80 138Q100 126 98 84Z', INK) +
      line('M72 66Q66 90 72 112', tint(INK, 0.2), 6),
  ),
  pair(eye(124)),
  oval(150, 124, 34, 23, '#f1ecf0'),
  shape('M134 108Q150 100 166 108Q164 122 150 124Q136 122 134 108Z', INK),
  line('M150 124V132Q140 142 130 134M150 132Q160 142 170 134', INK, 5),
].join('');

/**
 * A single stray drop beside a splash. The one in use, at 190, 272 with radius 4, stays inside its
 * piece's rectangle, which starts at 178, 257 and measures 74 by 59.
 */
const drop = (x: number, y: number, radius: number): string => circle(x, y, radius, MUD);

/** Mud flies, runs and shines; a spot does none of that. */
const splash = (x: number, y: number, size: number, degrees: number): string =>
  at(
    x,
    y,
    shape(
      'M-30 -6Q-34 -24 -14 -20Q-8 -34 6 -22Q26 -32 26 -10Q38 2 24 12Q26 30 14 22Q10 34 2 20Q-12 30 -16 14Q-36 12 -30 -6Z',
      MUD,
    ) +
      line('M-18 -8Q-12 -14 -4 -13', tint(MUD, 0.35), 5) +
      circle(-34, -20, 5, MUD) +
      circle(34, -22, 4, MUD) +
      circle(33, 24, 5, MUD),
    size,
    degrees,
  );

/** A dog of a breed with spots, after a walk in the rain. */
export const dog = retouched({
  name: 'dog',
  width: WIDTH,
  height: HEIGHT,
  scale: 1.65,
  ground,
  pieces: [
    { at: [82, 20, 62, 52], shapes: splash(113, 46, 0.76, 0) },
    {
      at: [148, 62, 64, 66],
      stays: true,
      shapes:
        shape('M158 94Q152 68 178 64Q204 66 206 92Q206 118 184 124Q162 122 158 94Z', INK) +
        circle(176, 96, 10, COAT) +
        eye(176),
    },
    { at: [121, 200, 58, 62], shapes: splash(150, 229, 0.74, 100) },
    { at: [178, 257, 74, 59], shapes: splash(214, 288, 0.84, 190) + drop(190, 272, 4) },
    { at: [66, 196, 44, 52], stays: true, shapes: oval(88, 222, 18, 22, INK) },
    {
      at: [192, 200, 42, 46],
      stays: true,
      // One of them is a heart, as his mother likes to tell.
      shapes: shape(
        'M213 242C188 224 192 202 205 204Q212 205 213 212Q214 205 221 204C234 202 238 224 213 242Z',
        INK,
      ),
    },
    { at: [96, 264, 40, 34], stays: true, shapes: oval(116, 281, 16, 13, INK) },
  ],
});
