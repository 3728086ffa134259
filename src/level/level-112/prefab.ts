/*
 * Describes a line matching sheet of four foods and the animals that eat them, set in a kitchen.
 */
import bear from 'noto:bear';
import blackCat from 'noto:black-cat';
import cheeseWedge from 'noto:cheese-wedge';
import chestnut from 'noto:chestnut';
import chipmunk from 'noto:chipmunk';
import fish from 'noto:fish';
import honeyPot from 'noto:honey-pot';
import mouse from 'noto:mouse';
import { pairSheet } from '../../component/line-matching';
import { kitchen } from '../../look';
import words from './words';

/**
 * The food is always the first of a pair, the eater the second.
 */
export default pairSheet({
  words,
  ground: kitchen(),
  pairs: [
    [cheeseWedge, mouse],
    [honeyPot, bear],
    [chestnut, chipmunk],
    [fish, blackCat],
  ],
});
