import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'he is carried to her lips at once': [drag('suitor', 'lips'), 'not won'],
} satisfies Deeds;
