import dove from 'noto:dove';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '和',
  parts: [
    ['禾', -24, 0, 52, 100],
    ['口', 27, 0, 46, 100],
  ],
  clue: dove,
  ground: '#cbe0ee',
});
