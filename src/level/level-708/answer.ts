import { tap } from '../../engine';

const looks = [1, 4, 4, 4, 0, 3, 2, 0, 1];
const paint = (places: readonly number[]) =>
  places.flatMap((times, index) => (times > 0 ? [tap(`cell${index}`, times)] : []));

export default {
  afresh: 'each tap shows the next of five looks',
  solve: [...paint(looks), tap('confirm')],
  // As the blocks look from the front.
  tempting: [...paint([3, 0, 0, 4, 3, 0, 2, 4, 1]), tap('confirm')],
};
