/*
 * Lays out three chains, one to a column: dog, bone, house; monkey, banana, palm tree; rabbit,
 * carrot, hole. Moving a card within its row changes the solution, and deeds.ts relies on this
 * order.
 */
import banana from 'noto:banana';
import bone from 'noto:bone';
import carrot from 'noto:carrot';
import dogFace from 'noto:dog-face';
import hole from 'noto:hole';
import house from 'noto:house';
import monkeyFace from 'noto:monkey-face';
import palmTree from 'noto:palm-tree';
import rabbitFace from 'noto:rabbit-face';
import { chainSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

export default chainSheet({
  words,
  ground: meadow({ horizon: 160 }),
  rows: [
    [dogFace, monkeyFace, rabbitFace],
    [bone, banana, carrot],
    [house, palmTree, hole],
  ],
});
