/*
 * Builds the river scene around a penguin who starts on the near bank with a load on his back, and
 * hands its parts to Level_455. He exists twice: role is the tired walker, across the inactive
 * second figure, with its own swimming and arrived states. The draggable pictures go to the rules
 * as one list, the two decoys first and the load last, which matches their names 0, 1 and 2.
 */
import fish from 'noto:fish';
import ladder from 'noto:ladder';
import friend from 'noto:penguin';
import { level } from '../../component/level';
import { clip, Figure, node, picture, Sprite, use } from '../../engine';
import { snow, thought } from '../../look';
import { Level_455 } from './level';
import { leaky, penguin, relieved, river, rucksack, swimming, tired } from './pictures';
import words from './words';

const HIM = { x: -165, y: -290 };
/** Where the water begins. */
const BANK = { x: HIM.x, y: -160 };

/** What he carries stands at the origin of a place of its own. */
const load = picture('2', rucksack);
/**
 * Kept in a constant because the rules need its Sprite, to go with the relieved frame passed
 * beside it.
 */
const face = picture('face', tired, { y: 62 });
const role = node('penguin', { ...HIM, width: 180, height: 250 }, [
  node('load', { y: 8 }, [load]),
  picture('body', penguin),
  face,
]);

/** In the water he is quick; on the other side he stands on his own feet. */
const ARRIVED = 0.92;
/**
 * Both tracks switch at the same key, 0.92, so exactly one of the two figures is shown at a time.
 * From there he hops from y 10 up to 120 at 1.1 and drops to 84 at 1.25, where the clip ends.
 */
const crossing = clip('crossing', 1.25, {
  swimmer: {
    active: { 0: true, [ARRIVED]: false },
    angle: { 0: -8, 0.25: 8, 0.5: -8, 0.75: 8 },
  },
  arrived: {
    active: { 0: false, [ARRIVED]: true },
    y: { [ARRIVED]: 10, 1.1: [120, 'quadOut'], 1.25: [84, 'quadIn'] },
  },
});
/**
 * Starts inactive and shares its x with role, 130 units higher, so he enters the water straight
 * above where he stood.
 */
const across = node('across', { ...BANK, active: false, with: [use(Figure, { clips: [crossing] })] }, [
  node('swimmer', {}, [picture('body', swimming), picture('face', relieved, { y: 22 })]),
  node('arrived', { active: false }, [
    picture('body', penguin, { width: 150 }),
    picture('face', relieved, { y: 52, width: 150 }),
  ]),
]);

const decoys = [
  picture('0', ladder, { x: 236, y: -272, width: 150 }),
  picture('1', leaky, { x: 210, y: -462, width: 210 }),
];

export default level({
  words,
  scene: [
    snow({ horizon: 180, sky: '#cfe2f7' }),
    picture('river', river, { y: -70, height: 270, width: 750 }),
    picture('friend', friend, { x: 190, y: 122, width: 128 }),
    picture('otherFriend', friend, { x: 288, y: 106, width: 104 }),
    picture('invitation', thought(226, 168, 'right', '#fff1c9'), { x: 84, y: 228 }, [
      picture('fish', fish, { y: 20, width: 78 }),
    ]),
    ...decoys,
    role,
    across,
  ],
  mark: { x: -260, y: 190 },
  rules: [
    Level_455,
    { items: [...decoys, load], role, face: face.get(Sprite), faceSpFrame: relieved, roleState: [across] },
  ],
});
