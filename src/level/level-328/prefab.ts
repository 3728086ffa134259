/*
 * Configures a puzzle that stacks 士 on 口 to form 吉.
 */
import fourLeafClover from 'noto:four-leaf-clover';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * 士 reaches down to y 180 and 口 begins at 195, leaving a gap of 15.
 */
export default composed({
  words,
  parts: {
    士: 'M200 90 197 132 314 124 317 162 48 180 45 141 158 134 161 89 18 87 19 48 164 50 167 9 206 12 203 51 342 53 341 92Z',
    口: 'M63 332 58 223 77 203 282 195 302 214 302 318 284 337 83 351ZM100 311 263 300 263 235 98 241Z',
  },
  clue: fourLeafClover,
  ground: '#c9e6d6',
});
