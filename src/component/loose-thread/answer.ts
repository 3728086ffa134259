import { hold, type Move } from '../../engine';

/** Pulls whenever nothing warns of a look, until nothing is left. */
const pullInSecret: Move = async (hands) => {
  const [alert, knitted] = ['alert', 'unravelling'].map((name) => hands.find(name));
  while (knitted.active) {
    await hands.until(() => alert.opacity === 0);
    await hands.down('thread-end');
    await hands.until(() => alert.opacity > 0 || !knitted.active);
    await hands.up();
    // The warning blinks: it is over when the look is.
    if (knitted.active) await hands.wait(2.4);
  }
};

export default {
  unshown: 'somebody looks up now and then',
  solve: [pullInSecret],
  tempting: [hold('thread-end', 6)],
};
