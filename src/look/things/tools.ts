import telescope from 'noto:telescope';
import type { Picture } from '../../engine';
import { colours, shade, tint } from '../colours';
import { at, box, circle, drawn, inside, line, mirrored, oval, placed, row, shape } from '../shapes';

/** A magnifying glass. One looks through its lens, whose middle is at `LENS` and radius too. */
export const magnifier = (colour: string = colours.go): Picture =>
  drawn(
    'magnifier',
    260,
    260,
    line('M176 176L217 217', shade(colour), 34),
    line('M180 176L215 211', colour, 26),
    `<circle cx="104" cy="110" r="88" fill="rgba(200,236,255,.22)" stroke="${shade(colours.grey)}" stroke-width="18"/>`,
    `<circle cx="104" cy="104" r="88" fill="none" stroke="${colours.grey}" stroke-width="18"/>`,
    line('M50 82Q62 50 96 44', 'rgba(255,255,255,.85)', 11),
  );

/** The middle of a magnifier's lens from the middle of its picture (y up), and its radius. */
export const LENS = { x: -26, y: 26, radius: 80 };

/** A phone seen from the front. What it shows goes on it at `PHONE_SCREEN`. */
export const phone = (screen = '#8fd3ff', colour: string = colours.steel): Picture =>
  drawn(
    'phone',
    320,
    600,
    box(0, 8, 320, 592, shade(colour), 52),
    box(0, 0, 320, 590, colour, 52),
    box(16, 18, 288, 554, screen, 38),
    box(118, 30, 84, 18, colour, 9),
    box(110, 548, 100, 8, 'rgba(255,255,255,.7)', 4),
  );
export const PHONE_SCREEN = { y: 5, width: 288, height: 554 };

/** A telescope into which one looks from the left. */
export const spyglass = drawn('spyglass', 128, 128, mirrored(64, placed(telescope, 64, 64, 128)));

/** A water pistol that points to the left; its muzzle is at the picture's left edge, a fifth from the top. */
export const waterGun = (colour: string = colours.fresh): Picture =>
  drawn(
    'water-gun',
    260,
    190,
    box(0, 34, 40, 22, colours.go, 7),
    box(120, 0, 92, 40, '#9fe0f7', 16),
    box(132, 8, 60, 10, 'rgba(255,255,255,.7)', 5),
    shape('M168 78H226L246 168Q248 184 232 184H198Q186 184 183 172Z', shade(colour)),
    shape('M32 24H214Q246 26 246 58Q246 88 214 88H92Q78 88 72 76H32Z', colour),
    box(54, 34, 120, 10, tint(colour, 0.4), 5),
    line('M120 90Q124 124 166 120', colours.go, 10),
    circle(214, 56, 13, colours.yellow),
  );

/** A hair dryer that points to the left. */
export const hairDryer = (colour: string = colours.pink): Picture =>
  drawn(
    'hair-dryer',
    250,
    220,
    shape('M138 96H186L200 196Q201 212 186 212H162Q150 212 148 198Z', shade(colour)),
    box(158, 130, 16, 34, colours.white, 8),
    shape('M0 34H40L66 24H170Q236 26 236 76T170 128H66L40 112H0Z', colour),
    box(0, 28, 22, 90, colours.steel, 8),
    box(74, 38, 90, 12, tint(colour, 0.45), 6),
    circle(184, 76, 30, shade(colour)) + row(3, (i) => line(`M166 ${66 + i * 10}H202`, tint(colour, 0.3), 5)),
  );

export const swatter = (colour: string = colours.go): Picture =>
  drawn(
    'swatter',
    150,
    370,
    line('M75 160V356', shade(colour), 15),
    box(8, 8, 134, 168, shade(colour), 30),
    box(8, 0, 134, 168, colour, 30),
    row(16, (i) => box(28 + (i % 4) * 25, 20 + Math.floor(i / 4) * 34, 18, 26, tint(colour, 0.45), 6)),
  );

/** An eye whose pupil looks to a side: -1 to 1 each, y up. */
export const eyeball = (lookX = 0, lookY = 0, iris: string = colours.cool): Picture =>
  drawn(
    'eyeball',
    100,
    104,
    circle(50, 54, 48, '#d8dfe8'),
    circle(50, 49, 48, colours.white),
    at(
      50 + lookX * 22,
      49 - lookY * 22,
      circle(0, 0, 23, iris) + circle(0, 0, 13, '#2d2430') + circle(6, -8, 6, colours.white),
    ),
  );

