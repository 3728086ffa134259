/*
 * Lists drags that win, once exactly and once 40 off on both axes, and two that don't: a cookie on
 * the orange's outline and a straw on the floor.
 */
import { drag, wait } from '../../engine';

const pieces = ['crate', 'tap', 'straw', 'glass', 'cookie', 'orange'];

export default {
  solve: [...pieces.map((piece) => drag(piece, `${piece}Outline`)), wait(0.3)],
  also: [...pieces.map((piece) => drag(piece, { on: `${piece}Outline`, x: 40, y: -40 })), wait(0.3)],
  /** Round is round. */
  tempting: [drag('cookie', 'orangeOutline')],
  idleOnTheFloor: [drag('straw', { x: -300, y: -300 })],
};
