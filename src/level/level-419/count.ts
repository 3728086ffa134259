/*
 * Paints a portrait of a pig in a ruff and lists eight pieces on top of it, which `retouched`
 * turns into the level's picture. Pieces with `stays` belong to the painting; the four without it
 * are the scribbles to rub away. `answer.ts` names them by their place in the list, 0, 4, 5 and 7,
 * so inserting or moving a piece means changing the answer as well.
 */
import pig from 'noto:pig-face';
import { retouched } from '../../component/daub-game';
import {
  at,
  box,
  circle,
  colours,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

/**
 * Shapes and the `at` boxes share this grid, before the scale of 1.75 makes it 525 by 577.5. A box
 * is left, top, width and height: the horns' 90, 12, 120, 44 reaches from 90 to 210 and must
 * enclose the strokes, their thickness included.
 */
const [WIDTH, HEIGHT] = [300, 330];
const VELVET = '#8c3b52';
/**
 * Colour of the moustache; a lighter tint of it draws the shine. The moustache is shifted down by
 * 8, and its box allows for that.
 */
const HAIR = '#3c2a2a';

/**
 * Mirrors a shape about x = 150, so half a drawing is enough: the ring of the glasses at 119 gets
 * its partner at 181. The bridge from 140 to 160 spans the middle already and is drawn outside the
 * pair.
 */
const pair = symmetric(WIDTH / 2);
/**
 * A felt pen's stroke, 7 wide. The rings of the glasses are circles and can't go through here, so
 * they repeat the 7 by hand.
 */
const felt = (d: string, colour: string): string => line(d, colour, 7);

/** Oil on canvas, a century or two old. */
const ground = [
  box(0, 0, WIDTH, HEIGHT, '#56705f'),
  row(14, (i) => oval(scattered(i) * WIDTH, scattered(i, 2) * HEIGHT, 60, 22, i % 2 ? '#5f7a67' : '#4d6656')),
  shape('M26 330Q36 258 106 244H194Q264 258 274 330Z', VELVET),
  line('M84 262Q80 296 86 330M216 262Q220 296 214 330', shade(VELVET), 5),
  row(9, (i) =>
    circle(94 + i * 14, 246 + Math.sin((i * Math.PI) / 8) * 12, 13, i % 2 ? '#f3ead8' : '#fffaf0'),
  ),
  placed(pig, 150, 168, 158),
].join('');

/**
 * Shared by medal and earring, both of which stay, with `shade` and `tint` giving the medal its
 * depth.
 */
const gold = colours.yellow;

/** The count as he has hung here since Tuesday, when a school class came by. */
export const count = retouched({
  name: 'count',
  width: WIDTH,
  height: HEIGHT,
  scale: 1.75,
  ground,
  pieces: [
    {
      at: [90, 12, 120, 44],
      shapes: pair(
        `${felt('M114 50Q92 40 100 18Q116 26 132 46', '#e2423c')}${felt('M108 31L116 36', '#e2423c')}`,
      ),
    },
    {
      at: [82, 196, 136, 46],
      stays: true,
      shapes: at(
        0,
        8,
        pair(
          shape('M150 200Q122 192 108 208Q100 218 90 206Q88 226 108 228Q136 230 150 212Z', HAIR) +
            line('M108 220Q126 222 140 210', tint(HAIR, 0.25), 3),
        ),
      ),
    },
    {
      at: [96, 66, 108, 48],
      stays: true,
      shapes:
        line('M150 76Q152 66 160 66', '#2f4a7a', 7) +
        shape('M102 104Q90 80 150 74Q212 78 200 104Q150 88 102 104Z', '#3f639e') +
        shape('M104 106Q150 90 198 106Q198 112 192 113Q150 98 108 113Q102 112 104 106Z', '#2f4a7a'),
    },
    {
      at: [194, 264, 48, 58],
      stays: true,
      shapes:
        shape('M206 266H230L224 290H212Z', colours.blue) +
        circle(218, 302, 17, shade(gold)) +
        circle(218, 300, 16, gold) +
        circle(218, 300, 9, tint(gold, 0.5)),
    },
    {
      at: [96, 142, 108, 42],
      shapes: `${pair(`<circle cx="119" cy="163" r="17" fill="none" stroke="#2d62d6" stroke-width="7"/>`)}${felt('M140 160Q150 154 160 160', '#2d62d6')}`,
    },
    {
      at: [14, 96, 62, 60],
      shapes: felt(
        'M45 148C12 124 18 100 34 104Q44 106 45 118Q48 106 58 104C74 102 76 126 45 148',
        '#e2423c',
      ),
    },
    {
      at: [206, 132, 30, 40],
      stays: true,
      shapes: circle(219, 146, 8, shade(gold)) + circle(219, 144, 8, gold) + circle(219, 160, 7, '#d9f3ff'),
    },
    {
      at: [50, 262, 60, 64],
      shapes:
        `<circle cx="80" cy="276" r="9" fill="none" stroke="#1e9e58" stroke-width="6"/>` +
        felt('M80 286V304M80 292L64 284M80 292L98 282M80 304L68 320M80 304L94 320', '#1e9e58'),
    },
  ],
});
