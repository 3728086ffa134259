/*
 * Draws a railway carriage with five numbered seats and a man asleep on the middle one, whose
 * number is the answer. He is drawn after the seats and so covers the number until he is dragged
 * away. Level_573 makes him draggable and leaves the typing to the number pad, whose label and
 * clicks are passed on at the end.
 */
import dozing from 'noto:relieved-face';
import zzz from 'noto:zzz';
import { level } from '../../component/level';
import { digitPad } from '../../component/number-pad';
import { label, picture } from '../../engine';
import { backdrop, box, cloud, colours, drawn, inside, man, oval, row, shade, tint } from '../../look';
import { Level_573 } from './level';
import words from './words';

/** A carriage with windows onto the country. */
const carriage = backdrop(
  'carriage',
  box(0, 0, 750, 2000, '#f7ead2'),
  row(
    3,
    (i) =>
      box(22 + i * 240, 690, 226, 190, '#d9c193', 34) +
      inside(
        `pane${i}`,
        box(34 + i * 240, 702, 202, 166, '#fff', 26),
        box(34 + i * 240, 702, 202, 166, '#bfe6fb') + oval(135 + i * 240, 868, 124, 40, colours.grass),
      ),
  ),
  box(0, 1180, 750, 820, '#9aa7b8'),
  box(0, 1180, 750, 16, '#7f8da0'),
);

/**
 * Box coordinates count down from the top, node positions up from the centre. The white plate runs
 * from 14 to 74, so its middle is at 44, and 145 - 44 gives the 101 at which the seat number is
 * placed.
 */
const seatPicture = drawn(
  'seat',
  138,
  290,
  box(4, 8, 130, 210, shade(colours.mint), 34),
  box(4, 0, 130, 206, colours.mint, 34),
  box(18, 14, 102, 60, colours.white, 18),
  box(24, 90, 90, 100, tint(colours.mint, 0.3), 20),
  box(0, 190, 138, 62, shade(colours.mint), 22),
  box(0, 184, 138, 54, tint(colours.mint, 0.12), 22),
  row(2, (i) => box(20 + i * 84, 240, 14, 46, colours.steel, 5)),
);
/** Whoever numbered them had other things in mind. He sits in the middle. */
const seats = ['47', '12', '65', '49', '30'].map((number, index) =>
  picture(`seat${index}`, seatPicture, { x: (index - 2) * 146, y: -90 }, [
    label('number', number, { y: 101, size: 46, color: colours.navy, style: { plain: true } }),
  ]),
);
/**
 * The same x as seat 2, since (2 - 2) * 146 is 0. Its label lies at -90 + 101 = 11, which is
 * behind him.
 */
const m1 = man(
  'sleeper',
  { face: dozing, arms: 'crossed', legs: 'sit', shirt: colours.orange, hair: 'short', shadow: false },
  { x: 0, y: -80, scale: 0.98 },
  [
    // It carries him wherever he is taken.
    picture('cloud', cloud(), { y: -108, width: 190 }),
    picture('zzz', zzz, { x: 78, y: 168, width: 56 }),
  ],
);
const pad = digitPad({ y: -465 }, colours.purple);

/**
 * The answer is written out here and not taken from the seats, so it has to be changed along with
 * the third number in their list.
 */
export default level({
  words,
  scene: [carriage, ...seats, m1, pad.scene],
  mark: { x: -240, y: 190 },
  base: { needClickAudioNode: [m1] },
  rules: [Level_573, { countLabel: pad.countLabel, answer: '65', m1 }],
  clicks: pad.clicks,
});
