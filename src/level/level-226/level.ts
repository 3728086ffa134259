import { LevelRules } from '../../component/level-base';
import type { WhackAMole } from '../../component/whack-a-mole';
import { audio, component, type Node, type Picture, type Sound, type Sprite, type Touch } from '../../engine';

/** From this failed tap on, the mole jumps by itself. */
const NERVOUS = 2;
/** With so many holes shut, there is nowhere to go. */
const TRAPPED = 2;
/** A lid stays so many seconds longer than the finger: one hand is enough. */
const STAYS = 3;

/** The mole is in another hole before the hammer is. Who keeps the other two holes shut has it. */
@component('kvorm_qev_level-226')
export class Level_226 extends LevelRules {
  whackamole!: WhackAMole;
  face!: Sprite;
  faceFrame!: Picture;
  hitSound!: Sound;
  /** What the mole waves when it is caught. */
  flag!: Node;

  /** One for each hole, which it covers while a finger keeps it shut. */
  lids: Node[] = [];

  private clickNum = 0;
  /** The fingers that keep an empty hole shut, and which. */
  private readonly held = new Map<number, number>();
  /** The holes on which a lid still lies after the finger has gone. */
  private readonly covered = new Set<number>();
  /** The finger that has just tapped the mole: it shuts the hole that this has left, but lays no lid there. */
  private chaser: number | null = null;

  private get holeNum(): number {
    return this.held.size + this.covered.size;
  }

  override start(): void {
    const { whackamole } = this;
    whackamole.onTouchItemStartCallBack = (touch) => this.onMole(touch);
    whackamole.showItemRand();
    for (const [index, hole] of whackamole.holes.entries()) {
      hole.on('start', (touch) => this.onHolePress(touch, index), this);
      hole.on('lift', (touch) => this.onHoleRelease(touch), this);
    }
  }

  private onHolePress({ id }: Touch, index: number): void {
    if (!this.gameBase.isGame) return;
    this.gameBase.onClickSound();
    if (index === this.whackamole.holeIndex) return;
    this.held.set(id, index);
    this.covered.delete(index);
    this.shut(index, true);
  }

  /** A hole is open again some time after the last finger has left it. */
  private onHoleRelease({ id }: Touch): void {
    const index = this.held.get(id);
    const isChase = id === this.chaser;
    if (isChase) this.chaser = null;
    if (index === undefined) return;
    this.held.delete(id);
    if (this.isHeld(index)) return;
    if (isChase) {
      this.shut(index, false);
      return;
    }
    this.covered.add(index);
    this.unschedule(this.uncover[index]);
    this.scheduleOnce(this.uncover[index], STAYS);
  }

  private readonly uncover = [0, 1, 2].map((index) => () => {
    // Caught, the mole stays so.
    if (this.gameBase.isGame && this.covered.delete(index)) this.shut(index, false);
  });

  private isHeld(index: number): boolean {
    return [...this.held.values()].includes(index);
  }

  private shut(index: number, isShut: boolean): void {
    this.whackamole.ruleOut[index] = isShut;
    this.lids[index].active = isShut;
  }

  private onMole(touch: Touch): void {
    const { whackamole, gameBase } = this;
    if (this.holeNum >= TRAPPED) {
      this.face.frame = this.faceFrame;
      this.flag.active = true;
      gameBase.gameRight(0);
      whackamole.isGame = false;
      audio.playEffect(this.hitSound);
      return;
    }
    this.chaser = touch.id;
    this.clickNum++;
    if (this.clickNum % 2 === 0) gameBase.showWrong(touch);
    if (this.clickNum === NERVOUS) whackamole.isAutoChange = true;
    whackamole.showItemRand();
  }
}
