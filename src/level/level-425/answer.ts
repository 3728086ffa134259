/*
 * Three taps match KNOCKS in the rules; the tempting moves try each tool on the door.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [tap('door', 3)],
  tempting: [drag('0', 'door'), drag('1', 'door'), drag('2', 'door')],
};
