import type { Picture } from '../../engine';
import { box, circle, drawn, line, oval, row, shade, shadow, tint } from '../../look';

/** A ball of yarn. */
export const yarnBall = (colour: string): Picture =>
  drawn(
    'yarn-ball',
    200,
    200,
    circle(100, 100, 92, colour),
    row(4, (i) =>
      line(
        `M${26 + i * 20} ${150 - i * 6}Q${60 + i * 22} ${60 - i * 4} ${140 + i * 12} ${38 + i * 18}`,
        shade(colour),
        6,
      ),
    ),
    row(3, (i) =>
      line(
        `M${34 + i * 12} ${54 + i * 34}Q${90 + i * 10} ${80 + i * 30} ${120 + i * 14} ${164 - i * 8}`,
        tint(colour, 0.35),
        6,
      ),
    ),
  );

/** An animal that sits and looks at you; its face goes to `FACE` above the middle. */
export const sittingBody = (fur: string, belly: string): Picture =>
  drawn(
    'sitting-body',
    190,
    170,
    shadow(95, 158, 80),
    oval(95, 88, 62, 74, fur),
    oval(95, 98, 40, 54, belly),
    oval(48, 146, 34, 18, fur) + oval(142, 146, 34, 18, fur),
  );
export const FACE = 96;

/** An open book from outside, held before a face. */
export const bookCover = (colour: string, ...emblem: string[]): Picture =>
  drawn(
    'book-cover',
    200,
    140,
    box(14, 4, 172, 120, '#fffdf4', 8),
    box(4, 12, 94, 124, colour, 9),
    box(102, 12, 94, 124, colour, 9),
    box(90, 12, 20, 124, shade(colour)),
    ...emblem,
  );

/** A row of stitches. */
export const stitches = (name: string, colour: string, width = 100, height = 40): Picture =>
  drawn(
    name,
    width,
    height,
    box(0, 0, width, height, colour, 9),
    row(Math.floor(width / 20), (i) =>
      line(`M${i * 20 + 4} ${height * 0.3}l6 ${height * 0.36}l6 -${height * 0.36}`, shade(colour), 4),
    ),
  );

/** Warns that somebody is about to look. */
export const alert = drawn(
  'alert',
  60,
  110,
  line('M30 16V62', '#fffdf8', 32) + circle(30, 92, 17, '#fffdf8'),
  line('M30 16V62', '#e8635c', 18) + circle(30, 92, 10, '#e8635c'),
);
