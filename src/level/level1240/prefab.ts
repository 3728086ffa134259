/*
 * Sets a teacher, her sentence, chalk and a pointer in a classroom and passes them to Level1240.
 * The sentence is the answer, and the tools below are bait.
 */
import chalkPicture from 'noto:crayon';
import shouting from 'noto:enraged-face';
import strict from 'noto:unamused-face';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { box, circle, classroom, colours, drawn, line, says, shade, teacher } from '../../look';
import { Level1240 } from './level';
import words from './words';

const stick = drawn(
  'pointer',
  260,
  40,
  line('M14 20H220', '#c08a4b', 12),
  box(190, 6, 62, 28, shade('#c08a4b'), 12),
  circle(14, 20, 9, colours.red),
);
/**
 * Shared by both figures, so that swapping them changes her face and arms but not where she
 * stands.
 */
const place = { x: -120, y: -110, scale: 1.4 };
const human1 = teacher('teacher', { face: strict, arms: 'hips' }, place);
const human2 = teacher('loud', { face: shouting, arms: 'up' }, { ...place, active: false });
const triggerNode = says(
  'sentence',
  words.sentence.zh,
  { x: 90, y: 215 },
  { width: 500, height: 130, tail: 'left', size: 38 },
);
/**
 * Larger than the bubble by 60 each way, 560 by 190 against 500 by 130, so the line runs round the
 * text.
 */
const ring = drawn(
  'ring',
  560,
  190,
  line(
    'M430 22Q210 -2 62 14Q10 22 10 92Q8 170 70 178Q270 190 494 176Q550 168 550 92Q550 20 480 14Q430 10 370 14',
    colours.red,
    11,
  ),
);

const redCirle = picture('circle', ring, { x: 90, y: 225, active: false });
const chalk = picture('chalk', chalkPicture, { x: 150, y: -330, width: 130 });
const pointer = picture('pointer', stick, { x: 150, y: -460 });

export default level({
  words,
  scene: [classroom({ wall: '#e9f0d8' }), human1, human2, triggerNode, redCirle, chalk, pointer],
  rules: [Level1240, { human1, human2, triggerNode, chalk, pointer, redCirle }],
});
