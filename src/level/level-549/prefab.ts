/*
 * Sets up a loose-thread level in which a knitted hat hides a nest and a hatching chick on a man's
 * head. The hat exists twice: as separate rows, and in one piece inside a masked node, both
 * computed from `HAT` so that they cover the same place. The guard also exists twice at one post,
 * with the looking one inactive at first. `looseThread` receives all of this along with the
 * closing animation.
 */
import amazed from 'noto:astonished-face';
import balloon from 'noto:balloon';
import doubtful from 'noto:face-with-raised-eyebrow';
import fox from 'noto:fox';
import chick from 'noto:hatching-chick';
import nest from 'noto:nest-with-eggs';
import caught from 'noto:smiling-face-with-open-mouth-and-cold-sweat';
import proud from 'noto:smirking-face';
import bored from 'noto:yawning-face';
import { looseThread, stitches } from '../../component/loose-thread';
import { clip, mask, node, picture, playing } from '../../engine';
import { circle, colours, drawn, man, officer, oval, placed, row, shade, street, tint } from '../../look';
import words from './words';

const HIM = { x: -60, y: -165, scale: 1.1 };
/** Where the hat sits on his head, how high it is, and its rows. */
const HAT = { x: HIM.x, y: -12, height: 221 };
const ROWS = 7;
/**
 * 221 / 7 is about 31.6 units for a row.
 */
const HIGH = HAT.height / ROWS;
const WOOL = '#c93f78';
const stitched = (i: number) =>
  stitches(i % 2 ? 'hat-light' : 'hat-dark', i % 2 ? tint(WOOL, 0.45) : WOOL, 132, HIGH);
/**
 * Row 0 is the top one: its centre is at about 193 and that of row 6 at about 4, so the last row
 * ends on `HAT.y`.
 */
const rows = Array.from({ length: ROWS }, (_, i) => ({
  frame: stitched(i),
  x: HAT.x,
  y: HAT.y + HAT.height - HIGH * (i + 0.5),
  width: 132,
}));
/** The same hat in one piece, seen while the guard looks. */
const whole = drawn(
  'whole-hat',
  132,
  HAT.height,
  row(ROWS, (i) => placed(stitched(i), 66, HIGH * (i + 0.5), 132)),
);
/**
 * Mask and picture both have `anchorY` 0, so their bottom edges share one line and a change of the
 * mask's height moves its top edge only.
 */
const headgear = node(
  'headgear',
  { x: HAT.x, y: HAT.y, width: 132, height: HAT.height, anchorY: 0, active: false, with: [mask()] },
  [picture('whole', whole, { anchorY: 0 })],
);

/**
 * Starts and ends at -8 degrees, so a repeat joins without a jump. The key `balloon` is the name
 * of the child of the node that plays the clip.
 */
const sways = clip(
  'sways',
  2.4,
  { balloon: { angle: { 0: -8, 1.2: [8, 'sineInOut'], 2.4: [-8, 'sineInOut'] } } },
  0,
);
const game = node('game', { with: [playing(sways)] }, [
  picture('balloon', balloon, { x: -290, y: 120, width: 120 }),
]);
const POST = { x: 235, y: -120 };

export default looseThread({
  words,
  place: [
    street({ horizon: -200, storeys: 3, houses: ['#bfe0c2', '#f7d69a', '#e7b3a1', '#b5c7e8'] }),
    game,
    man('tall', { face: proud, hair: 'side', arms: 'hips', shirt: colours.yellow, detail: 'bow' }, HIM),
  ],
  busy: officer('busy', { face: bored, arms: 'hang' }, POST),
  looking: officer('looking', { face: doubtful, arms: 'hips' }, { ...POST, active: false }),
  alert: { x: POST.x, y: 130 },
  thief: {
    fur: '#f08a3c',
    belly: '#fff1dc',
    face: fox,
    book: colours.green,
    emblem: circle(148, 74, 20, colours.white) + oval(148, 74, 10, 16, shade(colours.green)),
  },
  rows,
  colour: WOOL,
  seconds: 10,
  headgear,
  found: [
    picture('nest', nest, { x: HAT.x, y: HAT.y + 22, width: 130 }),
    picture('chick', chick, { x: HAT.x, y: HAT.y + 70, width: 88 }),
  ],
  end: {
    'finale/chick': { scale: { 0: 0, 0.3: [1.2, 'backOut'], 0.5: 1 } },
    'tall/face': { frame: { 0: caught } },
    'looking/face': { frame: { 0: amazed } },
  },
});
