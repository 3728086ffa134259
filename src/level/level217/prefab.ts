/*
 * Builds a tree with five branches and 23 sitters, one of which is a cat drawn over the same owl
 * picture. A single key chooses its place. Its button, the ring and the mark are derived from the
 * finished picture, so they follow when the key changes. Level217 swaps the cat's frame at the
 * end.
 */
import owl from 'noto:owl';
import { level } from '../../component/level';
import { node, type Picture, picture, Sprite } from '../../engine';
import {
  at,
  circle,
  drawn,
  line,
  mirrored,
  night,
  oval,
  placed,
  scattered,
  shape,
  symmetric,
} from '../../look';
import { meow } from '../../sound';
import { Level217 } from './level';
import words from './words';

const FUR = '#6d4c41';
/**
 * The middle of a drawing that is 128 wide: one ear or eye is given, and its twin is mirrored.
 */
const both = symmetric(64);

/** A cat that has studied owls for weeks, but can't do without whiskers. */
const cat = (name: string, ...face: string[]) =>
  drawn(
    name,
    128,
    128,
    line('M96 104Q126 112 120 86Q116 72 108 80', FUR, 9),
    placed(owl, 64, 64, 128),
    both(shape('M27 34L23 3L52 19Z', FUR) + shape('M31 26L29 11L43 19Z', '#f2a7a0')),
    oval(64, 55, 15, 13, '#f2a35e'),
    both(line('M46 54L30 50M46 59L30 61', '#fff3e0', 2.4)),
    ...face,
  );
const nose = shape('M59 48H69L64 54Z', '#3b2a26');
const disguised = cat(
  'cat',
  both(circle(49, 41, 8, '#dce775') + oval(49, 41, 2.4, 7, '#2b2b2b')),
  nose,
  line('M52 59Q58 65 64 57Q70 65 76 59', '#3b2a26', 3),
);
/**
 * Shares body, nose and size with the disguised one, so swapping the frame changes the eyes and
 * the mouth and nothing jumps.
 */
const caught = cat(
  'caught',
  both(circle(49, 41, 10, '#dce775') + circle(49, 41, 6.5, '#2b2b2b') + circle(46.5, 38, 2.2, '#ffffff')),
  nose,
  oval(64, 62, 7, 7, '#7a2f3a') + oval(64, 65, 4.5, 3.5, '#f28a95'),
);

/** Owls that have had a long night, and one that only likes to dress up. */
const dozing = drawn(
  'dozing',
  128,
  128,
  placed(owl, 64, 64, 128),
  both(circle(49, 41, 12, '#8d6e63') + line('M39 43Q49 51 59 43', '#3e2723', 3.4)),
);
const dressedUp = drawn(
  'dressed-up',
  128,
  128,
  placed(owl, 64, 64, 128),
  line('M28 24Q64 2 100 24', '#f0799f', 5),
  both(shape('M28 24L30 -2L52 12Z', '#f0799f') + shape('M33 18L34 5L45 12Z', '#ffd0dd')),
);

const ROWS = [215, 42, -131, -304, -477];
/** Where the cat sits, and who else is special: row and place on the branch. */
const CAT = '3,2';
/**
 * Row and place again. The key 1,3 lies at about x 219, y 42, the spot that answer.ts taps as a
 * temptation.
 */
const OTHERS: Record<string, Picture> = {
  '0,1': dozing,
  '1,3': dressedUp,
  '2,0': dozing,
  '3,0': dozing,
  '4,3': dozing,
};

const branch = drawn(
  'branch',
  750,
  44,
  line('M-10 26Q180 8 380 24T760 14', '#4e342e', 24),
  line('M-10 20Q180 2 380 18T760 8', '#7b5a4d', 8),
);
/** It ends in the topmost branch. */
const trunk = drawn(
  'trunk',
  260,
  1000,
  shape('M82 190Q84 158 130 154Q176 158 178 190L190 800Q200 940 260 1000H0Q60 940 70 800Z', '#4e342e'),
  shape('M98 200H122L118 800Q112 920 70 980Q96 900 98 800Z', '#6d4c41'),
);
const leaves = (x: number, y: number) =>
  oval(x, y, 26, 13, '#3f8f6b') + oval(x + 26, y - 12, 22, 11, '#57a97f');
const twigs = drawn('twigs', 750, 60, leaves(40, 40), mirrored(375, leaves(52, 34)));

const rows = ROWS.flatMap((y, row) => {
  // Every other branch has one owl less, so that all look out between others.
  const count = row % 2 ? 4 : 5;
  // The row is centred on 0: of four places, number 2 stands at (2 - 1.5) * 146 = 73.
  const sitting = Array.from({ length: count }, (_, place) => {
    const key = `${row},${place}`;
    // Five numbers are set aside for each row, so no two places share one, though odd rows use
    // just four.
    const luck = scattered(row * 5 + place);
    const isCat = key === CAT;
    // The cat is not scattered and sits upright at 73, -304. For an owl, a luck of 0.5 means no
    // shift sideways, no turn and a width of 144.
    return picture(isCat ? 'cat' : 'owl', isCat ? disguised : (OTHERS[key] ?? owl), {
      x: (place - (count - 1) / 2) * 146 + (isCat ? 0 : luck * 16 - 8),
      y: y + (isCat ? 0 : luck * 8),
      width: isCat ? 146 : 132 + luck * 24,
      angle: isCat ? 0 : luck * 12 - 6,
    });
  });
  // The sitters come last, so they are in front of their own branch, and a lower row covers the
  // one above.
  return [
    picture('branch', branch, { y: y - 72, scaleX: row % 2 ? -1 : 1 }),
    picture('twigs', twigs, { y: y - 62 }),
    ...sitting,
  ];
});
/**
 * CAT has to name a place that exists, in row 3 one from 0 to 3. Otherwise nothing is found and
 * the next line throws.
 */
const hidden = rows.find(({ name }) => name === 'cat')!;
const place = { x: hidden.values.x, y: hidden.values.y };

const ring = drawn(
  'ring',
  200,
  200,
  at(100, 100, `<circle r="90" fill="none" stroke="#ff5a4f" stroke-width="14"/>`),
);

/**
 * Reaches from y -590 to 330, over all five rows, so a tap beside the cat counts as a wrong
 * answer.
 */
const btn1 = node('btn1', { y: -130, width: 750, height: 920 });
/**
 * Has to come after btn1 in the scene, or btn1 would lie on top of it.
 */
const btn2 = node('btn2', { ...place, width: 135, height: 150 });
const redCircleNode = picture('redCircle', ring, place);

export default level({
  words,
  scene: [night({ moon: false }), picture('trunk', trunk, { y: -180 }), ...rows, btn1, btn2, redCircleNode],
  rules: [Level217, { redCircleNode, cat: hidden.get(Sprite), caught, meow }],
  clicks: { onBtn: { 1: btn1, 2: btn2 } },
  mark: { x: place.x! - 150, y: place.y! + 70 },
});
