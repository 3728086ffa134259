import bug from 'noto:bug';
import butterfly from 'noto:butterfly';
import earOfCorn from 'noto:ear-of-corn';
import egg from 'noto:egg';
import frenchFries from 'noto:french-fries';
import hatchingChick from 'noto:hatching-chick';
import popcorn from 'noto:popcorn';
import potato from 'noto:potato';
import { pairSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: meadow({ horizon: 120, sky: '#fde4d0' }),
  pairs: [
    [bug, butterfly],
    [egg, hatchingChick],
    [potato, frenchFries],
    [earOfCorn, popcorn],
  ],
});
