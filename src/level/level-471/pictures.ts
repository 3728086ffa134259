import {
  at,
  box,
  circle,
  colours,
  drawn,
  features,
  inside,
  line,
  oval,
  row,
  shade,
  shape,
  smiley,
  tint,
} from '../../look';

const TOOTH = '#fffdf6';
/** The teeth of the lower row stand so far apart, in units of a face that is 128 wide. */
const [STEP, WIDE] = [21, 20];

const lips = shape('M24 72Q64 82 104 72Q106 116 64 117Q22 116 24 72Z', '#6b2d35');
const lower = (index: number): string => box(64 - WIDE / 2 + index * STEP, 94, WIDE, 30, TOOTH, 6);

/** A wide smile, with or without the tooth in its middle. */
export const face = (isWhole: boolean) =>
  smiley(
    isWhole ? 'whole' : 'gap',
    isWhole ? features.joy : features.eyes + features.sorry,
    features.blush,
    lips,
    inside(
      `mouth-${isWhole}`,
      lips,
      shape('M24 66H104V84Q64 92 24 84Z', TOOTH) +
        oval(64, 122, 46, 14, '#e98a8f') +
        lower(-1) +
        lower(1) +
        (isWhole ? lower(0) : ''),
    ),
  );

/** The size of the gap on a face that is `width` wide. */
export const gapOn = (width: number) => ({ y: (-46 / 128) * width + 4, size: (WIDE / 128) * width });

/** A milk tooth on its two roots. It makes a good stool. */
export const tooth = drawn(
  'tooth',
  84,
  104,
  shape(
    'M12 22Q12 6 30 6H54Q72 6 72 22V60Q74 96 62 100Q54 98 52 74Q42 68 32 74Q30 98 22 100Q10 96 12 60Z',
    '#d9d2bf',
  ),
  shape(
    'M12 20Q12 4 30 4H52Q68 4 68 20V56Q70 90 60 94Q52 92 50 68Q40 62 30 68Q28 92 22 94Q10 90 12 56Z',
    TOOTH,
  ),
  oval(28, 26, 6, 12, '#ffffff'),
);

// ---- The mouse's home -----------------------------------------------------------------------------------

const BOARD = '#9a6a48';
/** A cupboard's foot from the front, with a hole that somebody has furnished. */
export const home = drawn(
  'home',
  750,
  900,
  box(0, 0, 750, 900, BOARD),
  box(0, 0, 750, 42, tint(BOARD, 0.3)) + box(0, 36, 750, 10, shade(BOARD)),
  row(4, (i) => line(`M0 ${96 + i * 92}H750`, shade(BOARD), 4)),
  shape('M70 410V230Q80 92 240 82H510Q670 92 680 230V410Z', shade(shade(BOARD))),
  shape('M84 402V236Q94 106 244 98H506Q656 106 666 236V402Z', '#f3cf9b'),
  inside(
    'mouse-home',
    shape('M84 402V236Q94 106 244 98H506Q656 106 666 236V402Z', BOARD),
    row(12, (i) => line(`M${100 + i * 50} 90V370`, '#ecc086', 14)) + box(70, 350, 620, 60, '#c98763'),
  ),
  // A stamp for a picture, and a bed of matches.
  at(
    386,
    190,
    box(-44, -36, 88, 72, colours.white, 4) +
      box(-36, -28, 72, 56, '#9ed7f0', 2) +
      shape('M-36 28L-10 -8L8 12L18 2L36 28Z', colours.green) +
      circle(20, -12, 8, colours.yellow),
    1,
    -5,
  ),
  at(
    560,
    318,
    box(-86, 10, 172, 54, '#e8635c', 6) +
      box(-78, -16, 156, 40, '#fff7e6', 10) +
      box(-20, -18, 102, 44, '#7cc9f2', 10) +
      oval(-52, -18, 26, 12, '#ffffff'),
  ),
);

/** A button on a cotton reel: the table. */
export const reel = drawn(
  'reel',
  130,
  100,
  box(40, 26, 50, 60, colours.purple, 4),
  row(5, (i) => line(`M40 ${36 + i * 10}H90`, shade(colours.purple), 3)),
  box(28, 78, 74, 16, '#d9a066', 6),
  oval(65, 24, 60, 14, shade(colours.orange)) + oval(65, 19, 60, 14, colours.orange),
  circle(56, 18, 3, shade(colours.orange)) + circle(74, 18, 3, shade(colours.orange)),
);
