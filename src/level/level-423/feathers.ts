/*
 * Draws what a pillow fight leaves behind: the clouds that hide the fighters, the litter on the
 * floor and the pillows. One feather shape, turned and scaled, is used in all three. CLOUD
 * describes the cloud's area as a plain oval and goes to the wiped layers together with the
 * picture.
 */
import { ovalOutline } from '../../component/daub';
import { at, circle, drawn, line, oval, row, scattered, shade, shape, tint } from '../../look';

const DOWN = '#fbf8ff';
/**
 * Under the cloud a ring of puffs in this colour is painted 6 lower than the one in DOWN, so that
 * a shaded rim shows along the bottom.
 */
const SHADE = '#cfc8ea';

/**
 * Drawn round its own origin, so turning and scaling leave it at x, y.
 */
const feather = (x: number, y: number, degrees: number, size = 1): string =>
  at(
    x,
    y,
    shape('M0 22C-16 8 -12 -18 4 -26C16 -14 14 10 0 22Z', '#ffffff') +
      shape('M0 22C14 10 16 -14 4 -26Q10 -2 0 22Z', SHADE) +
      line('M0 30Q2 0 4 -22', '#a99fd0', 2.5),
    size,
    degrees,
  );

const [WIDTH, HEIGHT] = [156, 232];

/** Puffs along an oval. */
const puffs = (drop: number, colour: string): string =>
  row(18, (i) => {
    // Eighteen steps of 20 degrees make one full turn, and the last puff stops short of the first
    // instead of doubling it.
    const angle = (i * Math.PI) / 9;
    // The centres keep 52 and 86 from the middle, so with the radius of 23 the puffs span x 3 to
    // 153 and y 4 to 220, or 226 for the lowered ring. Larger values would soon be cut off at 156
    // by 232.
    return circle(
      Math.round(WIDTH / 2 + Math.cos(angle) * 52),
      Math.round(112 + Math.sin(angle) * 86 + drop),
      23,
      colour,
    );
  });

/** What hides a fighter: down that takes its time to settle. */
export const cloud = drawn(
  'feathers',
  WIDTH,
  HEIGHT,
  puffs(6, SHADE),
  oval(WIDTH / 2, 112, 56, 90, DOWN),
  puffs(0, DOWN),
  row(11, (i) =>
    feather(
      42 + (i % 3) * 37 + (Math.floor(i / 3) % 2) * 10,
      44 + Math.floor(i / 3) * 46,
      25 + scattered(i, 3) * 300,
      0.66,
    ),
  ),
  // Somebody is in there.
  row(2, (i) => circle(62 + i * 32, 70, 12, '#3a3358') + circle(60 + i * 32, 66, 4, '#ffffff')),
);

/**
 * Slightly narrower than the ragged puffs: it spans x 6 to 150 and y 6 to 222. It has to follow
 * when the cloud is resized.
 */
export const CLOUD = ovalOutline(WIDTH / 2, 114, 72, 108);

/** On the floor, by the handful. */
export const litter = drawn(
  'litter',
  700,
  150,
  row(22, (i) =>
    feather(
      30 + scattered(i, 4) * 640,
      24 + scattered(i, 5) * 100,
      scattered(i, 6) * 360,
      0.7 + scattered(i) * 0.5,
    ),
  ),
);

/**
 * Without isTorn only the plain cushion is drawn, as for the pile under the winner; with it come
 * the highlight, the zigzag tear and an escaping feather.
 */
export const pillow = (colour: string, isTorn = false) =>
  drawn(
    'pillow',
    170,
    120,
    shape('M12 16Q85 -2 158 16Q176 60 158 106Q85 122 12 106Q-6 60 12 16Z', shade(colour)),
    shape('M12 12Q85 -4 158 12Q174 56 158 98Q85 114 12 98Q-4 56 12 12Z', colour),
    // In a pile its highlight would only peep out beside whoever sits there.
    isTorn
      ? `${line('M36 30Q80 20 124 28', tint(colour, 0.5), 8)}${line('M60 74l14 -16l14 16l14 -16l14 16', '#ffffff', 8)}${feather(86, 46, 30, 0.8)}`
      : '',
  );
