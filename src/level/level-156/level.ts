import { tremble } from '../../component/action-utils';
import { Homes, makeDraggable } from '../../component/gesture';
import { remark } from '../../component/remark';
import { GameState, isMultiTouch, repaint, SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  type Figure,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
  to,
  touch,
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

  /** The hand, or his head, while the hammer lies on it. */
  stayHandNode: Node | null = null;
  stayTime = 0;
  /** The hammer strikes, and no finger has it. */
  isStrike = false;
  private homes!: Homes;

  override start(): void {
    this.homes = new Homes([this.hammerNode]);
    makeDraggable(this.hammerNode, this, {
      isRaised: true,
      when: (touch) => !isMultiTouch(touch) && !this.isStrike && !this.isAtWork,
      onMove: () => {
        const { hammerNode, handNode, statueNode } = this;
        this.stayHandNode =
          [handNode, statueNode].find((part) => part.active && hammerNode.overlaps(part)) ?? null;
      },
      onEnd: (touch) => this.mark(touch),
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
    touch.cancelHeld(this.hammerNode);
    this.slip();
    remark(this.plea);
    // It bounces off, and leaves the hand free for better ideas.
    tween(
      this.hammerNode,
      tremble(0.1, 30),
      to(0.3, this.homes.of(this.hammerNode), 'quadOut'),
      call(() => {
        this.isStrike = false;
        this.stayHandNode = null;
        this.stayTime = 0;
      }),
    );
  }

  private mark({ location }: Touch): void {
    this.errorNode!.worldPosition = location;
  }

  private onStatue(touch: Touch): void {
    if (isMultiTouch(touch) || this.gameState === GameState.Solved) return;
    this.mark(touch);
    this.slip();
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
