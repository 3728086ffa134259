import { drag, type Hands, hold, tap, wait } from '../../engine';
import { Level574 } from './level';

/** The lion hits from so far, and walks so many units a second. */
const [REACH, SPEED] = [190, 240];

/** He comes up to the mouse, wherever she has gone. */
const approach = async (hands: Hands) => {
  const { woman, trabecula } = hands.root.get(Level574);
  await hold('left', (trabecula.x - woman.x - REACH) / SPEED)(hands);
};

export default {
  solve: [drag('token', { on: 'trabecula', y: 60 }), approach, tap('punch')],
  tempting: [hold('right', 0.9), tap('punch'), wait(0.3), tap('punch'), wait(0.3), tap('punch'), wait(2)],
};
