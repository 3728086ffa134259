/*
 * Draws the scenery and props of level 212. The two backdrops, storm and calm, share the outlines
 * of peaks and ground and differ in colours and sky, so that swapping them looks like a change of
 * weather in one place. Heights are measured from the top of a 2000 high drawing, and the land
 * hangs on ROCKS: move that, and mountains, snow and ground move together.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  oval,
  row,
  SHADOW,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/** The height of the rocks' far edge in the backdrop, and of the middle of the power in the sky. */
const [ROCKS, POWER] = [1230, 830];

/**
 * The snow starts from the same two summits as the rock, at x 120 and 600, so both shapes must
 * change together. The foot reaches 60 below ROCKS, and the ground, drawn afterwards, hides it.
 */
const peaks = (colour: string, snow: string): string =>
  shape(
    `M0 ${ROCKS - 110}L120 ${ROCKS - 280}L250 ${ROCKS - 120}L330 ${ROCKS - 180}L430 ${ROCKS - 90}L600 ${ROCKS - 300}L750 ${ROCKS - 130}V${ROCKS + 60}H0Z`,
    colour,
  ) +
  shape(
    `M120 ${ROCKS - 280}L166 ${ROCKS - 232}L136 ${ROCKS - 220}L118 ${ROCKS - 236}L86 ${ROCKS - 224}ZM600 ${ROCKS - 300}L648 ${ROCKS - 246}L616 ${ROCKS - 234}L596 ${ROCKS - 250}L556 ${ROCKS - 236}Z`,
    snow,
  );

/**
 * Sixteen flat stones lie 34 apart, from ROCKS + 60 = 1290 down to 1800, darker and lighter by
 * turns.
 */
const ground = (colour: string): string =>
  shape(`M0 ${ROCKS}Q180 ${ROCKS - 34} 375 ${ROCKS - 8}T750 ${ROCKS - 4}V2000H0Z`, colour) +
  row(16, (i) =>
    oval(
      40 + scattered(i, 2) * 670,
      ROCKS + 60 + i * 34,
      26 + scattered(i, 4) * 30,
      7,
      i % 2 ? shade(colour) : tint(colour, 0.14),
    ),
  );

/** The sky whirls round the power. */
export const storm = drawn(
  'storm',
  750,
  2000,
  box(0, 0, 750, 2000, '#2d3a70'),
  at(
    375,
    POWER,
    row(18, (i) => at(0, 0, shape('M0 0L1300 -95V95Z', 'rgba(140,170,255,.13)'), 1, i * 20)) +
      circle(0, 0, 300, 'rgba(150,200,255,.13)') +
      circle(0, 0, 215, 'rgba(170,220,255,.16)'),
  ),
  peaks('#232c57', '#5767a8'),
  ground('#4a4472'),
);

/** The same place, when nothing is the matter. */
export const calm = drawn(
  'calm',
  750,
  2000,
  box(0, 0, 750, 2000, '#4f9fd4'),
  oval(170, 730, 90, 26, '#7fbde6') + oval(230, 710, 70, 30, '#7fbde6'),
  oval(560, 800, 90, 24, '#7fbde6') + oval(510, 784, 60, 26, '#7fbde6'),
  peaks('#5d7fb0', '#f3f8ff'),
  ground('#a3b27a'),
);

/**
 * The base at 96 lies under the glow of radius 108, which is drawn later, so no gap shows. A
 * length above 150 would be cut off by the edge of the power's picture.
 */
const spark = (turn: number, length: number): string =>
  at(0, 0, shape(`M96 -7L${length} 0L96 7Z`, '#c9f2ff'), 1, turn);

/**
 * Twelve sparks at 30 degrees make a full round, long and short by turns. The circles go from
 * large to small, since each covers the one before.
 */
export const power = drawn(
  'power',
  300,
  300,
  at(
    150,
    150,
    row(12, (i) => spark(i * 30 + 8, i % 2 ? 146 : 124)) +
      circle(0, 0, 108, 'rgba(120,210,255,.55)') +
      circle(0, 0, 90, '#8be0ff') +
      circle(0, 0, 66, '#d2f6ff') +
      circle(0, 0, 40, colours.white),
  ),
);

/**
 * One coloured panel, from the middle to the rim of the ball at radius 88. It fills less than a
 * quarter, so four of them, 90 degrees apart, leave white between.
 */
const slice = (turn: number, colour: string): string =>
  at(0, 0, shape('M0 0Q34 -46 14 -86A88 88 0 0 1 66 -58Q52 -24 0 0Z', colour), 1, turn);

/** What the power was, all the time. */
export const beachBall = drawn(
  'beach-ball',
  190,
  190,
  at(
    95,
    95,
    circle(0, 0, 88, colours.white) +
      slice(0, colours.red) +
      slice(90, colours.yellow) +
      slice(180, colours.cool) +
      slice(270, colours.fresh) +
      circle(0, 0, 15, colours.white) +
      oval(-34, -48, 18, 11, 'rgba(255,255,255,.7)'),
  ),
);

/**
 * The second shape is the lit upper face.
 */
export const pebble = drawn(
  'pebble',
  44,
  34,
  shape('M4 20L14 4L32 2L42 18L32 32H12Z', '#6d659c'),
  shape('M14 4L32 2L30 14L18 16Z', '#8d85bb'),
);

/** Round the forehead, its ends fly behind. */
export const headband = drawn(
  'headband',
  190,
  70,
  shape('M150 22Q178 6 188 20Q176 26 164 34Q182 40 180 56Q160 50 148 34Z', shade(colours.red)),
  shape('M14 18Q84 -6 154 18L152 38Q84 16 16 38Z', colours.red),
);

export const shadow = drawn('shadow', 200, 30, oval(100, 15, 98, 14, SHADOW));
