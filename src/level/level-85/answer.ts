import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('emojis/0', 'slot0'), wait(0.3), drag('emojis/1', 'slot1')],
  /** What lies in a place keeps it. */
  wrongOnTop: [
    drag('emojis/2', 'slot0'),
    wait(0.5),
    drag('emojis/0', 'slot0'),
    wait(0.3),
    drag('emojis/1', 'slot1'),
  ],
  idleTapped: [tap('emojis/0'), wait(0.3), tap('emojis/1')],
  /** The recipe. */
  tempting: [drag('emojis/2', 'slot0'), wait(0.3), drag('emojis/3', 'slot1')],
};
