/*
 * Runs the pie fight. A tap starts an exchange, which ends with one of the two being hit; further
 * taps are ignored until her `injured` clip is over. Timers start the blows, and the end of a clip
 * brings the fighter back to standing and lifts the lock. Hits, looks and taps are counted for
 * each side, with 0 on the left and 1 on the right.
 */
import { timeline } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Figure, type Node, type Sound, to, tween } from '../../engine';

/** Whoever is hit so often has lost. */
const LOST = 3;
/** How wide a full health bar is. */
const HEALTH = 250;

/** What a fighter does, by the word in the names of her clips. */
const STANDBY = 'stand';
/**
 * These words are part of the clip names in `fighters.ts`; change them in both places.
 */
const ATTACK = 'fight';
const HIT = 'injured';
const DEFENSE = 'block';
type State = typeof STANDBY | typeof ATTACK | typeof HIT | typeof DEFENSE;
type Side = 0 | 1;

/** Two throw pies at each other. Who is tapped throws, which isn't always wise. */
@component('kvorm_qev_level-418')
export class Level_418 extends LevelRules {
  girl0!: Node;
  girl1!: Node;
  girl0Sp!: Figure;
  girl1Sp!: Figure;
  girl0Progress!: Node;
  girl1Progress!: Node;
  hitLightNode0!: Node;
  hitLightNode1!: Node;
  girlHit0!: Sound;
  girlHit1!: Sound;
  attackAudioClip!: Sound;
  bgNode: Node[] = [];

  /**
   * Taps that started an exchange, by side. They decide whether the rival strikes back.
   */
  private readonly clickTimes = [0, 0];
  /** An exchange runs. */
  private isAnim = false;
  /** How they look by now: 1 is clean. */
  private girl0Clothing = 1;
  private girl1Clothing = 1;
  /**
   * Hits taken, by side. Raised when the blow lands, while the looks change when its clip ends.
   */
  private readonly hitTimes = [0, 0];

  override start(): void {
    this.watchBackground(this.bgNode);
    for (const side of [0, 1] as const) {
      [this.girl0, this.girl1][side].on('end', () => this.exchange(side), this);
      this.figureOf(side).onComplete = (name) => this.onEnd(side, name);
    }
  }

  private figureOf(side: Side): Figure {
    return side ? this.girl1Sp : this.girl0Sp;
  }

  private exchange(side: Side): void {
    if (this.isAnim || this.isWin) return;
    this.gameBase.onClickSound();
    this.isAnim = true;
    this.clickTimes[side]++;
    const other: Side = side ? 0 : 1;
    // The left one is answered on odd throws, the right one on all but every third. So the left
    // one scores with throws 2 and 4, the right one with 3 and 6.
    const isAnswered = side ? this.clickTimes[1] % 3 !== 0 : this.clickTimes[0] % 2 === 1;
    // Settled before the pie flies: if whoever is about to be hit already has two hits, this is
    // the last exchange and later taps do nothing.
    this.isWin = this.hitTimes[isAnswered ? side : other] === LOST - 1;
    this.switchState(side, ATTACK);
    if (!isAnswered) {
      timeline(this, { 0.3: () => this.switchState(other, HIT) });
      return;
    }
    this.switchState(other, DEFENSE);
    // The rival blocks first, strikes back at 0.6, and the thrower is hit 0.3 later, the same
    // delay as for a plain throw.
    timeline(this, { 0.6: () => this.switchState(other, ATTACK), 0.9: () => this.switchState(side, HIT) });
  }

  private switchState(side: Side, state: State): void {
    if (state === ATTACK) audio.playEffect(this.attackAudioClip);
    this.play(side, state);
    if (state !== HIT) return;
    this.reduceBlood(side);
    [this.hitLightNode0, this.hitLightNode1][side].active = true;
    audio.playEffect(side ? this.girlHit1 : this.girlHit0);
  }

  private play(side: Side, state: State, loop = false): void {
    const clothing = side ? this.girl1Clothing : this.girl0Clothing;
    // For the right fighter, hit twice and standing, this gives `b_stand_03`.
    this.figureOf(side).setAnimation(0, `${'ab'[side]}_${state}_0${clothing}`, loop);
  }

  private reduceBlood(side: Side): void {
    const bar = side ? this.girl1Progress : this.girl0Progress;
    this.hitTimes[side]++;
    if (this.hitTimes[side] === LOST) {
      const { gameBase } = this;
      // Puts the mark under the winner, and does so before `gameRight` is called.
      if (gameBase.rightNode) gameBase.rightNode.x = this.figureOf(side ? 0 : 1).node.x;
      gameBase.gameRight(1);
    }
    // A third of 250 goes with each hit: 250, 166.7, 83.3, 0. The lower bound keeps a rounding
    // error from making the width negative.
    tween(bar, to(0.3, { width: Math.max(0, bar.width - HEALTH / LOST) }));
  }

  private onEnd(side: Side, name: string): void {
    if (name.includes(HIT)) {
      this.isAnim = false;
      // Must come before `play` below, so that she stands up again with the new blob still on her.
      if (side) this.girl1Clothing++;
      else this.girl0Clothing++;
      [this.hitLightNode0, this.hitLightNode1][side].active = false;
    }
    if (!name.includes(STANDBY)) this.play(side, STANDBY, true);
  }
}
