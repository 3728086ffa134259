/*
 * Checks two plays that end in "stays": eight things laid out four to a blanket, with cheese on
 * both, and a cake let go close to a pizza.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'all is laid out, but not sorted': [
    ...['pizza', 'cake', 'hanbao', 'shutiao', 'baomihua', 'moxigejuan', 'sanmingzhi', 'tiantianquan'].map(
      (thing, index) =>
        drag(thing, { on: `blanket${index % 2}`, x: index < 4 ? -76 : 76, y: index % 4 < 2 ? 76 : -76 }, 0.3),
    ),
    'stays, no cross',
  ],
  'a cake is let go on a pizza': [
    drag('pizza', { on: 'blanket0', x: -30 }),
    drag('cake', { on: 'blanket0', x: 20, y: -30 }),
    'stays',
  ],
} satisfies Deeds;
