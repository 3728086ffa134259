import { circle, colours, drawn, shade, shape, tint } from '../../look';

/** What makes a floor lamp of anybody. */
export const lampshade = drawn(
  'lampshade',
  190,
  130,
  shape('M52 8H138L184 112Q95 136 6 112Z', colours.warm),
  shape('M52 8H84L62 124Q30 120 6 112Z', tint(colours.warm)),
  shape('M6 112Q95 136 184 112L180 102Q95 124 10 102Z', shade(colours.warm)),
  circle(95, 8, 8, shade(colours.warm)),
);
