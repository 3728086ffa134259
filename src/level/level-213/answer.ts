/*
 * Solves by towel first, then cream; the tempting way starts with the cream.
 */
import { rub } from '../../engine';

export default {
  solve: [rub('foam-revealed', 'towel'), rub('skin-revealed', 'cream')],
  tempting: [rub('foam-revealed', 'cream')],
};
