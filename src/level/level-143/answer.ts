import { drag, type Move, tap } from '../../engine';

/** One hand holds the player, the other one pulls. */
const pull: Move = async (hands) => {
  await hands.down('player', 1);
  await drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 })(hands);
  await hands.up(1);
};

export default {
  solve: [drag('player', { on: 'player', x: -40, y: 170 })],
  also: [pull],
  /** None of its buttons stops the music, and the plug sits tight while nobody holds the player. */
  tempting: [tap('player', 3), drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 })],
};
