/*
 * Configures a puzzle for 鲜 from two glyphs.
 */
import steamingBowl from 'noto:steaming-bowl';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * Two boxes 50 wide, centred at -25 and 25, meet at x 0.
 */
export default composed({
  words,
  character: '鲜',
  parts: [
    ['鱼', -25, 0, 50, 100],
    ['羊', 25, 0, 50, 100],
  ],
  clue: steamingBowl,
  ground: '#f5d3b5',
});
