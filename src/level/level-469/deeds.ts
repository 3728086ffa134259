/*
 * Gives the right number after moving the box only 60 of the 100 needed, and expects a cross
 * instead of a win.
 */
import { tap, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the box is moved 60 aside, and seven given': [
    shift('box', -60),
    wait(0.6),
    tap('plus', 7),
    tap('confirm'),
    'not won, crossed',
  ],
} satisfies Deeds;
