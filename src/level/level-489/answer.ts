import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('seven0', 'window0'), drag('seven1', 'window1'), drag('seven2', 'window2')],
  tempting: [tap('pull'), wait(6)],
};
