import { NumberedLevel } from '../../component/numbered-level';
import { audio, component, hide, type Node, type Sound, screen, type Touch, to, tween } from '../../engine';

/** So far beyond the edge the wolf runs after his dinner. */
const AWAY = 700;

/** A wolf won't leave as long as there is meat. So the meat has to leave first. */
@component('kvorm_qev_level324')
export class Level324 extends NumberedLevel {
  meatNode!: Node;
  tigerNode!: Node;
  growl!: Sound;

  isMoving = false;
  /** The meat is partly off the screen. */
  isFinsh = false;

  override onLoad(): void {
    this.meatNode.on('move', this.slideMeat, this);
    this.meatNode.on('lift', this.letGo, this);
    this.tigerNode.on('move', this.pushWolf, this);
    this.tigerNode.on('start', () => !this.isEnd && audio.playEffect(this.growl), this);
  }

  private slideMeat({ delta }: Touch): void {
    if (this.isEnd) return;
    this.isMoving = true;
    const { meatNode } = this;
    meatNode.x += delta.x;
    this.isFinsh = Math.abs(meatNode.x) + meatNode.width / 2 > screen.width / 2;
  }

  /** He can be pushed about, but not out. */
  private pushWolf({ delta }: Touch): void {
    if (this.isEnd) return;
    const most = (screen.width - this.tigerNode.width) / 2;
    this.tigerNode.x = Math.max(-most, Math.min(most, this.tigerNode.x + delta.x));
  }

  private letGo(): void {
    this.isMoving = false;
    if (this.isEnd || !this.isFinsh) return;
    this.isEnd = true;
    const side = Math.sign(this.meatNode.x);
    audio.playEffect(this.growl);
    this.tigerNode.scaleX = -side * Math.abs(this.tigerNode.scaleX);
    tween(this.meatNode, to(0.3, { x: side * AWAY }, 'quadIn'), hide());
    tween(this.tigerNode, to(0.9, { x: side * AWAY }, 'quadIn'));
    this.scheduleOnce(() => this.playRightAction(), 1);
  }

  /** A weapon. The wolf is not impressed. */
  onBtn({ target }: Touch, data: string): void {
    if (!this.isEnd) this.refuse(data, target);
  }
}
