/*
 * Drags each character to its own place; the tempting run leaves out the first one.
 */
import { drag } from '../../engine';

const places = [0, 1, 2, 3, 4, 5, 6, 7];

export default {
  solve: places.map((index) => drag({ on: `character${index}` }, `place${index}`)),
  tempting: places.slice(1).map((index) => drag({ on: `character${index}` }, `place${index}`)),
};
