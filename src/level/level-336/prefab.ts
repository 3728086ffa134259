import birthdayCake from 'noto:birthday-cake';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '岁',
  parts: [
    ['山', 0, 28, 100, 44],
    ['夕', 0, -22, 100, 56],
  ],
  clue: birthdayCake,
  ground: '#f7cfd6',
});
