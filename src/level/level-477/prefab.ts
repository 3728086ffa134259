/*
 * Builds a bed with a sleeping face under a layer of cream that can be wiped off. Two heads lie at
 * the same place, one asleep and one startled, and the second starts inactive. The cream's Daub
 * goes to DaubGame, while the node with both heads goes to Uncover. The clock has its own Alarm,
 * which rings and shakes without touching the rest.
 */
import clock from 'noto:alarm-clock';
import startled from 'noto:face-with-open-mouth';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { DaubGame, Uncover } from '../../component/daub-game';
import { level } from '../../component/level';
import { node, type Picture, picture, use } from '../../engine';
import {
  asleep,
  bedroom,
  box,
  circle,
  colours,
  drawn,
  hairPicture,
  oval,
  row,
  shade,
  tint,
} from '../../look';
import { Alarm } from './level';
import words from './words';

/**
 * Heads and cream share this place; moving just one of them would leave the cream beside the face.
 */
const HEAD = { x: 0, y: -10 };
const FACE = 340;
/**
 * The hair's scale follows the face: 340 / 146 is about 2.33, so a new FACE keeps the two in
 * proportion.
 */
const head = (name: string, face: Picture, isShown: boolean) =>
  node(name, { ...HEAD, active: isShown }, [
    picture('face', face, { width: FACE }),
    picture('hair', hairPicture('long', '#7a4a2e'), { y: -5, scale: FACE / 146 }),
  ]);
const s1 = head('s1', asleep, true);
const s2 = head('s2', startled, false);
const gameNode = node('game', {}, [s1, s2]);

const pillow = drawn(
  'pillow',
  620,
  420,
  box(10, 20, 600, 396, '#d5dff0', 120),
  box(10, 8, 600, 390, '#f7faff', 120),
);
/**
 * Twelve dots lie in rows of four, and odd rows are set 90 to the right: dot 5 is at x 70 + 200 +
 * 90 = 360, y 90 + 120 = 210.
 */
const blanket = drawn(
  'blanket',
  750,
  700,
  box(0, 0, 750, 700, colours.purple, 40),
  row(12, (i) =>
    circle(
      70 + (i % 4) * 200 + (Math.floor(i / 4) % 2) * 90,
      90 + Math.floor(i / 4) * 120,
      24,
      tint(colours.purple, 0.3),
    ),
  ),
  box(0, 0, 750, 46, tint(colours.purple, 0.5), 23),
);
/** For her beauty. She can't hear, see or smell a thing. */
const [WIDTH, HEIGHT] = [330, 320];
/**
 * Each slice has five seeds, 1.26 radians apart, which is close to a fifth of a circle.
 */
const cream = drawn(
  'cream',
  WIDTH,
  HEIGHT,
  oval(165, 164, 152, 148, shade(colours.fresh)),
  oval(165, 158, 150, 146, colours.fresh),
  row(
    2,
    (i) =>
      circle(100 + i * 130, 130, 42, '#9ccc65') +
      circle(100 + i * 130, 130, 34, '#e6f4c8') +
      row(5, (j) =>
        oval(100 + i * 130 + 16 * Math.cos(j * 1.26), 130 + 16 * Math.sin(j * 1.26), 4, 6, '#b8d88a'),
      ),
  ),
  oval(165, 226, 44, 13, shade(colours.fresh)),
);
/**
 * The outline has the centre of the light oval and lies 4 inside its edge.
 */
const layer = wiped('mask', cream, HEAD, ovalOutline(165, 158, 146, 142));

const alarm = picture('clock', clock, { x: 260, y: -330, width: 150, with: [use(Alarm)] });

const ground = bedroom();

export default level({
  words,
  scene: [
    ground,
    picture('pillow', pillow, { y: 0 }),
    gameNode,
    layer,
    picture('blanket', blanket, { y: -190, anchorY: 1 }),
    alarm,
  ],
  rules: [Uncover, { levelID: -477, gameNode, bgNode: [ground, alarm] }],
  with: [use(DaubGame, { daubs: [layer.get(Daub)] })],
  mark: { x: -200, y: -380 },
});
