/*
 * Offers a dialog with a worried face, a title and one button as the temptation.
 */
import worriedFace from 'noto:worried-face';
import { dialog, handsOff } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#e3e7ea',
  isStop: true,
  temptation: [dialog({ title: words.lost.zh, buttons: [words.again.zh], icon: worriedFace })],
});
