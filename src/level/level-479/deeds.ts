/*
 * Tries the sticker's limit of 100 from both sides, about 45 and about 191 away, the second time
 * on a turning wheel.
 */
import { tap, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

/**
 * The waits cover the longest case: 6 seconds of spin and 1.5 until the win make 7.5, and 2.6 + 5
 * is 7.6.
 */
export default {
  'the sticker is moved 45 aside, and the wheel spun': [
    shift('sticker', 15, -42),
    wait(0.5),
    tap('spin'),
    wait(8),
    'not won, crossed',
  ],
  'the sticker is pulled off while the wheel turns': [
    tap('spin'),
    wait(2.6),
    shift('sticker', 20, -190),
    wait(5),
    'won',
  ],
} satisfies Deeds;
