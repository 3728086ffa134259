/*
 * Fills a street with rows of masked people and one who whistles without a mask. An unseen node
 * over the crowd takes the wrong taps, and an unseen ring over his face takes the right one.
 */
import masked from 'noto:face-with-medical-mask';
import whistling from 'noto:kissing-face';
import { level } from '../../component/level';
import { button, node, picture } from '../../engine';
import { boy, drawn, girl, grandpa, granny, line, man, street, teacher, woman } from '../../look';
import { Level714 } from './level';
import words from './words';

const people = [man, girl, granny, teacher, boy, grandpa, woman];
/** From the rear to the front, so close that everybody hides somebody. */
const ROWS = [
  { y: 120, count: 6, scale: 0.66 },
  { y: 20, count: 5, scale: 0.8 },
  { y: -100, count: 5, scale: 0.94 },
  { y: -240, count: 4, scale: 1.1 },
];
/** The one without a mask stands in the second row, between others of his age. */
const HIS = { row: 2, index: 3 };
/**
 * Steps of 2 through seven kinds keep neighbours in a row different. Row 2, index 3 gives 12 % 7 =
 * 5, the grandpa, at x = 128.
 */
const crowd = ROWS.flatMap(({ y, count, scale }, row) =>
  Array.from({ length: count }, (_, index) =>
    people[(row * 3 + index * 2) % people.length](
      `person${row}${index}`,
      { face: row === HIS.row && index === HIS.index ? whistling : masked, arms: 'hang' },
      { x: ((index - (count - 1) / 2) * 640) / count, y, scale },
    ),
  ),
);
const ring = drawn(
  'ring',
  130,
  130,
  line('M104 18Q62 -2 26 24Q-2 62 20 100Q62 134 106 110Q134 74 118 36Q108 20 82 12', '#ff5a4f', 9),
);
/**
 * Placed by hand over his face, so it has to move whenever ROWS or HIS changes. It is tappable at
 * opacity 0, and clickBtn then makes it visible.
 */
const spot = picture('spot', ring, { x: 128, y: -34, opacity: 0, with: [button()] });

const pic = node('crowd', { y: -60, width: 750, height: 760 });

export default level({
  words,
  scene: [street({ road: false }), ...crowd, pic, spot],
  mark: { x: 0, y: -493 },
  rules: [Level714, { pic, spots: [spot] }],
  clicks: { clickBtn: { 0: spot } },
});
