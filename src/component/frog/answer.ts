import { type Hands, type Move, middleOf, type Node, tap } from '../../engine';

const PLACE = { x: 0, y: -560 };

/** How far the resting tongue points past a fly, in degrees. */
function miss(tongue: Node, fly: Node): number {
  const { x, y } = tongue.parent!.toLocal(middleOf(fly));
  return Math.abs((Math.atan2(tongue.x - x, y - tongue.y) * 180) / Math.PI - tongue.angle);
}

/** Shoots whenever the tongue points at a fly. */
export const catchAll: Move = async (hands: Hands) => {
  const [tongue, swarm] = [hands.find('tongue'), hands.find('flies')];
  while (swarm.children.length > 0) {
    await hands.until(() => tongue.height === 60 && swarm.children.some((fly) => miss(tongue, fly) < 1.5));
    await tap(PLACE)(hands);
  }
};
