/*
 * Describes a matching sheet in which each thing on the left becomes its partner on the right.
 * `turnInto` makes that visible by shrinking a picture, swapping it at its smallest and letting it
 * spring back.
 */
import bug from 'noto:bug';
import butterfly from 'noto:butterfly';
import earOfCorn from 'noto:ear-of-corn';
import egg from 'noto:egg';
import frenchFries from 'noto:french-fries';
import hatchingChick from 'noto:hatching-chick';
import popcorn from 'noto:popcorn';
import potato from 'noto:potato';
import { pairSheet } from '../../component/line-matching';
import type { PartMotion, Picture } from '../../engine';
import { meadow } from '../../look';
import words from './words';

/** One turns into the other. */
const turnInto = (frame: Picture): PartMotion => ({
  scale: { 0.2: 1, 0.4: [0.2, 'quadIn'], 0.7: [1.15, 'backOut'] },
  frame: { 0.4: frame },
});

/**
 * The keys in `joy` follow the rows: s0 is the bug of the first pair, so it turns into the
 * butterfly.
 */
export default pairSheet({
  words,
  ground: meadow({ horizon: 120, sky: '#fde4d0', trees: 'none' }),
  isFirst: true,
  pairs: [
    [bug, butterfly],
    [egg, hatchingChick],
    [potato, frenchFries],
    [earOfCorn, popcorn],
  ],
  joy: {
    s0: turnInto(butterfly),
    s1: turnInto(hatchingChick),
    s2: turnInto(frenchFries),
    s3: turnInto(popcorn),
  },
});
