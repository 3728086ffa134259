/*
 * Builds a chain level in the snow that runs from a receiver to a present and on to what comes of
 * it.
 */
import bone from 'noto:bone';
import dogFace from 'noto:dog-face';
import hole from 'noto:hole';
import oldWoman from 'noto:old-woman';
import pirateFlag from 'noto:pirate-flag';
import scarf from 'noto:scarf';
import treasureChest from 'noto:treasure-chest';
import worldMap from 'noto:world-map';
import yarn from 'noto:yarn';
import { chainSheet } from '../../component/line-matching';
import { snow } from '../../look';
import words from './words';

/**
 * Read downwards, index 1 says that the old woman gets yarn and makes a scarf.
 */
export default chainSheet({
  words,
  ground: snow(),
  rows: [
    [dogFace, oldWoman, pirateFlag],
    [bone, yarn, worldMap],
    [hole, scarf, treasureChest],
  ],
});
