import { drag, type Move, tap, wait } from '../../engine';

/** Brings a key to a chest that is still shut. */
const unlock =
  (chest: number, key: string): Move =>
  async (hands) => {
    if (!hands.find(`light${chest}`).active) await drag(key, `keyhole${chest}`)(hands);
  };

export default {
  solve: [unlock(0, 'key0'), unlock(1, 'key1'), wait(0.8), unlock(2, 'key0')],
  tempting: [tap('chest0'), drag('hammer', 'chest2'), drag('key0', 'keyhole0'), drag('key1', 'keyhole1')],
};
