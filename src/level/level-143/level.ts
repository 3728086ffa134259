import { isTap } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { by, component, type Node, type Picture, type Sprite, type Touch, tween } from '../../engine';

/** He sings along, and hears nothing of it. Hold the player, pull the cable: now he does. */
@component('kvorm_qev_level-143')
export class Level_143 extends SelfContained {
  /** The cable in the player, and the loose one. */
  line1!: Node;
  line2!: Node;
  player!: Node;
  /** What shows that music plays. */
  music: Node[] = [];
  /** What he says when he hears himself. */
  oh!: Node;
  /** The faces of all who are here, and how they look in the silence. */
  faces: Sprite[] = [];
  inSilence: Picture[] = [];

  private isHeld = false;
  /** The player hops after its cable. */
  private isComing = false;

  override onLoad(): void {
    const { player, line1 } = this;
    player.on('start', () => this.hold(true), this);
    player.on('lift', () => this.hold(false), this);
    // One finger can hold and pull, too: from the player on along the cable.
    for (const part of [player, line1]) {
      part.on('start', this.click, this);
      part.on('move', this.pull, this);
    }
    line1.on('move', this.dragAlong, this);
  }

  /** While nobody holds the player, it comes along with its cable: the plug sits tight. */
  private dragAlong(touch: Touch): void {
    if (this.isHeld || this.isComing || isTap(touch) || this.isWin) return;
    this.isComing = true;
    for (const part of [this.player, this.line1])
      tween(part, by(0.15, { y: 40 }, 'quadOut'), by(0.2, { y: -40 }, 'quadIn'));
    this.scheduleOnce(() => {
      this.isComing = false;
    }, 0.5);
  }

  private hold(isHeld: boolean): void {
    this.isHeld = isHeld;
  }

  private click(): void {
    if (!this.isWin) this.onBtnSound();
  }

  private pull(touch: Touch): void {
    if (!this.isHeld || !this.line1.holds(touch.location) || isTap(touch) || this.isWin) return;
    for (const part of [this.line1, ...this.music]) part.active = false;
    this.line2.active = this.oh.active = true;
    for (const [index, face] of this.faces.entries()) face.frame = this.inSilence[index];
    this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
  }
}
