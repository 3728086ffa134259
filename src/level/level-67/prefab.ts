/*
 * Sets up two lockers, six things to sort and a dog on a bench, and hands them to the shared
 * sorting rule. Each locker is passed along with the list of things that belong together, and the
 * dog's Figure goes in as the fan.
 */
import rugby from 'noto:american-football';
import dogPicture from 'noto:dog';
import football from 'noto:soccer-ball';
import { level } from '../../component/level';
import { Level_67 } from '../../component/sorting';
import { clip, Figure, type Picture, picture, use } from '../../engine';
import { colours, room } from '../../look';
import { bench, card, flag, helmet, jersey, locker } from './pictures';
import words from './words';

/** They stand with the middle of their insides: the doors are beside it. */
const [frame1, frame2] = [colours.cool, colours.orange].map((colour, index) =>
  picture(`locker${index}`, locker(colour, index === 1), {
    x: index ? 164 : -164,
    y: 114,
    anchorX: (index ? 150 : 190) / 340,
  }),
);

/**
 * The name matters beyond this scene: the scripted answers and deeds pick things up by it.
 */
const item = (name: string, frame: Picture, x: number, y: number, width: number) =>
  picture(name, frame, { x, y, width });
/**
 * Passed as frameArr1, next to frame1.
 */
const soccer = [
  item('imgFootball', football, 0, -322, 104),
  item('imgCard', card, 226, -326, 104),
  item('imgFlag', flag, -120, -500, 116),
];
/**
 * Passed as frameArr2, next to frame2.
 */
const gridiron = [
  item('imgClothes', jersey, -226, -322, 128),
  item('imgHelmet', helmet, 232, -500, 124),
  item('imgRugby', rugby, 56, -500, 110),
];

/**
 * It ends at scale 1, where it began, so a repeat joins without a jump.
 */
const wait = clip(
  'wait',
  1.2,
  { '.': { scaleY: { 0: 1, 0.6: [1.04, 'sineInOut'], 1.2: [1, 'sineInOut'] } } },
  0,
);
/**
 * Swings both ways and ends upright at angle 0.
 */
const cheer = clip('cheer', 0.6, { '.': { angle: { 0: 0, 0.1: -10, 0.3: 10, 0.5: -6, 0.6: 0 } } });
/** He has waited for the ball. */
const dog = picture('dog', dogPicture, {
  y: -94,
  width: 118,
  with: [use(Figure, { clips: [wait, cheer] })],
});

/**
 * The things come last in the scene, after lockers, bench and dog, so none of these covers them.
 */
export default level({
  words,
  scene: [
    room({ wall: '#cfe8dc', pattern: 'tiles', floor: '#8fa6b5', window: 'none', horizon: -170 }),
    frame1,
    frame2,
    picture('bench', bench, { y: -172 }),
    dog,
    ...soccer,
    ...gridiron,
  ],
  mark: { x: 0, y: -420 },
  rules: [Level_67, { frame1, frame2, frameArr1: soccer, frameArr2: gridiron, fan: dog.get(Figure) }],
});
