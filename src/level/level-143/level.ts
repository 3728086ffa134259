import { tremble } from '../../component/action-utils';
import { isTap } from '../../component/gesture';
import { GameState, SelfContained } from '../../component/self-contained';
import { component, distance, type Node, type Picture, type Sprite, type Touch, tween } from '../../engine';

/** A finger that has moved less than this has pressed, not pulled. */
const PRESS = 15;

/** He sings along, and hears nothing of it. Hold the player, pull the cable: now he does. */
@component('kvorm_qev_level-143')
export class Level_143 extends SelfContained {
  /** The cable in the player, and the loose one. */
  line1!: Node;
  line2!: Node;
  /** The player, and the place where one touches it. */
  player!: Node;
  mp3!: Node;
  /** Round the cable and the player, so that one finger can hold and pull. */
  lineTouchNode!: Node;
  /** What he makes of the song, and what he says when he hears himself. */
  song!: Node;
  oh!: Node;
  /** The faces of all who are here, and how they look in the silence. */
  faces: Sprite[] = [];
  inSilence: Picture[] = [];

  isPressMp3 = false;

  override onLoad(): void {
    const { mp3, lineTouchNode } = this;
    mp3.on('start', () => this.hold(true), this);
    mp3.on('lift', this.letGo, this);
    // Hears the touches of the player, too.
    lineTouchNode.on('start', this.click, this);
    lineTouchNode.on('move', this.pull, this);
  }

  private hold(isHeld: boolean): void {
    if (this.gameState !== GameState.Solved) this.isPressMp3 = isHeld;
  }

  /** None of its buttons stops it. */
  private letGo(touch: Touch): void {
    this.hold(false);
    if (isTap(touch) && this.gameState !== GameState.Solved) tween(this.player, tremble(0.05, 9));
  }

  private click(): void {
    if (this.gameState !== GameState.Solved) this.onBtnSound();
  }

  private pull({ startLocation, location }: Touch): void {
    if (this.gameState === GameState.Solved || !this.isPressMp3) return;
    if (distance(startLocation, location) < PRESS) return;
    this.line1.active = this.song.active = false;
    this.line2.active = this.oh.active = true;
    for (const [index, face] of this.faces.entries()) face.frame = this.inSilence[index];
    this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
  }
}
