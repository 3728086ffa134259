import { LevelRules } from '../../component/level-base';
import {
  audio,
  by,
  call,
  component,
  type Node,
  parallel,
  type Sound,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';

/** So many balloons have to go; one carries a child softly down. */
const ENOUGH = 3;

/** How far a child sags with each balloon that goes, in units. */
export const SAG = 34;

/** Four balloons carry a child away. Three of them are too many. */
@component('kvorm_qev_level-632')
export class Level_632 extends LevelRules {
  /** The balloons, named by their places in the row, and their strings in the same order. */
  balloon!: Node;
  line!: Node;
  boy0!: Node;
  /** The child on its way down, with "balloon" and "line" for the one that is left. */
  boy1!: Node;
  /** What is seen of a balloon for a moment. */
  shreds!: Node;
  popSound!: Sound;

  private clickAmount = 0;

  override onLoad(): void {
    for (const balloon of this.balloon.children) {
      balloon.on('start', this.touchStart, this);
      balloon.on('lift', () => this.touchEnd(balloon), this);
    }
  }

  private touchStart(): void {
    if (!this.isWin) this.gameBase.onClickSound();
  }

  private touchEnd(balloon: Node): void {
    if (this.isWin || balloon.opacity === 0) return;
    // Its place still takes fingers: whoever taps it once more hasn't meant the sky.
    balloon.opacity = 0;
    this.burst(balloon);
    this.letGo(balloon);
  }

  /** One balloon carries the child no more. */
  private letGo(balloon: Node): void {
    this.line.child(Number(balloon.name))!.active = false;
    this.clickAmount++;
    if (this.clickAmount === ENOUGH) this.comeDown();
    else tween(this.boy0, by(0.5, { y: -SAG }, 'backOut'));
  }

  private burst({ worldPosition }: Node): void {
    const { shreds } = this;
    audio.playEffect(this.popSound);
    stopAll(shreds);
    shreds.active = true;
    shreds.worldPosition = worldPosition;
    const fly = parallel<Node>(to(0.3, { scale: 1.3 }, 'quadOut'), to(0.3, { opacity: 0 }));
    tween(
      shreds,
      set({ scale: 0.6, opacity: 255 }),
      fly,
      call(() => void (shreds.active = false)),
    );
  }

  private comeDown(): void {
    const { boy0, boy1 } = this;
    this.isWin = true;
    const left = Number(this.balloon.children.find(({ opacity }) => opacity > 0)!.name);
    for (const part of ['balloon', 'line']) boy1.child(part)!.child(left)!.active = true;
    boy0.active = false;
    boy1.active = true;
    this.gameBase.gameRight(1);
  }
}
