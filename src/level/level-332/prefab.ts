/*
 * Configures a puzzle that joins 贝 and 才 into 财.
 */
import moneyBag from 'noto:money-bag';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * The outline of 贝 passes through 51 217 twice, which ties its frame to its left leg in a single
 * contour.
 */
export default composed({
  words,
  parts: {
    贝: 'M136 253 133 77 51 72 51 217 78 130 115 141 52 344 15 333 51 217 13 217 13 52 33 32 154 39 172 58 175 252ZM176 330 80 286 96 251 192 294Z',
    才: 'M256 347 236 314 289 283 275 158 213 277 179 259 255 114 189 123 184 84 265 73 259 17 298 13 304 67 342 62 347 100 308 106 329 291 320 310Z',
  },
  clue: moneyBag,
  ground: '#f7dc9b',
  errorV1: 26,
});
