import fourLeafClover from 'noto:four-leaf-clover';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '吉',
  parts: [
    ['士', 0, 27, 100, 46],
    ['口', 0, -23, 100, 54],
  ],
  clue: fourLeafClover,
  ground: '#c9e6d6',
});
