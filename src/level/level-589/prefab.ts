/*
 * Tempts the player to open a gift of money, shown as a dialog with a single button.
 */
import redEnvelope from 'noto:red-envelope';
import { dialog, handsOff } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#ffe9b8',
  isStop: true,
  temptation: [
    dialog({ title: words.from.zh, lines: [words.wish.zh], buttons: [words.open.zh], icon: redEnvelope }),
  ],
});
