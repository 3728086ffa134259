/*
 * Builds a scene in which four contestants stand below a question that contains the answer itself.
 * Buttons and speech bubbles are made from the same list in the same order, and Level216 finds
 * both by the number that a click hands over, less one. The button over the word comes fifth.
 */
import tree from 'noto:deciduous-tree';
import globePicture from 'noto:globe-showing-asia-australia';
import shark from 'noto:shark';
import turtle from 'noto:turtle';
import whale from 'noto:whale';
import { level } from '../../component/level';
import { Drawing, Layout, label, node, type Picture, picture, use } from '../../engine';
import { colours, pedestal, says, stage } from '../../look';
import { Level216 } from './level';
import words from './words';

const SIZE = 48;
const part = (name: 'before' | 'earth' | 'after', color: string) =>
  label(name, words[name].zh, { size: SIZE, color });
const earth = part('earth', '#9fe3ff');
/**
 * The spacing of 16 is the same figure as BETWEEN in level.ts, which the width of the ring counts
 * on.
 */
const question = node(
  'question',
  { y: 360, height: SIZE, with: [use(Layout, { spacingX: 16, grows: true })] },
  [part('before', colours.white), earth, part('after', colours.white)],
);

/** Four contestants on two steps, the oldest in front. */
const candidates: [name: 'turtle' | 'whale' | 'shark' | 'tree', frame: Picture, x: number, y: number][] = [
  ['turtle', turtle, -165, 95],
  ['whale', whale, 165, 105],
  ['shark', shark, -165, -235],
  ['tree', tree, 165, -220],
];
const buttons = candidates.map(([, frame, x, y], index) =>
  picture(`btn${index + 1}`, frame, { x, y, width: index === 3 ? 230 : 200 }),
);
/**
 * The bubbles start hidden and sit slightly inwards: x 165 becomes 161.7, so a width of 350 ends
 * at 336.7.
 */
const ages = candidates.map(([name, , x, y]) =>
  says(
    `${name}Says`,
    words[name].zh,
    { x: x * 0.98, y: y + 160, active: false },
    { width: 350, height: 92, tail: 'middle', size: 38 },
  ),
);
/**
 * Only a first guess: checkLanguage replaces position and width by those of the word, and the
 * height of 110 stays.
 */
const overEarth = node('btn5', { y: 360, width: 150, height: 110 });
/**
 * Has no outline yet, as checkLanguage draws it to fit the word.
 */
const ring = node('ring', { with: [use(Drawing, { lineWidth: 8, strokeColor: '#ff5a4f' })] });
const globe = picture('globe', globePicture, { y: -70, width: 330, active: false });

export default level({
  words,
  scene: [
    stage({ curtain: colours.purple, wall: '#39406e', horizon: -300 }),
    picture('step1', pedestal(660, 70, '#d8c7a6'), { y: -25 }),
    picture('step2', pedestal(700, 80, '#d8c7a6'), { y: -365 }),
    ...buttons,
    question,
    overEarth,
    ring,
    ...ages,
    globe,
  ],
  rules: [Level216, { btnNode: [...buttons, overEarth], earth, ages, globe, redCircleNode: ring }],
  clicks: { onBtn: { 1: buttons[0], 2: buttons[1], 3: buttons[2], 4: buttons[3], 5: overEarth } },
  prompt: null,
});
