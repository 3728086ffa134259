import type { Picture } from '../../engine';
import { backdrop, box, circle, colours, drawn, line, oval, row, shade, tint } from '../../look';

/** A phone's home screen: what everybody has seen a thousand times. */
export const wallpaper = () =>
  backdrop(
    'wallpaper',
    '<linearGradient id="wallpaper" x1="0" y1="0" x2=".3" y2="1"><stop offset=".2" stop-color="#ffe3c9"/><stop offset=".55" stop-color="#f7b6c4"/><stop offset=".85" stop-color="#a99be8"/></linearGradient>',
    box(0, 0, 750, 2000, 'url(#wallpaper)'),
    oval(120, 1560, 560, 300, 'rgba(255,255,255,.16)'),
    oval(700, 1700, 520, 320, 'rgba(255,255,255,.14)'),
    circle(640, 900, 150, 'rgba(255,255,255,.16)'),
  );

/** What stands at the right end of a phone's upper edge. */
export const signals = drawn(
  'signals',
  150,
  34,
  row(4, (i) => box(i * 12, 22 - i * 6, 8, 10 + i * 6, colours.ink, 2)),
  line('M58 14Q74 0 90 14M65 21Q74 13 83 21', colours.ink, 5) + circle(74, 28, 4, colours.ink),
  `<rect x="102" y="5" width="40" height="24" rx="7" fill="none" stroke="${colours.ink}" stroke-width="4"/>`,
  box(108, 11, 20, 12, colours.ink, 3),
  box(145, 12, 4, 10, colours.ink, 2),
);

/** The square behind an app's picture. */
export const square = (size: number, colour: string, height = size): Picture =>
  drawn(
    'square',
    size,
    height + 8,
    box(0, 8, size, height, 'rgba(60,20,60,.16)', size * 0.22),
    box(0, 0, size, height, shade(colour), size * 0.22),
    box(0, 0, size, height - 7, colour, size * 0.22),
    oval(size * 0.5, height * 0.18, size * 0.36, height * 0.1, tint(colour, 0.25)),
  );

/** The row of apps that is always there. */
export const dock = drawn('dock', 700, 170, box(0, 0, 700, 170, 'rgba(255,255,255,.38)', 48));

/** A round badge with a cross. */
export const badge = drawn(
  'badge',
  92,
  96,
  circle(46, 50, 44, 'rgba(60,20,60,.25)'),
  circle(46, 45, 44, colours.white),
  circle(46, 45, 36, colours.red),
  line('M32 31L60 59M60 31L32 59', colours.white, 11),
);
