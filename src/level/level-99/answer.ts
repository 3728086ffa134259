import { drag } from '../../engine';

const match = (index: number, place = index) => drag(`faces/${index}`, `places/${place}`);

export default {
  solve: [0, 1, 2, 3, 4, 5].map((index) => match(index)),
  tempting: [match(0, 1), match(1, 0), ...[2, 3, 4, 5].map((index) => match(index))],
};
