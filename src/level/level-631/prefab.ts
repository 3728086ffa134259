/*
 * Builds the fan scene twice over, once still with a hot guest and once turning with a cooled one,
 * and shows only the first. Two pads with mirrored hands take the touches. When both are held,
 * Level_631 swaps the two groups, so whatever should change at the win has to be in one of them,
 * and whatever stays is placed beside them.
 */
import hot from 'noto:hot-face';
import leaf from 'noto:leaf-fluttering-in-wind';
import handPicture from 'noto:raised-hand';
import cooled from 'noto:relieved-face';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { man, room, silhouette } from '../../look';
import { wind } from '../../sound';
import { Level_631 } from './level';
import { blades, blur, breeze, cables, guard, pad, padLight, stand } from './pictures';
import words from './words';

/**
 * The hub. The stand is 420 high with its middle at -150, so its upper end reaches 60, the same
 * height.
 */
const FAN = { x: -150, y: 60 };
const PADS = -490;

/**
 * Kept by name because it is both part of the scene and the background node of the base.
 */
const wall = room({ horizon: -210, wall: '#ffc98a', pattern: 'stripes', floor: '#c9785a', window: 'none' });

/**
 * Place and size are fixed here, so at the swap only face and arms change and the guest doesn't
 * jump.
 */
const guest = (face: Picture, arms: 'hang' | 'up') =>
  man(
    'guest',
    { face, arms, shirt: '#fff3d6', sleeves: 'none', trousers: '#4fa3a0', shoes: '#7a4a2e', hair: 'curly' },
    { x: 190, y: -90, scale: 1.24 },
  );

const fan0 = node('fan-still', {}, [
  picture('blades', blades, { ...FAN, angle: 14 }),
  picture('guard', guard, FAN),
  guest(hot, 'hang'),
]);

/**
 * A third of a turn brings each of the three arcs to where its neighbour was, so a new round from
 * 0 shows no jump.
 */
const turns = clip('turns', 0.3, { '.': { angle: { 0: 0, 0.3: -120 } } }, 0);
/**
 * Invisible at both ends, which hides the leap from 70 back to 30.
 */
const blows = clip(
  'blows',
  0.8,
  { '.': { x: { 0: 30, 0.8: 70 }, opacity: { 0: 0, 0.25: 255, 0.55: 255, 0.8: 0 } } },
  0,
);
/**
 * Inactive until turnOn shows it in place of the still fan.
 */
const fan1 = node('fan-turning', { active: false }, [
  picture('blades', blur, { ...FAN, with: [use(Figure, { clips: [turns] })] }),
  picture('guard', guard, FAN),
  guest(cooled, 'up'),
  picture('breeze', breeze, { x: 40, y: 60, width: 150, with: [use(Figure, { clips: [blows] })] }),
  picture('leaf', leaf, { x: 316, y: 170, width: 84 }),
]);

/** A pad with the print of a hand: the left one, or its mirror picture. */
const handPad = (name: string, x: number, isRight: boolean) =>
  picture(name, pad, { x, y: PADS }, [
    picture('light', padLight, { active: false }),
    picture('hand', silhouette(handPicture, '#f4f8ff'), { y: 12, width: 116, scaleX: isRight ? -1 : 1 }),
  ]);
/**
 * The rules look for a child named "light" in each pad and switch it with the finger.
 */
const touch0 = handPad('left-pad', -210, false);
const touch1 = handPad('right-pad', 210, true);

/**
 * The win needs two fingers down at the same time, hence severalFingers. The cables are shifted by
 * 69 because they meet at x 241 of a sheet whose middle is 310, which brings that point under the
 * pole.
 */
export default level({
  words,
  scene: [
    wall,
    picture('stand', stand, { x: FAN.x, y: -150 }),
    fan0,
    fan1,
    picture('cables', cables, { x: FAN.x + 69, y: -410 }),
    touch0,
    touch1,
  ],
  mark: { x: 0, y: -490 },
  base: { bgNode: [wall] },
  severalFingers: true,
  rules: [Level_631, { touch0, touch1, fan0, fan1, windSound: wind }],
});
