import { drag, wait } from '../../engine';

const bring = (animal: string) => drag(animal, `shelters/${animal}`);

export default {
  solve: [bring('dog'), wait(0.3), bring('cat'), wait(0.3), bring('bird')],
  also: [bring('dog'), wait(0.3), drag('umbrella', 'cat'), wait(0.3), bring('bird')],
  tempting: [bring('bird'), wait(0.5), bring('cat'), wait(0.5), drag('dog', 'shelters/cat')],
};
