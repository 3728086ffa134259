/*
 * Draws the wall, the elephant, the water and the mud as vector shapes. Shapes are joined as
 * strings or passed one after another, and later ones cover earlier ones, so their order counts.
 * Within a drawing y grows downwards, unlike in the scene, where TOP is greater than GROUND.
 * Repeated parts are computed from their index.
 */
import type { Picture } from '../../engine';
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

const SKY = '#bfeaf5';
/**
 * Tiles have this colour, except where (i * 5 + k * 3) % 7 gives 0, which are lighter: in row 0
 * those are k = 0 and k = 7. The darker shade behind them shows through as joints.
 */
const WALL = '#f2b56b';
/** Where the wall ends, and where the ground begins. */
export const [TOP, GROUND] = [120, -210];

/** Behind the wall: palms and sky. */
export const sky = backdrop(
  'sky',
  box(0, 0, 750, 2000, SKY),
  ...[
    [96, 690, 0.9],
    [640, 700, 0.8],
    [330, 760, 0.55],
  ].map(([x, y, size]) =>
    at(
      x,
      y,
      row(7, (i) =>
        at(0, 0, shape('M0 0Q60 -40 128 10Q66 -10 0 14Z', i % 2 ? '#5cae62' : '#4a9a58'), 1, i * 51),
      ) + line('M0 10Q10 90 0 260', '#a8784c', 20),
      size,
    ),
  ),
);

/** A wall of tiles, and the wet floor before it. */
export const wall = drawn(
  'wall',
  750,
  1200,
  box(0, 0, 750, 340, shade(WALL)),
  row(6, (i) =>
    row(9, (k) =>
      box(k * 96 - (i % 2) * 48 + 3, 34 + i * 50, 90, 44, (i * 5 + k * 3) % 7 ? WALL : tint(WALL, 0.25), 6),
    ),
  ),
  box(0, 0, 750, 26, tint(WALL, 0.5), 8) + box(0, 20, 750, 8, shade(WALL)),
  box(0, 326, 750, 874, '#8ecfd0'),
  row(6, (i) => line(`M0 ${372 + i * i * 26}H750`, '#a5dcdc', 6)),
  row(9, (i) => line(`M${375 + (i - 4) * 90} 330L${375 + (i - 4) * 330} 1200`, '#a5dcdc', 6)),
);

/** It hasn't worked for years. */
export const shower = drawn(
  'shower',
  190,
  390,
  line('M40 380V60Q40 24 76 24H112Q130 24 130 44', shade(colours.grey), 17),
  line('M38 380V60Q38 22 76 22H112Q128 22 128 44', tint(colours.grey, 0.3), 10),
  shape('M130 44L178 84H82Z', colours.grey) + box(76, 80, 108, 14, shade(colours.grey), 7),
  circle(40, 250, 21, shade(colours.red)) +
    circle(40, 247, 20, colours.red) +
    line('M28 247H52M40 235V259', colours.white, 5),
  // A spider lives in it.
  line('M150 94V150', '#ffffff', 3) +
    circle(150, 158, 10, '#4b3a4d') +
    line('M136 150L144 156M164 150L156 156M135 162H165M138 172L146 164M162 172L154 164', '#4b3a4d', 3),
);

/**
 * Shared by elephant and trunk, which are separate pictures but have to look like one animal.
 */
const GREY = '#98a6b6';
/**
 * Mirrors a part about x = 170, the middle of the head's width of 340, so only the left ear, eye
 * and cheek are written out.
 */
const both = symmetric(170);

export const elephant = drawn(
  'elephant',
  340,
  250,
  both(
    shape('M112 70Q30 10 8 80Q0 170 70 196Q110 190 122 150Z', shade(GREY)) +
      shape('M108 84Q44 36 28 90Q24 150 74 172Q100 166 112 140Z', '#e9aeb6'),
  ),
  shape('M170 26Q252 30 252 130Q250 250 170 250Q90 250 88 130Q88 30 170 26Z', GREY),
  oval(150, 66, 32, 18, tint(GREY, 0.25)),
  line('M160 28Q154 8 142 8M172 26V4M182 28Q188 12 200 10', '#5e6b79', 5),
  both(line('M112 132Q128 112 144 132', '#37404c', 8) + circle(114, 160, 13, 'rgba(240,120,140,.4)')),
);

/** Hardly to be told from a hose. */
export const trunk = drawn(
  'trunk',
  120,
  260,
  line('M60 34V120Q62 180 52 224', shade(GREY), 62),
  line('M56 34V120Q58 180 50 222', GREY, 54),
  row(8, (i) =>
    line(
      `M${36 - (i > 5 ? 4 : 0)} ${52 + i * 22}Q58 ${62 + i * 22} ${80 - (i > 5 ? 4 : 0)} ${52 + i * 22}`,
      shade(GREY),
      5,
    ),
  ),
  oval(50, 240, 28, 11, '#8493a3') + oval(41, 241, 6, 5, '#56616e') + oval(59, 241, 6, 5, '#56616e'),
);

/** What comes out of it. */
export const jet = drawn(
  'jet',
  210,
  330,
  shape('M84 0H126L202 320Q105 344 8 320Z', 'rgba(124,201,242,.75)'),
  shape('M96 0H114L142 326H68Z', 'rgba(255,255,255,.5)'),
  row(16, (i) => {
    // The scatter widens with the depth, as the jet does: its factor is 65 for the first drop at y
    // = 30 and 200 for the last at y = 300.
    const y = 30 + i * 18;
    return circle(105 + (scattered(i) - 0.5) * (50 + y * 0.5), y, 6 + (i % 3) * 2, '#e4f6ff');
  }),
);

/** Spray, in which one sees nothing of a boy but two feet. */
export const spray = drawn(
  'spray',
  300,
  250,
  shadow(150, 236, 120),
  row(18, (i) => {
    // Eighteen puffs stand 20 degrees apart on an ellipse. Neighbours are at most about 31 apart
    // and their radii are 44 or more, so the ring has no gaps; the oval drawn next fills its
    // middle.
    const angle = (i / 18) * 2 * Math.PI;
    return circle(
      150 + Math.cos(angle) * 88,
      126 + Math.sin(angle) * 70,
      44 + (i % 3) * 5,
      i % 2 ? '#e8f8ff' : '#d3f0fc',
    );
  }),
  oval(150, 126, 106, 86, '#f5fcff'),
  row(9, (i) => circle(70 + i * 20, 90 + scattered(i, 3) * 80, 9 + (i % 3) * 4, '#d3f0fc')),
);

const MUD = '#7a5636';
/**
 * Drawn round its own (0, 0), then scaled and moved to (x, y). At size 0.5 the main oval reaches
 * 12 to either side instead of 24.
 */
const blot = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    oval(0, 0, 24, 17, MUD) +
      oval(-18, 9, 11, 8, MUD) +
      oval(20, -9, 10, 8, MUD) +
      oval(-6, -4, 7, 4, '#9a7350'),
    size,
  );

/** He only wanted to play football. */
export const mud = (
  name: string,
  spots: readonly (readonly [x: number, y: number, size: number])[],
): Picture => drawn(name, 200, 240, ...spots.map(([x, y, size]) => blot(x, y, size)));
