import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the flock is pushed on by 8 degrees, again and again': [
    ...Array.from({ length: 105 }, () => [drag(vec(117, -47), vec(88, -33), 0.1), wait(0.3)]).flat(),
    'not won',
  ],
} satisfies Deeds;
