/*
 * Draws the parts of a toy with a screen, three lamps and a round button, each picture with its
 * own size and with y growing downwards. The body has only dark sockets for the lamps and a steel
 * plate for the button; the lit lamp, the button and its glow are separate pictures laid over
 * those places. The numbers in `device` therefore have to agree with where the scene puts them.
 */
import type { Picture } from '../../engine';
import { at, box, circle, colours, drawn, line, mirrored, oval, row, shade, shadow, tint } from '../../look';

const BODY = '#8f7be0';
/**
 * The middle is at 300, 370, so the lamp sockets at y 306 lie 64 above it and the button plate at
 * 544 lies 174 below; the scene uses the same two offsets.
 */
export const [WIDTH, HEIGHT] = [600, 740];

const screw = (x: number, y: number) =>
  circle(x, y, 11, shade(BODY)) + line(`M${x - 5} ${y - 5}L${x + 5} ${y + 5}`, BODY, 4);

/** The toy: a screen, room for three lamps and for a button. */
export const device: Picture = drawn(
  'device',
  WIDTH,
  HEIGHT,
  shadow(WIDTH / 2, HEIGHT - 12, 286),
  mirrored(WIDTH / 2, box(0, 300, 40, 120, colours.go, 16)) + box(0, 300, 40, 120, colours.go, 16),
  box(20, 22, WIDTH - 40, HEIGHT - 34, shade(BODY), 64),
  box(20, 10, WIDTH - 40, HEIGHT - 40, BODY, 64),
  box(50, 24, WIDTH - 100, 10, tint(BODY, 0.4), 5),
  box(56, 52, WIDTH - 112, 190, shade(shade(BODY)), 30),
  box(66, 60, WIDTH - 132, 172, '#1f4540', 24),
  row(7, (i) => line(`M84 ${78 + i * 23}H${WIDTH - 84}`, '#24504a', 6)),
  row(4, (i) => screw(i % 2 ? WIDTH - 54 : 54, i < 2 ? 270 : HEIGHT - 66)),
  row(3, (i) => circle(130 + i * 170, 306, 50, shade(BODY)) + circle(130 + i * 170, 306, 41, '#5d4f96')),
  circle(WIDTH / 2, 550, 134, shade(BODY)),
  circle(WIDTH / 2, 544, 126, colours.steel),
);

/** A lamp that is on. */
export const lamp = (colour: string): Picture =>
  drawn(
    'lamp',
    150,
    150,
    circle(75, 75, 74, `${colour}44`),
    circle(75, 75, 58, `${colour}66`),
    circle(75, 75, 41, colour),
    oval(64, 60, 15, 10, tint(colour, 0.7)),
  );

export const button: Picture = drawn(
  'finger-button',
  220,
  220,
  circle(110, 110, 108, '#2b6fb0'),
  circle(110, 106, 102, '#bfe3fb'),
);
/** The light round a button that is held. */
export const glow: Picture = drawn(
  'glow',
  320,
  320,
  circle(160, 160, 158, '#7df0c02e'),
  circle(160, 160, 138, '#7df0c055'),
);
/**
 * Its radius is 106 against the button's 108, so a thin edge of the rim still shows round the
 * darkened face.
 */
export const pressed: Picture = drawn('pressed', 220, 220, circle(110, 110, 106, 'rgba(10,60,60,.3)'));
export const scan: Picture = drawn(
  'scan',
  200,
  30,
  oval(100, 15, 98, 14, '#5dffb855') + box(4, 11, 192, 8, '#5dffb8', 4),
);

/** Two lenses on stalks: it looks at whoever asks. */
export const lens = (side: 1 | -1): Picture =>
  drawn(
    'lens',
    110,
    110,
    circle(55, 55, 52, shade(BODY)) +
      circle(55, 52, 42, colours.white) +
      at(
        55 - side * 8,
        62,
        circle(0, 0, 22, colours.go) + circle(0, 0, 12, '#2d2430') + circle(6, -7, 5, colours.white),
      ),
  );
