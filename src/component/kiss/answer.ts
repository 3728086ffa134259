import { distance, type Hands, hold, type Move, subtract } from '../../engine';

/** Holds his lips to hers, against the drift, until he has arrived. */
const accompany: Move = async (hands: Hands) => {
  const [hers, his, suitor] = ['lips', 'smallLips', 'suitor'].map((name) => hands.find(name));
  let finger = hands.root.toLocal(suitor.worldPosition);
  await hands.down(finger);
  while (hers.opacity === 255) {
    const way = subtract(hers.worldPosition, his.worldPosition);
    const share = Math.min(1, 9 / Math.max(1, distance(way, { x: 0, y: 0 })));
    finger = { x: finger.x + way.x * share, y: finger.y + way.y * share };
    await hands.move(finger);
  }
  await hands.up();
};

/** For every courtship. Whoever only lets him go drifts past. */
export const kissAnswer = { solve: [accompany], tempting: [hold('suitor', 0.3)] };
