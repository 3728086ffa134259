import { drag } from '../../engine';

const eyes = [1, 2, 3, 4, 5, 6];

export default {
  solve: eyes.map((eye) => drag(`eye${eye}`, `socket${eye}`)),
  // Into the nearest face.
  idle: eyes.map((eye) => drag(`eye${eye}`, `socket${(eye % 6) + 1}`)),
  /** Two of one colour, the wrong way round. */
  tempting: [1, 5, 3, 4, 2, 6].map((socket, index) => drag(`eye${index + 1}`, `socket${socket}`)),
};
