/*
 * Configures a puzzle that stacks 田 on 力 to form 男.
 */
import ox from 'noto:ox';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * Both outlines pass through 120 183 and 163 184, so the parts touch along that edge. Move these
 * points in both strings or a gap opens.
 */
export default composed({
  words,
  parts: {
    田: 'M35 84 38 123 53 122 55 163 74 182 120 183 163 184 287 188 306 172 332 36 313 13 67 14 48 34 51 83ZM88 53 165 52 165 77 90 81ZM92 120 165 116 165 146 93 143ZM204 147 204 114 254 111 252 73 204 75 204 52 290 51 272 149Z',
    力: 'M28 218 29 257 78 256 37 327 70 347 123 255 283 250 287 290 254 310 273 343 317 318 327 299 319 229 300 211 146 215 163 184 120 183 101 216ZM163 184 287 188Z',
  },
  clue: ox,
  ground: '#cfe3b4',
});
