import thumbsUp from 'noto:thumbs-up';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '好',
  parts: [
    ['女', -27, 0, 46, 100],
    ['子', 23, 0, 54, 100],
  ],
  clue: thumbsUp,
  ground: '#f4c9a8',
  guides: true,
});
