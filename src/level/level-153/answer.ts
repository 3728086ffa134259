import { Cockroach2 } from '../../component/cockroach';
import { type Move, tap } from '../../engine';

/** Swats whichever still runs, until none does. */
const swatAll: Move = async (hands) => {
  const running = () =>
    hands.find('cockroaches').children.find((node) => node.getComponent(Cockroach2)?.isStartMove);
  await hands.until(() => running() !== undefined);
  for (let next = running(); next; next = running()) {
    await tap(hands.root.toLocal(next.worldPosition))(hands);
    // Only the level tells whether it was hit.
    await hands.until(() => true);
  }
};

export default {
  unshown: 'the cockroaches run',
  solve: [swatAll],
  /** The cheese is no bait. */
  tempting: [tap({ x: 205, y: -160 }, 8)],
};
