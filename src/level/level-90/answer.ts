import { drag, wait } from '../../engine';

const put = (answer: string, place = answer) => drag(`answers/${answer}`, `places/${place}`, 0.3);

export default {
  solve: [...[...'01245678'].map((answer) => put(answer)), wait(0.3)],
  tempting: [put('5', '4')],
  /** Four leaves for the three that were there: the board is full, and not right. */
  idleInterchanged: [...[...'012567'].map((answer) => put(answer)), put('4', '8'), put('8', '4')],
};
