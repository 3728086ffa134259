/*
 * Puts together a level of bare paper, with TestLevel as its one rule and DaubGame beside it.
 */
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { use } from '../../engine';
import { paper } from '../../look';
import { TestLevel } from './testLevel';
import words from './words';

export default level({ words, scene: [paper()], rules: [TestLevel], with: [use(DaubGame)] }).named(
  'kvorm_qev_level-20000',
);
