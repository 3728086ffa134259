import { put } from '../../component/suitcase';

const places = [
  put('animal0', 2, 2),
  put('animal1', 1, 1),
  put('animal2', 0, 0),
  put('animal3', 4, 0),
  put('animal4', 4, 1, 1),
  put('animal5', 0, 1),
];

// Without the last one the bed isn't full.
export default { solve: places, tempting: places.slice(0, -1) };
