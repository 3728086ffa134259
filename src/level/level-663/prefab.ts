/*
 * Lays out twenty-five hourglasses on a beach; the odd one is still running.
 */
import same from 'noto:hourglass-done';
import odd from 'noto:hourglass-not-done';
import { oddCards } from '../../component/odd-one-out';
import { beach } from '../../look';
import words from './words';

export default oddCards({ words, ground: beach(), same, odd, across: 5, down: 5 });
