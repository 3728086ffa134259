/*
 * Puts a hatching chick into a round hole and hands it to handsOff as the temptation.
 */
import hatchingChick from 'noto:hatching-chick';
import { handsOff } from '../../component/sky-ladder';
import { mask, node, picture } from '../../engine';
import { box, drawn } from '../../look';
import words from './words';

/**
 * The brown square is 340 wide and the hole 330, so the masked ellipse is filled up to its rim.
 */
export default handsOff({
  words,
  sky: '#dcefc8',
  disappear: false,
  temptation: [
    node('hole', { width: 330, height: 330, with: [mask({ kind: 'ellipse' })] }, [
      picture('inside', drawn('inside', 340, 340, box(0, 0, 340, 340, '#3b2a20')), {}),
      picture('chick', hatchingChick, { y: -40, width: 230 }),
    ]),
  ],
});
