/*
 * Draws what level 184 is built from: the lion, his den, the rail and the gate. Both lions share
 * one canvas and one head, so swapping them changes only tail, arms, brows, mouth and tear; those
 * on the face are painted after it, or it would hide them. Most solid parts are drawn twice, first
 * in a darker shade and then a little smaller in the plain colour, which leaves a dark edge that
 * gives them depth.
 */
import lionFace from 'noto:lion';
import { box, circle, colours, drawn, line, oval, placed, row, shade, shadow, shape, tint } from '../../look';

/**
 * FUR is used for body, arms and tail, and the feet take their darker tone from it through
 * shade(). MANE colours the tuft of the tail, whose circle has to move along with the end of the
 * tail's path.
 */
const [FUR, BELLY, MANE] = ['#f5b945', '#ffe0a0', '#8d5f55'];
const INK = '#4a2c17';

/** A sitting lion: sad, or free. */
export const lion = (isGlad: boolean) =>
  drawn(
    isGlad ? 'glad-lion' : 'sad-lion',
    300,
    380,
    shadow(150, 364, 118),
    line(isGlad ? 'M222 330Q292 320 270 236' : 'M222 340Q278 352 280 330', FUR, 18),
    circle(isGlad ? 268 : 281, isGlad ? 226 : 322, 18, MANE),
    oval(150, 268, 82, 92, FUR),
    oval(150, 284, 48, 66, BELLY),
    oval(84, 344, 44, 20, shade(FUR)) + oval(216, 344, 44, 20, shade(FUR)),
    isGlad
      ? line('M88 236Q44 220 34 170M212 236Q256 220 266 170', FUR, 34)
      : line('M114 250V338M186 250V338', FUR, 34) + line('M150 276V336', shade(FUR), 5),
    placed(lionFace, 150, 126, 236),
    isGlad
      ? line('M108 108Q120 92 132 108M168 108Q180 92 192 108', INK, 9) +
          shape('M122 172Q150 186 178 172Q174 212 150 212Q126 212 122 172Z', INK) +
          oval(150, 201, 15, 8, '#ed7770')
      : line('M100 92L128 78M200 92L172 78', INK, 8) +
          shape('M104 126Q116 144 108 152Q100 156 96 148Q94 142 104 126Z', '#29b6f6'),
  );

/** The house of the lion, open in front, and the rail on which its gate runs. */
export const den = drawn(
  'den',
  560,
  470,
  shadow(280, 456, 270),
  box(34, 40, 492, 414, shade(colours.wood), 18),
  box(34, 40, 492, 400, colours.wood, 18),
  box(66, 78, 428, 362, '#6b4a52', 8),
  row(5, (i) => line(`M${110 + i * 85} 84V${436}`, '#5d3f49', 6)),
  box(66, 400, 428, 40, '#8a6660'),
  row(12, (i) => line(`M${90 + i * 36} 430l${i % 2 ? 12 : -10} -${14 + (i % 3) * 6}`, '#f0cf7a', 6)),
);

/** It stands on two posts, with its upper edge as its place. */
export const rail = drawn(
  'rail',
  750,
  440,
  row(2, (i) => box(12 + i * 700, 10, 26, 420, shade(colours.wood), 8)),
  row(2, (i) => box(12 + i * 700, 10, 18, 420, colours.wood, 8)),
  box(0, 8, 750, 22, shade(colours.grey), 8),
  box(0, 4, 750, 18, colours.grey, 8),
  row(8, (i) => circle(46 + i * 94, 13, 5, shade(colours.grey))),
);

/**
 * The one colour of the gate's frame and bars, from which their dark edges and the highlight are
 * derived. The six bars start at 34 and stand 73 apart, the last at 399, which keeps them within
 * the frame from 10 to 440. The wheels at 80 and 370 hang above the frame on short rods.
 */
const BARS = colours.cool;

/** A gate that hangs on two wheels, with a handle. */
export const gate = drawn(
  'gate',
  450,
  420,
  row(
    2,
    (i) => line(`M${80 + i * 290} 20V60`, shade(BARS), 18) + circle(80 + i * 290, 20, 19, colours.steel),
  ),
  row(2, (i) => circle(80 + i * 290, 20, 7, colours.grey)),
  row(6, (i) => box(34 + i * 73, 56, 17, 344, shade(BARS), 6) + box(34 + i * 73, 56, 11, 344, BARS, 5)),
  box(10, 50, 430, 28, shade(BARS), 12) + box(10, 50, 430, 21, BARS, 10),
  box(10, 388, 430, 30, shade(BARS), 12) + box(10, 388, 430, 22, BARS, 10),
  box(24, 54, 130, 7, tint(BARS, 0.5), 4),
  box(404, 196, 26, 92, shade(colours.warm), 12) + box(402, 192, 26, 90, colours.warm, 12),
);
