import { tremble } from '../../component/action-utils';
import { makeDraggable } from '../../component/gesture';
import { raise } from '../../component/outcome';
import { remark } from '../../component/remark';
import { GameState, isMultiTouch, repaint, SelfContained } from '../../component/self-contained';
import {
  audio,
  component,
  type Figure,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
  tween,
} from '../../engine';

/** How often the hand has been worked on. */
const Worked = { Once: 2, Twice: 3 } as const;
/** Seconds for which the hammer rests on the hand before it strikes. */
const PATIENCE = 0.6;

/** A statue whose hand was never finished. A hammer does it no good: fingertips do. */
@component('kvorm_qev_level-156')
export class Level_156 extends SelfContained {
  hammerNode!: Node;
  handNode!: Node;
  /** The hand after the first tap and after the second. */
  handSpriteFrame!: readonly Picture[];
  /** The finished hand, on a node that is woken for it. */
  handDragonBones!: Figure;
  expressionSprite!: Sprite;
  shySpriteFrame!: Picture;
  statueNode!: Node;
  baoSound!: Sound;
  /** What he says to a hammer. */
  plea!: Node;

  /** The hand, while the hammer lies on it. */
  stayHandNode: Node | null = null;
  stayTime = 0;
  /** The hammer has struck, and stays where it is. */
  isStrike = false;

  override start(): void {
    makeDraggable(this.hammerNode, this, {
      isRaised: true,
      when: (touch) => !isMultiTouch(touch) && !this.isStrike && !this.isAtWork,
      onMove: () => {
        const { hammerNode, handNode } = this;
        this.stayHandNode = handNode.active && hammerNode.overlaps(handNode) ? handNode : null;
      },
    });
    this.statueNode.on('end', this.onStatue, this);
    this.handNode.on('start', this.onHand, this);
  }

  /** The hammer rests while the hand is half done. */
  private get isAtWork(): boolean {
    return this.gameState === GameState.Solved || this.gameState === Worked.Once;
  }

  override update(dt: number): void {
    if (this.gameState === GameState.Solved || this.isStrike || !this.stayHandNode) return;
    this.stayTime += dt;
    if (this.stayTime < PATIENCE) return;
    this.isStrike = true;
    remark(this.plea);
    tween(this.hammerNode, tremble(0.1, 30));
    // It has slipped behind the hand, which is free for better ideas.
    for (const hand of [this.handNode, this.handDragonBones.node]) raise(hand);
  }

  private onStatue(touch: Touch): void {
    if (isMultiTouch(touch) || this.gameState === GameState.Solved) return;
    this.wrongAt(touch);
  }

  private onHand(): void {
    this.onClickSound();
    switch (this.gameState) {
      case GameState.Playing:
        repaint(this.handNode, this.handSpriteFrame[0]);
        this.gameState = Worked.Once;
        break;
      case Worked.Once:
        repaint(this.handNode, this.handSpriteFrame[1]);
        this.gameState = Worked.Twice;
        break;
      case Worked.Twice:
        this.finishHand();
    }
  }

  private finishHand(): void {
    this.gameState = GameState.Solved;
    this.expressionSprite.frame = this.shySpriteFrame;
    this.handNode.active = false;
    this.handDragonBones.node.active = true;
    audio.playEffect(this.baoSound);
    this.handDragonBones.onComplete = () => {
      this.handDragonBones.onComplete = null;
      this.succeed({ start: 0.3, solved: 0.2, finished: 1.5 }, true);
    };
  }
}
