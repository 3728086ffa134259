/*
 * Configures a puzzle that joins 礻 and 兄 into 祝.
 */
import partyPopper from 'noto:party-popper';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * The x ranges overlap from 135 to 159, but 礻 has its right tip at y 188 while the foot of 兄 lies
 * at 319.
 */
export default composed({
  words,
  parts: {
    礻: 'M50 39 69 5 127 38 108 72ZM-1 211 87 122 8 104 17 66 129 92 139 125 97 167 159 188 147 224 92 206 95 354 56 355 54 211 27 238Z',
    兄: 'M135 319 199 176 180 177 159 160 146 39 165 17 331 18 350 37 350 145 332 163 244 172 170 334ZM195 137 311 126 311 57 187 56ZM271 332 253 311 261 190 300 193 293 295 361 300 358 338Z',
  },
  clue: partyPopper,
  ground: '#f6b8a8',
});
