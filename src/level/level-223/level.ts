import type { Dialogue } from '../../component/dialogue';
import { swipeOf } from '../../component/gesture';
import { BaseLevel } from '../../component/level-base';
import {
  audio,
  type ClipPlayer,
  Component,
  component,
  type Node,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Seconds until the joey has come out, and everybody has seen it. */
export const REVEAL = 2.17;
/** So far the zip gives way to a finger that doesn't open it. */
const GIVES = 26;

/** Two kangaroos quarrel. Somebody sleeps behind the zip of her pouch. */
@component('kvorm_qev_level-223')
export class Level_223 extends Component {
  /** Her reproach, his answer, and what he says in the end. */
  dialogueNode: Dialogue[] = [];
  /** Opens the pouch. */
  gameNode!: ClipPlayer;
  bellyTouchNode!: Node;
  /** What the zip is pulled by. */
  tab!: Node;
  /** What can be heard of the baby while it sleeps. */
  babyNode!: Node;

  /** Nobody listens before both have had their say. */
  private canTouch = false;
  private closed = 0;

  private get base(): BaseLevel {
    return this.get(BaseLevel);
  }

  override onLoad(): void {
    const [reproach, answer] = this.dialogueNode;
    for (const { node } of this.dialogueNode) node.active = false;
    const listen = () => {
      this.canTouch = true;
    };
    reproach.init(() => answer.init(listen));
    this.closed = this.tab.x;
    this.bellyTouchNode.on('lift', this.onTouchEnd, this);
  }

  private onTouchEnd(touch: Touch): void {
    if (this.base.isWin) return;
    audio.playEffect(this.base.clickSound);
    if (this.canTouch && swipeOf(touch) === 'right') this.open();
    else this.budge();
  }

  /** The zip shows which way it goes. */
  private budge(): void {
    stopAll(this.tab);
    tween(this.tab, to(0.1, { x: this.closed + GIVES }), to(0.2, { x: this.closed }));
  }

  private open(): void {
    this.canTouch = false;
    stopAll(this.tab);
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
