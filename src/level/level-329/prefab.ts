import mapleLeaf from 'noto:maple-leaf';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '秋',
  parts: [
    ['禾', -27, 0, 46, 100],
    ['火', 23, 0, 54, 100],
  ],
  clue: mapleLeaf,
  ground: '#f6cfa0',
});
