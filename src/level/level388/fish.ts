/*
 * Draws one fish in three moods, from a colour, a fin colour and the name of a mouth. The mouth
 * decides more than itself: it also picks the belly, the eye and the brow, so that a mood stays
 * consistent.
 */
import type { Picture } from '../../engine';
import { at, circle, drawn, inside, line, oval, row, shade, shape, tint } from '../../look';

/**
 * The coordinates below are measured on this canvas; the width at which a fish is shown is set
 * where it is placed.
 */
const [WIDTH, HEIGHT] = [250, 200];
const THROAT = '#6b2238';

/** What a fish does with its mouth, at the left end of its body. */
const mouths = {
  // Each mouth takes the lip colour as an argument, because it is derived from the colour of the
  // fish.
  hungry: (lip: string) =>
    at(34, 92, oval(0, 0, 21, 31, lip) + oval(-4, 0, 14, 24, THROAT) + oval(-5, 14, 9, 8, '#f08a8a'), 1, 8),
  afraid: (lip: string) => oval(34, 100, 11, 9, lip) + oval(31, 100, 7, 6, THROAT),
  full: (lip: string) =>
    line('M24 96Q38 122 66 112', THROAT, 7) +
    circle(70, 110, 5, lip) +
    circle(52, 88, 9, 'rgba(255,90,70,.3)'),
};

/**
 * The pupil has radius 10 and is shifted by 7 times looks, so at -1 or 1 it reaches about 17 from
 * the middle of an eye of radius 19. Much larger values would push it out. A full fish has its eye
 * closed and ignores looks.
 */
interface Fish {
  colour: string;
  fin: string;
  mouth: keyof typeof mouths;
  /** Where it looks: -1 ahead, 1 behind itself. */
  looks?: number;
}

/** A fish on its way to the left and up. */
export function fish({ colour, fin, mouth, looks = -1 }: Fish): Picture {
  // Serves twice, as the outline that clips belly and stripes and as the fill below them.
  const body = oval(118, 96, 92, mouth === 'full' ? 72 : 62, colour);
  // The inner shift brings the middle of the canvas to the origin and the outer one takes it back,
  // so the fish is shrunk and tilted about its middle, not about a corner.
  return drawn(
    `fish-${mouth}`,
    WIDTH,
    HEIGHT,
    at(
      WIDTH / 2,
      HEIGHT / 2,
      at(
        -WIDTH / 2,
        -HEIGHT / 2,
        shape('M196 96Q226 52 244 50Q234 96 246 146Q222 138 196 96Z', fin) +
          shape('M76 48Q112 4 168 26Q166 44 172 62Z', fin) +
          shape('M110 150Q130 186 164 180Q154 160 156 138Z', fin) +
          inside(
            `fish-${mouth}`,
            body,
            body +
              oval(104, 152, 92, 42, tint(colour, 0.55)) +
              row(3, (i) =>
                line(`M${128 + i * 26} 24Q${146 + i * 26} 80 ${130 + i * 26} 130`, tint(colour, 0.25), 9),
              ),
          ) +
          shape('M112 98Q150 92 164 112Q146 134 116 122Z', shade(colour)) +
          mouths[mouth](shade(colour)) +
          (mouth === 'full'
            ? line('M68 72Q80 56 92 72', '#2d2430', 7)
            : circle(80, 70, 19, '#ffffff') +
              circle(80 + looks * 7, 71, 10, '#2d2430') +
              circle(77 + looks * 7, 67, 3.5, '#ffffff')) +
          (mouth === 'afraid' ? line('M62 46Q74 36 88 42', shade(shade(colour)), 6) : ''),
      ),
      0.92,
      14,
    ),
  );
}
