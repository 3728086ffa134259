import { put } from '../../component/suitcase';

export default {
  solve: [
    put('v6', 0, 3),
    put('v1', 0, 0),
    put('v3', 1, 1),
    put('v2', 3, 0),
    put('v4', 4, 0),
    put('v5', 4, 1),
  ],
  // The boot in the corner leaves no room for the trousers.
  tempting: [put('v6', 0, 3), put('v2', 0, 0), put('v1', 2, 0), put('v3', 3, 1), put('v5', 4, 1)],
};
