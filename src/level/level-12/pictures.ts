/*
 * Draws the ball that both equal cards show: shadow first, then a darker disc, a lighter one,
 * highlight and dents.
 */
import { circle, drawn, oval, shape } from '../../look';

export const snowball = drawn(
  'snowball',
  120,
  124,
  oval(60, 114, 50, 8, 'rgba(60,110,160,.2)'),
  circle(60, 58, 56, '#8fbcdb'),
  circle(56, 54, 51, '#dcecf7'),
  shape('M22 40Q34 16 60 14Q40 26 34 46Q28 52 22 40Z', '#ffffff'),
  oval(78, 74, 8, 5, '#b4d2e6'),
  oval(52, 88, 6, 4, '#b4d2e6'),
);
