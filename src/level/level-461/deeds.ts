/*
 * Pairs moves with the outcome expected of them, each under a telling sentence.
 */
import { drag, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the trunk is led to the boy': [drag({ on: 'trunk' }, 'boy'), 'not won'],
  'the ground is tapped': [tap(vec(-340, -560)), 'crossed'],
} satisfies Deeds;
