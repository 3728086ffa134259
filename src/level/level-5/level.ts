import { makeDraggable } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { audio, component, type Node, type Sound, to, tween } from '../../engine';

/** How far the picture hangs to the left and to the right, and from where the hole behind it shows. */
const [LEFT, RIGHT, OPEN] = [-290, 0, -60];

/** Let go here, it shows enough of the hole. */
const PEEPS = -140;
/** Moved so far, the picture has only holes for eyes. */
const ASIDE = 16;
/** Seconds in which it swings all the way aside. */
const SWING = 0.3;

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
    makeDraggable(this.roleNode, this, {
      when: () => !this.isWin,
      axis: 'x',
      within: { left: LEFT, right: RIGHT },
      onMove: () => this.onTouchMove(),
      onEnd: () => this.openFrom(PEEPS),
    });
  }

  private onTouchMove(): void {
    this.eyes.active = Math.abs(this.roleNode.x - this.hung) < ASIDE;
    this.openFrom(OPEN);
  }

  private openFrom(x: number): void {
    if (this.roleNode.x <= x) return;
    tween(this.roleNode, to(SWING, { x: RIGHT }, 'sineInOut'));
    const blush = () => tween(this.endWordNode, to(0.3, { opacity: 255 }));
    this.succeed({ start: 0.2, solved: 0.7, finished: 1, onShow: blush });
  }
}
