import { colours, drawn, features, line, oval, shade, shape, smiley, tint } from '../../look';

/** Lips that are ready. */
export const lips = (colour: string = colours.red) =>
  drawn(
    'lips',
    170,
    116,
    shape(
      'M4 52C20 20 44 2 62 4C74 5 80 12 85 18C90 12 96 5 108 4C126 2 150 20 166 52C150 92 118 112 85 112C52 112 20 92 4 52Z',
      colour,
    ),
    shape(
      'M4 52C40 62 62 58 85 60C108 58 130 62 166 52C150 92 118 112 85 112C52 112 20 92 4 52Z',
      shade(colour),
    ),
    shape('M22 54C46 82 124 82 148 54C150 84 116 104 85 104C54 104 20 84 22 54Z', tint(colour, 0.12)),
    oval(85, 56, 24, 13, '#6d1f2c'),
    line('M44 26Q54 17 64 18M106 18Q116 17 126 26', tint(colour, 0.5), 7),
    line('M62 92Q85 98 108 92', tint(colour, 0.4), 6),
  );

/** She shuts her eyes and waits. Under the lips there is a smile. */
export const waiting = smiley(
  'waiting',
  line('M32 36Q42 49 52 36M76 36Q86 49 96 36', '#422b0d', 5.5),
  line('M31 41L25 45M36 46L32 52M97 41L103 45M92 46L96 52', '#422b0d', 4),
  features.blush,
  line('M44 82Q64 102 84 82', '#422b0d', 6),
);
