/*
 * Lists finger moves that solve the level and moves that don't; the wait of 1.2 outlasts the walk
 * of 1 second, during which a second tap is ignored.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('door2'), tap('sheep')],
  tempting: [tap('sheep'), wait(1.2), tap('sheep')],
  idleOnTheOtherDoor: [tap({ on: 'occupied' })],
  idleFromTheGrass: [tap('door2'), drag({ x: -350, y: -420 }, { x: 150, y: -80 }, 0.6)],
};
