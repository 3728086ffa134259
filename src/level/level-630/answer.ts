/*
 * Holds a finger out among the mosquitoes, long enough to win or too briefly.
 */
import { hold, tap } from '../../engine';

/**
 * 1.6 seconds outlast the one second of RESIST; 0.6 end in a denial.
 */
export default {
  anyhow: 'a finger that stays on the glass is bitten wherever it goes',
  solve: [hold({ x: 0, y: -420 }, 1.6)],
  tempting: [tap({ on: 'cape' }, 2), tap({ on: 'flower' }), hold({ x: 0, y: -420 }, 0.6)],
};
