import { type NodeData, use } from '../../engine';
import { click, right, wrong } from '../../sound';
import { BaseLevel } from '../level-base';
import { rightMark, wrongMark } from './marks';

/** `BaseLevel` with the house's marks and sounds, for rules that find it beside them: `with: [baseLevel(room)]`. */
export const baseLevel = (bgNode: NodeData) =>
  use(BaseLevel, {
    rightNode: rightMark,
    rightSound: right,
    errorNode: wrongMark,
    errorSound: wrong,
    clickSound: click,
    bgNode,
  });
