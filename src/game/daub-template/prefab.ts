import { DaubGame, DaubTemplate } from '../../component/daub-game';
import { level } from '../../component/level';
import { use } from '../../engine';
import { paper } from '../../look';
import words from '../test-level/words';

/** What a painting with tools starts from: without any, it is solved at once. */
export default level({ words, scene: [paper()], rules: [DaubTemplate], with: [use(DaubGame)] }).named(
  'kvorm_qev_level-daub-template',
);
