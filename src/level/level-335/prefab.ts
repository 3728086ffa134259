/*
 * Configures a puzzle for 湖 from three glyphs.
 */
import swan from 'noto:swan';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * Centres and widths tile 100 units: -50 to -24, -24 to 14, 14 to 50.
 */
export default composed({
  words,
  character: '湖',
  parts: [
    ['氵', -37, 0, 26, 100],
    ['古', -5, 0, 38, 100],
    ['月', 32, 0, 36, 100],
  ],
  clue: swan,
  ground: '#bfe3ee',
});
