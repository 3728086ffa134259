/*
 * Sets up a level that is won by drawing a coin slot on a piggy bank. The girl and the pig each
 * come in two versions, one for before the stroke and one for after it, at unchanged positions so
 * that only their looks change. The winning moment also brings a node whose clip drops three coins
 * into the slot.
 */
import cheeky from 'noto:beaming-face-with-smiling-eyes';
import puzzled from 'noto:confused-face';
import { drawable } from '../../component/draw-answer';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { bedroom, coin, colours, girl, table } from '../../look';
import { coin as clink } from '../../sound';
import { pigs, SLOT } from './piggy';
import words from './words';

/**
 * The slot, the places to draw on and the falling coins all follow from this point. BACK comes to
 * (90 + 20, -190 + 124) = (110, -66), and the stroke in answer.ts has that height written out, so
 * it must be moved along with the pig.
 */
const PIG = { x: 90, y: -190 };

/** Where the slot belongs. */
const BACK = { x: PIG.x + SLOT.x, y: PIG.y + SLOT.y };

const saver = (name: string, face: typeof puzzled) =>
  girl(
    name,
    { face, arms: ['hang', 'up'], shirt: colours.mint, skirt: colours.mint },
    { x: -178, y: -30, scale: 1.75 },
  );

// The one that she holds goes in, and the others follow.
const drops = clip('drops', 0.9, {
  coin0: { y: { 0: 150, 0.3: [-30, 'quadIn'] }, opacity: { 0.28: 255, 0.3: 0 } },
  coin1: { y: { 0: 240, 0.25: 240, 0.55: [-30, 'quadIn'] }, opacity: { 0.53: 255, 0.55: 0 } },
  coin2: { y: { 0: 240, 0.5: 240, 0.8: [-30, 'quadIn'] }, opacity: { 0.78: 255, 0.8: 0 } },
});
/**
 * The clip finds the coins by name, so `coin0` to `coin2` must match its tracks. Their heights
 * count from BACK: 240 is 174 in the scene, and -30 is just below the slot, where each coin fades
 * out.
 */
const rain = node(
  'rain',
  { ...BACK, with: [playing(drops)] },
  [0, 1, 2].map((index) => picture(`coin${index}`, coin, { y: 240, width: 80 })),
);

/**
 * The places lie at x 84 and 136, both at y -66. A stroke straight down through the slot's middle
 * passes 26 from each, well within the reach of 52.
 */
const { scene, rules } = drawable({
  before: [saver('girl', puzzled), picture('pig', pigs.worried, PIG)],
  decoys: [
    picture('held', coin, { x: -45, y: 110, width: 88 }),
    // So far she has tried it this way.
    picture('spilt0', coin, { x: -250, y: -332, width: 70, scaleY: 0.45 }),
    picture('spilt1', coin, { x: 320, y: -345, width: 70, scaleY: 0.45 }),
  ],
  after: [saver('glad', cheeky), picture('full', pigs.happy, PIG)],
  // A slot is short: a stroke here in any direction will do.
  places: [-26, 26].map((x) => ({ x: BACK.x + x, y: BACK.y })),
  reach: 52,
  pencil: { x: 130, y: -462 },
  moment: { place: BACK, nodes: [rain], sound: clink },
});

export default level({
  words,
  scene: [
    bedroom({ wall: '#e4dcf7', pattern: 'stripes', floor: '#b98a6a', window: false }),
    picture('table', table(700, 190), { y: -420 }),
    ...scene,
  ],
  rules,
  mark: { x: 230, y: -480 },
});
