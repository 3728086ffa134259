import catFace from 'noto:cat-face';
import dogFace from 'noto:dog-face';
import { BROWN, CREAM, fullBed, GINGER, GREY, sleeper } from '../../component/full-bed';
import words from './words';

export default fullBed({
  words,
  across: 6,
  down: 4,
  blanket: '#d8cdf0',
  animals: [
    [
      sleeper('animal0', { rows: ['XX', 'XX'], colour: GINGER, face: catFace, head: [0, 0], tail: [1, 1] }),
      240,
      -494,
    ],
    [
      sleeper('animal1', { rows: ['XXX', 'X..'], colour: BROWN, face: dogFace, head: [0, 1], tail: [2, 0] }),
      240,
      -312,
    ],
    [
      sleeper('animal2', { rows: ['XXXX'], colour: CREAM, face: dogFace, head: [0, 0], tail: [3, 0] }),
      -205,
      -245,
    ],
    [
      sleeper('animal3', {
        rows: ['XX', 'X.', 'X.'],
        colour: GREY,
        face: catFace,
        head: [1, 0],
        tail: [0, 2],
      }),
      62,
      -430,
    ],
    [
      sleeper('animal4', {
        rows: ['.X', '.X', 'XX'],
        colour: GINGER,
        face: catFace,
        head: [1, 0],
        tail: [0, 2],
      }),
      -114,
      -430,
    ],
    [
      sleeper('animal5', {
        rows: ['X.', 'X.', 'XX'],
        colour: BROWN,
        face: dogFace,
        head: [0, 0],
        tail: [1, 2],
      }),
      -290,
      -430,
    ],
  ],
});
