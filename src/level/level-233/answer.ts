/*
 * Scripts the moves for the leaking hose: the solution keeps two fingers down together, while the
 * tempting moves touch one leak after the other.
 */
import { hold, type Move, tap, wait } from '../../engine';

/** A finger on each leak. */
const both: Move = async (hands) => {
  // The second argument numbers the finger, and `up` takes the same number.
  await hands.down('leak0', 0);
  await hands.wait(0.3);
  await hands.down('leak1', 1);
  await hands.wait(0.5);
  await hands.up(0);
  await hands.up(1);
};

export default {
  solve: [both],
  tempting: [tap('leak0', 2), hold('leak1', 1), wait(0.3), hold('leak0', 1)],
};
