import ox from 'noto:ox';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '男',
  parts: [
    ['田', 0, 27, 100, 46],
    ['力', 0, -23, 100, 54],
  ],
  clue: ox,
  ground: '#cfe3b4',
});
