/*
 * Configures a puzzle for 谢 from three glyphs.
 */
import bouquet from 'noto:bouquet';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * The widths 26, 40 and 34 add up to 100, with edges meeting at -24 and 16.
 */
export default composed({
  words,
  character: '谢',
  parts: [
    ['讠', -37, 0, 26, 100],
    ['身', -4, 0, 40, 100],
    ['寸', 33, 0, 34, 100],
  ],
  clue: bouquet,
  ground: '#f6d0dc',
});
