/*
 * Configures a puzzle that assembles 好 from two drawn outlines.
 */
import thumbsUp from 'noto:thumbs-up';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * Both outlines share one coordinate frame: 女 spans x 13 to 175 and 子 161 to 347, so editing one
 * alone shifts their fit.
 */
export default composed({
  words,
  parts: {
    女: 'M35 322 67 263 22 209 19 188 59 114 13 108 19 69 79 78 110 19 145 38 120 83 175 91 169 129 100 120 60 194 87 227 126 157 160 175 114 258 152 303 122 328 94 295 69 340Z',
    子: 'M161 205 234 193 229 155 234 138 290 84 182 67 188 29 336 51 347 85 269 159 273 186 338 175 345 213 279 225 294 319 274 341 178 334 181 296 252 301 240 231 167 244Z',
  },
  clue: thumbsUp,
  ground: '#f4c9a8',
  guides: true,
});
