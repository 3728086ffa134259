/*
 * Fills the three places with card 0, whatever number of them is filled already. First it makes
 * sure that no wrong card has been given; an empty place counts as -1 and passes.
 */
import { type Hands, provided, tap, wait } from '../../engine';
import { Level_478 } from './level';

/**
 * A card flies for 0.3 seconds, and the rules ignore a choice made meanwhile, hence the wait.
 */
const choose = (card: string) => [tap(card), wait(0.3)];

/** What is given stays: the rest is the same card. */
const givenRight = provided(
  (level) => level.get(Level_478).answer.every((card) => card <= 0),
  'A wrong card stays.',
);
/**
 * With one card given, index is 1: the step for 1 does nothing, those for 2 and 3 give a card
 * each.
 */
const giveUpTo = (count: number) => async (hands: Hands) => {
  if (hands.root.get(Level_478).index >= count) return;
  for (const move of choose('0')) await move(hands);
};

export default {
  solve: [givenRight, ...[1, 2, 3].map(giveUpTo)],
  tempting: ['0', '3', '2'].flatMap(choose),
};
