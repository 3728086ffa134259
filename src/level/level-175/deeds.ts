/*
 * A 3 typed while 95 is still marked as wrong must not complete 953.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the last digit comes while the first two are marked as wrong': [
    tap('keys/9'),
    tap('keys/5'),
    tap('confirm'),
    tap('keys/3'),
    wait(1),
    tap('confirm'),
    'not won, crossed',
  ],
} satisfies Deeds;
