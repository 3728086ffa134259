/*
 * Draws a frogs' concert: the pond as backdrop, a sheet of music, the singers and a tadpole that
 * can pass for a note. The staves, the tune and the gap left in it share one set of measures, so
 * the place for the tadpole follows when the sheet changes. Notes and tadpole also share their ink
 * and the tilt of the head, which is what makes the disguise work.
 */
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
  shape,
  symmetric,
  tint,
} from '../../look';

const WATER = '#3f9c9a';
/**
 * The notch is a wedge in the water's colour laid over the leaf, not a real cut, so it must be
 * painted after the leaf and matches only on plain water.
 */
const pad = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    oval(0, 8, 92, 30, 'rgba(20,70,70,.35)') +
      oval(0, 0, 92, 30, '#6cb858') +
      shape('M0 0L92 -14L90 10Z', WATER),
    size,
  );
/**
 * Counts from the foot upwards. With x 40, y 1050 and height 250 the stalk ends at 800, the brown
 * head covers 790 to 864 and the leaf bends right to 86, 850.
 */
const reed = (x: number, y: number, height: number): string =>
  line(`M${x} ${y}V${y - height}`, '#5c8c46', 9) +
  box(x - 11, y - height - 10, 22, 74, '#8a5a33', 11) +
  line(`M${x + 12} ${y}Q${x + 20} ${y - height * 0.5} ${x + 46} ${y - height * 0.8}`, '#6ba052', 10);

/** A pond in the evening: the best acoustics for miles. */
export const pond = backdrop(
  'pond',
  box(0, 0, 750, 2000, '#ffd9b8'),
  circle(600, 720, 60, '#fff1cf'),
  shape('M0 800Q200 730 420 790T750 760V1200H0Z', '#9cc8a0'),
  box(0, 1010, 750, 990, WATER) + box(0, 1010, 750, 16, tint(WATER, 0.25)),
  row(12, (i) =>
    line(`M${40 + scattered(i) * 600} ${1060 + i * 48}h${50 + (i % 3) * 30}`, tint(WATER, 0.2), 6),
  ),
  reed(40, 1050, 250) + reed(100, 1040, 190) + reed(700, 1050, 270) + reed(650, 1036, 180),
  // What holds the page.
  ...[110, 624].map((x) => box(x, 690, 18, 500, '#8a5a33', 8) + oval(x + 9, 1192, 34, 9, tint(WATER, 0.25))),
  pad(130, 1400, 1.2) + pad(375, 1450, 1.3) + pad(620, 1400, 1.2) + pad(60, 1580, 0.7) + pad(690, 1600, 0.8),
);

const INK = '#2b2a3a';
/** The distance of two lines of a staff. */
const GAP = 22;
/**
 * The paper without its shadow, for which the picture is made 10 higher. The missing note is
 * placed from these numbers: 428 - 340 gives x 88, and 226 - (198 + 44) gives y -16.
 */
export const SHEET = { width: 680, height: 452 };
/**
 * The y of each staff's upper line. A staff is four gaps or 88 high, so 44 remain between two of
 * them, and the last ends at 418 of 452.
 */
const STAVES = [66, 198, 330];

/**
 * The x counts from the sheet's left edge. Even steps sit on a line and odd ones between two, from
 * 0 on the upper line to 8 on the lowest.
 */
type Note = readonly [x: number, step: number, kind: 'plain' | 'flag'];
/** Steps count down from a staff's upper line, two to a gap. */
const TUNE: readonly (readonly Note[])[] = [
  [
    [140, 5, 'plain'],
    [212, 3, 'flag'],
    [284, 1, 'plain'],
    [356, 6, 'flag'],
    [428, 4, 'plain'],
    [500, 2, 'flag'],
    [572, 5, 'flag'],
  ],
  [
    [140, 2, 'flag'],
    [212, 6, 'plain'],
    [284, 4, 'flag'],
    [356, 2, 'flag'],
    [500, 5, 'plain'],
    [572, 3, 'flag'],
  ],
  [
    [140, 6, 'flag'],
    [212, 4, 'flag'],
    [284, 2, 'plain'],
    [356, 5, 'flag'],
    [428, 3, 'plain'],
    [500, 6, 'flag'],
    [572, 4, 'plain'],
  ],
];
/** Where a note is missing from the second staff: from the sheet's middle, y up. */
export const GUEST = { x: 428 - SHEET.width / 2, y: SHEET.height / 2 - (STAVES[1] + 4 * (GAP / 2)) };

