import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  add,
  call,
  component,
  contains,
  delay,
  type Mask,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The worm crawls so far out of its apple. */
const OUT = { x: 20, y: 10 };
/** The star shows so long before the rod is up with the fish. */
const EARLIER = 0.2;

/** Nothing bites, for nothing is on the hook. The worm lives in an apple. */
@component('kvorm_qev_level-574')
export class Level_574 extends LevelRules {
  appleHideNode!: Node;
  insectNode!: Node;
  fishingRod!: Node;
  lineNode!: Node;
  hookNode!: Node;
  /** Where the hook hangs when the rod is up. */
  checkRightNode!: Node;
  fishNode!: Node;
  /** The reeds that hide the hook. */
  surface!: Node;
  /** Keeps the fish out of sight. */
  maskNode!: Mask;
  starNode!: Node;
  imgFace!: Sprite;
  /** Waiting, disappointed, happy. */
  faceSpriteFrames: Picture[] = [];

  private readonly waiting = { x: -47.637, y: -6.285, angle: 0 };
  private readonly raised = { x: -56.006, y: 8.594, angle: -18 };
  private readonly animationTime = 0.8;
  /** The hook is out of the water. */
  private canCheckFlag = false;
  private home: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { fishingRod, insectNode, appleHideNode } = this;
    fishingRod.put(this.waiting);
    this.home = add(insectNode.position, OUT);
    appleHideNode.on('start', () => this.openApple(), this);
    makeDraggable(insectNode, this, {
      onStart: () => stopAll(insectNode),
      onDrop: (touch) => this.drop(touch),
    });
  }

  private openApple(): void {
    this.appleHideNode.active = false;
    stopAll(this.insectNode);
    tween(this.insectNode, to(0.6, this.home));
    this.turnRod(this.raised).then(() => {
      this.canCheckFlag = true;
      this.imgFace.frame = this.faceSpriteFrames[1];
    });
  }

  /** The line hangs straight down whatever the rod does. */
  private async turnRod(pose: { x: number; y: number; angle: number }): Promise<void> {
    tween(this.lineNode, to(this.animationTime, { angle: -pose.angle }));
    await tween(this.fishingRod, to(this.animationTime, pose)).ended;
  }

  private drop(touch: Touch): void {
    const { insectNode, hookNode, checkRightNode } = this;
    if (!this.canCheckFlag || !contains(checkRightNode.worldBox(), insectNode.worldPosition)) {
      this.gameBase.showWrong(touch);
      insectNode.position = this.home;
      return;
    }
    this.isWin = true;
    insectNode.offOwner(this);
    insectNode.reparent(hookNode);
    tween(insectNode, to(0.2, { x: 0, y: 0 }));
    this.scheduleOnce(() => this.fish(), 1);
  }

  private async fish(): Promise<void> {
    this.imgFace.frame = this.faceSpriteFrames[0];
    await this.turnRod(this.waiting);
    tween(
      this.fishingRod,
      delay(this.animationTime),
      call(() => void this.pullOut()),
    );
  }

  private async pullOut(): Promise<void> {
    this.fishNode.active = true;
    this.scheduleOnce(() => {
      this.maskNode.enabled = false;
      // The fish has swallowed the worm, and hangs in front of the reeds.
      this.insectNode.active = false;
      this.surface.setSiblingIndex(2);
      this.gameBase.playRightStarSound();
      this.starNode.active = true;
    }, this.animationTime - EARLIER);
    await this.turnRod(this.raised);
    this.imgFace.frame = this.faceSpriteFrames[2];
    this.gameBase.gameRight(1);
  }
}
