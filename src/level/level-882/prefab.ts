/*
 * Draws three beds from one pattern and an elephant to drop on them, then wires them to
 * `Level_882`. The beds share their mattress and differ in colours, trimmings and legs. The
 * sleeping elephant is a separate group lying exactly over the plain bed; it stays hidden until
 * `judge` accepts that bed and swaps it for the dragged one.
 */
import elephant from 'noto:elephant';
import snoring from 'noto:zzz';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  placed,
  room,
  row,
  shade,
  shadow,
  shape,
} from '../../look';
import { crack, snore } from '../../sound';
import { Level_882 } from './level';
import words from './words';

/**
 * The blanket he sleeps under is drawn in this same frame, so that it fits the bed without any
 * offset.
 */
const [WIDTH, HEIGHT] = [340, 260];
/** A bed on legs of its own kind; its mattress lies 150 below its upper edge. */
const bedOn = (name: string, frame: string, blanket: string, legs: string, more = '') =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    shadow(WIDTH / 2, 248, 160),
    legs,
    box(0, 20, 30, 176, frame, 12),
    box(310, 70, 30, 126, frame, 12),
    box(10, 150, 320, 40, shade(frame), 8),
    box(26, 104, 290, 58, '#ffffff', 18),
    box(38, 76, 100, 46, '#e8eef6', 22),
    shape('M128 96Q210 72 312 100V184H120Q112 134 128 96Z', blanket),
    more,
  );
/** Gold, silk, and legs like matches. */
const noble = bedOn(
  'noble-bed',
  colours.yellow,
  colours.purple,
  row(2, (i) => line(`M${i ? 318 : 22} 190l${i ? 8 : -8} 54`, shade(colours.yellow), 8)),
  circle(15, 16, 16, colours.yellow) +
    circle(325, 66, 16, colours.yellow) +
    row(4, (i) => circle(150 + i * 42, 140, 7, colours.yellow)),
);
/** One leg is a pile of books, one is mended. */
const mended = bedOn(
  'mended-bed',
  colours.mint,
  colours.pink,
  row(4, (i) =>
    box(
      2 + (i % 2) * 7,
      194 + i * 13,
      44,
      13,
      [colours.red, colours.blue, colours.warm, colours.green][i],
      3,
    ),
  ) +
    line('M324 190L318 216L328 244', shade(shade(colours.mint)), 13) +
    line('M308 212L336 222M310 224L334 212', '#fffdf4', 8),
  line('M178 186L190 168L200 186', shade(colours.ink), 5),
);
/** Plain boards on stone. */
const plain = bedOn(
  'plain-bed',
  colours.brown,
  colours.green,
  row(3, (i) => box(8 + i * 122, 188, 80, 58, '#8f949c', 8) + box(8 + i * 122, 188, 80, 20, '#a9aeb6', 8)),
);

const m2 = picture('noble', noble, { x: -185, y: 70 });
const m4 = picture('mended', mended, { x: 185, y: 70 });
/**
 * The one bed that `judge` accepts. When he overlaps several, the nearest counts: dropped at (0,
 * -190) he is 20 away from this one and about 319 from each of the others.
 */
const m5 = picture('plain', plain, { x: 0, y: -210, width: 360 });
const m1 = picture('elephant', elephant, { x: 262, y: -478, width: 190 });
/** His head, with the eye shut; his trunk hangs out of the bed. */
const dreamer = drawn(
  'dreamer',
  128,
  128,
  inside(
    'dreamer',
    shape('M0 0H86V70L60 82L36 74V110H0Z', '#000'),
    placed(elephant, 64, 64) +
      circle(40.4, 50.2, 5, '#bebebe') +
      line('M35 50Q40.5 55.5 46 50', '#4a4a4a', 2.4),
  ),
);
/** His own blanket, and all of him that is under it. */
const tuckedIn = drawn(
  'tucked-in',
  WIDTH,
  HEIGHT,
  shape('M112 186Q92 130 132 88Q190 14 264 40Q332 70 314 186Z', colours.green),
  line('M150 160Q152 120 186 92M292 164Q298 126 282 98', shade(colours.green), 6),
);
/**
 * Position and blanket width repeat those of `m5`, so both have to move or grow together. The head
 * comes before the blanket, which then covers its lower edge.
 */
const m3 = node('asleep', { x: 0, y: -210 }, [
  picture('head', dreamer, { x: -36, y: 34, width: 250 }),
  picture('blanket', tuckedIn, { width: 360 }),
  picture('zzz', snoring, { x: 112, y: 150, width: 86 }),
]);

/**
 * The scene runs from back to front: `m3` follows the beds to lie on top of the plain one, and
 * `m1` is last so that he is dragged in front of everything. The keys in `rules` are the field
 * names of `Level_882`; its `sister_laugh` gets a snore here.
 */
export default level({
  words,
  scene: [
    room({ wall: '#d5e6f3', pattern: 'panels', floor: '#c99a78', window: 'none', horizon: -20 }),
    m2,
    m4,
    m5,
    m3,
    m1,
  ],
  mark: { x: 0, y: -450 },
  rules: [Level_882, { m1, m2, m3, m4, m5, sister_laugh: snore, creak: crack }],
});
