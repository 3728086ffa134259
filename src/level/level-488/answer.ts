import { drag, tap, wait } from '../../engine';

const enter = (code: string) => [...[...code].map((digit) => tap(`keys/${digit}`)), tap('confirm')];

export default {
  solve: [drag('safe', { on: 'photo' }, 0.8), wait(0.4), ...enter('486')],
  /** What opened another safe. */
  tempting: enter('953'),
};
