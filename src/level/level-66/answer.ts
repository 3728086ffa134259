import { findAll } from '../../component/hidden-things';
import { tap } from '../../engine';

export default {
  solve: findAll('1', '2', '3', '4', '5'),
  /** What is what it seems to be. */
  tempting: ['sailboat', 'shell', 'parasol', 'ball'].map((name) => tap({ on: name })),
};
