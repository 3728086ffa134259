/*
 * Lists odd moves in level 706, each with the outcome expected after them.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Bringing the torch to the battery counts too, since judge() only asks whether the two overlap.
 * On the head, the battery starts at 100 - 60 = 40, past the compartment's end at 25.
 */
export default {
  'the torch is tapped where it was let go': [drag('torch', 'battery'), wait(0.8), tap('torch'), 'stays'],
  'the torch is held to what stands in the dark': [
    drag('battery', 'torch'),
    wait(0.4),
    drag('torch', vec(160, -120)),
    'not won, crossed, home',
  ],
  'the battery is let go on the head of the torch': [
    drag('battery', { on: 'torch', x: 100 }),
    'crossed, home',
  ],
} satisfies Deeds;
