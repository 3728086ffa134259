/*
 * Lays out thirty snowmen on a snowy ground; snow falls around the odd one.
 */
import odd from 'noto:snowman';
import same from 'noto:snowman-without-snow';
import { oddCards } from '../../component/odd-one-out';
import { snow } from '../../look';
import words from './words';

export default oddCards({ words, ground: snow({ horizon: 200 }), same, odd, across: 5, down: 6 });
