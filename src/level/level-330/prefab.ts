import fire from 'noto:fire';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '旺',
  parts: [
    ['日', -27, 0, 46, 100],
    ['王', 23, 0, 54, 100],
  ],
  clue: fire,
  ground: '#f3b9a0',
});
