import { drag } from '../../engine';

export default {
  solve: [drag('letter', 'target')],
  also: [drag('lady', 'target')],
  alsoToHer: [drag('snowman', 'lady')],
  tempting: [drag('0', 'target'), drag('1', 'target'), drag('letter', 'lady')],
};
