/*
 * Lists taps on the figures, with and without moving the pot first.
 */
import { drag, tap, wait } from '../../engine';

const opened = drag('pot', { on: 'pot', x: 60, y: 120 });
/** The smell needs a moment. */
const unmasked = wait(2.5);

/**
 * Here idle taps the guest 1.1 after the pot, before the full wait is over.
 */
export default {
  anyhow: 'the pot comes off after 26',
  exact: { take: 'the bats round her are not her' },
  solve: [opened, unmasked, tap('vampire')],
  tempting: [tap({ on: 'guest' }), tap({ on: 'actor' }), tap({ on: 'sleeper', y: 100 })],
  idle: [opened, wait(1.1), tap({ on: 'guest' }), unmasked, tap({ on: 'actor' })],
};
