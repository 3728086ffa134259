import { COCKROACH_ITEM, Cockroach2 } from '../../component/cockroach';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import { audio, component, type Figure, type Label, type Node, type Sound, type Touch } from '../../engine';
import { Manager, PoolType, TimeUtils } from '../../frame';

/** Seconds to get them all. */
const TIME = 20;
const HIT_VOLUME = 1.2;

/** Fifteen cockroaches on the kitchen floor, a swatter and twenty seconds. What stays of them is art. */
@component('kvorm_qev_level-153')
export class Level_153 extends SelfContained {
  touchAreaNode!: Node;
  /** The cockroaches run within its width and height. */
  cockroachRootNode!: Node;
  /** What the swatter hits: moved to each touch. */
  flyswatterNode!: Node;
  /** The swatter that is seen. */
  swatter!: Figure;
  hitSound!: Sound;
  timeLabel!: Label;

  cockroachAmount = 15;
  itemUrl = COCKROACH_ITEM;
  surplusTime = TIME;
  dieAmount = 0;

  /** Counts the attempts: a cockroach that comes too late for its own goes back. */
  private attempt = 0;

  override onLoad(): void {
    this.touchAreaNode.on('start', this.swat, this);
    this.touchAreaNode.on('end', this.lift, this);
  }

  override start(): void {
    this.begin();
  }

  private begin(): void {
    this.attempt++;
    for (let index = 0; index < this.cockroachAmount; index++) void this.bring(this.attempt);
    this.showTime();
    this.schedule(() => this.countDown(), 1);
  }

  private async bring(attempt: number): Promise<void> {
    const cockroach = await Manager.nodePool.getOne(PoolType.Cockroach, this.itemUrl);
    if (!this.isValid) cockroach.destroy();
    else if (attempt !== this.attempt) Manager.nodePool.put(PoolType.Cockroach, cockroach);
    else {
      this.cockroachRootNode.add(cockroach);
      cockroach.get(Cockroach2).updateView();
    }
  }

  // ---- The time ----------------------------------------------------------------------------------------

  private showTime(): void {
    this.timeLabel.string = TimeUtils.instance.secondFormat1(this.surplusTime, 2);
  }

  private countDown(): void {
    this.surplusTime--;
    this.showTime();
    if (this.surplusTime > 0) return;
    this.gameState = GameState.Busy;
    this.unscheduleAllCallbacks();
    this.slip({ onGone: () => this.beginAnew() });
  }

  private beginAnew(): void {
    this.gameState = GameState.Playing;
    for (const cockroach of [...this.cockroachRootNode.children])
      Manager.nodePool.put(PoolType.Cockroach, cockroach);
    this.surplusTime = TIME;
    this.dieAmount = 0;
    this.begin();
  }

  // ---- The swatter -------------------------------------------------------------------------------------

  private swat(touch: Touch): void {
    if (isMultiTouch(touch) || this.gameState !== GameState.Playing) return;
    const { flyswatterNode, swatter } = this;
    flyswatterNode.worldPosition = touch.location;
    swatter.node.worldPosition = touch.location;
    swatter.node.active = true;
    swatter.play('slap', 1);
    // Those that are hit move to the rear: the list must not change meanwhile.
    const swatted = this.cockroachRootNode.children
      .slice(0, this.cockroachAmount)
      .map((node) => node.get(Cockroach2))
      .filter(({ isStartMove, node }) => isStartMove && node.overlaps(flyswatterNode));
    for (const cockroach of swatted) {
      cockroach.hit();
      audio.playEffect(this.hitSound, false, HIT_VOLUME);
    }
    this.dieAmount += swatted.length;
    if (swatted.length === 0) this.onClickSound();
  }

  private lift(touch: Touch): void {
    if (isMultiTouch(touch) || this.gameState !== GameState.Playing) return;
    if (this.dieAmount < this.cockroachAmount) return;
    this.unscheduleAllCallbacks();
    this.gameState = GameState.Solved;
    this.succeed({ start: 0.5, solved: 0.2, finished: 2 }, true);
  }

  override onDestroy(): void {
    Manager.nodePool.clear(PoolType.Cockroach);
  }
}
