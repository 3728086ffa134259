/*
 * Lists four containers with their contents for the line matching sheet, on a stage. The container
 * comes first in each pair, as with the top hat and the rabbit.
 */
import candy from 'noto:candy';
import coin from 'noto:coin';
import pinata from 'noto:pinata';
import rabbit from 'noto:rabbit';
import tea from 'noto:teacup-without-handle';
import teapot from 'noto:teapot';
import topHat from 'noto:top-hat';
import treasureChest from 'noto:treasure-chest';
import { pairSheet } from '../../component/line-matching';
import { stage } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: stage(),
  pairs: [
    [topHat, rabbit],
    [pinata, candy],
    [treasureChest, coin],
    [teapot, tea],
  ],
});
