/*
 * Lays out twenty-five clocks in a windowless room, with half past ten among ten o'clocks.
 */
import same from 'noto:ten-oclock';
import odd from 'noto:ten-thirty';
import { oddCards } from '../../component/odd-one-out';
import { room } from '../../look';
import words from './words';

export default oddCards({ words, ground: room({ window: 'none' }), same, odd, across: 5, down: 5 });
