/*
 * Draws the comb that stands in for a piece of fence, and a hot-air balloon in two colours. Both
 * are layered from back to front, with a darker shape below a lighter one for depth.
 */
import { box, colours, drawn, line, row, shade, shape, tint } from '../../look';

/**
 * Shared by the comb and the real fences, so that the colour does not give the comb away. Change
 * it here for both.
 */
export const FENCE = '#d29a62';

/** A wooden comb with its teeth up, as a piece of fence. */
export const comb = drawn(
  'comb',
  170,
  128,
  row(11, (i) => box(6 + i * 14.6, i === 0 || i === 10 ? 0 : 8, 10, 104, shade(FENCE), 5)),
  row(11, (i) => box(6 + i * 14.6, i === 0 || i === 10 ? 0 : 8, 7, 100, FENCE, 4)),
  box(2, 88, 166, 38, shade(FENCE), 14),
  box(2, 84, 166, 36, FENCE, 14),
  line('M18 96H80', tint(FENCE, 0.5), 5),
);

/** A balloon for travellers, with its basket. */
export const airBalloon = (colour: string, stripe: string) =>
  drawn(
    'air-balloon',
    150,
    210,
    line('M50 140L60 176M100 140L90 176', colours.wood, 4),
    shape('M75 4C130 4 146 44 146 72C146 110 112 130 98 148H52C38 130 4 110 4 72C4 44 20 4 75 4Z', colour),
    shape(
      'M75 4C104 20 110 50 108 78C106 112 94 130 88 148H62C56 130 44 112 42 78C40 50 46 20 75 4Z',
      stripe,
    ),
    shape('M75 4C84 30 86 50 85 78C84 112 80 130 78 148H72C70 130 66 112 65 78C64 50 66 30 75 4Z', colour),
    box(52, 144, 46, 10, shade(colour), 4),
    box(57, 172, 36, 32, shade(colours.wood), 7) + box(57, 172, 36, 12, colours.wood, 6),
  );
