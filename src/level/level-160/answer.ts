import { drag } from '../../engine';

const eyes = [1, 2, 3, 4, 5, 6];

export default {
  solve: eyes.map((eye) => drag(`eye${eye}`, `socket${eye}`)),
  // Into the nearest face.
  tempting: eyes.map((eye) => drag(`eye${eye}`, `socket${(eye % 6) + 1}`)),
};
