/*
 * Lists ways to treat the player and its cable, with the result expected of each: only holding one
 * while pulling the other wins.
 */
import { drag, tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the player is tapped': [tap({ on: 'player' }), 'not won'],
  'only the headphones are pulled': [
    drag({ on: 'headphones', y: 78 }, { on: 'headphones', y: 200 }),
    'not won',
  ],
  'the cable is pulled alone': [
    drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 }),
    'not won',
  ],
  'the player is held, and the cable pulled': [
    async (hands) => {
      // This finger has to stay down until the drag is over, since lifting it ends the hold and
      // the plug sits tight again.
      await hands.down('player', 1);
      await drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 })(hands);
      await hands.up(1);
    },
    'won',
  ],
} satisfies Deeds;
