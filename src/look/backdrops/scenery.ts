/*
 * Draws the parts of outdoor scenes as SVG text, which callers join in painting order. Most pieces
 * are drawn around (0, 0) and then moved and scaled by `at`, so they grow from their foot and stay
 * on the ground. Within a piece, shaded parts, main colour and highlights are stacked in the order
 * they should cover each other. `strewn` repeats any such piece over an area.
 */
import { blend, colours, shade, tint } from '../colours';
import { at, box, circle, line, oval, row, scattered, shape } from '../shapes';
import { HEIGHT, WIDTH } from './backdrop';

// Pieces of outdoor backdrops. Things that stand have their point (x, y) at the ground.

/** One colour from a height down to the bottom. */
export const from = (y: number, colour: string): string => box(0, y, WIDTH, HEIGHT - y, colour);

/** A soft bank of colour that rises and falls: `left`, `middle` and `right` are its heights there. */
export const hill = (left: number, middle: number, right: number, colour: string): string =>
  shape(
    `M0 ${left}C150 ${2 * middle - left} 250 ${middle} 375 ${middle}S600 ${right} 750 ${right}V${HEIGHT}H0Z`,
    colour,
  );

/**
 * The darker underside begins and ends halfway along the outline's side curves, at (-103, -23) and
 * (94.75, -19.5). Changing the outline means working out these points again, or the shading sticks
 * out.
 */
export const cloud = (x: number, y: number, scale = 1, colour: string = colours.white): string =>
  at(
    x,
    y,
    shape(
      'M-78 0C-112 0 -112 -46 -74 -46C-70 -84 -18 -92 -2 -62C24 -84 66 -66 60 -36C102 -40 106 0 74 0Z',
      colour,
    ) +
      shape(
        'M-78 0C-95 0 -103.5 -11.5 -103 -23C-60 -9 50 -7 94.75 -19.5C97 -10 90 0 74 0Z',
        blend(colour, '#8fb9d8', 0.22),
      ),
    scale,
  );

/**
 * The halo appends `66` to the tinted colour as its alpha, about 40%, which needs `tint` to return
 * a six-digit hex colour.
 */
export const sun = (x: number, y: number, radius = 58, colour: string = colours.yellow): string =>
  circle(x, y, radius * 1.5, `${tint(colour, 0.5)}66`) + circle(x, y, radius, colour);

const crown = (colour: string): string =>
  circle(-34, -106, 38, shade(colour)) +
  circle(34, -104, 38, shade(colour)) +
  circle(0, -138, 46, colour) +
  circle(-26, -112, 34, colour) +
  circle(28, -116, 34, colour) +
  circle(-14, -150, 14, tint(colour, 0.22));

/**
 * The crown comes last to hide the top of the trunk and the end of the branch.
 */
export const tree = (x: number, y: number, scale = 1, colour: string = colours.green): string =>
  at(
    x,
    y,
    oval(0, 0, 46, 8, 'rgba(0,0,0,.1)') +
      shape('M-11 0L-8 -90H8L11 0Q0 5 -11 0Z', colours.wood) +
      line('M0 -62L20 -84', colours.wood, 8) +
      crown(colour),
    scale,
  );

/**
 * Lower tiers are wider and overlap the one above: the second has its tip at -146, well above the
 * first one's corners at -100.
 */
export const fir = (
  x: number,
  y: number,
  scale = 1,
  colour = '#4c9a7a',
  trunk: string = colours.wood,
): string =>
  at(
    x,
    y,
    box(-8, -30, 16, 32, trunk, 3) +
      row(3, (i) =>
        shape(
          `M0 ${-190 + i * 44}L${40 + i * 12} ${-100 + i * 38}Q0 ${-84 + i * 38} ${-40 - i * 12} ${-100 + i * 38}Z`,
          i % 2 ? shade(colour) : colour,
        ),
      ),
    scale,
  );

export const bush = (x: number, y: number, scale = 1, colour: string = colours.green): string =>
  at(
    x,
    y,
    shape(
      'M-50 0Q-70 -2 -68 -20Q-66 -38 -50 -42Q-42 -74 -4 -72Q36 -76 46 -44Q66 -38 68 -20Q70 -2 50 0Z',
      colour,
    ) +
      shape(
        'M-50 0Q-70 -2 -68 -20Q-67 -25 -65 -28Q-46 -12 -22 -18Q2 -4 26 -16Q48 -12 65 -28Q68 -24 68 -20Q70 -2 50 0Z',
        shade(colour),
      ) +
      line('M-26 -52Q-16 -60 -4 -59M18 -46Q26 -46 32 -40', tint(colour, 0.25), 7),
    scale,
  );

export const tuft = (x: number, y: number, colour: string): string =>
  line(`M${x} ${y}L${x - 9} ${y - 15}M${x} ${y}V${y - 20}M${x} ${y}L${x + 9} ${y - 15}`, colour, 5);

/**
 * Steps of 1.257 radians, a fifth of a turn, spread the petals evenly. For a flower at (0, 0) the
 * second petal lies at (2, -17).
 */
export const flower = (x: number, y: number, colour: string): string =>
  line(`M${x} ${y}V${y - 20}`, colours.green, 4) +
  row(5, (i) =>
    circle(
      Math.round(x + Math.cos(i * 1.257) * 7),
      Math.round(y - 24 + Math.sin(i * 1.257) * 7),
      5.5,
      colour,
    ),
  ) +
  circle(x, y - 24, 4.5, colours.yellow);

/** Small things strewn over the ground, denser and smaller towards its far end. */
export function strewn(
  top: number,
  bottom: number,
  count: number,
  thing: (x: number, y: number, index: number) => string,
): string {
  return row(count, (i) => {
    // The power pulls values towards the far end: 0.5 becomes about 0.38, so between 800 and 1200
    // the thing stands at 952 with scale 0.87. Depth needs its own scattered value, or everything
    // would line up along one curve.
    const depth = scattered(i, 3) ** 1.4;
    const x = Math.round(20 + scattered(i) * (WIDTH - 40));
    const y = Math.round(top + depth * (bottom - top));
    // The thing is drawn at (0, 0) because `at` already moves it; passing x and y as well would
    // shift it twice.
    return at(x, y, thing(0, 0, i), Math.round((0.6 + depth * 0.7) * 100) / 100);
  });
}
