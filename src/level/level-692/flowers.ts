/*
 * Draws the sunflower in two states, the parasol with its outline, and the gnome. One function
 * makes both sunflowers, and a single flag picks the head's place, the colours, the leaf and the
 * face. Size and pot are the same in both, so one picture can take the other's place without a
 * jump.
 */
import happy from 'noto:smiling-face-with-smiling-eyes';
import thirsty from 'noto:tired-face';
import { box, colours, drawn, line, oval, placed, row, shade, shape, tint } from '../../look';

const [WIDTH, HEIGHT] = [230, 380];
const MIDDLE = WIDTH / 2;

/** A sunflower in its pot: it lets its head hang, or holds it high. */
function sunflower(isHappy: boolean) {
  // y runs down: the happy head is at 115,92, the thirsty one at 141,150, which is 26 to the side
  // and 58 lower. Stem, petals and face all follow from this point.
  const [x, y] = isHappy ? [MIDDLE, 92] : [MIDDLE + 26, 150];
  const leaf = isHappy ? colours.fresh : '#a9b46a';
  const petal = isHappy ? colours.yellow : '#dcc06a';
  // The order matters. The petals start 38 units from the centre of the head, and the face, 56 in
  // radius, covers their inner ends. The pot comes last and hides the foot of the stem at y 300
  // behind its rim, which runs from 278 to 308. The 14 petals are one oval above the centre,
  // turned by 360 / 14, about 25.7 degrees at a time.
  return drawn(
    isHappy ? 'blooming' : 'wilting',
    WIDTH,
    HEIGHT,
    line(`M${MIDDLE} 300Q${MIDDLE - 20} ${y + 60} ${x} ${y}`, shade(leaf), 15),
    shape(
      `M${MIDDLE} 262Q${MIDDLE - 76} ${isHappy ? 186 : 292} ${MIDDLE - 88} ${isHappy ? 236 : 318}Q${MIDDLE - 50} 280 ${MIDDLE} 262Z`,
      leaf,
    ),
    row(
      14,
      (i) =>
        `<g transform="rotate(${(i * 360) / 14} ${x} ${y})">${oval(x, y - 66, 15, 28, i % 2 ? petal : shade(petal))}</g>`,
    ),
    placed(isHappy ? happy : thirsty, x, y, 112),
    box(58, 288, 114, 84, shade(colours.orange), 12),
    box(48, 278, 134, 30, colours.orange, 8),
    box(48, 278, 134, 9, tint(colours.orange, 0.3), 4),
  );
}
export const wilting = sunflower(false);
export const blooming = sunflower(true);

/**
 * Five scallops of 108 units run from x 10 to 550. The white shape repeats the hem points of the
 * second and fourth, so red and white must be changed together.
 */
export const parasol = drawn(
  'parasol',
  560,
  190,
  shape(
    'M10 176Q50 8 280 8Q510 8 550 176Q496 148 442 176Q388 148 334 176Q280 148 226 176Q172 148 118 176Q64 148 10 176Z',
    colours.red,
  ),
  shape(
    'M118 176Q140 30 280 8Q196 60 226 176Q172 148 118 176ZM334 176Q364 60 280 8Q420 30 442 176Q388 148 334 176Z',
    colours.white,
  ),
);
/**
 * Runs from the left hem over the top to the right hem, in the units of the 560 by 190 picture.
 * Without the written type the points would be inferred as number[][], no longer as pairs.
 */
export const PARASOL_OUTLINE: [number, number][] = [
  [20, 160],
  [70, 70],
  [180, 20],
  [280, 10],
  [380, 20],
  [490, 70],
  [540, 160],
];

/**
 * The coat covers the lower part of the beard, so a second white shape lays it over the coat
 * again.
 */
export const gnome = drawn(
  'gnome',
  120,
  200,
  shape('M60 4L96 96H24Z', colours.red),
  oval(60, 108, 34, 30, '#ffd2a8'),
  shape('M26 110Q60 128 94 110Q92 168 60 176Q28 168 26 110Z', '#ffffff'),
  box(28, 150, 64, 46, colours.blue, 14),
  shape('M34 132Q60 150 86 132Q80 168 60 176Q40 168 34 132Z', '#ffffff'),
  oval(60, 112, 8, 7, '#f2a98a') + oval(46, 102, 4, 5, '#3a2a2c') + oval(74, 102, 4, 5, '#3a2a2c'),
);
