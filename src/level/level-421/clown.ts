/*
 * Draws a clown whose make-up can come off and the things that prove which parts of him are real.
 * The nose and the curls are functions of place and size, so the clown, his baby photo and what
 * the children wear all share one shape. In the pieces the mouth and both painted eyes are to be
 * removed, while the nose and the hair have stays set. The mirror is sized by its caller.
 */
import { retouched } from '../../component/daub-game';
import {
  box,
  circle,
  colours,
  drawn,
  features,
  line,
  placed,
  row,
  shade,
  shape,
  smiley,
  tint,
} from '../../look';

const [WIDTH, HEIGHT] = [300, 330];
const RED = '#ef4b3f';
const HAIR = '#ff7a3d';

/**
 * The face under the make-up, placed in the ground: once a painted eye or the mouth is gone, these
 * eyes and this mouth show.
 */
const tired = smiley('tired', features.eyes, line('M50 98Q64 105 78 98', '#422b0d', 5));

/**
 * Everything is a fraction of the radius, so the nose keeps its look at 12, 25 and 26. For radius
 * 25 at 150, 187 the shade lies 2.5 lower and the highlight of 6.25 sits at 141.25, 177.
 */
const nose = (x: number, y: number, radius: number): string =>
  circle(x, y + radius * 0.1, radius, shade(RED)) +
  circle(x, y, radius, RED) +
  circle(x - radius * 0.35, y - radius * 0.4, radius * 0.25, tint(RED, 0.6));

/**
 * Seven curls in an arch, the fourth on top. At 65, 36 and size 1 the first lands on 20, 32, the
 * fourth on 65, 20 and the last on 110, 32. Colours alternate, with the shaded one at both ends.
 */
const curls = (x: number, y: number, size: number): string =>
  row(7, (i) =>
    circle(
      Math.round(x + (i - 3) * 15 * size),
      Math.round(y - Math.cos((i - 3) * 0.45) * 16 * size),
      15 * size,
      i % 2 ? HAIR : shade(HAIR),
    ),
  );

/** Behind the painted mouth and eyes are his own; what he has had from birth lies over his face. */
const ground = [
  box(0, 0, WIDTH, HEIGHT, '#cfe9f4'),
  shape('M-10 330L120 -10H170L40 330Z', 'rgba(255,255,255,.4)'),
  shape('M60 330Q66 282 116 272H184Q234 282 240 330Z', colours.purple),
  row(3, (i) => circle(150, 292 + i * 17, 5, colours.yellow)),
  row(9, (i) => circle(86 + i * 16, 274 + (i % 2) * 6, 14, i % 2 ? colours.yellow : colours.white)),
  placed(tired, 150, 164, 246),
].join('');

/**
 * Painted on top of the flame, which would otherwise hide the eye. It belongs to the make-up and
 * goes with it.
 */
const openEye = (x: number): string =>
  `${`<ellipse cx="${x}" cy="149" rx="15" ry="18" fill="#422b0d"/>`}${circle(x - 3, 142, 4.5, '#896024')}`;

/** A blue flame over an eye. */
const paintedEye = (x: number): string =>
  shape(`M${x} 88Q${x + 8} 118 ${x + 26} 150Q${x} 164 ${x - 26} 150Q${x - 8} 118 ${x} 88Z`, colours.blue) +
  openEye(x);

/**
 * The place in the list becomes the number in the answers: 0 is the mouth, 1 the nose, 2 and 4 the
 * eyes. Putting a piece in between means renumbering them. The eyes at 113 and 187 both lie 37
 * from the middle.
 */
export const clown = retouched({
  name: 'clown',
  width: WIDTH,
  height: HEIGHT,
  scale: 1.6,
  ground,
  pieces: [
    {
      at: [88, 216, 124, 56],
      shapes:
        shape('M92 228Q86 216 102 218Q150 236 198 218Q214 216 208 228Q200 270 150 271T92 228Z', '#ffffff') +
        shape('M108 230Q150 246 192 230Q184 260 150 261T108 230Z', RED) +
        line('M116 238Q150 253 184 238', shade(RED), 5),
    },
    { at: [122, 160, 56, 56], stays: true, shapes: nose(150, 187, 25) },
    { at: [86, 88, 54, 78], shapes: paintedEye(113) },
    { at: [90, 20, 120, 54], stays: true, shapes: curls(150, 56, 0.9) },
    { at: [160, 88, 54, 78], shapes: paintedEye(187) },
  ],
});

/** The same person, some time ago. */
export const baby = drawn(
  'baby',
  160,
  180,
  box(0, 6, 160, 174, '#d9cdb8', 5),
  box(0, 0, 160, 174, '#fffdf6', 5),
  box(12, 12, 136, 122, '#ffe0a8'),
  curls(80, 40, 0.5),
  placed(smiley('newborn', features.joy, ''), 80, 82, 96),
  nose(80, 84, 12),
  circle(80, 108, 13, colours.cool),
  circle(80, 108, 6, colours.white),
  line('M40 152q8 -8 16 0t16 0t16 0t16 0', '#b7a78c', 4),
);

/** What runs in the family, to be worn. */
export const familyNose = drawn('family-nose', 60, 60, nose(30, 29, 26));
/**
 * Seven curls of radius 15 reach from x 5 to 125, so the width of 130 cuts none of them off.
 */
export const familyCurls = drawn('family-curls', 130, 60, curls(65, 36, 1));

/** A mirror with lamps round it, for a picture of that size. */
export const mirrorWithLamps = (width: number, height: number) =>
  drawn(
    'mirror-with-lamps',
    width + 120,
    height + 120,
    box(0, 8, width + 120, height + 112, shade(colours.plum), 40),
    box(0, 0, width + 120, height + 108, colours.plum, 40),
    row(6, (i) =>
      row(2, (side) => {
        // The lamps sit in the middle of the 60-unit border, six on each side. For a picture of
        // 480 by 528 they stand at x 30 and 570, and at y from 60 to 588 in steps of 105.6.
        const [x, y] = [30 + side * (width + 60), 60 + (i * height) / 5];
        return circle(x, y, 25, 'rgba(255,240,170,.3)') + circle(x, y, 17, '#fff3b8');
      }),
    ),
    row(4, (i) => {
      // Four lamps along the top, each in the middle of its quarter of the width: 120, 240, 360
      // and 480 for a width of 480. The bottom edge has none.
      const x = 60 + ((i + 0.5) * width) / 4;
      return circle(x, 30, 25, 'rgba(255,240,170,.3)') + circle(x, 30, 17, '#fff3b8');
    }),
  );
