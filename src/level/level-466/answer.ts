import { drag, type Hands, tap, wait } from '../../engine';

const opened = drag('pot', { on: 'pot', x: 60, y: 120 });
const unmasked = async (hands: Hands) => {
  await hands.until(() => hands.find('vampire').active);
  await hands.wait(0.3);
};

export default {
  anyhow: 'the pot comes off after 26',
  exact: { take: 'the bats round her are not her' },
  solve: [opened, unmasked, tap('vampire')],
  tempting: [tap({ on: 'guest' }), tap({ on: 'actor' }), tap({ on: 'sleeper', y: 100 })],
  idle: [opened, wait(1.1), tap({ on: 'guest' }), unmasked, tap({ on: 'actor' })],
};
