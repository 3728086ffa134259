import catFace from 'noto:cat-face';
import dogFace from 'noto:dog-face';
import { BROWN, CREAM, fullBed, GINGER, GREY, sleeper } from '../../component/full-bed';
import words from './words';

export default fullBed({
  words,
  across: 5,
  down: 4,
  blanket: '#bfe0ee',
  animals: [
    [
      sleeper('animal0', { rows: ['XX', 'XX'], colour: GINGER, face: catFace, head: [0, 0], tail: [1, 1] }),
      165,
      -445,
    ],
    [
      sleeper('animal1', {
        rows: ['.X', '.X', 'XX'],
        colour: BROWN,
        face: dogFace,
        head: [1, 0],
        tail: [0, 2],
      }),
      -22,
      -430,
    ],
    [
      sleeper('animal2', { rows: ['XXXX'], colour: CREAM, face: dogFace, head: [0, 0], tail: [3, 0] }),
      200,
      -250,
    ],
    [
      sleeper('animal3', {
        rows: ['X', 'X', 'X', 'X'],
        colour: GREY,
        face: catFace,
        head: [0, 0],
        tail: [0, 3],
      }),
      -333,
      -395,
    ],
    [
      sleeper('animal4', {
        rows: ['X.', 'X.', 'XX'],
        colour: GINGER,
        face: catFace,
        head: [0, 0],
        tail: [1, 2],
      }),
      -205,
      -430,
    ],
  ],
});
