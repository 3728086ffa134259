/*
 * Lays out thirty camels in a desert, five across; the odd one has two humps.
 */
import same from 'noto:camel';
import odd from 'noto:two-hump-camel';
import { oddCards } from '../../component/odd-one-out';
import { desert } from '../../look';
import words from './words';

export default oddCards({ words, ground: desert(), same, odd, across: 5, down: 6 });
