import { box, circle, colours, drawn, line, oval, row, shade, shadow, shape, tint } from '../../look';

const HAIR = '#f0699a';

/** A wave that no wind moves, over a head of the usual size: its middle lies 96 below the picture's. */
export const hairdo = drawn(
  'hairdo',
  220,
  200,
  shape(
    'M42 196Q26 150 40 118Q2 92 24 50Q46 4 108 14Q176 -4 202 44Q222 92 180 122Q194 152 178 196Q172 160 150 142Q112 152 72 142Q48 160 42 196Z',
    shade(HAIR),
  ),
  shape(
    'M42 188Q28 146 44 112Q12 88 32 52Q54 12 110 22Q172 6 194 48Q212 90 172 116Q188 148 178 188Q170 152 148 134Q112 144 74 134Q50 152 42 188Z',
    HAIR,
  ),
  line(
    'M52 110Q30 80 60 52Q90 30 132 44M70 116Q54 92 80 72Q112 54 150 66M96 118Q86 100 106 90Q134 80 164 90',
    tint(HAIR, 0.45),
    8,
  ),
  line('M58 40Q84 20 118 26', 'rgba(255,255,255,.7)', 8),
);

/** The poster without its face and hair. */
export const poster = drawn(
  'poster',
  290,
  372,
  box(0, 6, 290, 366, 'rgba(60,30,20,.2)', 14),
  box(0, 0, 290, 364, '#fffaf0', 14),
  box(14, 14, 262, 272, '#8fdcd0', 8),
  row(12, (i) => {
    const angle = (i / 12) * 2 * Math.PI;
    const at = (turn: number) =>
      `${(145 + Math.cos(angle + turn) * 118).toFixed(0)} ${(150 + Math.sin(angle + turn) * 118).toFixed(0)}`;
    return shape(`M145 150L${at(-0.12)}L${at(0.12)}Z`, '#a9e8de');
  }),
  shape('M64 286Q66 246 112 242H178Q224 246 226 286Z', colours.yellow),
  shape('M118 242L145 272L172 242Z', colours.white),
);

/** It goes up and down and round, but nobody has hair to cut. */
export const seat = drawn(
  'seat',
  330,
  420,
  shadow(165, 402, 116),
  box(148, 300, 34, 90, '#b7c2cb') + oval(165, 392, 84, 16, '#93a1ac') + oval(165, 387, 84, 15, '#c9d3da'),
  box(60, 8, 210, 270, shade(colours.red), 44) + box(60, 4, 202, 262, colours.red, 44),
  box(84, 28, 154, 210, tint(colours.red, 0.18), 30),
  box(24, 232, 282, 82, shade(colours.red), 30) + box(24, 228, 282, 74, colours.red, 30),
);

/** The gown that keeps off the hair, with two feet below it. */
export const gown = drawn(
  'gown',
  300,
  270,
  ...[112, 188].map((x) => box(x - 16, 196, 32, 50, '#54627e') + oval(x, 250, 30, 14, colours.ink)),
  shape('M150 6Q224 8 254 84Q284 170 276 214Q150 246 24 214Q16 170 46 84Q76 8 150 6Z', '#9cc6e8'),
  shape('M150 2Q222 4 250 80Q280 164 272 206Q150 238 28 206Q20 164 50 80Q78 4 150 2Z', '#c8e3f6'),
  line('M102 96Q88 150 92 214M198 96Q212 150 208 214', '#a9cfeb', 7),
  oval(150, 14, 46, 14, colours.white),
);

const pole = box(14, 30, 52, 190, colours.white, 8);
/** The sign of all barbers. */
export const barberPole = drawn(
  'barberPole',
  80,
  250,
  pole,
  row(5, (i) =>
    shape(
      `M14 ${62 + i * 36}L66 ${36 + i * 36}V${50 + i * 36}L14 ${76 + i * 36}Z`,
      i % 2 ? colours.blue : colours.red,
    ),
  ),
  box(6, 18, 68, 20, colours.grey, 8) + box(6, 212, 68, 20, colours.grey, 8),
  circle(40, 12, 12, colours.yellow),
);

const glint = 'M0 -30Q4 -4 30 0Q4 4 0 30Q-4 4 -30 0Q-4 -4 0 -30Z';
/** Glitter round the head of somebody who is pleased with himself. */
export const glitter = drawn(
  'glitter',
  420,
  360,
  [
    [40, 120, 1.2],
    [100, 40, 0.8],
    [320, 34, 1],
    [384, 130, 1.3],
    [52, 240, 0.7],
    [372, 250, 0.8],
  ]
    .map(
      ([x, y, size]) => `<g transform="translate(${x} ${y}) scale(${size})">${shape(glint, '#ff9a3d')}</g>`,
    )
    .join(''),
);
