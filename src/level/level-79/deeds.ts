/*
 * After the phone is found, tapping a wrong woman gives no cross, and tapping the right one
 * doesn't win.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the phone is found, and another woman tapped': [tap('phone'), wait(0.8), tap('woman1'), 'no cross'],
  'the phone is found, and she herself tapped': [tap('phone'), wait(0.8), tap('woman2'), 'not won'],
} satisfies Deeds;
