/*
 * Configures a puzzle that stacks 山 on 夕 to form 岁.
 */
import birthdayCake from 'noto:birthday-cake';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * Both outlines contain the point 109 108, where the parts touch; change it in both strings
 * together.
 */
export default composed({
  words,
  parts: {
    山: 'M21 95 42 115 109 108 298 88 300 111 339 108 332 7 293 9 296 49 192 60 193 2 154 2 153 64 60 74 60 17 21 17Z',
    夕: 'M26 324 44 358 177 288 205 312 230 283 214 269 320 214 316 178 133 141 142 129 113 107 109 108 39 201 70 224 109 173 254 205 183 242 139 205 114 234 146 261Z',
  },
  clue: birthdayCake,
  ground: '#f7cfd6',
});
