/*
 * Draws the robot, the boy's arm and the table in separate pieces, which the scene stacks and the
 * clip moves or swaps. CELL ties several of them together: the chest cuts its compartment there,
 * and the scene puts battery and lid on the same point. CELL counts from the chest's middle with y
 * upwards, while drawings count from the upper left with y downwards, hence 145 + CELL.x and 165 -
 * CELL.y.
 */
import { at, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * Rims and highlights are shades and tints of this one, so a change recolours all his plating.
 */
const STEEL = '#8fa3b8';
/**
 * For joints and grooves, where the plating has to look interrupted.
 */
const DARK = '#4d5b6e';

/** The robot's head, on and off. */
const headWith = (name: string, ...face: string[]) =>
  drawn(
    name,
    230,
    230,
    line('M115 44V14', DARK, 10) + circle(115, 16, 14, name === 'head-on' ? colours.red : '#6b7482'),
    box(2, 96, 34, 64, colours.red, 12) + box(194, 96, 34, 64, colours.red, 12),
    box(22, 40, 186, 170, shade(STEEL), 34) + box(22, 34, 186, 164, STEEL, 34),
    box(38, 54, 154, 78, '#26303e', 26),
    face.join(''),
    line('M44 50Q60 42 84 42', tint(STEEL, 0.5), 7),
  );
/**
 * The name matters: headWith paints the aerial's lamp red only for 'head-on'. Five teeth, 16
 * apart, run from 76 to 152 and so stay inside the mouth, which spans 70 to 160.
 */
export const headOn = headWith(
  'head-on',
  shape('M58 74L104 92Q100 116 80 116T56 96Z', '#ff5d4f') +
    shape('M172 74L126 92Q130 116 150 116T174 96Z', '#ff5d4f'),
  circle(82, 100, 6, '#ffd9c9') + circle(148, 100, 6, '#ffd9c9'),
  box(70, 148, 90, 30, '#26303e', 10) + row(5, (i) => box(76 + i * 16, 153, 12, 20, '#f2f6fa', 3)),
);
/**
 * Same canvas and skull as headOn, so the clip can exchange the frame without the head jumping.
 */
export const headOff = headWith(
  'head-off',
  line('M64 78L96 110M96 78L64 110M134 78L166 110M166 78L134 110', '#7f90a5', 9),
  box(70, 154, 90, 14, '#26303e', 7),
);

/** Where the battery is, from the chest's middle. */
export const CELL = { x: -22, y: 26, width: 104, height: 138 };

/** His chest, with an open compartment. */
export const chest = drawn(
  'chest',
  290,
  330,
  box(90, 0, 110, 50, DARK, 14) + line('M96 18H194M96 34H194', shade(DARK), 6),
  box(8, 36, 274, 300, shade(STEEL), 46) + box(8, 30, 274, 290, STEEL, 46),
  box(145 + CELL.x - 62, 165 - CELL.y - 79, 124, 158, shade(STEEL), 18),
  box(145 + CELL.x - 52, 165 - CELL.y - 69, 104, 138, '#1f2733', 12),
  box(145 + CELL.x - 20, 165 - CELL.y - 64, 40, 10, colours.warm, 4) +
    box(145 + CELL.x - 20, 165 - CELL.y + 54, 40, 10, colours.warm, 4),
  circle(36, 62, 8, shade(STEEL)) + circle(254, 62, 8, shade(STEEL)),
  row(3, (i) => box(214, 220 + i * 22, 44, 10, shade(STEEL), 5)),
);

/** It covers the compartment. */
export const lid = drawn(
  'lid',
  112,
  146,
  box(0, 4, 112, 142, shade(tint(STEEL, 0.25)), 16) + box(0, 0, 112, 138, tint(STEEL, 0.25), 16),
  shape('M62 26L30 78H52L46 114L84 58H60Z', colours.yellow),
  line('M14 24V110', tint(STEEL, 0.6), 5),
);

/** A forearm that stands on its elbow: his of flesh, the other of steel. */
export const arm = drawn(
  'arm',
  60,
  180,
  box(10, 6, 40, 168, colours.skin, 20) +
    box(6, 92, 48, 88, colours.go, 20) +
    line('M8 118H52M8 144H52', tint(colours.go, 0.5), 10),
);
/**
 * Has the canvas size of the boy's arm, because one function places both. The five ribs lie at y
 * 44 to 148, 26 apart.
 */
export const steelArm = drawn(
  'steel-arm',
  60,
  180,
  box(8, 4, 44, 172, shade(STEEL), 20) + box(8, 4, 36, 172, STEEL, 18),
  row(5, (i) => line(`M12 ${44 + i * 26}H48`, DARK, 6)),
);
/**
 * Fingers of the two hands alternate, even ones in skin colour and odd ones in yellow, so that the
 * hands look clasped. Each is 17 wide at a step of 18, which leaves a thin gap.
 */
export const fists = drawn(
  'fists',
  110,
  100,
  box(14, 20, 82, 66, shade(STEEL), 28) + box(14, 16, 82, 62, STEEL, 28),
  row(4, (i) => box(18 + i * 18, 34, 17, 52, i % 2 ? '#f5bb2c' : colours.skin, 8)),
  box(54, 14, 44, 24, colours.skin, 12),
);

/** From a shoulder at the upper side down to the elbow on the table. */
export const upperArm = drawn(
  'upper-arm',
  100,
  170,
  line('M22 20Q40 100 78 148', shade(colours.go), 30) + line('M20 18Q38 98 76 146', colours.go, 24),
);
/**
 * 100 taller than the boy's upper arm, since the robot's shoulder is higher above the same table.
 * The wider, darker line beneath serves as an edge, and the joint is painted last to cover the
 * line's upper end.
 */
export const steelUpperArm = drawn(
  'steel-upper-arm',
  100,
  270,
  line('M78 24Q14 110 40 246', shade(STEEL), 42) + line('M75 22Q11 108 37 244', STEEL, 34),
  circle(73, 27, 26, DARK) + circle(73, 25, 12, tint(STEEL, 0.4)),
);

/** The table of the championship. */
export const ring = drawn(
  'ring',
  700,
  356,
  oval(350, 338, 330, 16, 'rgba(0,0,0,.16)') + box(24, 40, 652, 300, shade(colours.purple), 20),
  row(8, (i) =>
    at(
      65 + i * 82,
      190,
      shape('M0 -34L10 -10L34 -10L14 6L22 32L0 16L-22 32L-14 6L-34 -10L-10 -10Z', tint(colours.purple, 0.12)),
      0.8,
    ),
  ),
  box(0, 8, 700, 50, colours.purple, 18) + box(0, 0, 700, 42, tint(colours.purple, 0.35), 18),
  oval(250, 20, 58, 12, colours.paper) + oval(410, 20, 58, 12, colours.paper),
);

/** How it stands so far. */
export const scoreboard = drawn(
  'scoreboard',
  250,
  110,
  box(0, 6, 250, 104, 'rgba(0,0,0,.15)', 20) +
    box(0, 0, 250, 104, '#2b3444', 20) +
    box(10, 10, 230, 84, '#1c2330', 14),
);

/**
 * The puffs overlap, so the cloud has no holes. It is drawn at full size; growing, rising and
 * fading are left to the collapse clip.
 */
export const smoke = drawn(
  'smoke',
  180,
  150,
  circle(60, 96, 40, '#dfe3e8') +
    circle(110, 90, 48, '#eef1f4') +
    circle(84, 52, 36, '#f7f9fa') +
    circle(132, 44, 24, '#eef1f4'),
);
