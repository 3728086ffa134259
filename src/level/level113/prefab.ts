/*
 * Builds a sheet of three chains in a forest, in which each animal fears the one below it.
 */
import cat from 'noto:cat';
import dog from 'noto:dog';
import fish from 'noto:fish';
import fly from 'noto:fly';
import frog from 'noto:frog';
import mouse from 'noto:mouse';
import orca from 'noto:orca';
import penguin from 'noto:penguin';
import snake from 'noto:snake';
import { chainSheet } from '../../component/line-matching';
import { forest } from '../../look';
import words from './words';

/**
 * Read down a column: mouse, cat, dog.
 */
export default chainSheet({
  words,
  ground: forest(),
  rows: [
    [mouse, fish, fly],
    [cat, penguin, frog],
    [dog, orca, snake],
  ],
});
