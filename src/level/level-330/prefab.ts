/*
 * Configures a puzzle that joins 日 and 王 into 旺.
 */
import fire from 'noto:fire';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * 日 ends at x 145 and 王 starts at 151, so the drawn parts sit 6 apart without touching.
 */
export default composed({
  words,
  parts: {
    日: 'M6 165 22 163 19 76 35 57 114 43 137 61 145 292 125 312 45 310 26 292 24 202 11 203ZM106 273 99 85 58 92 60 157 83 154 89 193 62 196 65 272Z',
    王: 'M268 63 264 142 316 138 318 177 262 181 256 288 351 279 354 318 154 335 151 297 217 291 223 183 166 187 163 148 225 145 229 63 158 63 158 25 338 25 338 63Z',
  },
  clue: fire,
  ground: '#f3b9a0',
});
