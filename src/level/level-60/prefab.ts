import scared from 'noto:fearful-face';
import { level } from '../../component/level';
import { Jigsaw, pieces } from '../../component/picture-puzzle';
import { clip, picture, type Track } from '../../engine';
import { asleep, hall, officer, pedestal } from '../../look';
import { hammer, roar } from '../../sound';
import { outlines, skeleton } from './skeleton';
import words from './words';

const PLACE = { x: 0, y: -75 };
/** Where the bones float, from the middle of the whole skeleton. */
const FOUND = [
  // So high that the legs below them stand on the plinth.
  { x: -10, y: -10 },
  { x: 225, y: 250 },
  { x: -10, y: 240 },
  { x: 245, y: 20 },
  { x: -245, y: -60 },
  { x: -245, y: 250 },
];
const GUARD = { x: 265, y: -478 };

const bones = pieces('bones', skeleton, outlines, FOUND, PLACE);

/** It shakes itself, opens its mouth, and the night guard wakes. */
const alive = clip('alive', 1.1, {
  bones: { x: { 0: 0, 0.1: -9, 0.2: 9, 0.3: -9, 0.4: 9, 0.5: 0 } },
  'bones/part1': { angle: { 0: 0, 0.3: [-14, 'backOut'], 0.8: -14, 1.1: [0, 'sineInOut'] } },
  'bones/part5': { angle: { 0: 0, 0.2: 12, 0.4: -8, 0.6: 12, 0.8: -8, 1: 0 } },
  guard: { y: { 0.35: GUARD.y, 0.5: [GUARD.y + 50, 'quadOut'], 0.65: [GUARD.y, 'quadIn'] } as Track<number> },
  'guard/face': { frame: { 0.35: scared } },
});

export default level({
  words,
  scene: [
    hall({ horizon: -330, wall: '#93bccb', floor: '#7d97a8' }),
    picture('plinth', pedestal(560, 90), { x: 30, y: -352 }),
    officer('guard', { face: asleep }, { ...GUARD, scale: 0.72 }),
    bones,
  ],
  mark: { x: -200, y: -480 },
  rules: [
    Jigsaw,
    {
      puzzleCardParent: bones,
      clickSound: hammer,
      wholeSound: roar,
      // Along a spine no eye tells at which height two bones belong together.
      linkRange: 150,
    },
  ],
  atTheWin: alive,
});
