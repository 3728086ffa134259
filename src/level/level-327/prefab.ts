import lightBulb from 'noto:light-bulb';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '明',
  parts: [
    ['日', -27, 0, 46, 100],
    ['月', 23, 0, 54, 100],
  ],
  clue: lightBulb,
  ground: '#f7dfa6',
  errorV1: 26,
});
