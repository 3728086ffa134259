/*
 * Lists deeds for level 452, each with its moves first and the expected outcome, in words, last.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * In the lifted case she is gripped at y 150 and the finger stops at y -160 of the door, so a
 * finger that gets there must not be enough to win.
 */
export default {
  'she is tapped': [tap({ on: 'mummy', y: -60 }), 'no cross'],
  "the ladies' door is tapped": [tap(vec(205, 38)), 'not won'],
  'she is led to the door before the card is read': [
    drag({ on: 'mummy', y: 150 }, 'ladies'),
    'not won, crossed, home',
  ],
  'the card is read, and she is lifted until the finger is at the door': [
    tap('card'),
    wait(1),
    drag({ on: 'mummy', y: 150 }, { on: 'ladies', y: -160 }),
    'not won, crossed, home',
  ],
  'the card is tapped once more': [tap('card'), wait(1), tap('card'), 'no cross'],
} satisfies Deeds;
