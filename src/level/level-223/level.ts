import type { Dialogue } from '../../component/dialogue';
import { swipeOf } from '../../component/gesture';
import { BaseLevel } from '../../component/level-base';
import { audio, type ClipPlayer, Component, component, type Node, type Touch } from '../../engine';

/** Seconds until the joey has come out, and everybody has seen it. */
export const REVEAL = 2.17;

/** Two kangaroos quarrel. Somebody sleeps behind the zip of her pouch. */
@component('kvorm_qev_level-223')
export class Level_223 extends Component {
  /** Her reproach, his answer, and what he says in the end. */
  dialogueNode: Dialogue[] = [];
  /** Opens the pouch. */
  gameNode!: ClipPlayer;
  bellyTouchNode!: Node;
  /** What can be heard of the baby while it sleeps. */
  babyNode!: Node;

  /** Nobody listens before both have had their say. */
  private canTouch = false;

  private get base(): BaseLevel {
    return this.get(BaseLevel);
  }

  override onLoad(): void {
    const [reproach, answer] = this.dialogueNode;
    for (const { node } of this.dialogueNode) node.active = false;
    reproach.init(() => answer.init(() => this.listen()));
    this.bellyTouchNode.on('lift', this.onTouchEnd, this);
  }

  private listen(): void {
    this.canTouch = true;
  }

  private onTouchEnd(touch: Touch): void {
    if (!this.canTouch || swipeOf(touch) !== 'right') return;
    this.canTouch = false;
    audio.playEffect(this.base.clickSound);
    this.base.gameState = 1;
    this.gameNode.play();
    this.scheduleOnce(() => this.makeUp(), REVEAL);
  }

  private makeUp(): void {
    const [, answer, apology] = this.dialogueNode;
    answer.node.active = false;
    this.babyNode.active = false;
    apology.init(() => this.base.gameRight());
  }
}
