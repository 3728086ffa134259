import { drag, hold, tap, wait } from '../../engine';

export default {
  solve: [drag('token', { on: 'trabecula', y: 60 }), hold('left', 0.9), tap('punch')],
  tempting: [hold('right', 0.9), tap('punch'), wait(0.3), tap('punch'), wait(0.3), tap('punch'), wait(2)],
};
