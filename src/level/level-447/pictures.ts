import { box, colours, drawn, inside, oval, reelShade, row, shade, tint } from '../../look';

/** From one digit of the price to the next, and how wide a wheel is. Its neighbours peep out. */
export const DIGIT = { width: 84, height: 82 };

/** The machine that shows the price, with openings for three wheels. */
export const register = drawn(
  'register',
  440,
  200,
  box(6, 10, 428, 186, shade(shade(colours.red)), 30),
  box(0, 0, 440, 182, colours.red, 30),
  box(14, 10, 412, 16, tint(colours.red, 0.35), 8),
  box(120, 38, 296, 122, shade(shade(colours.red)), 16),
  row(3, (i) => box(129 + i * 94, 46, DIGIT.width + 6, 106, '#fffdf4', 10)),
);

export const wheelShade = reelShade(3, 94, 90, 106);

/** A counter seen from the front, striped like an awning. */
export const counter = drawn(
  'counter',
  500,
  260,
  oval(250, 250, 236, 10, 'rgba(0,0,0,.14)'),
  inside(
    'toy-counter',
    box(16, 20, 468, 230, '#ffffff', 14),
    row(8, (i) => box(16 + i * 60, 20, 60, 240, i % 2 ? '#fff7e6' : '#7fc8c2')),
  ),
  box(16, 28, 468, 14, 'rgba(74,44,23,.18)'),
  box(0, 0, 500, 36, colours.wood, 14),
  box(10, 4, 480, 9, tint(colours.wood, 0.3), 5),
);
