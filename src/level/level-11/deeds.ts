/*
 * A light dropped 45 across and 40 up from its target must give 'stays'.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the light is let go 45 beside its place': [drag('light0', { on: 'smile', x: 45, y: 40 }), 'stays'],
} satisfies Deeds;
