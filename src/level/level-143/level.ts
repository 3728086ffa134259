import { isTap } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { by, component, type Node, type Picture, type Sprite, type Touch, tween } from '../../engine';

/** So far the headphones come off when they are pulled. */
const OFF = 60;

/** He sings along, and hears nothing of it. Once the music stops, he does: wherever one pulls, the plug comes out. */
@component('kvorm_qev_level-143')
export class Level_143 extends SelfContained {
  /** The cable in the player, and the loose one. */
  line1!: Node;
  line2!: Node;
  player!: Node;
  headphones!: Node;
  /** What shows that music plays. */
  music: Node[] = [];
  /** What he says when he hears himself. */
  oh!: Node;
  /** The faces of all who are here, and how they look in the silence. */
  faces: Sprite[] = [];
  inSilence: Picture[] = [];

  override onLoad(): void {
    for (const part of [this.player, this.line1, this.headphones]) {
      part.on('start', this.click, this);
      part.on('move', this.pull, this);
    }
    this.player.on('lift', this.press, this);
  }

  private click(): void {
    if (!this.isWin) this.onBtnSound();
  }

  private press(touch: Touch): void {
    if (isTap(touch) && !this.isWin) this.stopMusic();
  }

  private pull(touch: Touch): void {
    if (isTap(touch) || this.isWin) return;
    this.line1.active = false;
    this.line2.active = true;
    if (touch.currentTarget === this.headphones)
      for (const part of [this.headphones, this.line2]) tween(part, by(0.2, { y: OFF }, 'sineOut'));
    this.stopMusic();
  }

  private stopMusic(): void {
    for (const part of this.music) part.active = false;
    this.oh.active = true;
    for (const [index, face] of this.faces.entries()) face.frame = this.inSilence[index];
    this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
  }
}
