/*
 * Stands seven soldiers on two shelves, puts the carton over the last two and adds the counter.
 * The rules get the keys and the label of the counter, and the box with its place to measure from.
 * The box comes after the soldiers in the scene and so covers them.
 */
import { counter } from '../../component/counter';
import { level } from '../../component/level';
import { clip, Label, node, type PartMotion, picture } from '../../engine';
import { room } from '../../look';
import { Level_469 } from './level';
import { carton, shelf, soldier } from './pictures';
import words from './words';

/** The upper sides of the two shelves. */
const [UPPER, LOWER] = [66, -206];

/**
 * Their number has to equal the answer in the rules, and the last two have to stay within the
 * width of the box.
 */
const places = [
  [-252, UPPER],
  [-84, UPPER],
  [84, UPPER],
  [252, UPPER],
  [-252, LOWER],
  // Under the box.
  [76, LOWER],
  [208, LOWER],
] as const;
/**
 * The soldier's ground shadow is drawn 108 below the middle of his picture, so raising him by 108
 * sets it on the upper side of the shelf.
 */
const troop = places.map(([x, y], index) => picture(`soldier${index}`, soldier, { x, y: y + 108 }));

/**
 * The front and side of the carton cover x from 6 to 278. The two soldiers under it, 120 wide
 * each, reach from 16 to 268.
 */
const BOX = { x: 142, y: LOWER + 114 };
const gaizi = picture('box', carton, BOX);
/**
 * Stays put when the box is dragged, so the distance is measured from here.
 */
const gaizi0 = node('boxPlace', BOX);

/** One after the other they present themselves. */
const salute = clip(
  'salute',
  0.9,
  Object.fromEntries(
    troop.map(({ name, values: { y = 0 } }, index): [string, PartMotion] => {
      // Each starts 0.09 s after the one before him: the last at 0.54 s, back down at 0.78 s,
      // before the clip ends at 0.9 s.
      const at = Math.round(index * 9) / 100;
      // The first key repeats the resting height, so a soldier stands still until his turn. Then
      // he rises 26 and drops back.
      return [name, { y: { [at]: y, [at + 0.12]: [y + 26, 'quadOut'], [at + 0.24]: [y, 'quadIn'] } }];
    }),
  ),
);

const keys = counter({ x: 0, y: -388 });

export default level({
  words,
  scene: [
    room({ horizon: -290, wall: '#bfdcf7', pattern: 'dots', floor: '#8fa7d6', window: 'none' }),
    picture('upperShelf', shelf, { y: UPPER - 28 }),
    picture('lowerShelf', shelf, { y: LOWER - 28 }),
    ...troop,
    gaizi0,
    gaizi,
    keys.scene,
  ],
  mark: { x: -90, y: LOWER + 100 },
  rules: [
    Level_469,
    {
      reduce: keys.reduce,
      add: keys.add,
      confirm: keys.confirm,
      value: keys.value.get(Label),
      gaizi,
      gaizi0,
    },
  ],
  atTheWin: salute,
});
