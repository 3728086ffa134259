import { at, box, circle, drawn, line, oval, row, shade, shadow, shape, tint } from '../../look';

const LEATHER = '#9a5f3c';

/** One shoe from the front. */
const shoe = (x: number) =>
  at(
    x,
    0,
    shape('M10 34Q12 20 42 20T74 34L80 80H4Z', shade(LEATHER)) +
      oval(42, 34, 26, 10, shade(shade(shade(LEATHER)))) +
      shape('M4 84Q2 50 42 48Q82 50 80 84Q80 100 62 100H22Q4 100 4 84Z', LEATHER) +
      box(0, 90, 84, 16, '#4a2c17', 8) +
      line('M20 66Q28 58 40 58', tint(LEATHER, 0.45), 7),
  );

/** A pair of shoes that stand with their tips to the room. */
export const pair = drawn('pair', 190, 116, shadow(95, 106, 90), shoe(6), shoe(100));

/** A curtain down to the floor, from its rail on. */
export const curtain = (colour: string) => {
  const fold = (i: number) =>
    shape(
      `M${i * 50} 14H${i * 50 + 52}Q${i * 50 + 40} 260 ${i * 50 + 52} 520Q${i * 50 + 26} 532 ${i * 50} 520Q${i * 50 + 12} 260 ${i * 50} 14Z`,
      i % 2 ? colour : shade(colour),
    );
  return drawn('curtain', 252, 530, box(0, 14, 252, 500, colour), row(5, fold));
};

export const rail = drawn(
  'rail',
  310,
  40,
  line('M18 22H284', '#8a5a33', 14),
  circle(16, 22, 14, '#a87040') + circle(284, 22, 14, '#a87040'),
);

/** What hangs in the air round them. */
export const smell = drawn(
  'smell',
  190,
  120,
  row(3, (i) => line(`M${40 + i * 52} 112q-20 -26 0 -52t0 -50`, '#9ccb57', 12)),
);

/** A low rack for shoes. */
export const rack = drawn(
  'rack',
  260,
  190,
  shadow(130, 180, 126),
  box(6, 10, 16, 172, '#8a5a33', 5) + box(238, 10, 16, 172, '#8a5a33', 5),
  box(0, 76, 260, 18, '#a87040', 7) + box(0, 160, 260, 18, '#a87040', 7),
);
