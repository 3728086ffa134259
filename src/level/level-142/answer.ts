import { drag, tap } from '../../engine';

/** Above the keys. */
const TOP = { on: 'handset', x: 20, y: 205 };

export default {
  solve: [drag(TOP, { on: 'handset', x: 145, y: 205 })],
  /** As late as it is. */
  tempting: [...'1145'].map((digit) => tap(`keys/${digit}`)),
};
