/*
 * Builds the moves for a level whose answer is drawn at random, by reading that answer from the
 * running rules.
 */
import { type Hands, type Move, tap } from '../../engine';
import { Level_572 } from './level';

/** Looks, and types what was there, or one more. */
const count =
  (more: number): Move =>
  async (hands: Hands) => {
    const rules = hands.root.get(Level_572);
    // The keys are hidden until the time is up, and that is when only4 turns true.
    await hands.until(() => rules.only4);
    // The answer is a string: without Number, '5' + 1 would be '51'. Answers run from 5 to 7, so
    // even one more is a single key.
    await tap(`keys/${Number(rules.answer) + more}`)(hands);
    await tap('ok')(hands);
  };

export default {
  unshown: 'one has to look first',
  solve: [count(0)],
  tempting: [count(1)],
};
