import type { Picture } from '../../engine';
import { at, box, circle, drawn, line, row, shade, shape, tint } from '../../look';

/** Coats, each with the colour of its marks. */
const COATS = [
  ['#f6a13c', '#d97a1c'],
  ['#6b6f7d', '#4d515e'],
  ['#fbf3e6', '#e9b873'],
  ['#c79a6b', '#94683f'],
  ['#a9b3c4', '#7f8aa0'],
] as const;

const both = (shapes: string): string => shapes + at(0, 96, shapes, '1 -1');

/** A cat asleep, stretched out over its cells, from above; its head lies on the right. */
export function cat(length: number, index: number): Picture {
  const size = length * 100;
  const [coat, marks] = COATS[index % COATS.length];
  const head = size - 50;
  return drawn(
    'cat',
    size,
    100,
    line(`M34 52Q8 60 8 36Q8 14 34 14`, shade(coat), 15),
    both(line(`M${size - 104} 26L${size - 82} 12M58 26L44 12`, shade(coat), 17)),
    box(22, 20, size - 76, 66, shade(coat), 33),
    box(22, 16, size - 76, 64, coat, 32),
    row((size - 100) / 25 - 1, (i) => line(`M${54 + i * 25} 22q6 10 0 20`, marks, 8)),
    both(
      shape(`M${head - 40} 40L${head - 46} 4L${head - 6} 8Z`, marks) +
        shape(`M${head - 36} 32L${head - 40} 11L${head - 16} 13Z`, '#f6b0bd'),
    ),
    circle(head, 51, 42, shade(coat)),
    circle(head, 48, 41, coat),
    row(3, (i) => line(`M${head - 36} ${38 + i * 10}h14`, marks, 5)),
    // Asleep: two bows for the eyes, seen with the nose to the right.
    both(line(`M${head + 2} 22q12 6 2 16`, '#3a2c2a', 5)),
    shape(`M${head + 16} 42L${head + 25} 48L${head + 16} 54Z`, '#f0799f'),
    both(line(`M${head + 20} 36L${head + 42} 26`, tint(marks, 0.3), 3)),
  );
}
