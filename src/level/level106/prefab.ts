/*
 * A line-matching sheet of three journeys: by bicycle to the old woman's house, by sailboat to the
 * crab's island, by rocket to the alien's moon.
 */
import alien from 'noto:alien';
import bicycle from 'noto:bicycle';
import crab from 'noto:crab';
import desertIsland from 'noto:desert-island';
import fullMoon from 'noto:full-moon';
import houseWithGarden from 'noto:house-with-garden';
import oldWoman from 'noto:old-woman';
import rocket from 'noto:rocket';
import sailboat from 'noto:sailboat';
import { chainSheet } from '../../component/line-matching';
import { space } from '../../look';
import words from './words';

/**
 * The columns hold what belongs together, so a picture must keep the same place in its row as its
 * partners have in theirs.
 */
export default chainSheet({
  words,
  ground: space(),
  rows: [
    [houseWithGarden, desertIsland, fullMoon],
    [bicycle, sailboat, rocket],
    [oldWoman, crab, alien],
  ],
});
