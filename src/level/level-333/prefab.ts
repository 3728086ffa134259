/*
 * Configures a puzzle that joins 禾 and 口 into 和.
 */
import dove from 'noto:dove';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * 禾 ends at x 207 and 口 starts at 209, so only 2 units separate them in the finished character.
 */
export default composed({
  words,
  parts: {
    禾: 'M28 58 199 17 207 55 138 72 140 120 195 115 198 154 141 159 143 186 203 209 189 245 144 229 149 342 110 343 105 220 37 309 7 285 100 162 30 168 26 129 101 123 99 81 37 96Z',
    口: 'M209 283 209 91 230 72 336 83 353 102 353 272 336 292 230 302ZM248 261 314 254 314 120 248 113Z',
  },
  clue: dove,
  ground: '#cbe0ee',
});
