/*
 * Sets up the island, the man and his dream, and hands the nodes to the level's rules. Dragging
 * the dream near the mouth wins, and the meal clip then goes with the level's own timeline, which
 * swaps the faces and plays the burp. The clip finds its targets by paths of node names, such as
 * man/belly, so renaming a node means changing its path too.
 */
import crab from 'noto:crab';
import hungry from 'noto:drooling-face';
import full from 'noto:face-savoring-food';
import { level } from '../../component/level';
import { button, clip, node, picture, playing } from '../../engine';
import { colours, man, partOf, puff } from '../../look';
import { burp, scissors } from '../../sound';
import { aah, belly, bowl, dream as cloud, coconut, fin, food, island } from './island';
import { Level_167 } from './level';
import words from './words';

// ---- He, his dream and his bowl ------------------------------------------------------------------------

/** The height of his face above his middle, and of his mouth. */
const [FACE, MOUTH] = [89, 68];

/**
 * Has no picture: the level measures from here whether the dream is near enough. Scaled with the
 * man, it lies at about (-95, -120), as 68 * 1.55 is 105 above his -225.
 */
const mouth = node('mouth', { y: MOUTH, width: 60, height: 50 });
const wind = picture('wind', puff(colours.white), { x: 30, y: MOUTH, width: 96, opacity: 0 });
/**
 * The meal clip shows it at 0.5 s, the time that eat() takes to shrink the dream to nothing.
 */
const round = picture('belly', belly, { y: FACE - 124, active: false });
const castaway = man(
  'man',
  {
    face: hungry,
    arms: 'hold',
    shirt: colours.red,
    trousers: '#5b7aa6',
    hair: 'curly',
  },
  { x: -95, y: -225, scale: 1.55 },
  [round, mouth, wind],
);

/** The dream's place is its corner towards him: held anywhere, that comes to his mouth. */
const CORNER = { anchorX: 0.32, anchorY: 0.26 };
/**
 * Shared by the picture and the wobble, whose keys are absolute: y runs from 80 to 90 and back.
 */
const FOOD = { x: 68, y: 80 };
const wobble = clip(
  'wobble',
  2,
  {
    food: {
      y: { 0: FOOD.y, 1: [FOOD.y + 10, 'sineInOut'], 2: [FOOD.y, 'sineInOut'] },
      angle: { 0: -2, 1: [2, 'sineInOut'], 2: [-2, 'sineInOut'] },
    },
  },
  0,
);
const dream = picture('dream', cloud, { x: 72, y: 105, width: 380, ...CORNER, with: [playing(wobble)] }, [
  picture('food', food, { ...FOOD, width: 250 }),
]);
/**
 * About 363 from the mouth, more than twice the level's 120, so the dream can never be near both
 * at once.
 */
const wan = picture('bowl', bowl, { x: 190, y: -345 });

// ---- What tempts ---------------------------------------------------------------------------------------

const press = [button({ pressScale: 1.08 })];
/**
 * The level knows the crab as decoys[1]; with the two swapped, the coconut would pinch.
 */
const decoys = [
  picture('coconut', coconut, { x: -275, y: -425, width: 105, with: press }),
  picture('crab', crab, { x: 85, y: -482, width: 130, with: press }),
];

// ---- What moves ----------------------------------------------------------------------------------------

/** He chews, grows round, and burps a little cloud: he has eaten a large one. */
const meal = clip('meal', 2, {
  'man/face': {
    scaleY: { 0.5: 1, 0.57: 0.94, 0.64: 1, 0.71: 0.94, 0.78: 1, 0.9: [1.06, 'quadOut'], 1.2: 1 },
  },
  'man/belly': { active: { 0: false, 0.5: true }, scale: { 0.5: 0.6, 0.8: [1, 'backOut'] } },
  'man/wind': {
    opacity: { 0: 0, 0.79: 0, 0.8: 255, 1.4: 255, 1.9: 0 },
    scale: { 0.8: 0.3, 1.2: [1, 'quadOut'] },
    x: { 0.8: 20, 1.9: [110, 'quadOut'] },
    y: { 0.8: MOUTH, 1.9: [FACE + 90, 'quadOut'] },
  },
});

/** Round the island, to and fro. */
const cruise = clip(
  'cruise',
  12,
  {
    '.': {
      x: { 0: 290, 5: [130, 'sineInOut'], 6: 130, 11: [290, 'sineInOut'], 12: 290 },
      scaleX: { 0: 1, 5: 1, 6: [-1, 'sineInOut'], 11: -1, 12: [1, 'sineInOut'] },
    },
  },
  0,
);
const shark = picture('shark', fin, {
  x: 290,
  y: -120,
  width: 110,
  with: [playing(cruise)],
});

/**
 * The dream comes last so that it is drawn over whatever it is dragged across.
 */
export default level({
  words,
  scene: [island(), shark, decoys[0], castaway, wan, decoys[1], dream],
  mark: { x: 190, y: 60 },
  rules: [
    Level_167,
    {
      dream,
      wan,
      mouth,
      face: partOf(castaway),
      imgFaces: [hungry, aah, full],
      dage: burp,
      crab: decoys[1],
      pinch: scissors,
    },
  ],
  clicks: { onDecoy: decoys },
  atTheWin: meal,
});
