import { put } from '../../component/suitcase';

export default {
  solve: [put('v1', 0, 0), put('v4', 1, 1), put('v2', 3, 0), put('v3', 4, 0)],
  // The umbrella at the edge: one of the others stays out.
  tempting: [put('v4', 0, 0), put('v1', 1, 0), put('v3', 4, 0), put('v2', 4, 0)],
};
