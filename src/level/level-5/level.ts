import { SelfContained } from '../../component/self-contained';
import { audio, component, type Node, type Sound, type Touch, to, tween } from '../../engine';

/** How far the picture slides on its rail. A move that would lead beyond isn't made. */
const [LEFT_END, RIGHT_END] = [-290, 0];
/** From here on it has shown the hole behind it. */
const OPEN = -60;
/** Moved so far, the picture has only holes for eyes. */
const ASIDE = 16;

/** The eyes in a portrait follow everybody. They aren't hers. */
@component('kvorm_qev_level-5')
export class Level_5 extends SelfContained {
  roleNode!: Node;
  /** Whoever looks through the picture keeps still behind it. */
  eyes!: Node;
  endWordNode!: Node;
  slideSound!: Sound;

  private hung = 0;

  override onLoad(): void {
    this.hung = this.roleNode.x;
    this.roleNode.on('start', () => audio.playEffect(this.slideSound), this);
    this.roleNode.on('move', this.onTouchMove, this);
  }

  private onTouchMove({ delta }: Touch): void {
    if (this.isWin) return;
    const { roleNode } = this;
    const x = roleNode.x + delta.x;
    if (x >= LEFT_END && x < RIGHT_END) roleNode.x = x;
    this.eyes.active = Math.abs(roleNode.x - this.hung) < ASIDE;
    if (roleNode.x > OPEN) this.open();
  }

  private open(): void {
    tween(this.roleNode, to(0.3, { x: RIGHT_END }, 'sineInOut'));
    const blush = () => tween(this.endWordNode, to(0.3, { opacity: 255 }));
    this.succeed({ start: 0.2, solved: 0.7, finished: 1, onShow: blush });
  }
}
