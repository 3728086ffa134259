/*
 * Draws the lungs in five moods, the cigarette in separate pieces, and the table with its ashtray.
 * The cigarette is split up because the rules treat its parts differently: the paper is shortened,
 * the glow fades while the ash stays, and the smoke drifts by itself. Each entry of `moods` goes
 * through `lobe`, which draws one lung with its face, and the second lung is its mirror image. Ash
 * and glow share their outlines and flecks, so that one fits exactly on the other.
 */
import type { Picture } from '../../engine';
import {
  at,
  blend,
  box,
  circle,
  drawn,
  faded,
  line,
  mirrored,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const INK = '#4a2c17';

/**
 * The rules choose the lungs by puffs taken, (100 - health) / 25, which gives 0 to 4. `moods`
 * therefore needs five entries, ordered from healthy to worst.
 */
interface Mood {
  /**
   * `lobe` derives the dark edge, the highlight and the cheeks from this one colour.
   */
  colour: string;
  /**
   * Drawn around the origin, for the left eye of a face; `lobe` moves it into place and flips a
   * copy for the right one.
   */
  eye: string;
  /**
   * Also drawn around the origin, and moved to the middle of the face by `lobe`.
   */
  mouth: string;
  more?: string;
}

const openEye = circle(0, 0, 8.5, INK) + circle(2.5, -3, 3, '#ffffff');
/**
 * Rises towards the nose. Since the copy for the other eye is flipped, both inner ends point up,
 * which makes the face look worried.
 */
const brow = line('M-9 -17L7 -22', INK, 4.5);

/** From healthy to the end of a cigarette. */
const moods: readonly Mood[] = [
  {
    colour: '#ff9c9c',
    eye: line('M-10 3Q0 -11 10 3', INK, 6),
    mouth: shape('M-15 0Q0 5 15 0Q12 20 0 20Q-12 20 -15 0Z', INK) + oval(0, 15, 7, 4, '#ed7770'),
  },
  { colour: '#f29c93', eye: openEye, mouth: line('M-9 7H9', INK, 6) },
  { colour: '#d99a86', eye: openEye + brow, mouth: line('M-11 12Q0 1 11 12', INK, 6) },
  { colour: '#b59a7c', eye: openEye + brow, mouth: line('M-14 8Q-7 0 0 8T14 8', INK, 6) },
  {
    colour: '#8d8a78',
    eye: line('M-8 -7L8 7M8 -7L-8 7', INK, 6),
    mouth: oval(0, 10, 10, 12, INK) + oval(0, 18, 6, 5, '#ed7770'),
  },
];

/** One of the two, with a face of its own. */
const lobe = ({ colour, eye, mouth }: Mood): string =>
  shape(
    'M122 62C82 60 34 122 22 190C14 244 40 262 76 254C112 248 132 230 132 196V84Q132 64 122 62Z',
    shade(colour),
  ) +
  shape(
    'M118 62C80 62 34 122 22 186C16 232 40 250 74 244C108 238 126 222 126 190V80Q126 62 118 62Z',
    colour,
  ) +
  line('M46 142Q62 104 90 86', tint(colour, 0.45), 9) +
  at(58, 168, eye) +
  at(98, 168, eye, '-1 1') +
  at(78, 192, mouth) +
  circle(42, 190, 9, blend(colour, '#e8635c', 0.35)) +
  circle(113, 190, 9, blend(colour, '#e8635c', 0.35));

/** A pair of lungs, holding together in good and bad times. */
export const lungs: readonly Picture[] = moods.map((mood, puffs) =>
  drawn(
    `lungs-${puffs}`,
    320,
    280,
    line('M160 14V70M160 66Q158 96 122 106M160 66Q162 96 198 106', shade('#ffd9b8'), 26),
    line('M160 14V70M160 66Q158 96 122 106M160 66Q162 96 198 106', '#ffd9b8', 19),
    row(4, (i) => line(`M151 ${14 + i * 14}H169`, shade('#ffd9b8'), 4)),
    lobe(mood),
    mirrored(160, lobe(mood)),
  ),
);

/** The paper of a cigarette, to be stretched to any length. */
export const paper = drawn(
  'paper',
  100,
  92,
  box(0, 0, 100, 92, '#fffdf8'),
  box(0, 66, 100, 26, '#e2ddd6'),
  box(0, 12, 100, 10, '#ffffff'),
);

/** Its other end, which thinks a lot of itself. */
export const filter = drawn(
  'filter',
  126,
  96,
  box(0, 0, 126, 96, '#d98b3a', 16),
  box(0, 0, 126, 74, '#f2a950', 16),
  row(9, (i) => circle(14 + ((i * 37) % 100), 12 + ((i * 53) % 74), 4, '#d98b3a')),
  box(112, 0, 14, 96, '#ffd777'),
  row(2, (i) => oval(38 + i * 38, 38, 14, 14, '#ffffff') + circle(43 + i * 38, 42, 7, INK)),
  row(2, (i) =>
    shape(`M${22 + i * 38} 38Q${24 + i * 38} 22 ${38 + i * 38} 22T${54 + i * 38} 38Z`, '#d98b3a'),
  ),
  line('M40 68Q60 78 78 62', INK, 6),
);

/**
 * The straight left edge runs from y 14 to 106, which is 92 and so the height of the paper it
 * joins. In `glow` the shape is shifted by 40, half the difference between 200 and 120, so that
 * both pictures match when centred on each other.
 */
const TIP = 'M0 14H34Q62 12 74 34Q88 42 80 60Q88 82 66 92Q52 108 30 106H0Z';
/**
 * Lies within `TIP` and leaves a rim of it visible.
 */
const CORE = 'M0 24H28Q50 24 58 42Q70 54 58 70Q48 92 26 94H0Z';
/**
 * The remainder scatters the flecks without chance: y becomes 40, 69, 48, 77 and 56. They look
 * random, yet sit at the same spots in ash and glow.
 */
const flecks = (colour: string): string =>
  row(5, (i) => circle(16 + i * 12, 40 + ((i * 29) % 50), 5, colour));

/** The burnt end: ash, also when nothing glows any more. */
export const ash = drawn('ash', 120, 120, shape(TIP, '#8f8c8a'), shape(CORE, '#b5b1ae'), flecks('#6f6c6b'));

/** What glows on it. */
export const glow = drawn(
  'glow',
  200,
  200,
  faded(0.28, circle(74, 100, 74, '#ffb454')),
  faded(0.4, circle(74, 100, 58, '#ff8a3d')),
  at(40, 40, shape(TIP, '#f4502f') + shape(CORE, '#ffb53d') + flecks('#8a3324')),
);

/** One cloud of smoke. */
export const whiff = drawn(
  'whiff',
  120,
  100,
  faded(
    0.62,
    circle(42, 56, 34, '#9b9aa3') +
      circle(76, 44, 36, '#9b9aa3') +
      circle(66, 66, 30, '#9b9aa3') +
      circle(50, 38, 22, '#b7b6bf'),
  ),
);

/** An ashtray of glass on a table that goes on to all sides. */
export const tableTop = drawn(
  'table-top',
  750,
  760,
  box(0, 0, 750, 760, '#b9784c'),
  box(0, 0, 750, 16, tint('#b9784c', 0.28)),
  row(5, (i) => box(0, 78 + i * 84 + i * i * 8, 750, 6, '#a9683f')),
  row(5, (i) =>
    box([190, 540, 90, 420, 250][i], [16, 84, 176, 284, 408][i], 5, [62, 86, 102, 118, 134][i], '#a9683f'),
  ),
);
/**
 * The rim's oval reaches from x 8 to 592, just like the upper corners of the glass below it. The
 * smaller, darker oval painted over it makes the hollow.
 */
export const ashtray = drawn(
  'ashtray',
  600,
  130,
  shadow(300, 116, 280),
  shape('M8 30H592L556 104Q550 118 532 118H68Q50 118 44 104Z', '#7cc6cc'),
  shape('M8 30H592L584 46H16Z', shade('#7cc6cc')),
  oval(300, 30, 292, 24, '#a8e0e3'),
  oval(300, 34, 262, 15, shade('#7cc6cc')),
  line('M60 66L78 100M96 66L108 100', 'rgba(255,255,255,.6)', 11),
);
