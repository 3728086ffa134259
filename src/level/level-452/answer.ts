import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('card'), wait(1), drag('mummy', 'ladies')],
  /** Sharp eyes know her from the photo. */
  also: [drag('mummy', 'ladies')],
  tempting: [drag('mummy', 'gents'), drag('mummy', 'sarcophagus')],
};
