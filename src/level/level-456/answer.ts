import { drag, stroke } from '../../engine';

export default {
  solve: [drag('mummy', 'boy')],
  // By the loose end, wherever to.
  also: [
    stroke([
      { x: 190, y: -300 },
      { x: 300, y: -410 },
    ]),
  ],
  tempting: [drag('0', 'boy'), drag('1', 'boy')],
};
