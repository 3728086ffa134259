import catFace from 'noto:cat-face';
import dogFace from 'noto:dog-face';
import { BROWN, CREAM, fullBed, GINGER, GREY, sleeper } from '../../component/full-bed';
import words from './words';

export default fullBed({
  words,
  across: 6,
  down: 4,
  blanket: '#f4cdd6',
  animals: [
    [
      sleeper('animal0', { rows: ['XX', 'XX'], colour: GINGER, face: catFace, head: [0, 0], tail: [1, 1] }),
      34,
      -250,
    ],
    [
      sleeper('animal1', { rows: ['.X.', 'XXX'], colour: BROWN, face: dogFace, head: [1, 0], tail: [2, 1] }),
      249,
      -490,
    ],
    [
      sleeper('animal2', {
        rows: ['XX', 'X.', 'X.'],
        colour: CREAM,
        face: dogFace,
        head: [1, 0],
        tail: [0, 2],
      }),
      -291,
      -430,
    ],
    [
      sleeper('animal3', { rows: ['XXX', '.X.'], colour: GREY, face: catFace, head: [1, 1], tail: [2, 0] }),
      249,
      -310,
    ],
    [
      sleeper('animal4', { rows: ['XXXX'], colour: GINGER, face: catFace, head: [0, 0], tail: [3, 0] }),
      -207,
      -245,
    ],
    [
      sleeper('animal5', {
        rows: ['XX', '.X', '.X'],
        colour: BROWN,
        face: dogFace,
        head: [0, 0],
        tail: [1, 2],
      }),
      -118,
      -430,
    ],
  ],
});
