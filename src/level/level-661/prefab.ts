/*
 * Lays out twenty magnifying glasses in a classroom; the odd one tilts right, the others left.
 */
import same from 'noto:magnifying-glass-tilted-left';
import odd from 'noto:magnifying-glass-tilted-right';
import { oddCards } from '../../component/odd-one-out';
import { classroom } from '../../look';
import words from './words';

export default oddCards({ words, ground: classroom({}), same, odd, across: 4, down: 5 });
