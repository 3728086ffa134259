/*
 * Sets up a jigsaw of a torn drawing, with the dog who did it looking on. The scraps start
 * scattered and Jigsaw works on their parent node. At the win the sorry clip fades in the tape,
 * makes the dog hop and switches on the hearts. The clip finds its targets by the names tapes, dog
 * and love, so those must match the nodes.
 */
import crayons from 'noto:crayon';
import dog from 'noto:dog';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { Jigsaw, pieces } from '../../component/picture-puzzle';
import { clip, node, picture } from '../../engine';
import { room } from '../../look';
import { love, paper } from '../../sound';
import { drawing, outlines, tape } from './drawing';
import words from './words';

/**
 * Shared by scraps and tapes, so the tape lands on the mended drawing wherever it is moved.
 */
const PICTURE = { x: 0, y: -20 };
/** Where the scraps lie, from the middle of the drawing. */
const FOUND = [
  { x: -196, y: 238 },
  { x: -190, y: -232 },
  { x: 196, y: 6 },
  { x: 192, y: 240 },
  { x: 194, y: -236 },
  { x: -194, y: 2 },
];
/**
 * The clip sets the dog's height outright, not as an offset, so it builds its keys on this: from
 * -500 up to -460 and back.
 */
const DOG = { x: 20, y: -500 };

const scraps = pieces('scraps', drawing, outlines, FOUND, PICTURE, '#ffffff');
/**
 * Starts unseen and a fifth too large, matching the clip's first keys, and settles to full size as
 * if pressed on.
 */
const tapes = node('tapes', { ...PICTURE, scale: 1.2, opacity: 0 }, [
  picture('tape0', tape, { x: 4, y: 168, angle: 6 }),
  picture('tape1', tape, { x: -160, y: 88, angle: 84 }),
  picture('tape2', tape, { x: 164, y: -88, angle: 96 }),
]);

/** The dog sees whom he has torn up. */
const sorry = clip('sorry', 0.8, {
  tapes: { opacity: { 0: 0, 0.2: 255 }, scale: { 0: 1.2, 0.25: [1, 'backOut'] } },
  dog: {
    y: { 0: DOG.y, 0.3: DOG.y, 0.45: [DOG.y + 40, 'quadOut'], 0.6: [DOG.y, 'quadIn'] },
    angle: { 0: 0, 0.2: -8, 0.4: 8, 0.6: 0 },
  },
  love: { active: { 0: false, 0.3: true } },
});

export default level({
  words,
  scene: [
    room({ horizon: 336, wall: '#d7e7c4', floor: '#c4936a', window: 'none' }),
    picture('crayon', crayons, { x: -260, y: -520, width: 110 }),
    picture('dog', dog, { ...DOG, width: 170 }),
    scraps,
    tapes,
    hearts('love', { width: 150, rise: 130, size: 66 }, { x: DOG.x, y: DOG.y + 60, active: false }),
  ],
  mark: { x: 235, y: -480 },
  rules: [Jigsaw, { puzzleCardParent: scraps, clickSound: paper, wholeSound: love }],
  atTheWin: sorry,
});
