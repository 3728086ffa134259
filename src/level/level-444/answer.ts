import { put } from '../../component/suitcase';

const places = [
  put('animal0', 3, 2),
  put('animal1', 0, 2, 1),
  put('animal2', 0, 0),
  put('animal3', 1, 1),
  put('animal4', 2, 0),
  put('animal5', 4, 1),
];

// Without the last one the bed isn't full.
export default { solve: places, tempting: places.slice(0, -1) };
