/*
 * Builds the greeting scene: a sentence in a speech bubble with a gap, a loose word card, a
 * guiding hand, and a cow and a chick animated by one Figure. The word exists as two cards, a
 * draggable one and one already in the gap but inactive; on success the level swaps them and plays
 * the clip called joy. Clip tracks find their targets by child name, so the names in the clips and
 * under hosts must agree.
 */
import hand from 'noto:backhand-index-pointing-up';
import chick from 'noto:front-facing-baby-chick';
import { confettiBurst } from '../../component/cheer';
import { level } from '../../component/level';
import { clip, Figure, label, node, picture, use } from '../../engine';
import { bubble, colours, meadow, slot, wordCard } from '../../look';
import { moo } from '../../sound';
import { cow } from './cow';
import { Level_1 } from './level';
import words from './words';

/** The middle of the gap: in the middle of the places that count. */
const GAP = { x: -28, y: 56 };

/** The sentence is English in every language: it is the player who shall greet. */
const word = (text: string, x: number, y: number) =>
  label(text, text, { x, y, size: 64, color: colours.ink, style: { plain: true } });
const card = { width: 166, size: 54, colour: '#ffd3dc' };

/**
 * The level accepts x from -117 to 60 and y from 21 to 90, whose middle is -28.5 and 55.5. Moving
 * GAP here means moving those bounds as well.
 */
const imgFrame = picture('imgFrame', slot(177, 80), GAP);
const imgMeet = wordCard('imgMeet', 'meet', { ...GAP, active: false }, card);
/**
 * Starts straight above the chick, at the same x of 212, so that the chick seems to hold it up.
 */
const btnMeet = wordCard('btnMeet', 'meet', { x: 212, y: -356 }, card);
// It carries a copy of the word, held at the corner so that it can be read. Its own point lies beside the copy.
const guideHand = picture(
  'guideHand',
  hand,
  { width: 124, anchorX: 0.91, anchorY: 1.12, angle: 32, active: false },
  [wordCard('copy', 'meet', { x: -85, y: 53, angle: -32, opacity: 190 }, card)],
);

const [hopeful, blinking, glad] = [cow('hopeful'), cow('blinking'), cow('glad')];
/**
 * Each track ends on the value it began with, so a repeat shows no jump. The blink lasts from 2.4
 * to 2.55 seconds.
 */
const waits = clip(
  'waits',
  3,
  {
    cow: {
      frame: { 0: hopeful, 2.4: blinking, 2.55: hopeful },
      scaleY: { 0: 1, 1.5: [0.985, 'sineInOut'], 3: [1, 'sineInOut'] },
    },
    chick: { angle: { 0: -3, 1.5: [3, 'sineInOut'], 3: [-3, 'sineInOut'] } },
  },
  0,
);
/**
 * The y tracks are absolute: they start and end at -545 and -560, where cow and chick stand in
 * hosts. Move one of them there and its track must follow, or it leaps at the first frame.
 */
const joy = clip('joy', 0.9, {
  cow: {
    frame: { 0: glad },
    scaleY: { 0: 0.9, 0.15: [1.05, 'quadOut'], 0.45: 1, 0.55: 0.94, 0.7: 1.03, 0.9: 1 },
    y: {
      0: -545,
      0.25: [-495, 'quadOut'],
      0.5: [-545, 'quadIn'],
      0.7: [-520, 'quadOut'],
      0.9: [-545, 'quadIn'],
    },
  },
  chick: {
    y: {
      0: -560,
      0.2: [-545, 'quadOut'],
      0.4: [-560, 'quadIn'],
      0.65: [-505, 'quadOut'],
      0.9: [-560, 'quadIn'],
    },
    angle: { 0: 0, 0.2: 14, 0.65: -14, 0.9: 0 },
  },
  confetti: { active: { 0: true } },
});
/**
 * The cow's anchor is close to its feet, so the scaleY tracks squash it towards the ground and not
 * towards its middle. The confetti stays inactive until joy switches it on.
 */
const hosts = node('hosts', { with: [use(Figure, { clips: [waits, joy] })] }, [
  picture('cow', hopeful, { x: -140, y: -545, anchorY: 0.03, width: 340 }),
  picture('chick', chick, { x: 212, y: -560, anchorY: 0, width: 160 }),
  confettiBurst('confetti', { x: -40, y: -120, active: false }, { speed: [350, 700], spread: 110, count: 7 }),
]);

export default level({
  words,
  scene: [
    meadow({ sky: '#ffe9c4', grass: '#9bd45f', horizon: -150 }),
    picture('bubble', bubble(640, 270, 'left'), { y: 98 }),
    word('Hi,', -82, 170),
    word('nice', 42, 170),
    word('to', -188, 56),
    word('you!', 164, 56),
    imgFrame,
    hosts,
    imgMeet,
    btnMeet,
    guideHand,
  ],
  mark: { x: 205, y: -190 },
  rules: [Level_1, { imgMeet, btnMeet, guideHand, imgFrame, hosts: hosts.get(Figure), greetSound: moo }],
});
