/*
 * Checks that the pizza on the telephone is a mere picture: tapping it must not win.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the pizza on the telephone is tapped': [tap('phone'), wait(0.6), tap({ on: 'offer' }), 'not won'],
} satisfies Deeds;
