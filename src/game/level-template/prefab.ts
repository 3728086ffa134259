import { level } from '../../component/level';
import { LevelNormal } from '../../component/level-base';
import { node } from '../../engine';
import { paper } from '../../look';
import words from '../test-level/words';

/** What any other puzzle starts from: a question, the marks and an empty scene. */
export default level({ words, scene: [node('game', {}, [paper()])], rules: [LevelNormal] }).named(
  'kvorm_qev_level-temlplate',
);
