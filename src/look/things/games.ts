import type { Picture } from '../../engine';
import { colours, shade, tint } from '../colours';
import { at, box, circle, drawn, line, oval, placed, row, shadow, shape } from '../shapes';

// Pieces and mechanisms that puzzles are built of.

/** The shade on round reels behind a row of openings, which begin `apart` from each other. */
export const reelShade = (count = 3, apart = 110, width = 100, height = 130): Picture =>
  drawn(
    'reel-shade',
    (count - 1) * apart + width,
    height,
    `<linearGradient id="reel-shade" x1="0" y1="0" x2="0" y2="1">${[
      [0, 0.5],
      [0.27, 0],
      [0.73, 0],
      [1, 0.5],
    ]
      .map(([at, dark]) => `<stop offset="${at}" stop-color="${colours.ink}" stop-opacity="${dark}"/>`)
      .join('')}</linearGradient>`,
    row(count, (i) => box(i * apart, 0, width, height, 'url(#reel-shade)', 14)),
  );

/** A gear wheel. Two wheels mesh when their middles are as far apart as their `gearRadius` together. */
export function gear(teeth = 12, colour: string = colours.warm): Picture {
  const radius = gearRadius(teeth);
  const size = 2 * radius + 32;
  const cog = (fill: string): string =>
    row(teeth, (i) =>
      at(
        0,
        0,
        shape(`M-11 ${-radius + 14}L-7 ${-radius - 10}H7L11 ${-radius + 14}Z`, fill),
        1,
        (i * 360) / teeth,
      ),
    ) + circle(0, 0, radius - 8, fill);
  return drawn(
    'gear',
    size,
    size,
    at(size / 2, size / 2 + 5, cog(shade(colour))),
    at(
      size / 2,
      size / 2,
      cog(colour) +
        circle(0, 0, radius * 0.62, tint(colour, 0.25)) +
        circle(0, 0, radius * 0.24, shade(colour)) +
        circle(0, 0, radius * 0.13, colours.steel),
    ),
  );
}

/** Where the teeth of a wheel meet those of another, from its middle. */
export const gearRadius = (teeth: number): number => Math.round((teeth * 34) / (2 * Math.PI));

/** A painting or a photo in its frame. */
export const framedPicture = (shows: Picture, colour: string = colours.warm, edge = 22): Picture => {
  const [width, height] = [shows.width + 2 * edge, shows.height + 2 * edge];
  return drawn(
    'framed',
    width,
    height + 8,
    box(0, 8, width, height, shade(colour), 12),
    box(0, 0, width, height, colour, 12),
    box(edge * 0.4, edge * 0.4, width - edge * 0.8, height - edge * 0.8, tint(colour, 0.3), 8),
    placed(shows, width / 2, height / 2),
  );
};

/** A clock on the wall, with its hands at a time or without any. */
export const clock = (hours?: number, minutes = 0, colour: string = colours.red): Picture => {
  const hand = (degrees: number, length: number, thickness: number) =>
    at(130, 130, line(`M0 0V${-length}`, colours.ink, thickness), 1, degrees);
  return drawn(
    'clock',
    260,
    268,
    circle(130, 138, 128, shade(colour)),
    circle(130, 130, 128, colour),
    circle(130, 130, 104, colours.white),
    row(12, (i) =>
      at(130, 130, line(`M0 -90V${i % 3 ? -84 : -76}`, i % 3 ? colours.grey : colours.ink, 8), 1, i * 30),
    ),
    hours === undefined ? '' : hand(hours * 30 + minutes / 2, 48, 13) + hand(minutes * 6, 72, 9),
    circle(130, 130, 11, colour),
  );
};

/** A suitcase, shut and upright, or open and seen from above. */
export const suitcase = (open = false, colour: string = colours.cool, width = 560, height = 420): Picture =>
  open
    ? drawn(
        'suitcase-open',
        width,
        height + 10,
        box(0, 10, width, height, shade(colour), 46),
        box(0, 0, width, height, colour, 46),
        box(24, 24, width - 48, height - 48, shade(colour), 30),
        box(30, 34, width - 60, height - 64, '#fbe9cf', 26),
        row(2, (i) => box(i ? width - 150 : 110, height - 16, 40, 26, colours.warm, 7)),
      )
    : drawn(
        'suitcase',
        300,
        300,
        shadow(150, 290, 130),
        line('M110 60V22H190V60', colours.steel, 15),
        row(2, (i) => circle(64 + i * 172, 278, 14, colours.steel)),
        box(10, 52, 280, 222, shade(colour), 36),
        box(10, 52, 280, 212, colour, 36),
        row(3, (i) => line(`M${80 + i * 70} 86V232`, shade(colour), 9)),
        box(34, 64, 120, 10, tint(colour, 0.45), 5),
      );

