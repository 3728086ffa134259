/*
 * Pairs each described gesture with the outcome expected of it. A drop 300 below the boy is well
 * outside NEAR, so she goes home.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the mummy is let go beside the basin': [drag('mummy', vec(250, -350)), 'home, no cross'],
  'the mummy is let go 300 below him': [drag('mummy', { on: 'boy', y: -300 }), 'not won, home'],
  'the loose end is pulled to the corner': [drag(vec(190, -300), vec(300, -410)), 'not won'],
} satisfies Deeds;
