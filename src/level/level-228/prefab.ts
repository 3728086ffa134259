import hungry from 'noto:drooling-face';
import savouring from 'noto:face-savoring-food';
import salt from 'noto:salt';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import { boy, colours, glass, kitchen } from '../../look';
import { Level_228 } from './level';
import { cheese, egg, flipFlop, lettuce, lowerSlice, tableTop, tomato, upperSlice } from './pictures';
import words from './words';

/** The height of the lower slice. */
const SLICE = -322;
/**
 * The rules measure layers by this, and pictures are wider: what is caught lies on the slice by more than half and doesn't
 * hang in the air, and the flip-flop can be got out of the way of.
 */
const [FOOD, NO_FOOD] = [160, 80];
const WIDE = 264;

const layer = (name: string, frame: Picture, y = 0) =>
  node(name, { width: FOOD, height: 50, y: 300, active: false }, [
    picture('look', frame, { y, width: WIDE }),
  ]);
const items = [
  node('0', { width: FOOD, height: 50, y: SLICE }, [picture('look', lowerSlice, { width: WIDE })]),
  layer('1', lettuce),
  layer('2', cheese),
  node('3', { width: NO_FOOD, height: 90, y: 300, active: false }, [
    picture('sole', flipFlop, { width: 180 }),
  ]),
  layer('4', tomato),
  layer('5', egg),
  // It lies on the yolk, which shows.
  layer('6', upperSlice, 38),
];

const eater = boy(
  'eater',
  { face: hungry, arms: 'up', shirt: colours.go, detail: 'plain', hair: 'curly' },
  { y: -218, scale: 1.7 },
);
const served = clip('served', 1, {
  'eater/face': {
    frame: { 0: savouring },
    scaleY: { 0: 1, 0.15: 0.94, 0.3: 1, 0.45: 0.94, 0.6: 1, 0.75: 0.94, 0.9: 1 },
  },
});

export default level({
  words,
  scene: [
    kitchen({ horizon: -190 }),
    eater,
    picture('table', tableTop, { y: -346, anchorY: 1 }),
    picture('milk', glass(0.75, colours.warm), { x: -262, y: -466, width: 104 }),
    picture('salt', salt, { x: 258, y: -462, width: 120 }),
    node('layers', {}, items),
  ],
  mark: { x: 230, y: -110 },
  rules: [Level_228, { items }],
  with: [use(ClipPlayer, { clips: [served] })],
});
