import { rub, tap } from '../../engine';

export default {
  solve: [rub('cage-layer')],
  // Half the cage, and then the rest, is two strokes.
  tempting: [tap('cage-layer'), rub('lead-layer')],
};
