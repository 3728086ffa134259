import { drag, stroke } from '../../engine';

export default {
  solve: [drag('mummy', 'boy')],
  // By the loose end.
  also: [
    stroke([
      { x: 186, y: -310 },
      { x: -250, y: 90 },
    ]),
  ],
  tempting: [drag('0', 'boy'), drag('1', 'boy')],
};
