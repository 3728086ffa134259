import { colours, drawn, row, shape } from '../../look';

/** A beach towel, seen at a slant. */
export const towel = drawn(
  'towel',
  200,
  70,
  shape('M30 0H170L200 70H0Z', colours.white),
  row(3, (i) => shape(`M${40 + i * 48} 0h24l${(i - 1) * 10 + 4} 70h-32Z`, colours.cool)),
);
