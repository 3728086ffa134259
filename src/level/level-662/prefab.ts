/*
 * Lays out twenty-five locks in a hall, one of them with a pen.
 */
import same from 'noto:locked';
import odd from 'noto:locked-with-pen';
import { oddCards } from '../../component/odd-one-out';
import { hall } from '../../look';
import words from './words';

export default oddCards({ words, ground: hall(), same, odd, across: 5, down: 5 });
