/*
 * Sets a single mosquito, a little left of the middle, before the player as the temptation.
 */
import mosquito from 'noto:mosquito';
import { handsOff } from '../../component/sky-ladder';
import { picture } from '../../engine';
import words from './words';

export default handsOff({
  words,
  sky: '#f4e3cf',
  disappear: false,
  temptation: [picture('mosquito', mosquito, { x: -60, y: 40, width: 190 })],
});
