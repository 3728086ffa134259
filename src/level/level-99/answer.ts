/*
 * Scripts the drags by index, pairing face n with place n, since both bear that number as name.
 */
import { drag } from '../../engine';

const match = (index: number, place = index, part = 'slot') =>
  drag(`faces/${index}`, `places/${place}/${part}`);

/**
 * Dropping on the cause picture counts too, as the whole card is the target.
 */
export default {
  solve: [0, 1, 2, 3, 4, 5].map((index) => match(index)),
  also: [0, 1, 2, 3, 4, 5].map((index) => match(index, index, 'cause')),
  tempting: [match(0, 1)],
  idleInterchanged: [match(0, 1), match(1, 0), ...[2, 3, 4, 5].map((index) => match(index))],
};
