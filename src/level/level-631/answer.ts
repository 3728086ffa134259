/*
 * Presses both pads with two fingers to win, and tries single touches that don't.
 */
import { type Move, tap } from '../../engine';

const bothAtOnce: Move = async (hands) => {
  await hands.down('left-pad', 0);
  await hands.wait(0.3);
  // Finger 0 is still down here; lifted earlier, it would put out its pad.
  await hands.down('right-pad', 1);
  await hands.wait(0.5);
  await hands.up(0);
  await hands.up(1);
};

export default {
  solve: [bothAtOnce],
  tempting: [tap('left-pad'), tap('right-pad'), tap('left-pad', 3), tap({ on: 'blades' })],
};
