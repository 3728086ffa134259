import { tap, wait } from '../../engine';

export default {
  exact: { take: 'what hangs at a pig is no pig' },
  solve: [tap('sow'), wait(0.4), tap('sow'), wait(0.4), tap('sow')],
  tempting: [tap('light'), wait(0.4), tap('heavy'), tap('sow')],
};
