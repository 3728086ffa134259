/*
 * Tempts with an hourglass dialog that offers two buttons, waiting first and restarting second.
 */
import hourglassDone from 'noto:hourglass-done';
import { dialog, handsOff } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#d0dcf0',
  isStop: true,
  temptation: [
    dialog({ title: words.stuck.zh, buttons: [words.wait.zh, words.restart.zh], icon: hourglassDone }),
  ],
});
