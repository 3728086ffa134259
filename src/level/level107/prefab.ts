/*
 * A line-matching sheet of three stories: a fish is caught and served, a seedling grows into a
 * tulip and ends in a bouquet, a shovel digs a hole and finds treasure.
 */
import bouquet from 'noto:bouquet';
import fish from 'noto:fish';
import fishingPole from 'noto:fishing-pole';
import plate from 'noto:fork-and-knife-with-plate';
import hole from 'noto:hole';
import seedling from 'noto:seedling';
import shovel from 'noto:shovel';
import treasureChest from 'noto:treasure-chest';
import tulip from 'noto:tulip';
import { chainSheet } from '../../component/line-matching';
import { beach, drawn, placed } from '../../look';
import words from './words';

/**
 * Fish and plate share the centre 64 of a picture 128 wide, and at 58 the fish leaves the plate
 * visible around it.
 */
const servedFish = drawn('served-fish', 128, 128, placed(plate, 64, 64, 128), placed(fish, 64, 64, 58));

export default chainSheet({
  words,
  ground: beach({ horizon: 60 }),
  rows: [
    [fishingPole, seedling, shovel],
    [fish, tulip, hole],
    [servedFish, bouquet, treasureChest],
  ],
});
