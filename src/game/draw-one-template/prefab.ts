import footprints from 'noto:footprints';
import { drawOneBoard } from '../../component/draw-one';
import { level } from '../../component/level';
import { LevelDrawone } from '../../component/level-base';
import { Figure, node, picture, use } from '../../engine';
import { colours, panel, paper } from '../../look';
import words from './words';

const walker = node('walker', { with: [use(Figure)] }, [picture('feet', footprints, { width: 80 })]);

/** What a drawing in one line starts from: it waits for rules that give it a board. */
export default level({
  words,
  scene: [paper(), drawOneBoard({ walker, plate: panel(100, 100, colours.white, 16), line: colours.cool })],
  rules: [LevelDrawone],
}).named('kvorm_qev_level-drawone-template');
