/*
 * Configures a puzzle that joins three drawn outlines into 树.
 */
import deciduousTree from 'noto:deciduous-tree';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * From left to right the parts span x -6 to 126, 120 to 241 and 227 to 366. Each neighbouring pair
 * overlaps slightly, so widening one part affects the next.
 */
export default composed({
  words,
  parts: {
    木: 'M83 111 84 161 126 198 101 227 86 214 90 350 51 351 47 208 31 278 -6 270 28 119 5 122 -1 84 43 77 41 9 80 8 81 72 110 67 116 106Z',
    又: 'M201 207 241 257 211 281 185 249 158 323 121 310 157 214 120 167 149 143 173 172 193 118 127 106 134 69 223 84 237 110Z',
    寸: 'M363 108 339 106 342 333 320 352 244 342 249 304 303 311 301 103 244 97 247 59 301 64 300 13 338 12 339 68 366 70ZM255 254 227 162 264 151 292 243Z',
  },
  clue: deciduousTree,
  ground: '#cfe8c0',
  errorV1: 34,
});
