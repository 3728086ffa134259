/*
 * Both drops end below the lamp's place at y 125, so it goes home: the second is at 300 - 190 =
 * 110.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the lamp is let go on the table': [drag('lamp', vec(0, -330)), 'home, no cross'],
  'the lamp is let go well below its hook': [drag('lamp', { on: 'hook', y: -190 }, 0.8), 'not won, home'],
} satisfies Deeds;
