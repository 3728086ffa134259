/*
 * Towel on pillow wins; the other moves end without sushi.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('towel', 'pillow')],
  tempting: [tap('ring'), wait(0.7), tap('coat-button'), wait(0.7), tap('towel'), drag('towel', 'ring')],
};
