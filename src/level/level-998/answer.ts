/*
 * Drops the egg on the map's storm; the umbrella, named '0', only tempts.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('egg', 'storm')],
  tempting: [drag('0', 'storm')],
  wrongOnTheWindow: [drag('egg', 'rain')],
};
