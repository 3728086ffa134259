import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';
import { scenes } from './scenes';

export default (id: string) => {
  const { solve, tempting, resultTime = 5 } = scenes[-id - 346];
  return {
    solve: [...drawLine(...solve), wait(resultTime)],
    tempting: [...drawLine(...tempting), wait(resultTime)],
  };
};
