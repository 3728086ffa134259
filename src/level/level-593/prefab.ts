/*
 * Tempts with a trophy dialog that has a title and one button.
 */
import trophy from 'noto:trophy';
import { dialog, handsOff } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#fff0c4',
  isStop: true,
  temptation: [dialog({ title: words.done.zh, buttons: [words.next.zh], icon: trophy })],
});
