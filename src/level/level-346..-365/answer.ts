/*
 * Turns a scene's solving and tempting lines into scripted plays, each ending in a wait for the
 * outcome.
 */
import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';
import { scenes } from './scenes';

export default (id: string) => {
  // Negating the id gives the index: '-346' picks scene 0, '-347' scene 1.
  const { solve, tempting, resultTime = 5 } = scenes[-id - 346];
  return {
    undecided: 'the line still has to hold',
    solve: [...drawLine(...solve), wait(resultTime)],
    tempting: [...drawLine(...tempting), wait(resultTime)],
  };
};
