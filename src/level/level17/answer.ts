import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('pillow', { on: 'towel', y: -50 })],
  tempting: [tap('ring'), wait(0.7), tap('coat-button'), wait(0.7), tap('pillow'), drag('pillow', 'ring')],
};
