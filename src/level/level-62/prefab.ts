/*
 * Builds a sheet of three sums whose numbers count the legs of each pair of animals.
 */
import cat from 'noto:cat';
import cow from 'noto:cow';
import octopus from 'noto:octopus';
import rooster from 'noto:rooster';
import spider from 'noto:spider';
import { sumSheet } from '../../component/sums';
import { meadow } from '../../look';
import words from './words';

/**
 * Cat 4 and rooster 2 make 6, octopus 8 and rooster 2 make 10, so spider 8 and cow 4 make 12.
 */
export default sumSheet({
  words,
  ground: meadow({ horizon: 120, sky: '#ffe1c4', sun: 'none' }),
  sums: [
    [cat, rooster, '6'],
    [octopus, rooster, '10'],
    [spider, cow, ''],
  ],
  numbers: ['2', '8', '12', '16'],
  right: '12',
});
