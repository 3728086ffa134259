import { answerOf } from '../../component/picture-puzzle';
import { drag } from '../../engine';
import { outlines } from './skeleton';

export default {
  ...answerOf(outlines),
  // By eye: the feet on the plinth, the head a little too high.
  also: [
    drag('part3', { x: 125, y: -19 }),
    drag('part4', { x: 145, y: -203 }),
    drag('part2', { x: -99, y: 17 }),
    drag('part1', { x: -191, y: 123 }),
    drag('part5', { x: 265, y: 27 }),
  ],
};
