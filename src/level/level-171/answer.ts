/*
 * Leads three animals to their shelters, lists other spots outside the shelters, and tempts with a
 * dog in the cat's place.
 */
import { drag, wait } from '../../engine';

/**
 * Works only while an animal and its shelter bear the same name.
 */
const bring = (animal: string) => drag(animal, `shelters/${animal}`);

export default {
  solve: [bring('dog'), wait(0.3), bring('cat'), wait(0.3), bring('bird')],
  /** On a roof, and on a post. */
  alsoOutside: [
    drag('dog', { x: 214, y: 58 }),
    wait(0.3),
    drag('cat', { x: 70, y: -168 }),
    wait(0.3),
    drag('bird', { x: -262, y: -126 }),
  ],
  idleParasol: [drag({ on: 'parasol' }, 'cat')],
  tempting: [bring('bird'), wait(0.5), bring('cat'), wait(0.5), drag('dog', 'shelters/cat')],
};
