/*
 * Lays out sixteen moons in space. The odd one wanes, so its shadow lies on the other side.
 */
import odd from 'noto:waning-gibbous-moon';
import same from 'noto:waxing-gibbous-moon';
import { oddCards } from '../../component/odd-one-out';
import { space } from '../../look';
import words from './words';

export default oddCards({ words, ground: space(), same, odd, across: 4, down: 4 });
