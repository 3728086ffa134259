/*
 * Draws the two moods of a room: a bulb with its glare, which show from the start, and darkness,
 * mirror ball and coloured beams, which begin inactive and wait to be switched on. The clips find
 * what they move by node name, so their keys ball, one and two must match the names of the
 * pictures built further down.
 */
import lightBulb from 'noto:light-bulb';
import ball from 'noto:mirror-ball';
import { clip, Figure, node, picture, use } from '../../engine';
import { box, circle, colours, drawn, faded, line, placed, row, scattered, shape } from '../../look';

/** Darkness over the whole screen. */
export const darkness = (name: string, colour: string) =>
  picture(name, drawn(name, 75, 200, box(0, 0, 75, 200, colour)), {
    width: 750,
    height: 2000,
    active: false,
  });

/**
 * The first and the last key are both -4, so the swing ends where it began and can repeat without
 * a jump.
 */
const swing = clip(
  'swing',
  1.6,
  { ball: { angle: { 0: -4, 0.8: [4, 'sineInOut'], 1.6: [-4, 'sineInOut'] } } },
  0,
);

/** A bare bulb, and how it glares. */
export const bulb = picture(
  'bulb',
  drawn('bulb', 110, 420, line('M55 0V300', '#3d2a5c', 7), placed(lightBulb, 55, 350, 110, 180)),
  { anchorY: 0.17 },
);
/**
 * The bulb's anchor lies 0.17 of 420, about 71, above its lower edge, which is where the bulb is
 * drawn. Put at the same point, the glare therefore spreads around the glass and not around the
 * cord. It fades to nothing at the rim, so no edge shows.
 */
export const glare = picture(
  'glare',
  drawn(
    'glare',
    900,
    900,
    '<radialGradient id="glare"><stop offset="0" stop-color="#fffbe0"/><stop offset=".3" stop-color="#fff6c4" stop-opacity=".75"/><stop offset="1" stop-color="#fff3b0" stop-opacity="0"/></radialGradient>',
    circle(450, 450, 450, 'url(#glare)'),
  ),
);

/** A mirror ball that hangs from a ceiling. */
export const mirrorBall = (y: number, ceiling: number) =>
  node('flashLamp', { y, active: false, with: [use(Figure, { clips: [swing] })] }, [
    picture('cord', drawn('cord', 10, 60, line('M5 0V60', '#3d2a5c', 7)), {
      y: ceiling - y,
      anchorY: 1,
    }),
    picture('ball', ball, { width: 176 }),
  ]);

const LIGHTS = [colours.pink, colours.cool, colours.yellow, colours.fresh, colours.orange];

/**
 * All beams start at the top middle and are 170 wide at the foot, 250 apart: index 2 ends between
 * 240 and 410. The outer two run off the 750 wide canvas.
 */
const beam = (index: number, colour: string) =>
  shape(`M375 0L${-260 + index * 250} 1200H${-90 + index * 250}Z`, colour);
/**
 * The shift moves each colour on: the first beam is pink with 0 and yellow with 2. It also gives
 * the spots other places. The 99 added to a colour is its alpha, 60 percent, which needs six-digit
 * hex colours.
 */
const beams = (shift: number) =>
  drawn(
    `beams${shift}`,
    750,
    1200,
    faded(
      0.3,
      row(5, (i) => beam(i, LIGHTS[(i + shift) % 5])),
    ),
    row(26, (i) =>
      circle(
        Math.round(scattered(i, shift + 2) * 750),
        Math.round(scattered(i, shift + 5) * 1150),
        10 + (i % 3) * 5,
        `${LIGHTS[(i + shift) % 5]}99`,
      ),
    ),
  );

/**
 * Both pictures switch at the same key, 0.4, so one goes out just as the other lights up.
 */
const flash = clip(
  'flash',
  0.8,
  { one: { active: { 0: true, 0.4: false } }, two: { active: { 0: false, 0.4: true } } },
  0,
);

/** Beams of all colours from a height down, which change with the beat. */
export const discoLight = (y: number) =>
  node('flashLampShadow', { active: false, with: [use(Figure, { clips: [flash] })] }, [
    picture('dusk', drawn('dusk', 75, 200, box(0, 0, 75, 200, 'rgba(36,18,92,.42)')), {
      width: 750,
      height: 2000,
    }),
    picture('one', beams(0), { y, anchorY: 1 }),
    picture('two', beams(2), { y, anchorY: 1 }),
  ]);
