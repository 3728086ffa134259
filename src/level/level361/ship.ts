import { box, circle, colours, drawn, line, note, oval, placed, row, shade, shape, tint } from '../../look';
import { hook } from './hook';

const PLANK = '#b9794a';
const RAIL = '#8a5230';

/** The deck, with a railing towards the sea. */
export const deck = drawn(
  'deck',
  750,
  1100,
  row(10, (i) => box(20 + i * 76, 20, 22, 110, RAIL, 8) + oval(31 + i * 76, 74, 17, 24, RAIL)),
  box(-10, 0, 770, 30, RAIL, 12),
  box(-10, 0, 770, 10, tint(RAIL, 0.25), 5),
  box(0, 120, 750, 980, PLANK),
  box(0, 120, 750, 14, shade(PLANK)),
  row(8, (i) => line(`M${375 + (i - 3.5) * 92} 134L${375 + (i - 3.5) * 230} 1100`, shade(PLANK), 5)),
);

/** The mast with a rope, and a note on it that tells what is lost. */
export const mast = drawn(
  'mast',
  220,
  620,
  box(84, 0, 52, 620, shade(PLANK), 10),
  box(84, 0, 18, 620, tint(PLANK, 0.1), 9),
  box(78, 420, 64, 16, '#e6cf9c', 8),
  box(78, 440, 64, 16, '#d3b97f', 8),
  placed(note(150, 180, '#fff0c9', false), 110, 250, 150, -4),
  placed(hook, 112, 256, 84, -4),
  circle(110, 172, 8, colours.red),
);

/** What is left at the end of his sleeve. */
export const cuff = drawn(
  'cuff',
  56,
  46,
  shape('M6 6H50L44 42Q28 48 12 42Z', '#6b3f26'),
  oval(28, 8, 23, 7, '#8c5636'),
  oval(28, 8, 13, 3.5, '#4a2a18'),
);
