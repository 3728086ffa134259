import { drag } from '../../engine';

export default {
  solve: [drag('bone', 'leaves')],
  tempting: [drag('bone', 'sad')],
  wrongForTheDog: [drag('bone', 'dog')],
};
