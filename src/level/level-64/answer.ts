import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('1', 'slot0'), drag('5', 'slot1')],
  /** Three o'clock in the morning. */
  tempting: [drag('0', 'slot0'), drag('3', 'slot1')],
  /** The first one holds the slot. */
  wrongOnTop: [drag('3', 'slot0'), wait(0.5), drag('1', 'slot0'), drag('5', 'slot1')],
  idleTapped: [tap('1'), wait(0.3), tap('5')],
};
