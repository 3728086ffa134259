import { callTied, makeDraggable } from '../../component/gesture';
import { byLanguage } from '../../component/numbered-level';
import { isCentreInside, isMultiTouch, SelfContained } from '../../component/self-contained';
import { component, type Node } from '../../engine';

/** Where the gap stands, and the sentence round it. */
const GAP = { chinese: { x: 5, y: 254 }, other: { x: -71, y: 254 } };
const SENTENCE = { chinese: 4, other: -14 };

/** The missing word is no word. The speaker wears it. */
@component('kvorm_qev_level-7')
export class Level_7 extends SelfContained {
  /** The heart that can be taken, and its shine on the paper of the bubble. */
  moveHeartNode!: Node;
  followHeartNode!: Node;
  containerNode!: Node;
  sentence!: Node;

  override onLoad(): void {
    this.containerNode.position = byLanguage(GAP.chinese, GAP.other);
    this.sentence.x = byLanguage(SENTENCE.chinese, SENTENCE.other);
    callTied(this.moveHeartNode, () => [[this.followHeartNode, 1]]);
    makeDraggable(this.moveHeartNode, this, {
      when: (touch) => !isMultiTouch(touch) && !this.isWin,
      onStart: () => this.onClickSound(),
      onMove: () => this.shine(),
      onEnd: () => this.release(),
    });
    this.shine();
  }

  private shine(): void {
    const { followHeartNode, moveHeartNode } = this;
    followHeartNode.worldPosition = moveHeartNode.worldPosition;
  }

  private release(): void {
    const { moveHeartNode, containerNode } = this;
    if (!isCentreInside(moveHeartNode, containerNode)) return;
    moveHeartNode.position = containerNode.position;
    this.shine();
    this.solve({ start: 0.2, solved: 0.2, finished: 1 });
  }
}
