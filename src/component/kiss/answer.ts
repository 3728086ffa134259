import { distance, drag, type Hands, hold, type Move, subtract } from '../../engine';

/** More than his way takes, in steps of play: on the hint's still picture he never arrives. */
const MOST_STEPS = 400;

/** Holds his lips to hers, against the drift, until he has arrived. */
const accompany: Move = async (hands: Hands) => {
  const [hers, his, suitor] = ['lips', 'smallLips', 'suitor'].map((name) => hands.find(name));
  let finger = hands.root.toLocal(suitor.worldPosition);
  await hands.down(finger);
  for (let step = 0; step < MOST_STEPS && hers.opacity === 255; step++) {
    const way = subtract(hers.worldPosition, his.worldPosition);
    const share = Math.min(1, 9 / Math.max(1, distance(way, { x: 0, y: 0 })));
    finger = { x: finger.x + way.x * share, y: finger.y + way.y * share };
    await hands.move(finger);
  }
  await hands.up();
};

/** For every courtship. Whoever lets him go, even on her lips, sees him drift past. */
export const kissAnswer = {
  solve: [accompany],
  tempting: [hold('suitor', 0.3)],
  wrongToLetGo: [drag('suitor', 'lips')],
};
