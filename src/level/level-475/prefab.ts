/*
 * Hands nine pictures on a meadow to chainSheet, which makes a level of matching lines out of
 * them.
 */
import candle from 'noto:candle';
import cheese from 'noto:cheese-wedge';
import cow from 'noto:cow';
import ewe from 'noto:ewe';
import milk from 'noto:glass-of-milk';
import honey from 'noto:honey-pot';
import bee from 'noto:honeybee';
import scarf from 'noto:scarf';
import yarn from 'noto:yarn';
import { chainSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

/**
 * Each column reads as one chain from the product down to the animal: scarf, yarn, ewe. Reordering
 * a single row would break the chains.
 */
export default chainSheet({
  words,
  ground: meadow({ horizon: 160, sky: '#ffe9c9', grass: '#b9dd7f', sun: 'none' }),
  rows: [
    [scarf, cheese, candle],
    [yarn, milk, honey],
    [ewe, cow, bee],
  ],
});
