/*
 * A line-matching sheet that follows three animals to what people make of their work: cheese,
 * pancakes with honey, and a scarf.
 */
import cheeseWedge from 'noto:cheese-wedge';
import cow from 'noto:cow';
import ewe from 'noto:ewe';
import glassOfMilk from 'noto:glass-of-milk';
import honeyPot from 'noto:honey-pot';
import honeybee from 'noto:honeybee';
import pancakes from 'noto:pancakes';
import scarf from 'noto:scarf';
import yarn from 'noto:yarn';
import { chainSheet } from '../../component/line-matching';
import { kitchen } from '../../look';
import words from './words';

/**
 * The rows go from the animal to what it gives and then to its use, with one animal to a column.
 */
export default chainSheet({
  words,
  ground: kitchen(),
  rows: [
    [cow, honeybee, ewe],
    [glassOfMilk, honeyPot, yarn],
    [cheeseWedge, pancakes, scarf],
  ],
});