/** A raised block of a sliding puzzle, as large as its cells. */
export const block = (across = 2, up = 1, colour: string = colours.warm, cell = 100): Picture =>
  drawn(
    'block',
    across * cell,
    up * cell,
    box(4, 4, across * cell - 8, up * cell - 8, shade(colour), 18),
    box(4, 4, across * cell - 8, up * cell - 16, colour, 18),
    box(18, 14, across * cell - 36, 12, tint(colour, 0.35), 6),
  );

/** A sunk board of cells, such as for sliding, matching and noughts and crosses. */
export const board = (across = 6, up = across, cell = 100, colour: string = colours.wood): Picture => {
  const edge = 20;
  const [width, height] = [across * cell + 2 * edge, up * cell + 2 * edge];
  return drawn(
    'board',
    width,
    height + 8,
    box(0, 8, width, height, shade(colour), 30),
    box(0, 0, width, height, colour, 30),
    box(edge - 6, edge - 6, width - 2 * edge + 12, height - 2 * edge + 12, shade(colour), 18),
    row(across * up, (i) =>
      box(
        edge + (i % across) * cell + 4,
        edge + Math.floor(i / across) * cell + 4,
        cell - 8,
        cell - 8,
        '#f3d9b0',
        14,
      ),
    ),
  );
};

/** A round push button on its base. */
export const pushButton = (colour: string = colours.red, pressed = false): Picture =>
  drawn(
    'push-button',
    220,
    190,
    shadow(110, 180, 104),
    box(6, 104, 208, 74, shade(colours.grey), 34),
    box(6, 98, 208, 66, colours.grey, 33),
    oval(110, 112, 82, 28, colours.steel),
    pressed ? '' : shape('M36 70H184V104Q184 130 110 130T36 104Z', shade(colour)),
    oval(110, pressed ? 106 : 70, 74, 28, colour),
    oval(92, pressed ? 98 : 62, 34, 9, tint(colour, 0.45)),
  );

/** A light switch. */
export const lightSwitch = (on = true): Picture =>
  drawn(
    'light-switch',
    130,
    170,
    box(0, 8, 130, 162, shade(colours.white), 24),
    box(0, 0, 130, 162, colours.white, 24),
    box(34, 30, 62, 102, shade(colours.white), 14),
    box(38, on ? 34 : 78, 54, 50, on ? colours.fresh : colours.grey, 12),
    box(46, on ? 40 : 84, 38, 8, 'rgba(255,255,255,.6)', 4),
  );

/** A bottle for liquids; `level` from 0 to 1 is how full it is. */
export const bottle = (drink: string = colours.fresh, level = 0.7): Picture => {
  const top = 296 - level * 190;
  return drawn(
    'bottle',
    130,
    320,
    shadow(65, 311, 52),
    box(44, 0, 42, 26, colours.wood, 8),
    shape(
      'M46 24H84V70Q84 92 104 108Q120 122 120 146V286Q120 308 98 308H32Q10 308 10 286V146Q10 122 26 108Q46 92 46 70Z',
      'rgba(196,232,244,.65)',
    ),
    level > 0 ? shape(`M20 ${Math.max(top, 140)}H110V284Q110 298 96 298H34Q20 298 20 284Z`, drink) : '',
    line('M28 150V250', 'rgba(255,255,255,.7)', 9),
  );
};

/** The back of a playing card, for games of pairs. */
export const cardBack = (colour: string = colours.cool, width = 150, height = 190): Picture =>
  drawn(
    'card-back',
    width,
    height + 8,
    box(0, 8, width, height, shade(colours.white), 24),
    box(0, 0, width, height, colours.white, 24),
    box(11, 11, width - 22, height - 22, colour, 16),
    row(12, (i) =>
      at(
        34 + (i % 3) * (width / 2 - 34),
        36 + Math.floor(i / 3) * ((height - 72) / 3),
        shape('M0 -11L9 0L0 11L-9 0Z', tint(colour, 0.45)),
      ),
    ),
  );

/** A round cushion. */
export const cushion = (colour: string = colours.pink, width = 220): Picture =>
  drawn(
    'cushion',
    width,
    width * 0.46,
    oval(width / 2, width * 0.28, width * 0.49, width * 0.17, shade(colour)),
    oval(width / 2, width * 0.2, width * 0.49, width * 0.17, colour),
    oval(width / 2, width * 0.18, width * 0.3, width * 0.08, tint(colour, 0.25)),
  );

/** A balloon with its knot, but without a string. */
export const balloon = (colour: string = colours.red): Picture =>
  drawn(
    'balloon',
    130,
    164,
    shape('M52 160L65 138L78 160Z', shade(colour)),
    oval(65, 70, 63, 70, shade(colour)),
    oval(62, 67, 58, 65, colour),
    oval(42, 40, 13, 19, tint(colour, 0.55)),
  );
