/*
 * Describes two drops of the disc that must fail: away from the tray, and at a shut tray.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the disc is let go on the wall': [drag('disc', vec(-80, -200)), 'home, no cross'],
  'the disc is held to the player while the tray is shut': [drag('disc', 'player'), 'not won, home'],
} satisfies Deeds;
