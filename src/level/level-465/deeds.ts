/*
 * Tests both sides of the limit of 100: a pull of 60 fails, 110 wins.
 */
import { tap, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the battery is moved 60 up': [tap('button'), wait(0.6), shift('battery', 0, 60), 'not won, stays'],
  'the battery is pulled 110 up': [tap('button'), wait(0.6), shift('battery', 0, 110), 'won'],
} satisfies Deeds;
