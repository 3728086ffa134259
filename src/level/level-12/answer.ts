import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('snowball1', 'place11'), drag('snowball11', 'place1'), drag('snowman', 'place3')],
  /** Everybody knows what 1 + 1 is. */
  tempting: [
    tap('two', 2),
    drag('two', 'place3'),
    wait(0.5),
    drag('snowball1', 'place3'),
    drag('snowball11', 'place11'),
    drag('snowman', 'place1'),
  ],
};
