/*
 * Moves the sun 170 down, past dusk, then expects the win.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the sun is pulled down': [shift('sun', 0, -170), 'won'],
} satisfies Deeds;
