/*
 * Tempts the player to close a battery warning, built as a dialog with an icon, two lines and one
 * button.
 */
import lowBattery from 'noto:low-battery';
import { dialog, handsOff } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#ffe3c9',
  isStop: true,
  temptation: [
    dialog({
      title: words.title.zh,
      lines: [words.mode.zh, words.left.zh],
      buttons: [words.close.zh],
      icon: lowBattery,
    }),
  ],
});
