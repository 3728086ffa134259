import { tap } from '../../engine';

export default {
  solve: ['1', '2', '3', '4', '5'].map((spot) => tap(spot)),
  /** What is what it seems to be. */
  tempting: ['sailboat', 'shell', 'parasol', 'ball'].map((name) => tap({ on: name })),
};
