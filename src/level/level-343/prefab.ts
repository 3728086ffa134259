/*
 * Configures a puzzle that puts 豕 under the roof 宀 to form 家.
 */
import pigFace from 'noto:pig-face';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * The top of 豕 at y 87 lies just below the crossbar's underside, about 82 there, and between the
 * roof's sides, so raising it makes the parts collide.
 */
export default composed({
  words,
  parts: {
    宀: 'M300 127 306 85 66 81 58 128 19 121 31 58 50 42 176 44 165 21 199 4 219 45 328 47 347 69 338 132Z',
    豕: 'M9 251 177 188 157 173 50 212 37 175 164 130 107 125 111 87 256 99 261 136 200 158 217 171 224 184 236 321 220 342 142 356 134 319 196 307 189 225 22 287ZM234 218 238 189 302 145 324 177 277 210 351 305 320 329ZM43 302 169 248 183 284 58 337Z',
  },
  clue: pigFace,
  ground: '#f8d3cf',
  errorV1: 36,
});
