/*
 * Lays out twelve cards in a kitchen, with a peach among the tangerines.
 */
import odd from 'noto:peach';
import same from 'noto:tangerine';
import { oddCards } from '../../component/odd-one-out';
import { kitchen } from '../../look';
import words from './words';

export default oddCards({ words, ground: kitchen(), same, odd, across: 3, down: 4 });
