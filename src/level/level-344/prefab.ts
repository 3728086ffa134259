import partyPopper from 'noto:party-popper';
import { composed } from '../../component/character-composer';
import words from './words';

export default composed({
  words,
  character: '祝',
  parts: [
    ['礻', -28, 0, 44, 100],
    ['兄', 23, 0, 54, 100],
  ],
  clue: partyPopper,
  ground: '#f6b8a8',
});
