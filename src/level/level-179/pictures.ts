/*
 * Draws a stomach in one of two moods, on the same canvas and from the same outline, so the two
 * can stand in for each other.
 */
import { at, circle, colours, drawn, line, oval, shade, shape, tint } from '../../look';

const BODY =
  'M64 30C104 18 126 58 106 94C88 122 42 120 24 96C12 78 28 66 44 70C60 74 62 60 60 48C58 40 58 34 64 30Z';

/**
 * In a drawing y grows downwards, so a middle point at 92 below ends at 80 makes a smile; 78 above
 * 90 makes a frown.
 */
const happy = line('M66 80Q76 92 88 80', '#8c3b52', 6);
const unhappy = line('M66 90Q77 78 88 90', '#5c6b22', 6);

/** A stomach that tells how it feels. */
export const stomach = (isWell: boolean) => {
  const colour = isWell ? '#ff9fb2' : '#c3d65b';
  // Eyes and mouth match only while these equal the colours in the two lines above.
  const ink = isWell ? '#8c3b52' : '#5c6b22';
  return drawn(
    isWell ? 'stomach' : 'bad-stomach',
    130,
    126,
    line('M81 12Q78 24 74 40', shade(colour), 22),
    at(0, 4, shape(BODY, shade(colour))),
    shape(BODY, colour),
    line('M84 38Q104 46 102 68', tint(colour, 0.5), 8),
    circle(66, 68, 5, ink) + circle(90, 68, 5, ink),
    isWell ? happy : unhappy + line('M58 58L70 62M98 58L86 62', ink, 5),
    isWell ? '' : line('M24 26L38 36L28 44L42 56', colours.yellow, 7) + oval(46, 92, 10, 6, '#9db23c'),
  );
};
