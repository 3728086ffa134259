/*
 * Builds the scene with the dog in the middle of its flock, and hands the Level_14 rule those
 * nodes, labels and pictures it works with. Wheel, meadow and dog share one middle, so the sheep
 * stay on the meadow however far the wheel is turned. The scene's order is its depth: the gate
 * stands before the sheep, the dog before both.
 */
import ewe from 'noto:ewe';
import { level } from '../../component/level';
import { TouchRotate } from '../../component/touch-rotate';
import { ClipPlayer, clip, Label, label, node, picture, Sprite, use } from '../../engine';
import { bigWords, colours, night } from '../../look';
import { tick } from '../../sound';
import { Level_14 } from './level';
import { dogInBed, gate, moon, ring } from './pictures';
import words from './words';

/**
 * An even number, so the two rows alternate all the way round: sheep23 is in the inner row, next
 * to sheep0 in the outer one.
 */
const SHEEP = 24;
/** They go in two rows, by turns. */
const [RADIUS, ROWS] = [234, 34];
const MIDDLE = { x: 0, y: -250 };

/** The first one at the top, then counter-clockwise. */
const flock = Array.from({ length: SHEEP }, (_, index) => {
  // For sheep6 this is a quarter turn: the sine is 1, so x is negative and it stands on the left.
  const angle = (index / SHEEP) * 2 * Math.PI;
  // Even ones go at 268, odd ones at 200, both between the meadow's inner 164 and outer 300.
  const radius = RADIUS + (index % 2 ? -ROWS : ROWS);
  return node(`sheep${index}`, { x: -Math.sin(angle) * radius, y: Math.cos(angle) * radius }, [
    picture('ewe', ewe, { width: 84 }),
  ]);
});
/**
 * 15 degrees are one place of 24, so at the start a sheep of the inner row is at the top.
 */
const sheepRootNode = node(
  'wheel',
  { ...MIDDLE, width: 640, height: 640, angle: 15, with: [use(TouchRotate)] },
  flock,
);

/**
 * It starts awake. The sleeping look has the same 300 by 300 size, so it fits in the same place.
 */
const dog = picture('dog', dogInBed(false), { ...MIDDLE, width: 270 });
const amount = label('amount', '1', { active: false, ...bigWords(50, colours.navy) });
const amountRootNode = node('numbers', { x: 0, y: MIDDLE.y + 120 }, [amount]);

const rises = clip('rises', 1.5, {
  z: {
    x: { 0: 40, 0.5: [80, 'sineInOut'], 1: [60, 'sineInOut'], 1.5: [110, 'sineInOut'] },
    y: { 0: -190, 1.5: 30 },
    scale: { 0: 0.4, 1.5: 1.4 },
    opacity: { 0: 0, 0.2: 255, 1: 255, 1.5: 0 },
  },
});
/**
 * The child's name has to be the one under which the clip keeps its tracks, 'z'.
 */
const zRootNode = node('sleepMark', { active: false, with: [use(ClipPlayer, { clips: [rises] })] }, [
  label('z', 'Z', { ...bigWords(64, '#5b4590') }),
]);

const tip = label('count', '0/100', { width: 148, height: 60, size: 46, color: colours.ink });

export default level({
  words,
  scene: [
    night({ horizon: -20, moon: false, ground: '#2b3a6b' }),
    picture('moon', moon, { x: 0, y: 236 }, [tip]),
    picture('ring', ring, MIDDLE),
    sheepRootNode,
    picture('gate', gate, { x: 0, y: MIDDLE.y + RADIUS - 22 }),
    dog,
    amountRootNode,
    zRootNode,
  ],
  rules: [
    Level_14,
    {
      sheepRootNode,
      dogSprite: dog.get(Sprite),
      asleepSpriteFrame: dogInBed(true),
      amountRootNode,
      amountLabel: amount.get(Label),
      zRootNode,
      tipLabel: tip.get(Label),
      countSound: tick,
    },
  ],
  mark: { x: 210, y: 236 },
});
