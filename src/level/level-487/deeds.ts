/*
 * Makes sure that taps alone, which move no sheet by 30, tear nothing off.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the calendar is tapped': [tap('29'), wait(0.4), tap({ on: '30' }), 'not won'],
} satisfies Deeds;
