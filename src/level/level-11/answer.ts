import { drag } from '../../engine';

export default {
  solve: [drag('light0', 'phone'), drag('light1', 'smile'), drag('light2', 'trunk')],
  /** What he has in his hand must come first. */
  tempting: [drag('light0', 'smile'), drag('light0', 'trunk')],
};
