import { makeDraggable } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { audio, component, distance, type Node, type Point, type Sound, to, tween, vec } from '../../engine';

/** Pulled so far off its place, whichever way, the picture has shown the hole behind it. */
const OPEN = 165;
/** Let go so far off, it shows enough of the hole. */
const PEEPS = 85;
/** Pulled further left than this, it leaves the screen; otherwise it comes to rest beside the hole. */
const EDGE = -290;
const REST = { left: -480, right: 0 };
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

  private hung: Point = vec();

  override onLoad(): void {
    this.hung = this.roleNode.position;
    this.roleNode.on('start', () => audio.playEffect(this.slideSound), this);
    makeDraggable(this.roleNode, this, {
      when: () => !this.isWin,
      onMove: () => this.onTouchMove(),
      onEnd: () => this.openFrom(PEEPS),
    });
  }

  private onTouchMove(): void {
    this.eyes.active = this.way < ASIDE;
    this.openFrom(OPEN);
  }

  /** How far it was pulled off its place. */
  private get way(): number {
    return distance(this.roleNode.position, this.hung);
  }

  private openFrom(way: number): void {
    if (this.way <= way) return;
    const x = this.roleNode.x < EDGE ? REST.left : REST.right;
    tween(this.roleNode, to(SWING, { x, y: this.hung.y }, 'sineInOut'));
    const blush = () => tween(this.endWordNode, to(0.3, { opacity: 255 }));
    this.succeed({ start: 0.2, solved: 0.7, finished: 1, onShow: blush });
  }
}
