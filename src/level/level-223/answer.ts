import { type Move, swipe, tap, wait } from '../../engine';

/** Both want to finish what they have to say. */
const listen: Move = async (hands) => {
  await hands.until(() => hands.find('answer').active);
  await hands.wait(2);
};

export default {
  solve: [listen, swipe('belly', { x: 140, y: 0 })],
  tempting: [tap('belly', 3), wait(4), tap('belly', 3), swipe('belly', { x: -140, y: 0 })],
};
