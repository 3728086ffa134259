/*
 * Plays the sofa level twice by script: two touches pulling both sides at once, two times over,
 * must win, while emptying only the left side and laying the dog there must not.
 */
import { both, drag, swipe, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'two hands pull at both sides, twice': [
    ...[0, 1].flatMap(() => [
      both([
        ['leftSide', { on: 'leftSide', x: -180 }],
        ['rightSide', { on: 'rightSide', x: 180 }],
      ]),
      wait(0.4),
    ]),
    'won',
  ],
  'the dog is laid on the half that is free': [
    ...[0, 1].flatMap(() => [swipe('leftSide', vec(-180)), wait(0.4)]),
    drag('dog', { on: 'seat', x: -210 }),
    'not won',
  ],
} satisfies Deeds;
