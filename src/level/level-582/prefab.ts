/*
 * Sets up a queue at a kiosk in which a snail is hidden behind the trunk of the man who seems to
 * be last. Level_582 gets the man to pull, the snail to tap and the people ahead, on whom a tap is
 * wrong. A trail on the ground and the arrows hint at what to do.
 */
import neutral from 'noto:neutral-face';
import smile from 'noto:slightly-smiling-face';
import snailPicture from 'noto:snail';
import iceCream from 'noto:soft-ice-cream';
import yawning from 'noto:yawning-face';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  farmer,
  girl,
  line,
  man,
  meadow,
  placed,
  row,
  shade,
  shape,
} from '../../look';
import { Level_582 } from './level';
import words from './words';

const GROUND = -330;

const kiosk = drawn(
  'kiosk',
  230,
  470,
  box(14, 120, 202, 346, '#fdf1d4', 10),
  box(14, 300, 202, 166, colours.pink, 10),
  box(0, 286, 230, 26, shade(colours.pink), 10),
  box(34, 140, 162, 146, '#8b5e4a', 8),
  placed(iceCream, 115, 220, 120),
  row(5, (i) =>
    shape(
      `M${i * 46} 60H${i * 46 + 46}V116Q${i * 46 + 23} 146 ${i * 46} 116Z`,
      i % 2 ? colours.white : colours.red,
    ),
  ),
  box(0, 44, 230, 24, shade(colours.red), 10),
  line('M40 380H190M40 420H190', 'rgba(255,255,255,.5)', 8),
);

/**
 * Their names '0' and '1' are what the answers tap. The same nodes go to the level as those who
 * aren't last.
 */
const ahead = [
  girl('0', { face: smile, shirt: colours.yellow, skirt: colours.yellow }, { x: 178, y: GROUND }),
  farmer('1', { face: neutral }, { x: 66, y: GROUND }),
];
const decoys = node('ahead', {}, ahead);

/**
 * It is 116 wide on a man scaled by 1.25, so it covers 145, which is more than the snail's 108.
 * Making it smaller would give the snail away.
 */
const trunk = drawn(
  'trunk',
  160,
  136,
  line('M58 22V10Q58 6 64 6H96Q102 6 102 10V22', shade(colours.wood), 10),
  box(0, 20, 160, 116, shade(colours.wood), 16),
  box(0, 20, 160, 106, colours.wood, 16),
  row(2, (i) => box(26 + i * 88, 20, 20, 106, '#f2d6a2', 3)),
);
/** He and his trunk hide whoever stands behind them. */
const m1 = man('last', { face: yawning, shirt: colours.go }, { y: GROUND, scale: 1.25 }, [
  picture('trunk', trunk, { x: -54, y: -102, width: 116 }),
]);
/**
 * It sits right behind the trunk: on the scaled man the trunk's centre is at 1.25 * -54 = -67.5
 * across and 1.25 * -102 = -127.5 up, close to -68 and -138 here. Moving one means moving the
 * other.
 */
const m2 = picture('snail', snailPicture as Picture, { x: -68, y: GROUND - 138, width: 108, scaleX: -1 });
/** Somebody has crept there. */
const trail = drawn(
  'trail',
  200,
  100,
  line('M8 92Q66 96 92 72T176 50', 'rgba(255,255,255,.45)', 14),
  line('M12 90Q66 94 92 70T172 50', 'rgba(255,255,255,.8)', 4),
);

/** The queue stands before a rope, which is shut behind it. Arrows on the ground say where it goes on. */
const ropes = drawn(
  'ropes',
  560,
  210,
  line('M30 60Q150 130 270 60T510 60', shade(colours.red), 12),
  line('M30 56Q150 126 270 56T510 56', colours.red, 9),
  row(
    3,
    (i) => box(18 + i * 240, 40, 24, 160, colours.steel, 8) + circle(30 + i * 240, 36, 18, colours.yellow),
  ),
);
/**
 * They point to the right, the only way in which the man can be pulled.
 */
const arrows = drawn(
  'arrows',
  190,
  60,
  row(3, (i) => line(`M${16 + i * 60} 10L${42 + i * 60} 30L${16 + i * 60} 50`, 'rgba(255,255,255,.85)', 11)),
);

/**
 * Man and snail share a node at x -185, and the man has no x of his own. He therefore starts at 0,
 * from which the level measures its 100 and 150; an x given to him would shift both. The snail
 * comes before him in the list so that he is drawn over it.
 */
export default level({
  words,
  scene: [
    meadow({}),
    picture('kiosk', kiosk, { x: 268, y: GROUND + 220 }),
    picture('ropes', ropes, { x: -90, y: GROUND - 60 }),
    picture('arrows', arrows, { x: -40, y: GROUND - 240 }),
    decoys,
    picture('trail', trail, { x: -301, y: GROUND - 178 }),
    node('end', { x: -185 }, [m2, m1]),
  ],
  mark: { x: -120, y: 130 },
  base: { moveResetNode: decoys, needClickAudioNode: [m1] },
  rules: [Level_582, { m1, m2, ahead }],
});
