import { drag } from '../../engine';

export default {
  solve: [drag('light0', 'smile'), drag('light1', 'trunk'), drag('light2', 'phone')],
  /** There is nothing between them. */
  tempting: [drag('light0', { on: 'trunk', x: 110 }), drag('light0', { on: 'phone', x: -90 })],
};
