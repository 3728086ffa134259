/*
 * Sets up a full-bed puzzle: a bed of 6 by 4 cells and six animals, each with its starting place
 * beside its shape. Every shape covers four cells, so 6 × 4 = 24 is filled exactly and none can be
 * left out. `head` and `tail` are [column, row] from the upper left of `rows` and have to name an
 * X there: [2, 1] in '.X.', 'XXX' is the last X of the lower row.
 */
import { BROWN, CREAM, fullBed, GINGER, GREY, pet } from '../../component/full-bed';
import { picture } from '../../engine';
import { hatPicture } from '../../look';
import words from './words';

export default fullBed({
  words,
  across: 6,
  down: 4,
  owner: [picture('crown', hatPicture('crown'), { y: 46, width: 126 })],
  colours: { wall: '#c9b7e6', floor: '#cbb6a6', rug: '#c9606b', wood: '#f0bf4c', blanket: '#f7c8cf' },
  animals: [
    [pet('cat', { rows: ['XX', 'XX'], colour: GINGER, head: [0, 0], tail: [1, 1] }), 34, -250],
    [pet('dog', { rows: ['.X.', 'XXX'], colour: BROWN, head: [1, 0], tail: [2, 1] }), 249, -490],
    [
      pet('dog', {
        rows: ['XX', 'X.', 'X.'],
        colour: CREAM,

        head: [1, 0],
        tail: [0, 2],
      }),
      -291,
      -430,
    ],
    [pet('cat', { rows: ['XXX', '.X.'], colour: GREY, head: [1, 1], tail: [2, 0] }), 249, -310],
    [pet('cat', { rows: ['XXXX'], colour: GINGER, head: [0, 0], tail: [3, 0] }), -207, -245],
    [
      pet('dog', {
        rows: ['XX', '.X', '.X'],
        colour: BROWN,

        head: [0, 0],
        tail: [1, 2],
      }),
      -118,
      -430,
    ],
  ],
});
