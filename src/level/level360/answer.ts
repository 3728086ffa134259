import { drag, type Move, tap, wait } from '../../engine';

/** Puts the cage on the chick's way, where it will pass. */
const ahead: Move = drag('cage', { x: -20, y: -150 });

export default {
  undecided: 'the chick walks into the cage by itself',
  solve: [ahead, wait(2.5)],
  tempting: [tap('chick', 3), drag('cage', { x: 100, y: -350 })],
};
