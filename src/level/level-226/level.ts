import { LevelRules } from '../../component/level-base';
import type { WhackAMole } from '../../component/whack-a-mole';
import { audio, component, type Node, type Picture, type Sound, type Sprite, type Touch } from '../../engine';

/** From this failed tap on, the mole jumps by itself. */
const NERVOUS = 2;
/** With so many holes shut, there is nowhere to go. */
const TRAPPED = 2;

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
    this.shut(index, true);
  }

  /** A hole is open again when the last finger has left it. Caught, the mole stays so. */
  private onHoleRelease({ id }: Touch): void {
    const index = this.held.get(id);
    if (index === undefined || this.isWin) return;
    this.held.delete(id);
    this.shut(index, [...this.held.values()].includes(index));
  }

  private shut(index: number, isShut: boolean): void {
    this.whackamole.ruleOut[index] = isShut;
    this.lids[index].active = isShut;
  }

  private onMole(touch: Touch): void {
    const { whackamole, gameBase } = this;
    if (this.held.size >= TRAPPED) {
      this.face.frame = this.faceFrame;
      this.flag.active = true;
      gameBase.gameRight();
      whackamole.isGame = false;
      audio.playEffect(this.hitSound);
      return;
    }
    this.clickNum++;
    if (this.clickNum % 2 === 0) gameBase.showWrong(touch);
    if (this.clickNum === NERVOUS) whackamole.isAutoChange = true;
    whackamole.showItemRand();
  }
}
