/*
 * Two tugs at the right beard win; the left one never does.
 */
import { drag, tap, wait } from '../../engine';

/**
 * The pause lets 'dd' end, since tugs during it are ignored.
 */
export default {
  solve: [tap('rightBeard'), wait(1), tap('rightBeard')],
  idlePull: [drag('rightBeard', { x: 175, y: -320 })],
  tempting: [tap('leftBeard'), wait(1), tap('leftBeard'), tap('rightBeard'), tap({ x: 0, y: -500 })],
};
