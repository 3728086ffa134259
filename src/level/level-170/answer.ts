import { tap, wait } from '../../engine';

const blow = (pause: number) => [tap('man'), wait(pause)];

export default {
  solve: Array.from({ length: 7 }, () => blow(0.4)).flat(),
  /** Nobody calms down at such a pace. */
  tempting: Array.from({ length: 6 }, () => blow(3.5)).flat(),
};
