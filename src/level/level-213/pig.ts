/*
 * Draws the pig of level 213 in its three states, and the sun cream. The states come from one
 * function and share size and outline, so they can lie exactly on each other while a brush
 * uncovers the next. A state is a skin colour, eyes and a mouth, with foam, burns or cream painted
 * over it at the end. The foam also exists without a pig, for the towel's brush.
 */
import type { Picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

const INK = '#5a2430';

/**
 * Draws a shape and its mirror image about x = 130, the middle of the 260 wide pig. Whatever goes
 * in is therefore drawn for the left side.
 */
const pair = symmetric(130);

/** Round the left arm, and no further than it reaches. */
const ARM = [
  [46, 170],
  [28, 182],
  [14, 206],
  [8, 236],
  [12, 252],
  [30, 260],
  [40, 248],
  [44, 222],
  [60, 200],
];

/** What is pig, and what is air. */
const silhouette = [
  shape('M42 12Q24 2 22 24Q22 66 58 78L92 34Q64 12 42 12Z', '#000'),
  shape('M218 12Q236 2 238 24Q238 66 202 78L168 34Q196 12 218 12Z', '#000'),
  ...[66, 194].map((x) => oval(x, 306, 36, 24, '#000')),
  shape(`M${ARM.join('L')}Z`, '#000'),
  shape(`M${ARM.map(([x, y]) => [260 - x, y]).join('L')}Z`, '#000'),
  oval(130, 98, 88, 76, '#000'),
  oval(130, 226, 104, 92, '#000'),
].join('');

/**
 * What differs between the states. Everything else on the pig's body is the same.
 */
interface Mood {
  /**
   * The base colour; ears, arms, legs and snout take lighter and darker tones from it.
   */
  skin: string;
  /**
   * Finished shapes for both eyes, already mirrored.
   */
  eyes: string;
  mouth: string;
}

/** A pig in swimming trunks that sits and faces the sun. */
const pig = (name: string, { skin, eyes, mouth }: Mood, ...over: string[]): Picture =>
  drawn(
    name,
    260,
    330,
    pair(
      shape('M42 12Q24 2 22 24Q22 66 58 78L92 34Q64 12 42 12Z', shade(skin)) +
        shape('M44 26Q34 22 34 34Q38 60 58 66L76 42Q60 26 44 26Z', tint(skin, 0.15)),
    ),
    oval(130, 226, 104, 92, shade(skin)) + oval(130, 220, 102, 88, skin),
    inside(
      'pig-trunks',
      oval(130, 226, 104, 92, '#000'),
      shape('M20 254Q130 284 240 254V330H20Z', colours.blue) +
        row(7, (i) => circle(46 + i * 28, 284 + (i % 2) * 18, 7, colours.yellow)) +
        shape('M20 246Q130 276 240 246V260Q130 290 20 260Z', tint(colours.blue, 0.35)),
    ),
    pair(
      oval(66, 306, 36, 24, shade(skin)) +
        oval(64, 304, 32, 20, tint(skin, 0.12)) +
        line('M64 290V316', shade(skin), 5),
    ),
    pair(line('M52 184Q22 204 24 246', shade(skin), 38) + line('M52 182Q24 202 26 240', skin, 32)),
    oval(130, 98, 88, 76, shade(skin)) + oval(130, 94, 87, 73, skin),
    oval(130, 112, 36, 27, shade(skin)) + oval(130, 109, 34, 24, tint(skin, 0.18)),
    pair(oval(118, 109, 6, 9, INK)),
    eyes,
    mouth,
    ...over,
  );

const PINK = '#ffb6b9';
/**
 * Foamy and burnt share this red, so that wiping takes off foam and doesn't seem to change the
 * skin.
 */
const RED = '#fa8478';

const open = pair(circle(90, 82, 9, INK) + circle(87, 79, 3, '#ffffff'));
const smile = line('M106 146Q130 162 154 146', INK, 6);

/**
 * Seven columns and nine rows, each bubble pushed a little out of its place so that the grid
 * doesn't show.
 */
const bubbles = row(63, (i) => {
  const [x, y] = [
    12 + (i % 7) * 40 + scattered(i, 1) * 22,
    6 + Math.floor(i / 7) * 38 + scattered(i, 2) * 22,
  ];
  // The eyes look out, the snout gets air.
  const isFace = Math.abs(x - 130) < 62 && Math.abs(y - 96) < 40;
  // Size 0 means no bubble. Besides the face, every fifth place stays bare, moved on by one per
  // row: columns 0 and 5 in the first row, 2 in the second, 4 in the third. For the face the
  // bubble's centre counts, so a neighbour may still reach in by its radius.
  const size = isFace || (i + Math.floor(i / 7)) % 5 === 0 ? 0 : 17 + scattered(i, 3) * 15;
  return size === 0
    ? ''
    : circle(x, y + 3, size, '#c3e4f5') +
        circle(x, y, size, '#f4fbff') +
        circle(x - size / 3, y - size / 3, size / 4, '#d3eefb');
});

/**
 * Cut to the pig's outline, as bubbles near the edge would otherwise hang in the air. It has the
 * size of the pigs, 260 by 330, and fits over them without shifting.
 */
export const foam = drawn('foam', 260, 330, inside('pig', silhouette, bubbles));

/**
 * Eyes pressed shut, as two arrowheads that point at the snout.
 */
const squeezed = pair(line('M78 74L98 84L78 92', INK, 6));
const wail = shape('M108 152Q130 136 152 152Q146 164 130 164Q114 164 108 152Z', INK);
/**
 * Short strokes on cheeks and belly that show the burn.
 */
const heat =
  pair(line('M70 118l14 6M66 128l14 6', '#dc5048', 5)) +
  line('M96 196l22 8M142 204l22 -8M108 226l20 6', '#dc5048', 6);

const bliss = pair(line('M78 86Q90 72 102 86', INK, 6));
/**
 * Dabs on cheeks, forehead and arms, and a swirl on the belly. Being painted last, they lie over
 * the trunks too.
 */
const cream =
  pair(oval(76, 118, 17, 11, '#fffdf6')) +
  oval(130, 92, 20, 9, '#fffdf6') +
  line('M130 204q-18 0 -18 -14q2 -18 24 -14q28 8 16 32q-18 26 -48 10q-30 -22 -8 -52', '#fffdf6', 13) +
  pair(line('M28 204q-6 12 -2 24', '#fffdf6', 11)) +
  line('M178 180q20 14 20 34', 'rgba(255,255,255,.6)', 9);

/** From bad to good: covered in foam, burnt by the sun, and looked after. */
export const pigs = {
  foamy: pig('foamy', { skin: RED, eyes: open, mouth: smile }, inside('pig', silhouette, bubbles)),
  burnt: pig('burnt', { skin: RED, eyes: squeezed, mouth: wail }, heat),
  creamed: pig('creamed', { skin: PINK, eyes: bliss, mouth: smile }, cream),
};

/** The outline of all three, as far as a brush has to go. */
export const PIG: [number, number][] = [
  [60, 40],
  [130, 24],
  [200, 40],
  [216, 98],
  [196, 150],
  [238, 210],
  [226, 270],
  [190, 312],
  [70, 312],
  [34, 270],
  [22, 210],
  [64, 150],
  [44, 98],
];

/** For a pig with a future. */
export const sunCream = drawn(
  'sun-cream',
  130,
  190,
  box(30, 6, 70, 46, shade(colours.white), 12) + box(30, 4, 70, 40, '#fffaf0', 12),
  shape(
    'M10 70Q12 46 36 44H94Q118 46 120 70L112 172Q110 186 94 186H36Q20 186 18 172Z',
    shade(colours.orange),
  ),
  shape('M10 66Q12 42 36 40H90Q112 42 114 66L106 166Q104 178 90 178H36Q20 178 18 166Z', colours.orange),
  row(8, (i) => {
    // Eight rays, 45 degrees apart. For i = 1 both parts round to 0.71, so the ray runs from about
    // 85, 134 to 90, 139. It starts 31 from the middle and leaves a gap round the sun, whose
    // radius is 22.
    const angle = (i * Math.PI) / 4;
    const [x, y] = [Math.cos(angle), Math.sin(angle)].map((part) => Math.round(part * 100) / 100);
    return line(`M${63 + x * 31} ${112 + y * 31}L${63 + x * 38} ${112 + y * 38}`, colours.yellow, 7);
  }),
  circle(63, 112, 22, colours.yellow),
  line('M24 72L28 130', tint(colours.orange, 0.5), 7),
);
