/*
 * Tempts the player with a dialog whose button begs to be tapped.
 */
import { dialog, handsOff } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#ffd9d0',
  isStop: true,
  temptation: [dialog({ title: words.shout.zh, buttons: [words.start.zh] })],
});
