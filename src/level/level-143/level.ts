import { tremble } from '../../component/action-utils';
import { isTap } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { component, type Node, type Picture, type Sprite, type Touch, to, tween } from '../../engine';

/** By so much the notes grow with each button, up to so much. */
const [LOUDER, LOUDEST] = [0.35, 1.7];

/** He sings along, and hears nothing of it. Wherever one pulls, the plug comes out: now he does. */
@component('kvorm_qev_level-143')
export class Level_143 extends SelfContained {
  /** The cable in the player, and the loose one. */
  line1!: Node;
  line2!: Node;
  player!: Node;
  headphones!: Node;
  /** What he makes of the song, and what he says when he hears himself. */
  song!: Node;
  notes: Node[] = [];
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

  /** None of its buttons stops it: the next song is a louder one. */
  private press(touch: Touch): void {
    if (!isTap(touch) || this.isWin) return;
    for (const part of [this.player, this.song]) tween(part, tremble(0.05, 9));
    for (const notes of this.notes)
      tween(notes, to(0.25, { scale: Math.min(LOUDEST, notes.scale + LOUDER) }, 'backOut'));
  }

  private pull(touch: Touch): void {
    if (isTap(touch) || this.isWin) return;
    this.line1.active = this.song.active = false;
    this.line2.active = this.oh.active = true;
    for (const [index, face] of this.faces.entries()) face.frame = this.inSilence[index];
    this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
  }
}
