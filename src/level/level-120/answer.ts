import { put } from '../../component/suitcase';

export default {
  solve: [
    put('v1', 0, 0),
    put('v2', 3, 0),
    put('v3', 4, 0),
    put('v4', 1, 1),
    put('v5', 2, 3),
    put('v6', 0, 2),
  ],
  // The parasol across the top: the flamingo has to stay at home.
  tempting: [put('v5', 0, 0), put('v3', 4, 0), put('v1', 0, 1), put('v4', 1, 2), put('v2', 4, 1)],
};
