/*
 * Expects that swiping a card up to him neither wins nor brings a cross.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'his own card is swiped up to him': [drag('himself', 'him'), 'not won'],
  'the bus is swiped up to him': [drag('bus', 'him'), 'no cross'],
} satisfies Deeds;
