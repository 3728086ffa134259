/*
 * Lays out a sheet of sixteen bubbles, four by four, as the temptation for handsOff.
 */
import { bubblePictures } from '../../component/bubble-wrap';
import { handsOff } from '../../component/sky-ladder';
import { node, picture } from '../../engine';
import words from './words';

/**
 * Subtracting 1.5 centres the grid: index 5 is column 1, row 1, so it lands at -65, -65. A width
 * of 124 leaves 6 between neighbours.
 */
export default handsOff({
  words,
  sky: '#c9e8f0',
  isStop: true,
  temptation: [
    node(
      'wrap',
      {},
      Array.from({ length: 16 }, (_, index) =>
        picture(`bubble${index}`, bubblePictures()[1], {
          x: ((index % 4) - 1.5) * 130,
          y: (Math.floor(index / 4) - 1.5) * 130,
          width: 124,
        }),
      ),
    ),
  ],
});
