import { SelfContained } from '../../component/self-contained';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** How far the picture hangs to the left and to the right, and from where the hole behind it shows. */
const [LEFT, RIGHT, OPEN] = [-290, 0, -60];

/** The eyes in a portrait follow everybody. They aren't hers. */
@component('kvorm_qev_level-5')
export class Level_5 extends SelfContained {
  roleNode!: Node;
  endWordNode!: Node;
  slideSound!: Sound;

  gameStatus = 0;
  isRight = false;

  override onLoad(): void {
    this.roleNode.on('start', () => audio.playEffect(this.slideSound), this);
    this.roleNode.on('move', this.onTouchMove, this);
  }

  private onTouchMove({ delta }: Touch): void {
    if (this.gameStatus === 1) return;
    const { roleNode } = this;
    // A quick hand gets as far as a slow one.
    roleNode.x = Math.min(RIGHT, Math.max(LEFT, roleNode.x + delta.x));
    if (roleNode.x <= OPEN || this.isRight) return;
    this.isRight = true;
    this.succeedWith(this.endWordNode, { start: 0.2, hold: 1 });
  }
}
