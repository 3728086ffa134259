/*
 * Draws the ewe in separate pictures: her legs, fleece and face, and the boots, socks and mirror
 * around her. The legs come twice at one size and on one wall colour, so that the smooth picture
 * can be uncovered over the woolly one without a visible edge. The two faces share a frame as
 * well, which lets the win swap one for the other in place. Paired parts are drawn for the left
 * side only and mirrored about the middle of their picture.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

const WOOL = '#fff8ea';
const SKIN = '#6d6272';
/**
 * The room uses the same colour for its wall, which is why the rectangle behind the legs does not
 * show.
 */
export const WALL = '#f8c9b4';

/** A curl of wool. */
const curl = (x: number, y: number, size: number): string =>
  circle(x, y + 4, size, '#e2d3bd') +
  circle(x, y, size, WOOL) +
  line(`M${x - size * 0.4} ${y + 2}q${size * 0.2} ${-size * 0.6} ${size * 0.6} ${-size * 0.2}`, '#eaddc8', 4);

const WIDTH = 270;
const HEIGHT = 280;
const both = symmetric(WIDTH / 2);

/** A slender leg with a knee. */
const leg = both(
  line('M82 -6Q76 70 84 130T88 290', shade(SKIN), 44) +
    line('M80 -6Q74 70 82 130T86 290', SKIN, 38) +
    line('M70 116q12 12 26 2', shade(SKIN), 5),
);

/**
 * The smooth picture needs this filled ground: it has to cover the curls that stick out beside the
 * legs, and bare legs alone would leave them standing.
 */
const ground = box(0, 0, WIDTH, HEIGHT, WALL);

/** The same legs before and after, on the same wall. */
export const legs = {
  woolly: drawn(
    'woolly',
    WIDTH,
    HEIGHT,
    ground,
    leg,
    both(
      row(27, (i) => {
        const [column, line] = [i % 3, Math.floor(i / 3)];
        return curl(38 + column * 29 + scattered(i) * 6, 12 + line * 28.5 + scattered(i, 2) * 8, 21);
      }),
    ),
  ),
  smooth: drawn(
    'smooth',
    WIDTH,
    HEIGHT,
    ground,
    leg,
    both(line('M70 30Q66 66 70 92M72 160Q68 200 70 226', tint(SKIN, 0.35), 7)),
  ),
};

/** What there is to shave. */
export const WOOLLY: [number, number][] = [
  [20, 0],
  [250, 0],
  [250, 270],
  [20, 270],
];

/** The rest of her, without a face. */
export const fleece = drawn(
  'fleece',
  460,
  300,
  row(16, (i) => {
    // Sixteen curls go round an ellipse, and the oval drawn after them hides their inner halves.
    // With y pointing down, curl 4 is the lowest, at y 152 + 92 = 244; its shadow ends at 244 + 4
    // + 50 = 298, just inside the height of 300.
    const angle = (i / 16) * 2 * Math.PI;
    return curl(Math.round(230 + Math.cos(angle) * 166), Math.round(152 + Math.sin(angle) * 92), 50);
  }),
  oval(230, 150, 172, 100, WOOL),
  row(9, (i) => curl(110 + (i % 5) * 60, 120 + Math.floor(i / 5) * 84 + scattered(i) * 20, 26)),
);

/**
 * Mirrors about x 100, the middle of the face, and serves the eyes, the cheeks and the ovals at
 * the sides alike.
 */
const lashes = symmetric(100);

/** Her face, from the front. */
const face = (name: string, eyes: string, mouth: string): Picture =>
  drawn(
    name,
    200,
    190,
    lashes(at(38, 76, oval(0, 0, 40, 17, shade(SKIN)) + oval(2, -2, 26, 9, '#d88f9d'), 1, -14)),
    shape('M46 66Q46 26 100 26Q154 26 154 66Q154 176 100 178Q46 176 46 66Z', shade(SKIN)),
    shape('M48 62Q48 26 100 26Q152 26 152 62Q150 168 100 170Q50 168 48 62Z', SKIN),
    curl(72, 34, 23) + curl(128, 34, 23) + curl(100, 31, 27),
    lashes(eyes),
    oval(100, 128, 20, 12, shade(SKIN)) + oval(92, 128, 4, 5, '#3d3443') + oval(108, 128, 4, 5, '#3d3443'),
    lashes(circle(66, 116, 11, 'rgba(255,140,150,.5)')),
    mouth,
  );

/**
 * One eye only, around x 76; `face` mirrors it to 124. Drawing both here would double them.
 */
const open =
  oval(76, 84, 15, 18, '#ffffff') +
  circle(79, 88, 9, '#2f2735') +
  circle(76, 84, 3, '#ffffff') +
  line('M64 72L54 64M70 66L63 56', '#2f2735', 5);
const shut = line('M62 88Q76 70 90 88', '#2f2735', 6) + line('M64 82L54 76', '#2f2735', 5);

export const faces = {
  shy: face('shy', open, line('M86 152Q100 144 114 152', '#3d3443', 5)),
  glad: face('glad', shut, shape('M80 146H120Q116 164 100 164Q84 164 80 146Z', '#3d3443')),
};

/** A pair of boots that has been waiting for these legs. */
export const boots = drawn(
  'boots',
  330,
  150,
  oval(165, 138, 150, 11, 'rgba(90,40,30,.2)'),
  ...[0, 1].map((side) => {
    const boot =
      shape('M70 12H132V92Q132 134 126 138H30Q22 112 50 100Q70 92 70 70Z', shade(colours.red)) +
      shape('M70 12H126V90Q126 128 118 130H30Q26 112 50 100Q70 92 70 70Z', colours.red) +
      box(62, 6, 78, 20, tint(colours.red, 0.4), 9) +
      box(28, 126, 104, 12, '#5b3a3a', 5);
    // The boot is drawn on the left half, and 165 is half of the width 330, so its top band from x
    // 62 to 140 returns at 190 to 268.
    return side ? mirrored(165, boot) : boot;
  }),
);

/** Made of what was left over. */
export const sock = drawn(
  'sock',
  110,
  190,
  box(10, 10, 90, 172, WOOL, 18),
  row(4, (i) => box(10, 40 + i * 34, 90, 15, [colours.red, colours.cool][i % 2])),
  box(2, 2, 106, 28, '#eaddc8', 12),
  row(7, (i) => line(`M${14 + i * 14} 9V23`, '#d8c6a9', 4)),
);

/** A mirror with lamps, for whoever wants to be beautiful. */
export const lampMirror = drawn(
  'lamp-mirror',
  170,
  250,
  box(4, 8, 162, 240, shade(colours.warm), 40) + box(4, 2, 162, 240, colours.warm, 40),
  box(26, 24, 118, 196, '#d4f0fa', 26),
  shape('M40 70L92 30L44 160Q34 110 40 70ZM118 40L136 54L74 200L60 184Z', 'rgba(255,255,255,.6)'),
  row(4, (i) => circle(15, 46 + i * 50, 8, '#fffbe0') + circle(155, 46 + i * 50, 8, '#fffbe0')),
);
