/*
 * Finds the place of each piece in turn; the tempting drags take the first piece to holes of
 * others.
 */
import { findPart } from '../../component/peephole';
import { drag, wait } from '../../engine';

export default {
  solve: [0, 1, 2, 3].flatMap((index) => [findPart(`piece${index}`, `hole${index}`), wait(0.3)]),
  tempting: [drag('piece0', 'hole1'), drag('piece0', 'hole2')],
};
