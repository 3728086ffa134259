/*
 * Shows a woman with her four pets and a pad for typing a number. TypedAnswer does the judging, so
 * this level has no class of its own.
 */
import catPicture from 'noto:cat';
import dogPicture from 'noto:dog';
import grinning from 'noto:grinning-face-with-big-eyes';
import parrot from 'noto:parrot';
import { level } from '../../component/level';
import { digitPad, TypedAnswer } from '../../component/number-pad';
import { clip, picture } from '../../engine';
import { colours, room, woman } from '../../look';
import words from './words';

/**
 * The pad is used in three places below: its scene, its label and its clicks belong together.
 */
const pad = digitPad({ y: -465 }, colours.pink);
const GIRL = { x: 0, y: 40 };

/**
 * She jumps 40 up and is down again after 0.3 seconds, with a new face from the start. The paths
 * need the names owner and face.
 */
const kicks = clip('kicks', 0.5, {
  owner: { y: { 0: GIRL.y, 0.15: [GIRL.y + 40, 'quadOut'], 0.3: [GIRL.y, 'quadIn'] } },
  'owner/face': { frame: { 0: grinning } },
});

const ground = room({ horizon: -60, wall: '#d8e6ff', floor: '#c9a27c', rug: colours.purple, window: 'none' });

/** Whoever counts legs with a finger gives no answer yet. */
const family = [
  woman(
    'owner',
    { arms: ['hang', 'out'], shirt: colours.warm, skirt: colours.warm },
    { ...GIRL, scale: 1.2 },
  ),
  picture('parrot', parrot, { x: 150, y: 126, width: 110 }),
  picture('dog', dogPicture, { x: -250, y: -90, width: 180 }),
  picture('cat', catPicture, { x: 190, y: -110, width: 130 }),
  picture('otherCat', catPicture, { x: 305, y: -70, width: 130 }),
];

/**
 * The answer is text, not a number, as it is typed.
 */
export default level({
  words,
  scene: [ground, ...family, pad.scene],
  mark: { x: -230, y: 150 },
  base: { bgNode: [ground], needClickAudioNode: [...family, pad.scene.children[0]] },
  rules: [TypedAnswer, { countLabel: pad.countLabel, answer: '2' }],
  clicks: pad.clicks,
  atTheWin: kicks,
});
