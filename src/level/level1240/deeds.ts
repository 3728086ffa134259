/*
 * Checks that neither the chalk, even on the sentence, nor the teacher wins.
 */
import { drag, tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the chalk is carried to the sentence': [drag('chalk', 'sentence'), 'not won, crossed, home'],
  "the teacher's face is tapped": [tap({ on: 'teacher', y: 90 }), 'not won, crossed'],
} satisfies Deeds;
