/*
 * Shows a boy with scissors in a bathroom above a counter. The picture takes no part in the rules:
 * Level_578 receives only the parts of the counter, with the value as its Label component, and
 * holds the right number itself.
 */
import smile from 'noto:grinning-face-with-smiling-eyes';
import scissorsPicture from 'noto:scissors';
import { counter } from '../../component/counter';
import { level } from '../../component/level';
import { Label, picture } from '../../engine';
import { bathroom, boy, clock } from '../../look';
import { Level_578 } from './level';
import words from './words';

const keys = counter({ x: 0, y: -360 }, true);
const { reduce, add, confirm, clear, value } = keys;

export default level({
  words,
  scene: [
    bathroom({}),
    picture('clock', clock(10, 5), { x: 230, y: 190, width: 150 }),
    boy(
      'boy',
      { face: smile, arms: ['up', 'out'], holds: scissorsPicture, holdsWidth: 90 },
      { x: 0, y: -60, scale: 1.2 },
    ),
    keys.scene,
  ],
  mark: { x: -230, y: 20 },
  rules: [Level_578, { reduce, add, confirm, clear, value: value.get(Label) }],
});
