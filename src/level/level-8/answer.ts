import { type Move, tap } from '../../engine';
import type { Level_8 } from './level';

/** Sends the beam to the eyes in the dark, and waits until the saucer has its find. */
const fetch =
  (index: number): Move =>
  async (hands) => {
    const rules = hands.root.getComponent('kvorm_qev_level-8') as Level_8;
    await tap(hands.root.toLocal(hands.find(`eyes${index}`).worldPosition))(hands);
    await hands.until(() => rules.stepIndex > index);
  };

export default {
  unshown: 'the beam is on its way',
  undecided: 'the beam is on its way, and follows a further tap',
  solve: [0, 1, 2, 3].map(fetch),
  /** Where nobody is. */
  tempting: [tap({ x: 250, y: -500 }), tap({ x: -250, y: 60 })],
};
