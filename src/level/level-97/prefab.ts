/*
 * Sets up the three stages that Level_97 switches between: the man straining, the man with the
 * hammer raised, and the cheering animals. Only the first is active at the start. When enough
 * stone is rubbed off, the rules hide the stone, and half a second later they swap pain for lift
 * and show praise.
 */
import bear from 'noto:bear';
import fox from 'noto:fox';
import proud from 'noto:grinning-squinting-face';
import straining from 'noto:persevering-face';
import rabbit from 'noto:rabbit-face';
import { Daub, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { clip, Figure, node, picture, playing, use } from '../../engine';
import { athlete, bush, colours, forest } from '../../look';
import { scrub } from '../../sound';
import { BOULDER, boulder, crumbs, hammer } from './hammer';
import { Level_97 } from './level';
import words from './words';

/**
 * Base height for the things on the ground: the stone lies at -290 and the crumbs at -450.
 */
const GROUND = -420;
/**
 * Shared by both figures, so that the swap looks like one man changing his pose.
 */
const clothes = { shirt: colours.cool, trousers: colours.navy, shoes: colours.ink };

// He has been at it since this morning.
const strain = clip(
  'strain',
  0.6,
  {
    man: {
      y: { 0: 0, 0.3: [10, 'sineInOut'], 0.6: [0, 'sineInOut'] },
      angle: { 0: -1.5, 0.3: 1.5, 0.6: -1.5 },
    },
  },
  0,
);
/**
 * The clip moves the child named man; the hammer is not in it and stays still.
 */
const pain = node('pain', { y: 20, with: [playing(strain)] }, [
  athlete('man', { ...clothes, face: straining, arms: 'hold' }, { scale: 1.5 }),
  picture('stuck', hammer, { y: GROUND + 170, width: 220 }),
]);

// With one hand, now that he can.
const heave = clip('heave', 0.5, {
  hammer: { y: { 0: -200, 0.5: [140, 'backOut'] }, angle: { 0: 100, 0.5: [176, 'backOut'] } },
});
/**
 * The clip finds the hammer by its name. The drawing is head down, so the final angle of 176 turns
 * the head up.
 */
const lift = node('lift', { active: false, with: [playing(heave)] }, [
  athlete('champion', { ...clothes, face: proud, arms: ['hips', 'up'] }, { y: -95, scale: 1.5 }),
  picture('hammer', hammer, { x: 124, width: 180 }),
]);

/**
 * The rules take the Daub component from this layer, while hiding the stone goes through its
 * parent node.
 */
const boulderLayer = wiped('boulder', boulder, {}, BOULDER);
const stone = node('stone', { y: GROUND + 130 }, [boulderLayer]);

// The wood has watched all day.
const fans = [rabbit, fox, bear].map((face, index) =>
  picture(`fan${index}`, face, { x: [-308, 285, -196][index], y: -460, width: [120, 140, 130][index] }),
);
/**
 * Keys are the fans' names. The rabbit peaks at 0.2 s, the fox at about 0.3 and the bear at about
 * 0.4; all start and end at -470, so a repeat shows no jump.
 */
const praised = clip(
  'praise',
  0.8,
  Object.fromEntries(
    fans.map(({ name }, index) => [
      name,
      { y: { 0: -470, [0.2 + index * 0.1]: [index ? -384 : -352, 'quadOut'], 0.8: [-470, 'quadIn'] } },
    ]),
  ),
  0,
);
const praise = node('praise', { active: false, with: [use(Figure, { clips: [praised] })] }, fans);

/**
 * Listed back to front: the stone has to follow pain to cover the stuck hammer, and the hedges
 * follow praise so that the animals jump up from behind them.
 */
export default level({
  words,
  scene: [
    forest({ horizon: -130 }),
    pain,
    lift,
    stone,
    picture('crumbs', crumbs, { x: 215, y: GROUND - 30 }),
    praise,
    picture('hedge0', bush(), { x: -250, y: -480, width: 300 }),
    picture('hedge1', bush(), { x: 290, y: -490, width: 230 }),
  ],
  rules: [
    Level_97,
    {
      daubCom: boulderLayer.get(Daub),
      rubSound: scrub,
      painNode: pain,
      liftNode: lift,
      stoneNode: stone,
      praiseDragonBones: praise.get(Figure),
    },
  ],
  mark: { x: -215, y: 120 },
});
