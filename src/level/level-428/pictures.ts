import broccoli from 'noto:broccoli';
import carrot from 'noto:carrot';
import {
  box,
  circle,
  colours,
  drawn,
  features,
  line,
  oval,
  placed,
  shade,
  shape,
  smiley,
  tint,
} from '../../look';

const INK = '#422b0d';
const CHEEK = '#fbd02c';

/** His mouth is shut, and full. */
export const munching = smiley(
  'munching',
  features.eyes,
  line('M32 38Q40 33 50 37M96 38Q88 33 78 37', INK, 4.5),
  circle(28, 88, 24, '#f0a41f') + circle(100, 88, 24, '#f0a41f'),
  circle(29, 86, 23, CHEEK) + circle(99, 86, 23, CHEEK),
  circle(24, 82, 8, 'rgba(255,90,70,.26)') + circle(104, 82, 8, 'rgba(255,90,70,.26)'),
  line('M54 88Q59 83 64 88Q69 93 74 88', INK, 5.5),
);

/** Open wide. */
export const agape = smiley(
  'agape',
  features.eyes,
  line('M30 36Q40 26 50 32M98 36Q88 26 78 32', INK, 4.5),
  oval(64, 92, 27, 24, INK) + shape('M44 106Q64 94 84 106Q76 116 64 116Q52 116 44 106Z', '#ed7770'),
);

/** What looks out between his lips: the rim of a lollipop, and its stick. */
export const stick = drawn(
  'stick',
  110,
  86,
  line('M40 34L98 76', '#e0a35c', 12) + line('M40 32L97 73', '#f7c98a', 6),
  circle(30, 26, 24, '#ec4fa6'),
  line('M10 36Q34 50 50 22', '#4fc3f7', 7) + line('M14 22Q30 36 42 12', '#ffe35c', 6),
  line('M8 14Q14 4 30 4', '#fbd0e8', 5),
);

/** A poster that nobody in this room has ever looked at. */
export const poster = drawn(
  'poster',
  190,
  230,
  box(4, 8, 182, 220, 'rgba(0,0,0,.12)', 8),
  box(0, 0, 182, 220, '#fff8e2', 8),
  circle(91, 84, 66, tint(colours.fresh, 0.55)),
  placed(broccoli, 74, 92, 96, -8) + placed(carrot, 122, 76, 84),
  box(26, 166, 130, 12, colours.fresh, 6) + box(46, 188, 90, 10, shade('#fff8e2'), 5),
  circle(91, 10, 8, colours.red),
);
