/*
 * Draws the treasure map, its loose cross, the window frame and the button without a sign. The
 * cross is a drawing of its own, because it has to be dragged off the map; SPOT tells the prefab
 * where on the map it belongs. Coordinates inside the drawings count from the upper left corner,
 * with y growing downwards.
 */
import { at, box, circle, colours, drawn, line, oval, row, scattered, shade, shape, tint } from '../../look';

/**
 * The cross and the trail share this red, which makes the cross look like part of the map.
 */
const [INK, RED] = ['#8a6238', '#e2483d'];

/** Two strokes of a brush. */
export const cross = drawn(
  'cross',
  76,
  76,
  at(0, 4, line('M14 14L62 62M62 14L14 62', 'rgba(60,20,10,.22)', 18)),
  line('M14 14Q36 40 62 62M62 14Q40 34 14 62', RED, 18),
  line('M16 13L28 25M58 14L50 22', tint(RED, 0.45), 5),
);

/**
 * The origin is the foot of the trunk, so x and y say where the palm stands. Five leaves fan out
 * from the top in steps of 44 degrees: -160, -116, -72, -28 and 16.
 */
const palm = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    line('M0 0Q10 -34 4 -66', INK, 9) +
      row(5, (i) => at(4, -66, shape('M0 0Q24 -22 50 2Q24 -8 0 0Z', '#6d9c57'), 1, -160 + i * 44)),
    size,
  );

/**
 * The t command mirrors the curve before it, so a crest is followed by a trough, 40 units wide in
 * all.
 */
const wave = (x: number, y: number): string => line(`M${x} ${y}q10 -10 20 0t20 0`, '#7fb4b5', 5);

/** The way to the treasure, up to the place where the cross lies. */
const trail = `<path d="M96 372Q150 300 214 330T318 250Q356 190 420 214T486 322" fill="none" stroke="${RED}" stroke-width="9" stroke-dasharray="20 18" stroke-linecap="round"/>`;

/** The place of the cross on the map, from its upper left corner. */
export const SPOT = { x: 492, y: 372 };
/**
 * The prefab needs this size to turn SPOT, measured from a corner, into a position measured from
 * the middle.
 */
export const MAP = { width: 626, height: 500 };

/**
 * Painted from back to front: water, the darker edge of the island, its surface, then what stands
 * on it. The darker patch at SPOT is part of the map and remains when the cross is taken away. A
 * wave starts at x 580 at most if scattered gives up to 1, and then ends at 620, still within 626.
 */
export const map = drawn(
  'treasure-map',
  MAP.width,
  MAP.height,
  box(0, 0, MAP.width, MAP.height, '#a9d3cf'),
  row(16, (i) => wave(20 + Math.round(scattered(i) * 560), 24 + Math.round(scattered(i, 7) * 450))),
  shape(
    'M60 330Q30 240 120 200Q170 100 290 116Q380 60 480 110Q600 150 586 290Q600 420 480 452Q330 490 210 440Q90 440 60 330Z',
    shade('#f1d9a0'),
  ),
  shape(
    'M60 320Q30 232 120 192Q170 92 290 108Q380 52 480 102Q600 142 586 282Q600 410 480 440Q330 478 210 428Q90 430 60 320Z',
    '#f4dfab',
  ),
  shape('M230 236L286 140L322 196L350 158L402 236Z', '#c9a56c') +
    shape('M286 140L304 168L286 180L268 172Z', '#fff7e6'),
  oval(190, 386, 50, 17, '#8ec9d6'),
  palm(136, 292, 0.9),
  palm(520, 218, 1),
  palm(366, 402, 0.8),
  trail,
  circle(96, 374, 13, RED),
  oval(SPOT.x, SPOT.y + 4, 46, 20, '#dcbd80'),
  at(
    66,
    74,
    circle(0, 0, 44, '#f4dfab') + shape('M0 -38L10 0L0 38L-10 0Z', RED) + shape('M-38 0L0 -8L38 0L0 8Z', INK),
  ),
);

/** A window with a bar at its top. */
export const frame = (width: number, height: number, bar: number) =>
  drawn(
    'window',
    width,
    height + 10,
    box(0, 10, width, height, 'rgba(0,0,0,.2)', 30),
    box(0, 0, width, height, colours.paper, 30),
    shape(`M0 ${bar}V30Q0 0 30 0H${width - 30}Q${width} 0 ${width} 30V${bar}Z`, colours.steel),
  );

/** A round button that has lost its sign. */
export const emptyButton = drawn(
  'empty-button',
  88,
  88,
  circle(44, 44, 42, colours.white),
  `<circle cx="44" cy="44" r="33" fill="#ece3d2" stroke="#b7aa94" stroke-width="5" stroke-dasharray="11 9" stroke-linecap="round"/>`,
);
