import { swipe, tap, wait } from '../../engine';

const next = [swipe('pile', { x: -160, y: 10 }), wait(0.7)];

export default {
  anyhow: 'a tap turns the pile, too',
  afresh: 'the moves count from the first picture of the pile',
  solve: [...next, ...next, tap('confirm')],
  tempting: [tap('confirm'), wait(0.8), ...next, tap('confirm')],
};
