/*
 * Configures a puzzle that stacks three drawn outlines into 意.
 */
import thoughtBalloon from 'noto:thought-balloon';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * In the shared frame 立 ends at y 125, 日 runs from 129 to 269 and 心 starts at 267. 心 has two
 * separate strokes, so a second M need not be a hole.
 */
export default composed({
  words,
  parts: {
    立: 'M30 33 149 29 144 12 181 2 188 27 326 21 327 60 267 62 261 87 349 87 349 125 11 125 11 87 84 87 81 70 31 72ZM123 87 222 87 227 64 120 68Z',
    日: 'M35 187 58 186 57 161 75 142 290 129 311 150 304 251 285 269 78 269 58 251 58 225 37 226ZM96 185 253 180 254 218 97 224 97 230 267 230 271 169 96 179Z',
    心: 'M284 282 319 267 349 334 314 349ZM117 353 74 319 41 354 13 328 58 279 85 277 136 319 171 313 163 304 191 278 217 306 278 296 284 335 133 358Z',
  },
  clue: thoughtBalloon,
  ground: '#d9e4c3',
});
