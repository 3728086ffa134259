/*
 * Configures a puzzle that stacks 小 on 大 to form 尖.
 */
import pencil from 'noto:pencil';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * 小 is three separate strokes ending at y 156, and 大 starts at 163.
 */
export default composed({
  words,
  parts: {
    小: 'M159 155 164 8 202 9 198 156ZM225 73 242 38 342 88 325 122ZM18 92 120 39 137 73 36 126Z',
    大: 'M24 216 138 210 184 163 211 190 195 207 337 199 339 238 155 248 52 352 24 326 98 251 26 255ZM208 284 228 251 331 312 311 345Z',
  },
  clue: pencil,
  ground: '#dcd5f0',
});
