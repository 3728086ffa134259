import { WhackAMole } from '../../component/whack-a-mole';
import { type Move, tap, wait } from '../../engine';

/** A finger on each empty hole, and the third one on the mole. */
const trap: Move = async (hands) => {
  const game = hands.find('game').get(WhackAMole);
  const empty = [0, 1, 2].filter((index) => index !== game.holeIndex);
  for (const [finger, index] of empty.entries()) await hands.down({ on: `hole${index}`, y: -40 }, finger + 1);
  await hands.wait(0.4);
  await tap('mole')(hands);
  for (const finger of [1, 2]) await hands.up(finger);
};

/** With one finger: the holes are open again as soon as it has left them. */
const cover: Move = async (hands) => {
  const game = hands.find('game').get(WhackAMole);
  const empty = [0, 1, 2].filter((index) => index !== game.holeIndex);
  for (const index of empty) await tap({ on: `hole${index}`, y: -40 })(hands);
  await hands.wait(0.4);
  await tap('mole')(hands);
};

/** However often one taps it, it is gone. */
const chase: Move = async (hands) => {
  for (let time = 0; time < 4; time++) {
    await hands.wait(0.3);
    await hands.down(hands.find('mole'));
    await hands.up();
  }
};

export default {
  solve: [wait(0.2), trap],
  tempting: [cover, chase],
};
