import { box, circle, drawn, line, oval, row, scattered, shape } from '../../look';

const CHEESE = '#ffd04f';
const [DARK, HOLE] = ['#eeb22f', '#d9951f'];

/** The rim of a crater. The moon is made of what one thinks. */
export const crater = drawn(
  'crater',
  750,
  240,
  shape('M0 92Q90 60 170 34T300 14H450Q520 14 590 40T750 96V240H0Z', DARK),
  shape('M0 112Q90 80 170 54T300 34H450Q520 34 590 60T750 116V240H0Z', '#f7bf3d'),
  oval(110, 130, 40, 22, HOLE),
  oval(330, 96, 54, 24, HOLE),
  oval(600, 128, 46, 24, HOLE),
);

/** Holes lie inside the strip, so that one strip follows the other. */
export const dust = drawn(
  'moon-ground',
  750,
  900,
  box(0, 0, 750, 900, CHEESE),
  box(0, 0, 750, 14, '#ffe28a'),
  row(13, (i) => {
    const width = 26 + scattered(i, 2) * 38;
    const [x, y] = [70 + ((i * 233) % 610), 60 + i * 62];
    return oval(x, y, width, width * 0.42, HOLE) + oval(x, y + 5, width * 0.9, width * 0.32, DARK);
  }),
);

/** The aerial of something that flies, and the lamp at its tip. */
export const aerial = drawn('aerial', 60, 100, line('M30 100V14M14 62H46M20 44H40', '#aebcf0', 7));
export const lamp = drawn(
  'lamp',
  60,
  60,
  circle(30, 30, 28, 'rgba(255,120,140,.35)'),
  circle(30, 30, 14, '#ff6f83'),
  circle(25, 25, 4, '#ffffff'),
);
