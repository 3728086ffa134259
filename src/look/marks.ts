import { colours, shade, tint } from './colours';
import { at, circle, drawn, line, row, shape } from './shapes';

const sparkle = (x: number, y: number, size: number, colour: string): string =>
  at(x, y, shape('M0 -10Q2 -2 10 0Q2 2 0 10Q-2 2 -10 0Q-2 -2 0 -10Z', colour), size / 10);

/** A thick soft stroke with a white border, standing above its own shade. */
const stamped = (d: string, colour: string, light: string): string =>
  at(0, 9, line(d, 'rgba(60,30,10,.18)', 66)) +
  line(d, colours.white, 66) +
  at(0, 7, line(d, shade(colour), 40)) +
  line(d, colour, 40) +
  line(light, tint(colour, 0.55), 9);

/** The stamp on a right answer. */
export const rightMark = /* @__PURE__ */ drawn(
  'right',
  240,
  210,
  stamped('M52 112L98 156L184 58', colours.fresh, 'M128 108L178 51'),
  sparkle(40, 48, 20, colours.yellow),
  sparkle(212, 128, 17, colours.yellow),
  sparkle(86, 24, 11, colours.warm),
);

/** The stamp on a wrong answer. */
export const wrongMark = /* @__PURE__ */ drawn(
  'wrong',
  200,
  200,
  stamped('M56 54L144 142M144 54L56 142', '#ff6b5e', 'M50 50L74 74M150 50L128 72'),
);

/** A star whose corners are rounded by its own thick line. */
const starred = (colour: string): string => line(STAR, colour, 13) + shape(STAR, colour);
const STAR =
  'M50.0 11.0L62.0 34.4L88.0 38.6L69.5 57.3L73.5 83.4L50.0 71.5L26.5 83.4L30.5 57.3L12.0 38.6L38.0 34.4Z';

/** A star that was won, and the place where one is missing. */
export const star = /* @__PURE__ */ drawn(
  'star',
  100,
  104,
  at(0, 6, starred(shade(colours.warm))),
  starred(colours.yellow),
  line('M31 42L42 39L48 27', '#fff1b8', 7),
);
export const noStar = /* @__PURE__ */ drawn(
  'no-star',
  100,
  104,
  starred('#e4d2ad'),
  at(6, 8, starred('#d5bf93'), 0.88),
);

/** The coin of the game. */
export const coin = /* @__PURE__ */ drawn(
  'coin',
  100,
  106,
  circle(50, 56, 48, shade(colours.warm)),
  circle(50, 49, 48, colours.yellow),
  circle(50, 49, 36, colours.warm),
  at(27, 26, starred('#fff1b8'), 0.46),
  line('M16 34Q24 16 42 11', '#fff6d6', 6),
);

/** Stamina. */
export const bolt = /* @__PURE__ */ drawn(
  'bolt',
  90,
  106,
  at(
    0,
    6,
    line('M52 10L20 56H42L34 92L72 42H48L62 10Z', shade(colours.warm), 12) +
      shape('M52 10L20 56H42L34 92L72 42H48L62 10Z', shade(colours.warm)),
  ),
  line('M52 10L20 56H42L34 92L72 42H48L62 10Z', colours.yellow, 12) +
    shape('M52 10L20 56H42L34 92L72 42H48L62 10Z', colours.yellow),
  line('M50 16L30 46', '#fff6d6', 6),
);

export const lock = /* @__PURE__ */ drawn(
  'lock',
  84,
  100,
  line('M22 48V32Q22 12 42 12Q62 12 62 32V48', '#a9a08f', 12),
  `<rect x="6" y="44" width="72" height="54" rx="14" fill="${shade(colours.warm)}"/><rect x="6" y="40" width="72" height="52" rx="14" fill="${colours.warm}"/>`,
  circle(42, 60, 8, colours.ink) + line('M42 62V76', colours.ink, 7),
);

/** A red dot that says "something new here". */
export const newDot = /* @__PURE__ */ drawn(
  'new-dot',
  36,
  36,
  circle(18, 18, 18, colours.white) + circle(18, 18, 13, '#ff5a4f'),
);

/** Rays behind what is celebrated; turn it slowly. */
export const rays = (colour: string = colours.white, opacity = 0.28, count = 14): ReturnType<typeof drawn> =>
  drawn(
    'rays',
    1600,
    1600,
    at(
      800,
      800,
      row(count, (i) =>
        at(
          0,
          0,
          `<path d="M0 0L-${Math.round(800 * Math.tan(Math.PI / count / 2))} -800H${Math.round(800 * Math.tan(Math.PI / count / 2))}Z" fill="${colour}" opacity="${opacity}"/>`,
          1,
          (i * 360) / count,
        ),
      ),
    ),
  );

/** Pieces of confetti, to be thrown in any number. */
export const confetti = /* @__PURE__ */ [
  colours.go,
  colours.warm,
  colours.cool,
  colours.fresh,
  colours.pink,
  colours.purple,
].map((colour, i) =>
  drawn(
    'confetti',
    30,
    30,
    [
      shape('M4 10L24 4L27 18L8 26Z', colour),
      circle(15, 15, 10, colour),
      line('M5 8Q14 4 14 14T25 22', colour, 7),
    ][i % 3],
  ),
);
