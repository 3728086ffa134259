import { put } from '../../component/suitcase';

export default {
  solve: [
    put('v1', 2, 0),
    put('v2', 0, 0),
    put('v3', 1, 2),
    put('v4', 5, 1),
    put('v5', 1, 0),
    put('v6', 3, 3),
  ],
  // The umbrella on the right.
  also: [
    put('v1', 1, 0),
    put('v2', 5, 0),
    put('v3', 0, 2),
    put('v4', 4, 1),
    put('v5', 0, 0),
    put('v6', 2, 3),
  ],
  // The torch at the top: the shirt goes below, and the umbrella stays out.
  tempting: [put('v6', 0, 0), put('v1', 0, 1), put('v3', 4, 0), put('v4', 3, 2), put('v5', 4, 2)],
};
