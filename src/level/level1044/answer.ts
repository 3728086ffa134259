/*
 * Gives all four faces to their owners; the tempting try swaps the crying and the angry one.
 */
import { put } from '../../component/mark-slot';
import { drag } from '../../engine';

export default {
  solve: [
    put('glad', 'winner'),
    put('crying', 'child'),
    put('screaming', 'visited'),
    put('angry', 'waiting'),
  ],
  tempting: [
    drag('glad', 'winner'),
    drag('angry', 'child'),
    drag('screaming', 'visited'),
    drag('crying', 'waiting'),
  ],
};
