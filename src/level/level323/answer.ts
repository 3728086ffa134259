import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('himself')],
  also: [drag('himself', 'him')],
  tempting: [tap('mountain'), wait(0.7), tap('elephant'), wait(0.7), tap('bus')],
};
