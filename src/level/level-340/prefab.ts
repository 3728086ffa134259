/*
 * Configures a puzzle for 草 from three stacked glyphs.
 */
import herb from 'noto:herb';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * y grows upward: 艹 fills 24 to 50, 日 -12 to 24, 十 -50 to -12.
 */
export default composed({
  words,
  character: '草',
  parts: [
    ['艹', 0, 37, 100, 26],
    ['日', 0, 6, 100, 36],
    ['十', 0, -31, 100, 38],
  ],
  clue: herb,
  ground: '#d4edc4',
});