/**
 * Draws the note around the middle of its head and then moves it into place, so the step alone
 * decides the height: step 3 on the staff at 66 puts the head at 99. The head comes last and hides
 * the foot of the stem.
 */
const noteAt = ([x, step, kind]: Note, top: number): string =>
  at(
    x,
    top + (step * GAP) / 2,
    line('M14 -2V-64', INK, 5) +
      (kind === 'flag' ? shape('M12 -66Q18 -44 34 -34Q40 -20 30 -6Q32 -26 12 -38Z', INK) : '') +
      at(0, 0, oval(0, 0, 17, 13, INK), 1, -18),
  );
/**
 * Every y is relative to the staff's upper line, so one path serves all three staves. It keeps to
 * the left of x 84, clear of the first notes at 140.
 */
const clef = (top: number): string =>
  line(
    `M62 ${top + 96}Q50 ${top + 108} 46 ${top + 92}M62 ${top + 96}L58 ${top - 4}Q62 ${top - 26} 72 ${top - 12}Q74 ${top + 16} 48 ${top + 38}Q30 ${top + 64} 56 ${top + 78}Q84 ${top + 76} 78 ${top + 54}Q64 ${top + 40} 54 ${top + 58}`,
    INK,
    6,
  );

/**
 * Paper lies over its shadow, then each staff gets lines, bars, clef and notes in that order, so
 * the ink stays on top. The lines leave 26 free on both sides, and the middle bar at 392 falls
 * halfway between the notes at 356 and 428.
 */
export const sheet = drawn(
  'sheet',
  SHEET.width,
  SHEET.height + 10,
  box(0, 10, SHEET.width, SHEET.height, shade('#fff6e0'), 18),
  box(0, 0, SHEET.width, SHEET.height, '#fffaf0', 18),
  ...STAVES.map(
    (top, staff) =>
      row(5, (i) => line(`M26 ${top + i * GAP}H654`, '#a89a8c', 3)) +
      line(`M654 ${top}V${top + 4 * GAP}M392 ${top}V${top + 4 * GAP}`, '#a89a8c', 4) +
      clef(top) +
      TUNE[staff].map((note) => noteAt(note, top)).join(''),
  ),
);

/** Head down, tail up, and not a move. */
const tadpoleWith = (name: string, eyes: string) =>
  drawn(
    name,
    90,
    110,
    line('M56 82Q62 56 54 44Q46 30 58 14', INK, 7),
    shape('M54 16Q62 4 72 12Q70 26 58 34Z', INK),
    at(42, 86, oval(0, 0, 19, 15, INK), 1, -18),
    eyes,
  );
/**
 * Only the eyes differ, so swapping one picture for the other looks like the tadpole opening them
 * wide. They are painted after the body, since ink would cover them otherwise.
 */
export const tadpoles = {
  still: tadpoleWith('still', circle(34, 84, 4.4, '#ffffff') + circle(33, 85, 2, INK)),
  found: tadpoleWith(
    'found',
    circle(33, 80, 8, '#ffffff') +
      circle(46, 78, 8, '#ffffff') +
      circle(33, 81, 4, INK) +
      circle(46, 79, 4, INK) +
      line('M34 93Q40 97 47 92', '#ffffff', 3),
  ),
};

/**
 * Mirrors at x 110, the middle of the frog's 220 units, so one side is enough: an eye at 64 gets
 * its partner at 156.
 */
const both = symmetric(110);
/** A frog in the choir. */
export const singer = (name: string, skin: string, isLoud: boolean) =>
  drawn(
    name,
    220,
    230,
    both(oval(40, 196, 36, 18, shade(skin)) + line('M52 120Q20 160 44 192', shade(skin), 24)),
    oval(110, 158, 66, 62, shade(skin)) +
      oval(110, 154, 64, 60, skin) +
      oval(110, 166, 42, 44, tint(skin, 0.6)),
    shape('M84 116L110 128L136 116V142L110 130L84 142Z', colours.red),
    oval(110, 76, 82, 54, shade(skin)) + oval(110, 72, 81, 52, skin),
    both(
      circle(64, 34, 27, skin) +
        circle(64, 34, 19, '#ffffff') +
        circle(68, 36, 10, INK) +
        circle(72, 32, 3.5, '#ffffff'),
    ),
    both(circle(46, 88, 12, 'rgba(255,120,110,.35)')),
    isLoud
      ? oval(110, 92, 30, 24, '#7a2f3b') + oval(110, 106, 18, 9, '#f08a9b')
      : line('M70 84Q110 104 150 84', '#3f6b35', 7),
  );
