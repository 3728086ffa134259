/*
 * Scripts the drags that solve level 127, and a tempting wrong one.
 */
import { drag, wait } from '../../engine';

/**
 * The pause outlasts the 0.4 and 0.2 seconds set in `times` of `Level_127`.
 */
const marry = (one: string, other: string) => [drag(one, other), wait(0.9)];

export default {
  solve: [
    ...marry('king', 'queen'),
    ...marry('pirate', 'buccaneer'),
    ...marry('wizard', 'witch'),
    ...marry('grandpa', 'granny'),
  ],
  alsoByTheHat: [
    drag('king', { on: 'queen', y: 130 }),
    wait(0.9),
    ...marry('pirate', 'buccaneer'),
    ...marry('wizard', 'witch'),
    ...marry('grandpa', 'granny'),
  ],
  /** He would like to be a king. */
  tempting: marry('pirate', 'queen'),
};
