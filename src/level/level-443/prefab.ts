/*
 * Sets up a larger bed, 6 by 4, with six animals of four cells each, so that 24 cells fill 24
 * places.
 */
import { BROWN, CREAM, fullBed, GINGER, GREY, pet } from '../../component/full-bed';
import { picture } from '../../engine';
import { colours, hatPicture } from '../../look';
import words from './words';

/**
 * The order of `animals` matters, because the answer names them by index: `animal2` is the long
 * cream dog, put at column 0, row 0. A change of shape, size or order needs a new answer. In the
 * answer the long dog and `animal3` together fill the top row, columns 0 to 3 and 4 to 5.
 */
export default fullBed({
  words,
  across: 6,
  down: 4,
  owner: [picture('nightcap', hatPicture('beanie', colours.red), { y: 34, width: 130 })],
  colours: { wall: '#cfe0c8', floor: '#b98f6a', rug: '#e9c07a', wood: '#8f5f3c', blanket: '#d8cdf0' },
  animals: [
    [pet('cat', { rows: ['XX', 'XX'], colour: GINGER, head: [0, 0], tail: [1, 1] }), 90, -466],
    [pet('dog', { rows: ['XXX', 'X..'], colour: BROWN, head: [0, 1], tail: [2, 0] }), 110, -288],
    [pet('dog', { rows: ['XXXX'], colour: CREAM, head: [0, 0], tail: [3, 0] }), -205, -245],
    [
      pet('cat', {
        rows: ['XX', 'X.', 'X.'],
        colour: GREY,

        head: [1, 0],
        tail: [0, 2],
      }),
      286,
      -424,
    ],
    [
      pet('cat', {
        rows: ['.X', '.X', 'XX'],
        colour: GINGER,

        head: [1, 0],
        tail: [0, 2],
      }),
      -114,
      -430,
    ],
    [
      pet('dog', {
        rows: ['X.', 'X.', 'XX'],
        colour: BROWN,

        head: [0, 0],
        tail: [1, 2],
      }),
      -290,
      -430,
    ],
  ],
});
