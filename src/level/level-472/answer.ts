/*
 * Solves the jigsaw piece by piece, and tempts with piece0 over foreign holes.
 */
import { findPart } from '../../component/peephole';
import { drag, wait } from '../../engine';

/**
 * Each hole yields two moves, so the list has six; index 0 goes to headBg, not to hole0.
 */
export default {
  solve: ['headBg', 'hole1', 'hole2'].flatMap((hole, index) => [findPart(`piece${index}`, hole), wait(0.3)]),
  tempting: [drag('piece0', 'hole1'), drag('piece0', 'hole2')],
};
