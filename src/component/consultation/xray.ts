import { clip, node, picture, playing } from '../../engine';
import { at, box, circle, colours, drawn, row, shape } from '../../look';

/** What shines on an x-ray, and what only glows. */
export const BONE = '#e6f6ff';
export const GLOW = '#2f7290';

/** The ground of an x-ray: wherever the glass goes, it is dark. */
export const sheet = (colour = '#143c52') =>
  picture(
    'sheet',
    drawn(
      `sheet-${colour}`,
      1000,
      2000,
      box(0, 0, 1000, 2000, colour),
      row(
        20,
        (i) =>
          box(0, i * 100, 1000, 3, 'rgba(255,255,255,.06)') +
          box(i * 50, 0, 3, 2000, 'rgba(255,255,255,.06)'),
      ),
    ),
  );

const star = drawn(
  'ouch',
  110,
  110,
  at(
    55,
    55,
    row(9, (i) => at(0, 0, shape('M-13 -18L0 -52L13 -18Z', colours.red), 1, i * 40)) +
      circle(0, 0, 29, colours.red) +
      row(9, (i) => at(0, 0, shape('M-8 -12L0 -34L8 -12Z', colours.yellow), 1, i * 40)) +
      circle(0, 0, 18, colours.yellow),
  ),
);
const throbs = clip(
  'throbs',
  0.8,
  { star: { scale: { 0: 0.85, 0.4: [1.1, 'sineInOut'], 0.8: [0.85, 'sineInOut'] } } },
  0,
);

/** Here it hurts. */
export const ouch = (x: number, y: number, width = 60) =>
  node('ouch', { x, y, with: [playing(throbs)] }, [picture('star', star, { width })]);
