/*
 * Configures a puzzle that puts 女 under the roof 宀 to form 安.
 */
import houseWithGarden from 'noto:house-with-garden';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * 女 begins at y 94 although the roof's sides reach 129: it tucks in below the crossbar, whose
 * underside is near 79.
 */
export default composed({
  words,
  parts: {
    宀: 'M295 119 306 76 60 79 64 113 26 118 18 63 37 41 160 39 151 19 187 3 202 39 331 37 349 61 332 129Z',
    女: 'M23 158 76 155 97 94 134 106 118 153 328 142 330 181 104 193 92 227 164 254 297 196 312 231 215 274 338 320 324 356 165 296 26 357 11 322 114 277 61 256 50 233 62 195 24 197Z',
  },
  clue: houseWithGarden,
  ground: '#cfe6df',
});
