import { drag, type Move, wait } from '../../engine';

/** One thumb keeps the rattle, the other one brings the spoon. */
const withBothHands: Move = async (hands) => {
  await hands.down('rattle', 0);
  await hands.wait(0.3);
  await hands.down('spoon', 1);
  for (const share of [0.2, 0.4, 0.6, 0.8, 1])
    await hands.move({ x: -230 + 245 * share, y: -340 + 330 * share }, 1);
  await hands.up(1);
  await hands.wait(0.3);
  await hands.up(0);
};

export default {
  solve: [withBothHands],
  tempting: [drag('spoon', 'baby'), wait(0.8), drag('rattle', 'baby'), wait(0.8), drag('broccoli', 'baby')],
};
