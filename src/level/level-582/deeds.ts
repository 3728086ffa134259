/*
 * Tries pulls on both sides of the 100 from which the last man moves up by himself, and taps that
 * must not count.
 */
import { tap, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

/**
 * The waits of 0.4 s outlast his last step of 0.1 s. Once there, he isn't among those whose tap is
 * wrong, so tapping him brings no cross.
 */
export default {
  "the snail's edge is tapped": [tap({ on: 'snail', x: -40, y: 10 }), 'not won'],
  'the last one moves up by 25, and the snail is tapped': [
    shift('last', 25),
    wait(0.4),
    tap({ on: 'snail' }),
    'not won',
  ],
  'the last one moves up by 130, and the snail is tapped': [
    shift('last', 130),
    wait(0.4),
    tap('snail'),
    'won',
  ],
  'the last man is tapped once he has moved up': [shift('last', 170), wait(0.4), tap('last'), 'no cross'],
} satisfies Deeds;
