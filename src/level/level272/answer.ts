/*
 * Lists gestures by node name; sun and cloud may be dragged either way round.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('sun', 'cloud')],
  also: [drag('cloud', 'sun')],
  tempting: [drag('moon', 'face'), tap('house')],
  idleStar: [drag('star1', 'face')],
};
