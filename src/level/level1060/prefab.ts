/*
 * Builds the scene of level 1060 and hands its nodes to the level. Mother and baby each have a
 * Figure whose clips exchange their pictures, while the cradle and the hands wait beside the
 * screen until the cut is done. The baby is made of two nodes at one place: the figure that is
 * seen and carried, and a plain area that tells the level when the hands have reached it.
 */
import hands from 'noto:palms-up-together';
import { level } from '../../component/level';
import { operation, TOP } from '../../component/surgery';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { baby, cradle, cradleSide, faces, healed, mother } from './aubergines';
import { Level1060 } from './level';
import words from './words';

const { knife, cursor, edge, scene, rules } = operation();

/**
 * The last angle equals the first, so the swing can repeat without a jump. For a length of 0.3 the
 * far side is reached at 0.15 s.
 */
const feels = (frame: Picture, length: number, swing: number) =>
  ({
    face: {
      frame: { 0: frame },
      angle: { 0: -swing, [length / 2]: [swing, 'sineInOut'], [length]: [-swing, 'sineInOut'] },
    },
  }) as const;
/**
 * The fourth clip changes the body as well as the face, which is how the plaster appears.
 */
const clips = [
  clip('1', 2, feels(faces.waiting, 2, 2), 0),
  clip('2', 0.3, feels(faces.tickled, 0.3, 4), 0),
  clip('3', 2, feels(faces.relieved, 2, 2), 0),
  clip('4', 1, { ...feels(faces.proud, 1, 6), body: { frame: { 0: healed } } }, 0),
];
const patient = node('patient', { y: -110, with: [use(Figure, { clips })] }, [
  picture('body', mother),
  picture('face', faces.waiting, { y: 160 }),
]);

/**
 * Shared by the baby and its touch area, so that the hands meet the area where the baby is seen.
 */
const inside = { y: TOP - 160 };
/**
 * One breath lasts 1.2 s, the length of both baby clips, and returns to a scale of 1 so that the
 * next can follow on.
 */
const breath = (frame: Picture) =>
  ({
    body: { frame: { 0: frame }, scaleY: { 0: 1, 0.6: [1.06, 'sineInOut'], 1.2: [1, 'sineInOut'] } },
  }) as const;
const newborn = node(
  'baby',
  {
    ...inside,
    opacity: 0,
    with: [
      use(Figure, {
        clips: [clip('awake', 1.2, breath(baby.awake), 0), clip('asleep', 1.2, breath(baby.asleep), 0)],
      }),
    ],
  },
  [picture('body', baby.awake)],
);
/**
 * Has a size but no picture. The level compares touches with this node to start the lift, and it
 * stays where it is when the baby is carried away.
 */
const pickUp = node('inside', { ...inside, width: 110, height: 130, opacity: 0 });
/**
 * Starts at x 580 and comes in by 300. The side is a child because the level inserts the baby
 * before it, at index 0, and the side then covers the baby's feet.
 */
const bed = picture('cradle', cradle, { x: 580, y: -250 }, [picture('side', cradleSide)]);

// The hands wait beyond the edge of the screen until they are needed.
const tool = node('hands', { x: 560, y: -184, width: 200, height: 200 }, [
  node('tip', { x: 0, y: 50, width: 90, height: 90 }),
  picture('palms', hands, { y: -20, width: 190 }),
]);

/**
 * Places 2 and 3 of bagArray must remain the touch area and the cradle, since level.ts reads them
 * as INSIDE and CRADLE.
 */
export default level({
  words,
  scene: scene('#f3cfe0', patient, [pickUp], [bed, tool, newborn]),
  rules: [
    Level1060,
    {
      ...rules,
      bagArray: [knife, tool, pickUp, bed, cursor, edge],
      bodyAnim: patient.get(Figure),
      babyAnim: newborn.get(Figure),
    },
  ],
});
