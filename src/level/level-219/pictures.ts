import type { Picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  framedPicture,
  inside,
  line,
  oval,
  placed,
  row,
  shade,
  tint,
} from '../../look';

export const WALL = { width: 726, height: 520 };
const PAPER = '#ffc27a';

/** A wall of wood and paper. Where it ends there is a pull, as in any sliding door. */
export const slidingWall = drawn(
  'sliding-wall',
  WALL.width,
  WALL.height,
  box(0, 0, WALL.width, WALL.height, PAPER),
  row(9, (i) => box(26 + i * 80, 0, 40, WALL.height, tint(PAPER, 0.16))),
  box(0, 0, WALL.width, 14, colours.wood) + box(0, WALL.height - 22, WALL.width, 22, colours.wood),
  box(WALL.width - 26, 0, 26, WALL.height, colours.wood),
  box(WALL.width - 8, 0, 8, WALL.height, shade(colours.wood)),
);
export const handle = drawn(
  'handle',
  28,
  96,
  box(0, 0, 28, 96, shade(colours.wood), 14),
  box(5, 6, 18, 84, shade(shade(colours.wood)), 9),
);

/** The room round the opening: the wall above with its rail, and the floor. Its middle is the scene's. */
export const surround = (top: number, floor: number): Picture =>
  drawn(
    'surround',
    750,
    2000,
    box(0, 0, 750, 1000 - top, tint(PAPER, 0.35)),
    box(0, 1000 - top - 26, 750, 30, colours.wood, 4),
    box(0, 1000 - top - 4, 750, 8, shade(colours.wood)),
    box(0, 1000 - floor, 750, 1000 + floor, '#d98f5c'),
    row(5, (i) => line(`M0 ${1000 - floor + 60 + i * 70 + i * i * 12}H750`, shade('#d98f5c'), 4)),
    box(0, 1000 - floor - 6, 750, 22, colours.wood, 4),
    box(0, 1000 - floor + 10, 750, 8, shade(colours.wood)),
  );

/** A painting: an emoji's landscape before a sky. */
export const painting = (shows: Picture, sky: string, frame: string): Picture =>
  framedPicture(
    drawn(
      'canvas',
      150,
      140,
      inside('canvas', box(0, 0, 150, 140, sky, 6), box(0, 0, 150, 140, sky) + placed(shows, 75, 74, 138)),
    ),
    frame,
    16,
  );

/** An electric fan that does what it can. */
export const fan = drawn(
  'fan',
  190,
  300,
  oval(95, 290, 62, 9, 'rgba(0,0,0,.13)'),
  line('M95 150V276', colours.white, 15),
  box(44, 268, 102, 20, colours.cool, 10),
  circle(95, 92, 88, '#ffffff66'),
  `<g fill="none" stroke="${colours.white}" stroke-width="6"><circle cx="95" cy="92" r="86"/><circle cx="95" cy="92" r="58" opacity=".7"/></g>`,
);
export const blades = drawn(
  'blades',
  150,
  150,
  row(
    3,
    (i) =>
      `<g transform="rotate(${i * 120} 75 75)">${oval(75, 38, 22, 34, colours.cool)}${oval(69, 34, 9, 22, tint(colours.cool, 0.4))}</g>`,
  ),
  circle(75, 75, 15, shade(colours.cool)),
);
