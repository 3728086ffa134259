import { CirScrollView } from '../../component/carousel';
import { type Move, swipe, tap, wait } from '../../engine';

/** Taps beside the middle of a row until what belongs there has come. */
const turnTo =
  (row: string): Move =>
  async (hands) => {
    const { childs, currentIndex, rightIndex } = hands.find(row).get(CirScrollView);
    const steps = (rightIndex - currentIndex + childs.length) % childs.length;
    const isBack = steps > childs.length / 2;
    for (let left = isBack ? childs.length - steps : steps; left > 0; left--) {
      await tap({ on: row, x: isBack ? -250 : 250 })(hands);
      await hands.wait(0.5);
    }
  };

/** A row goes back after a short swipe. */
const turn = (row: string, way: 1 | -1) => [
  swipe({ on: row, x: -60 * way }, { x: 80 * way, y: 0 }, 0.2),
  wait(0.8),
];

export default {
  solve: [turnTo('head'), turnTo('body'), turnTo('foot'), wait(0.1)],
  alsoByASwipe: [
    turnTo('head'),
    tap({ on: 'foot', x: -250 }),
    wait(0.5),
    swipe({ on: 'foot', x: -100 }, { x: 250, y: 0 }),
    wait(0.6),
  ],
  idleShortSwipes: [...turn('head', -1), ...turn('head', -1), ...turn('foot', 1), ...turn('foot', 1)],
  /** A cowboy in a clown's suit. */
  tempting: [tap({ on: 'head', x: 250 }), wait(0.5), tap('body')],
};
