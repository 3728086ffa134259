import thoughtBalloon from 'noto:thought-balloon';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '意',
  parts: [
    ['立', 0, 33, 100, 34],
    ['日', 0, 0, 100, 32],
    ['心', 0, -32, 100, 36],
  ],
  clue: thoughtBalloon,
  ground: '#d9e4c3',
});
