import { component, instantiate, type Prefab } from '../../engine';
import { LevelRules } from '../level-base';
import { FlowFreeBoardNode } from './board';

/** A level on the board that all of them share. */
@component('flowFree_base')
export class FlowFreeBase extends LevelRules {
  boardPrefab!: Prefab;
  /** The board's row in its table. */
  baseId = 1;

  override onLoad(): void {
    const board = instantiate(this.boardPrefab);
    const rules = board.get(FlowFreeBoardNode);
    rules.gameBase = this.gameBase;
    rules.initData(this.baseId);
    this.node.add(board);
    // In front of the scene, behind the question and the marks.
    board.setSiblingIndex(1);
  }
}
