import { drag } from '../../engine';

export default {
  solve: [drag('light0', 'smile'), drag('light1', 'trunk'), drag('light2', 'phone')],
  /** What he has in his hand comes last. */
  tempting: [drag('light0', 'phone'), drag('light0', 'trunk')],
};
