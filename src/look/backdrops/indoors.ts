import { blend, colours, shade, tint } from '../colours';
import { at, box, circle, line, row, shape } from '../shapes';
import { HEIGHT, WIDTH } from './backdrop';

// Pieces of rooms. `y` is the height of a floor's far edge, or the middle of a thing on the wall.

export type Pattern = 'stripes' | 'dots' | 'panels' | 'tiles' | 'plain';

/** A wall down to the floor, with a skirting board. */
export function wall(y: number, colour: string, pattern: Pattern = 'stripes'): string {
  const soft = blend(colour, shade(colour), 0.24);
  const patterns: Record<Pattern, () => string> = {
    plain: () => '',
    stripes: () => row(8, (i) => box(22 + i * 96, 0, 34, y, soft)),
    dots: () =>
      row(8 * 15, (i) =>
        circle(44 + (i % 8) * 96 + (Math.floor(i / 8) % 2) * 48, y - 70 - Math.floor(i / 8) * 64, 8, soft),
      ),
    panels: () =>
      box(0, y - 210, WIDTH, 210, soft) +
      row(5, (i) => box(18 + i * 148, y - 180, 122, 144, colour, 10)) +
      box(0, y - 218, WIDTH, 14, shade(colour), 4),
    tiles: () =>
      row(16, (i) => line(`M0 ${y - i * 76}H${WIDTH}`, soft, 5)) +
      row(10, (i) => line(`M${37 + i * 76} 0V${y}`, soft, 5)),
  };
  return (
    box(0, 0, WIDTH, y, colour) +
    patterns[pattern]() +
    box(0, y - 20, WIDTH, 22, tint(colour, 0.6)) +
    box(0, y - 2, WIDTH, 6, 'rgba(0,0,0,.12)')
  );
}

/** Floor boards that grow towards the viewer. */
export function boards(y: number, colour: string): string {
  const seams = [46, 106, 184, 284, 410, 566, 760];
  const joints = row(seams.length, (i) => {
    const top = i === 0 ? 0 : seams[i - 1];
    return row(2, (k) =>
      line(`M${140 + k * 370 + (i % 2) * 170} ${y + top + 6}V${y + seams[i] - 4}`, shade(colour), 4),
    );
  });
  return `${box(0, y, WIDTH, HEIGHT - y, colour)}<g opacity=".55">${row(seams.length, (i) => line(`M0 ${y + seams[i]}H${WIDTH}`, shade(colour), 4))}${joints}</g>`;
}

/** Floor tiles in two tones, seen from above. */
export function chequered(y: number, colour: string, other: string): string {
  const rows = [0, 40, 96, 176, 290, 450, 676, 1000];
  return (
    box(0, y, WIDTH, HEIGHT - y, colour) +
    row(7, (r) =>
      row(6, (c) => {
        // Lines run together in a point above the floor.
        const edge = (column: number, depth: number) => Math.round(375 + (column - 6) * (92 + depth * 0.36));
        const column = c * 2 + (r % 2);
        const [top, bottom] = [rows[r], rows[r + 1]];
        return shape(
          `M${edge(column, top)} ${y + top}H${edge(column + 1, top)}L${edge(column + 1, bottom)} ${y + bottom}H${edge(column, bottom)}Z`,
          other,
        );
      }),
    )
  );
}

/** A window with a view of the sky, between curtains if these have a colour. */
export function windowAt(
  x: number,
  y: number,
  curtains?: string,
  sky: string = '#a9dcff',
  width = 190,
  height = 220,
  hill: string = colours.grass,
): string {
  const [w, h] = [width / 2, height / 2];
  const curtain = curtains
    ? shape(
        `M${-w - 46} ${-h - 16}H${-w + 30}Q${-w + 34} ${h * 0.3} ${-w - 4} ${h + 26}H${-w - 50}Q${-w - 34} 0 ${-w - 46} ${-h - 16}Z`,
        curtains,
      ) + line(`M${-w - 14} ${-h}Q${-w - 8} ${h * 0.3} ${-w - 26} ${h + 12}`, shade(curtains), 5)
    : '';
  return at(
    x,
    y,
    box(-w - 12, -h - 12, width + 24, height + 24, colours.white, 14) +
      box(-w, -h, width, height, sky, 6) +
      shape(`M${-w} ${h - 46}Q${-w * 0.3} ${h - 84} ${w * 0.2} ${h - 44}T${w} ${h - 52}V${h}H${-w}Z`, hill) +
      circle(w * 0.45, -h * 0.5, 20, colours.yellow) +
      box(-6, -h, 12, height, colours.white) +
      box(-w, -8, width, 12, colours.white) +
      box(-w - 24, h + 8, width + 48, 18, shade(colours.white), 8) +
      curtain +
      at(0, 0, curtain, '-1 1') +
      (curtains ? line(`M${-w - 58} ${-h - 18}H${w + 58}`, colours.wood, 12) : ''),
  );
}

/** A framed picture of hills. */
export const framed = (x: number, y: number, width = 150, colour: string = colours.wood): string =>
  at(
    x,
    y,
    box(-62, -48, 124, 100, 'rgba(0,0,0,.1)', 8) +
      box(-62, -54, 124, 100, colour, 8) +
      box(-50, -42, 100, 76, '#cdeeff') +
      circle(26, -20, 10, colours.yellow) +
      shape('M-50 14L-18 -18L8 10L22 -2L50 20V34H-50Z', colours.green) +
      shape('M-50 22Q0 8 50 26V34H-50Z', colours.grass),
    width / 124,
  );

/** An oval rug on the floor. */
export const rug = (x: number, y: number, radius = 290, colour: string = colours.red): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.2}" fill="${shade(colour)}"/><ellipse cx="${x}" cy="${y}" rx="${radius * 0.84}" ry="${radius * 0.155}" fill="${tint(colour, 0.14)}"/><ellipse cx="${x}" cy="${y}" rx="${radius * 0.6}" ry="${radius * 0.1}" fill="${tint(colour, 0.3)}"/>`;

/** A plant in a pot, standing on (x, y). */
export const plant = (x: number, y: number, scale = 1, pot: string = colours.go): string =>
  at(
    x,
    y,
    row(7, (i) =>
      at(
        0,
        -56,
        shape('M0 0C-22 -34 -18 -84 0 -104C18 -84 22 -34 0 0Z', i % 2 ? colours.green : shade(colours.green)),
        1,
        -66 + i * 22,
      ),
    ) +
      shape('M-36 -62H36L27 -4Q0 4 -27 -4Z', pot) +
      box(-42, -70, 84, 18, tint(pot, 0.2), 7),
    scale,
  );

/** A lamp that hangs from the ceiling, its shade ending at (x, y). */
export const hangingLamp = (x: number, y: number, colour: string = colours.warm): string =>
  line(`M${x} 0V${y - 60}`, shade(colour), 4) +
  shape(`M${x - 66} ${y}Q${x - 60} ${y - 68} ${x} ${y - 68}Q${x + 60} ${y - 68} ${x + 66} ${y}Z`, colour) +
  shape(`M${x - 22} ${y}Q${x} ${y + 26} ${x + 22} ${y}Z`, '#fff1b8');
