import { put } from '../../component/suitcase';

export default {
  solve: [
    put('v1', 0, 0),
    put('v2', 0, 1),
    put('v3', 4, 0),
    put('v4', 2, 3),
    put('v5', 3, 1),
    put('v6', 5, 2),
  ],
  // The bear first, into the corner: then the shirt finds no room.
  tempting: [
    put('v3', 0, 0),
    put('v1', 2, 0),
    put('v4', 0, 3),
    put('v2', 0, 1),
    put('v5', 4, 1),
    put('v6', 5, 1),
  ],
};
