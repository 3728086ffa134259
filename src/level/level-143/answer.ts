import { drag, type Move, swipe, tap } from '../../engine';

/** From the player on along its cable, which comes out. */
const unplug: Move = async (hands) => {
  await swipe('player', { x: -25, y: 240 }, 0.4)(hands);
  await hands.changes(hands.find('line1'), { opacity: 0 });
  await hands.changes(hands.find('line2'), { opacity: 255 });
};

/** One hand holds the player, the other one pulls. */
const pull: Move = async (hands) => {
  await hands.down('player', 1);
  await drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 })(hands);
  await hands.up(1);
};

export default {
  solve: [unplug],
  also: [pull],
  /** None of its buttons stops the music, and the plug sits tight while nobody holds the player. */
  tempting: [tap('player', 3), drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 })],
};
