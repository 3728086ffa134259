/*
 * One drag that solves the level, onto the gap, and one that only tempts, onto the cow.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('btnMeet', 'imgFrame')],
  tempting: [drag('btnMeet', 'cow')],
};
