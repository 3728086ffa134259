import type { Move } from '../../engine';
import { GiraffeNeck, Neck } from './giraffe';

/** The finger goes at most so far in a step. */
const STRIDE = 60;

/** Stands under whatever comes next, until all are caught; or goes home after a while. */
const follow =
  (most = Number.POSITIVE_INFINITY): Move =>
  async (hands) => {
    const game = hands.root.get(GiraffeNeck);
    if (game.isFail) return;
    let finger = 0;
    await hands.down({ x: finger, y: -100 });
    while (!game.isWin && !game.isFail && game.M < most) {
      const mouth = game.head.worldPosition;
      const next = game.dropNeckRoot
        .getComponentsInChildren(Neck)
        .map(({ node }) => node.worldPosition)
        .filter(({ y }) => y > mouth.y)
        .sort((a, b) => a.y - b.y)[0];
      const way = next ? next.x - mouth.x : 0;
      finger += Math.max(-STRIDE, Math.min(STRIDE, way));
      await hands.move({ x: finger, y: -100 });
    }
    await hands.up();
  };

export const giraffeAnswer = {
  unshown: 'what falls has to be caught',
  solve: [follow()],
  tempting: [follow(5)],
};
