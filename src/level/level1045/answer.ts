/*
 * Labels all four tents rightly; the tempting try swaps the single and the old couple.
 */
import { put } from '../../component/mark-slot';
import { drag } from '../../engine';

export default {
  solve: [put('single', 'tent1'), put('newlyweds', 'tent2'), put('family', 'tent0'), put('old', 'tent3')],
  tempting: [
    drag('single', 'tent3'),
    drag('newlyweds', 'tent2'),
    drag('family', 'tent0'),
    drag('old', 'tent1'),
  ],
};
