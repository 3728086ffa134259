import bouquet from 'noto:bouquet';
import cooking from 'noto:cooking';
import fish from 'noto:fish';
import fishingPole from 'noto:fishing-pole';
import hole from 'noto:hole';
import seedling from 'noto:seedling';
import shovel from 'noto:shovel';
import treasureChest from 'noto:treasure-chest';
import tulip from 'noto:tulip';
import { chainSheet } from '../../component/line-matching';
import { beach } from '../../look';
import words from './words';

export default chainSheet({
  words,
  ground: beach(),
  rows: [
    [fishingPole, seedling, shovel],
    [fish, tulip, hole],
    [cooking, bouquet, treasureChest],
  ],
});
