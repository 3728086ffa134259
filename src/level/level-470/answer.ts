import { findPart } from '../../component/peephole';
import { drag, wait } from '../../engine';

const place = ['headBg', 'bodyBg', 'computeBg'];

export default {
  solve: place.flatMap((name, index) => [findPart(`piece${index}`, name), wait(0.3)]),
  /** Next to it is not in it. */
  tempting: [drag('piece0', { on: 'headBg', x: 60 }), drag('piece0', { on: 'headBg', y: -60 })],
};
