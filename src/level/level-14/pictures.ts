/*
 * Draws the pictures for the dog that counts sheep: the dog itself, the meadow, the moon and the
 * gate. The dog is a function, so its two looks share one drawing and differ in name, eyes and
 * mouth; the others are built once, when the module loads. Shapes are painted in the order given,
 * so a later one covers an earlier one.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

const FUR = '#d9955a';
const MUZZLE = '#fbe6c8';
const INK = '#422b0d';

/**
 * 150 is half the dog's width of 300, so ears and eyes are given for the left half alone.
 */
const bothSides = symmetric(150);

/** A dog in its basket, under a blanket: wide awake, or not any more. */
export const dogInBed = (isAsleep: boolean) =>
  drawn(
    isAsleep ? 'asleep' : 'awake',
    300,
    300,
    oval(150, 270, 146, 22, 'rgba(0,0,0,.22)'),
    oval(150, 214, 146, 70, shade('#8a6bc4')),
    oval(150, 206, 128, 54, '#5b4590'),
    bothSides(shape('M70 62Q22 60 22 118Q24 162 58 152Q82 140 84 84Z', shade(FUR))),
    circle(150, 112, 82, FUR),
    oval(150, 146, 50, 38, MUZZLE),
    shape('M132 126Q150 116 168 126Q164 144 150 146Q136 144 132 126Z', INK),
    isAsleep
      ? bothSides(line('M96 104Q112 118 128 104', INK, 7)) + oval(150, 164, 9, 7, INK)
      : bothSides(
          circle(112, 98, 23, colours.white) +
            circle(114, 99, 9, INK) +
            line('M92 128Q110 138 130 126', shade(FUR), 7) +
            line('M95 92l-8 -3M128 84l5 -6', colours.red, 3),
        ) + line('M134 166Q150 156 166 166', INK, 6),
    // The nightcap.
    shape('M84 66Q92 8 176 2Q250 4 262 76Q226 40 214 66Q150 34 84 66Z', colours.cool),
    shape('M76 70Q150 26 224 70Q230 84 218 88Q150 48 82 88Q70 84 76 70Z', colours.white),
    circle(262, 84, 17, colours.white),
    // The blanket.
    shape('M18 206Q150 168 282 206L270 250Q150 300 30 250Z', '#8a6bc4'),
    shape('M18 206Q150 168 282 206L280 222Q150 184 20 222Z', tint('#8a6bc4', 0.5)),
    row(5, (i) => circle(64 + i * 43, 246 + (i % 2) * 12, 7, colours.yellow)),
  );

/**
 * The picture is 616 wide, but the green disc has a radius of 300. Its dark edge lies 8 lower and
 * so ends exactly at the lower border: 316 + 300 = 616. The sheep's rows have to fit between 164
 * and 300.
 */
const RING = { outer: 308, inner: 164 };

/** The meadow on which the flock goes round. */
export const ring = drawn(
  'ring',
  2 * RING.outer,
  2 * RING.outer,
  circle(RING.outer, RING.outer + 8, RING.outer - 8, '#1c4a4e'),
  circle(RING.outer, RING.outer, RING.outer - 8, '#4c9a6c'),
  row(34, (i) =>
    at(
      RING.outer + Math.round(Math.cos(i * 2.4) * (186 + scattered(i) * 96)),
      RING.outer + Math.round(Math.sin(i * 2.4) * (186 + scattered(i) * 96)),
      line('M0 0L-7 -11M0 0V-15M0 0L7 -11', '#3a8160', 5),
    ),
  ),
  circle(RING.outer, RING.outer, RING.inner, '#3a8160'),
  circle(RING.outer, RING.outer + 6, RING.inner - 6, '#28305f'),
);

/**
 * The glow fills the whole picture, the disc is 176 across. The count is written on that disc, so
 * a smaller one would no longer hold its 148.
 */
export const moon = drawn(
  'moon',
  220,
  220,
  circle(110, 110, 110, 'rgba(255,233,163,.16)'),
  circle(110, 110, 88, '#ffe9a3'),
  circle(66, 70, 12, '#f5d98a') + circle(152, 156, 15, '#f5d98a') + circle(146, 60, 8, '#f5d98a'),
);

/**
 * Two bars at y 26 and 52, then three posts at x 14, 68 and 122. The posts come last to stand in
 * front of the bars.
 */
export const gate = drawn(
  'gate',
  150,
  86,
  row(2, (i) => box(6, 26 + i * 26, 138, 12, '#e8cfa2', 5)),
  row(3, (i) => box(14 + i * 54, 4, 15, 80, i % 2 ? '#f7ead2' : '#fff6e2', 6)),
);
