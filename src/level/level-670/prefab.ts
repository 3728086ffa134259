/*
 * Builds a board 6 across and 7 down, with the incoming envelope as odd one.
 */
import same from 'noto:envelope';
import odd from 'noto:incoming-envelope';
import { oddCards } from '../../component/odd-one-out';
import { street } from '../../look';
import words from './words';

export default oddCards({ words, ground: street({ road: false }), same, odd, across: 6, down: 7 });
