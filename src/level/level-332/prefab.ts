import moneyBag from 'noto:money-bag';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '财',
  parts: [
    ['贝', -27, 0, 46, 100],
    ['才', 23, 0, 54, 100],
  ],
  clue: moneyBag,
  ground: '#f7dc9b',
  errorV1: 26,
});
