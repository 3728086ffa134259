/*
 * Configures a puzzle that joins 禾 and 火 into 秋.
 */
import mapleLeaf from 'noto:maple-leaf';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * 火 is three separate strokes in one path string, so they belong to a single part. Its x range
 * starts at 151, inside 禾, which ends at 184.
 */
export default composed({
  words,
  parts: {
    禾: 'M-1 306 45 152 10 149 13 111 66 115 66 61 18 69 12 30 164 7 169 45 105 56 104 118 160 122 158 160 104 156 103 353 65 352 65 218 35 317ZM107 198 140 178 184 250 152 270Z',
    火: 'M151 97 183 76 228 142 277 10 314 23 195 343 158 329 220 165 204 175ZM272 163 332 93 361 119 300 188ZM241 227 273 205 344 313 312 334Z',
  },
  clue: mapleLeaf,
  ground: '#f6cfa0',
});
