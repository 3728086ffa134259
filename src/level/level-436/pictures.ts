/*
 * Draws the giraffe for the level in two pieces, a body with the neck but no head, and three heads
 * that can be swapped on top of it. `headWith` holds what the heads share and takes the eye and
 * the mouth as drawn shapes, so the heads keep one size and one outline. `NECK` gives the neck's
 * place from the middle of the body picture, and the scene uses it to line up the scarf and the
 * head.
 */
import { box, circle, drawn, line, oval, row, shade, shape, tint } from '../../look';

const COAT = '#ffcf70';
const SPOT = '#c9803f';

/** Where her neck is in the picture of her body, from its middle. */
export const NECK = { x: 30, bottom: -10, top: 310 };

/** All of her but the head. */
export const giraffe = drawn(
  'giraffe',
  340,
  700,
  oval(150, 686, 150, 13, 'rgba(30,60,90,.16)'),
  line('M20 400Q-4 440 12 500', COAT, 11) + oval(12, 508, 12, 18, SPOT),
  row(4, (i) => box([44, 96, 188, 234][i], 440, 34, 244, i % 2 ? COAT : shade(COAT), 12)),
  row(4, (i) => box([42, 94, 186, 232][i], 656, 38, 30, '#7a5230', 9)),
  shape('M22 420Q20 356 96 352H156V20H244V400Q284 430 276 488Q270 530 220 530H80Q22 530 22 460Z', COAT),
  shape('M222 20H244V400Q284 430 276 488Q270 530 220 530Q262 470 222 400Z', shade(COAT)),
  row(6, (i) => oval([70, 128, 196, 240, 92, 172][i], [402, 452, 424, 488, 494, 498][i], 24, 19, SPOT)),
  row(9, (i) => oval(176 + (i % 2) * 44, 42 + i * 38, 17, 13, SPOT)),
);

/** Looking to the right, or with an eye on you. */
const headWith = (name: string, eye: string, mouth: string) =>
  drawn(
    name,
    220,
    190,
    line('M76 60L66 18M108 52L112 12', COAT, 13) + circle(65, 16, 13, SPOT) + circle(112, 12, 13, SPOT),
    shape('M50 70Q8 44 4 70Q10 96 56 92Z', shade(COAT)),
    shape('M42 190V90Q44 46 96 48Q130 50 150 84L206 104Q222 130 200 152Q170 164 130 150V190Z', COAT),
    shape('M152 86L206 104Q222 130 200 152Q176 160 150 154Q130 120 152 86Z', tint(COAT, 0.5)),
    oval(196, 114, 6, 8, SPOT),
    oval(66, 132, 15, 12, SPOT) + oval(78, 76, 11, 8, SPOT),
    eye,
    mouth,
  );
/**
 * Shared by the waiting and the shocked head. The watching head has a heavy brow line in their
 * place.
 */
const lashes = line('M120 66L130 54M110 62L114 48', '#3b2a22', 5);
/**
 * The pupil sits 7 to the right of the white's middle, 119 against 112, which turns her gaze to
 * the right.
 */
export const waiting = headWith(
  'giraffe-waiting',
  circle(112, 86, 17, '#ffffff') + circle(119, 86, 10, '#3b2a22') + circle(122, 82, 3.5, '#ffffff') + lashes,
  line('M172 144Q188 146 204 134', shade(SPOT), 5),
);
/**
 * Drawn facing right like the others; the scene mirrors it to make her look back.
 */
export const watching = headWith(
  'giraffe-watching',
  circle(112, 86, 19, '#ffffff') + circle(117, 88, 10, '#3b2a22') + line('M92 68L132 60', shade(SPOT), 8),
  line('M172 146H202', shade(SPOT), 5),
);
/**
 * A small pupil of 8 in a white of 24 makes the stare. The picture size is the same, so it can
 * replace another head's frame without a shift.
 */
export const shocked = headWith(
  'giraffe-shocked',
  circle(112, 84, 24, '#ffffff') + circle(114, 84, 8, '#3b2a22') + lashes,
  oval(186, 142, 13, 15, '#7a3b34'),
);
