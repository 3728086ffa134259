/*
 * Builds the ship's deck with the pirate, the question as a label in the scene, and its question
 * mark as a node of its own. Level361 gets the mark as hook1 and the hook on the arm as hook2, and
 * swaps one for the other when they meet.
 */
import anchor from 'noto:anchor';
import umbrella from 'noto:closed-umbrella';
import sad from 'noto:disappointed-face';
import happy from 'noto:grinning-face-with-big-eyes';
import parrot from 'noto:parrot';
import { level } from '../../component/level';
import { Label, label, node, picture } from '../../engine';
import { beach, partOf, pirate, question as questionStyle } from '../../look';
import { snap } from '../../sound';
import { hook as hookPicture, questionMark } from './hook';
import { Level361 } from './level';
import { cuff, deck, mast } from './ship';
import words from './words';

const SIZE = 1.5;
const HIM = { x: -50, y: -270 };
/** Where his arm ends, from his middle. */
const WRIST = { x: 122, y: 13 };

/**
 * The cuff is his child and grows with him, so WRIST is used here without SIZE.
 */
const him = pirate('pirate', { face: sad, arms: ['hips', 'reach'] }, { ...HIM, scale: SIZE }, [
  picture('cuff', cuff, { ...WRIST, width: 58 }),
]);
/**
 * No child of the pirate, because the rules move the mark to this node's position, which only fits
 * if both have the same parent. So the scale is worked in by hand: x = -50 + 122 * 1.5 = 133, y =
 * -270 + 19.5 + 34 = -216.5.
 */
const hook = picture('hook', hookPicture, {
  x: HIM.x + WRIST.x * SIZE,
  // Its middle is where a hand puts it: just above the cuff.
  y: HIM.y + WRIST.y * SIZE + 34,
  anchorY: 0.2,
  width: 92,
});

/**
 * Text and height are only a start: checkLanguage measures the last line and moves the label until
 * it ends at the mark.
 */
const question = label('title', words.prompt.zh, { ...questionStyle, y: 368, width: 690 });
/**
 * The node is much wider than the 40 of its picture, which gives a finger more to grasp.
 */
const mark = node('question-mark', { width: 96, height: 104 }, [
  picture('mark', questionMark, { width: 40 }),
]);

/**
 * The built-in prompt is null since the label already shows the question. The mark comes last, so
 * it stays in front while it is carried.
 */
export default level({
  words,
  scene: [
    beach({ horizon: 5, sky: '#ffdcc0', palm: false }),
    picture('mast', mast, { x: 270, y: 5 }),
    picture('deck', deck, { y: -70, anchorY: 1 }),
    // What only looks like a hook.
    picture('anchor', anchor, { x: -285, y: -440, width: 150 }),
    picture('umbrella', umbrella, { x: 265, y: -450, width: 170 }),
    picture('parrot', parrot, { x: -255, y: -20, width: 140 }),
    him,
    hook,
    question,
    mark,
  ],
  rules: [
    Level361,
    {
      hook1: mark,
      hook2: hook,
      pirate: him,
      question: question.get(Label),
      face: partOf(him),
      happyFace: happy,
      snap,
    },
  ],
  prompt: null,
  mark: { x: 160, y: -400 },
});
