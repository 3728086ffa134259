import { drag, type Hands, tap } from '../../engine';

const unmasked = async (hands: Hands) => {
  await hands.until(() => hands.find('vampire').active);
  await hands.wait(0.3);
};

export default {
  exact: { take: 'the bats round her are not her' },
  solve: [drag('pot', { on: 'pot', x: 60, y: 120 }), unmasked, tap('vampire')],
  // Nothing has shown yet who it is.
  tempting: [tap('guest'), tap('actor'), tap({ on: 'sleeper', y: 100 })],
};
