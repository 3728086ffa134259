/*
 * Plays by timing: a move watches the dog's x and taps near the wanted place. Drops at 0 meet the
 * bowl, those at 250 miss it.
 */
import { type Move, tap } from '../../engine';

/** Taps as the dog runs past a place. */
const dropAt =
  (x: number): Move =>
  async (hands) => {
    const dog = hands.find('dogNode');
    await hands.until(() => Math.abs(dog.x - x) < 25);
    await tap('touchArea')(hands);
  };

export default {
  unshown: 'the dog runs past',
  undecided: 'the last piece still falls',
  solve: Array.from({ length: 5 }, () => dropAt(0)),
  tempting: Array.from({ length: 5 }, () => dropAt(250)),
};