/** A sheet of paper with a folded corner, for notes and clues. */
export const note = (width = 220, height = 260, colour = '#fffdf4', lines = true): Picture =>
  drawn(
    'note',
    width,
    height + 6,
    box(4, 8, width - 4, height - 4, 'rgba(0,0,0,.13)', 10),
    shape(
      `M10 0H${width - 50}L${width} 50V${height - 10}Q${width} ${height} ${width - 10} ${height}H10Q0 ${height} 0 ${height - 10}V10Q0 0 10 0Z`,
      colour,
    ),
    shape(
      `M${width - 50} 0L${width} 50H${width - 40}Q${width - 50} 50 ${width - 50} 40Z`,
      shade(colours.paper),
    ),
    lines
      ? row(Math.floor((height - 90) / 36), (i) => line(`M26 ${78 + i * 36}H${width - 26}`, '#d9e6ee', 5))
      : '',
  );

/** A piece of pipe in a square: 'straight' runs from left to right, 'corner' from the left to the bottom. */
export function pipe(kind: 'straight' | 'corner', wet = false, size = 150): Picture {
  const colour = wet ? colours.cool : colours.grey;
  const half = size / 2;
  const way =
    kind === 'straight'
      ? `M-20 ${half}H${size + 20}`
      : `M-20 ${half}H${half - 24}Q${half} ${half} ${half} ${half + 24}V${size + 20}`;
  const collar = (x: number, y: number, upright: boolean) =>
    upright
      ? box(x, y - size * 0.25, size * 0.11, size * 0.5, shade(colour), 5)
      : box(x - size * 0.25, y, size * 0.5, size * 0.11, shade(colour), 5);
  // It goes on in the next one.
  const piece =
    line(way, shade(colour), size * 0.38) +
    line(way, colour, size * 0.3) +
    at(0, -size * 0.07, line(way, tint(colour, 0.5), size * 0.06));
  return drawn(
    `pipe-${kind}`,
    size,
    size,
    inside(`pipe-${size}`, box(0, 0, size, size, '#000'), piece),
    collar(0, half, true),
    kind === 'straight' ? collar(size * 0.89, half, true) : collar(half, size * 0.89, false),
  );
}

export const tap = (colour: string = colours.grey): Picture =>
  drawn(
    'tap',
    190,
    170,
    box(0, 62, 30, 70, shade(colour), 8),
    line('M24 96H112Q146 96 146 128V140', shade(colour), 44),
    line('M24 92H112Q146 92 146 124V136', colour, 36),
    box(118, 136, 56, 22, shade(colour), 8),
    box(82, 40, 18, 40, shade(colour)),
    box(44, 20, 94, 26, colours.red, 13),
    box(56, 25, 70, 7, tint(colours.red, 0.4), 3.5),
  );

/** A soft cartoon splat. */
export const splat = (colour: string = colours.fresh): Picture =>
  drawn(
    'splat',
    200,
    180,
    row(9, (i) =>
      at(
        100,
        92,
        line('M0 0V-62', colour, 24 + (i % 3) * 7) + circle(0, -70 - (i % 2) * 8, 8 + (i % 3) * 4, colour),
        1,
        i * 40 + (i % 2) * 9,
      ),
    ),
    oval(100, 92, 56, 50, colour),
    oval(82, 74, 16, 9, tint(colour, 0.5)),
  );

/** A puff of smoke or dust. */
export const puff = (colour = '#f4f1ec'): Picture =>
  drawn(
    'puff',
    200,
    150,
    circle(52, 92, 46, shade(colour)) +
      circle(146, 94, 48, shade(colour)) +
      circle(100, 76, 62, shade(colour)),
    circle(50, 84, 42, colour) + circle(144, 86, 44, colour) + circle(98, 66, 58, colour),
  );

/** The flash of a hit: rays round a white middle. */
export const bang = (colour: string = colours.white): Picture =>
  drawn(
    'bang',
    200,
    200,
    row(8, (i) => at(100, 100, line('M46 0H92', colour, 14), 1, i * 45)),
    circle(100, 100, 28, colours.white),
  );

/** A dark hole in the ground. */
export const hole = (width = 230): Picture =>
  drawn(
    'hole',
    width,
    width * 0.36,
    oval(width / 2, width * 0.18, width / 2, width * 0.18, shade(colours.wood)),
    oval(width / 2, width * 0.155, width * 0.46, width * 0.145, '#3c2415'),
  );

/** A watering can that pours to the left when it is turned that way. */
export const wateringCan = (colour: string = colours.cool): Picture =>
  drawn(
    'watering-can',
    240,
    190,
    line('M150 52C150 4 232 8 226 78C224 104 214 124 200 134', shade(colour), 15),
    shape('M100 132L104 96L42 40L24 54Z', shade(colour)),
    shape('M6 66L54 16L64 34L28 74Z', tint(colour, 0.25)),
    shape('M88 62H200L208 166Q208 180 194 180H94Q80 180 80 166Z', colour),
    shape('M168 62H200L208 166Q208 180 194 180H160Q178 130 168 62Z', shade(colour)),
    oval(144, 62, 56, 13, shade(shade(colour))),
    row(2, (i) => box(82 - i * 3, 96 + i * 44, 126 + i * 4, 9, tint(colour, 0.4))),
  );
