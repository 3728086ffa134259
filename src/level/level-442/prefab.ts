/*
 * Sets up a bed of 5 by 4 places and five animals to lie in it. Each animal covers four cells,
 * which makes 20, exactly the size of the bed, so none may be left out or overlap.
 */
import { BROWN, CREAM, fullBed, GINGER, GREY, pet } from '../../component/full-bed';
import { picture } from '../../engine';
import { colours, hairPicture } from '../../look';
import words from './words';

/**
 * In `rows` an X is a covered cell and a dot an empty one. `head` and `tail` are column and row
 * from the top left and must fall on an X: the first dog has its head at [1, 0] and its tail at
 * [0, 2]. The two numbers after each pet are its own starting place.
 */
export default fullBed({
  words,
  across: 5,
  down: 4,
  owner: [picture('hair', hairPicture('pigtails', colours.brown), { y: -1, width: 122 })],
  colours: { wall: '#f6d3de', floor: '#e0b284', rug: '#a9d8cf', wood: '#f7efe2', blanket: '#bfe0ee' },
  animals: [
    [pet('cat', { rows: ['XX', 'XX'], colour: GINGER, head: [0, 0], tail: [1, 1] }), 165, -445],
    [
      pet('dog', {
        rows: ['.X', '.X', 'XX'],
        colour: BROWN,

        head: [1, 0],
        tail: [0, 2],
      }),
      -22,
      -430,
    ],
    [pet('dog', { rows: ['XXXX'], colour: CREAM, head: [0, 0], tail: [3, 0] }), 200, -250],
    [
      pet('cat', {
        rows: ['X', 'X', 'X', 'X'],
        colour: GREY,

        head: [0, 0],
        tail: [0, 3],
      }),
      -333,
      -395,
    ],
    [
      pet('cat', {
        rows: ['X.', 'X.', 'XX'],
        colour: GINGER,

        head: [0, 0],
        tail: [1, 2],
      }),
      -205,
      -430,
    ],
  ],
});
