import deciduousTree from 'noto:deciduous-tree';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '树',
  parts: [
    ['木', -32, 0, 36, 100],
    ['又', 2, 0, 32, 100],
    ['寸', 34, 0, 32, 100],
  ],
  clue: deciduousTree,
  ground: '#cfe8c0',
  errorV1: 34,
});
