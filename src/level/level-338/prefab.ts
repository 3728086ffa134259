import pencil from 'noto:pencil';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '尖',
  parts: [
    ['小', 0, 29, 100, 42],
    ['大', 0, -21, 100, 58],
  ],
  clue: pencil,
  ground: '#dcd5f0',
});
