/*
 * Checks how level 85 takes its two emojis: tapping is not enough, and a wrong one already lying
 * in a place spoils the answer.
 */
import { drag, tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * In the last case emoji 1 is brought twice, but emoji 0 is not brought again before the win.
 */
export default {
  'the right pictures are tapped': [tap('emojis/0'), wait(0.4), tap('emojis/1'), 'not won'],
  'the first emoji comes into a place that another one holds': [
    drag('emojis/2', 'slot0'),
    wait(0.5),
    drag('emojis/0', 'slot0'),
    wait(0.3),
    drag('emojis/1', 'slot1'),
    'not won, crossed',
  ],
  'the right one is laid over a wrong one, and the second is brought, twice': [
    drag('emojis/2', 'slot0'),
    wait(0.5),
    drag('emojis/0', { on: 'slot0', x: 12, y: -8 }),
    wait(0.5),
    drag('emojis/1', 'slot1'),
    wait(1.5),
    drag('emojis/1', 'slot1'),
    'won',
  ],
} satisfies Deeds;
