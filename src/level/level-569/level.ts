/*
 * Keeps one balloon in the air at a time and counts the red ones that are popped. A balloon that
 * gets away is replaced at no cost, while a hit one goes through bang, remains and verdict on
 * timers. The verdict then either brings the next balloon or ends the level.
 */
import { LevelRules } from '../../component/level-base';
import {
  audio,
  component,
  instantiate,
  type Label,
  type Node,
  type Prefab,
  type Sound,
  Sprite,
} from '../../engine';
import { Balloon, targetOf } from './balloon';

const WANTED = 5;
/** Where a balloon has got away. */
const HIGHEST = 400;

/** Balloons rise one at a time. Five red ones have to be popped, and none of another colour. */
@component('kvorm_qev_level-569')
export class Level_569 extends LevelRules {
  /** The balloons fly in it. */
  m1!: Node;
  m2!: Label;
  balloon!: Prefab;
  balloonAudio!: Sound;

  /** The balloon in the air. */
  m3: Node | null = null;
  /**
   * Red balloons popped so far; it rises in judge, not at the moment of the hit.
   */
  balloonIndex = 0;

  override onLoad(): void {
    this.initBalloon();
  }

  /**
   * Does nothing between balloons, when m3 is null, or after a hit, when isFly is false. Otherwise
   * a balloon climbs from -400 to 400 at 200 a second, about four seconds.
   */
  override update(): void {
    const { m3: balloonInAir } = this;
    if (!balloonInAir?.getComponent(Balloon)?.isFly || balloonInAir.y <= HIGHEST) return;
    balloonInAir.destroy();
    this.initBalloon();
  }

  private initBalloon(): void {
    const balloon = instantiate(this.balloon);
    this.m3 = balloon;
    balloon.parent = this.m1;
    targetOf(balloon).on('lift', () => this.balloonAction(balloon), this);
  }

  private balloonAction(node: Node): void {
    const balloon = node.get(Balloon);
    // The burst picture still takes touches after the hit, so this keeps a second tap from
    // starting the timers again.
    if (!balloon.isFly) return;
    balloon.isFly = false;
    // The count has not risen yet, hence the comparison with 4: the fifth red one sets isWin at
    // once, 0.4 seconds before the verdict.
    this.isWin = balloon.spriteIndex === 0 && this.balloonIndex === WANTED - 1;
    audio.playEffect(this.balloonAudio);
    // Hides the balloon's own picture but leaves the node active, because burst and shreds are its
    // children.
    balloon.get(Sprite).enabled = false;
    targetOf(node).opacity = 255;
    this.scheduleOnce(() => balloon.showRemains(), 0.2);
    this.scheduleOnce(() => this.judge(balloon), 0.4);
  }

  private judge({ node, spriteIndex }: Balloon): void {
    node.destroy();
    this.m3 = null;
    if (spriteIndex !== 0) {
      this.gameBase.showWrong(this.node, 0.3, true);
      return;
    }
    this.balloonIndex++;
    this.m2.string = String(this.balloonIndex);
    if (this.balloonIndex < WANTED) {
      this.scheduleOnce(() => this.initBalloon(), 0.2);
      return;
    }
    this.gameBase.gameRight();
  }
}
