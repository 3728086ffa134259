/*
 * Configures a puzzle that joins 日 and 月 into 明.
 */
import lightBulb from 'noto:light-bulb';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * The x ranges overlap from 127 to 147, yet the parts stay apart: the foot of 月 is at y 317 there,
 * below the lowest point of 日 at 288.
 */
export default composed({
  words,
  parts: {
    日: 'M26 268 25 169 7 167 11 129 24 130 23 57 43 38 128 37 147 57 134 268 115 286 46 288ZM63 135 91 138 87 176 63 174 64 249 96 248 107 76 62 76Z',
    月: 'M213 139 214 192 289 184 294 222 215 230 216 284 209 300 152 347 127 317 177 276 176 234 155 236 151 198 175 195 172 38 191 17 334 12 353 32 344 301 335 317 281 348 261 315 306 289 314 51 211 55 212 100 299 110 295 149Z',
  },
  clue: lightBulb,
  ground: '#f7dfa6',
  errorV1: 26,
});
