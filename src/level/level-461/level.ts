import { timeline } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  hide,
  type Node,
  type Point,
  type Sound,
  Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { boing as trumpet } from '../../sound';

/** How far the trunk's tip swings in a degree, and how many degrees it swings at most. */
const [DEGREE, SWING] = [4.5, 60];
/** Pulled down by so much it is twice as long, but no longer than this. */
const [TWICE, LONGEST] = [400, 1.5];
/** Seconds for which the elephant looks who pulls, and how far it then comes up. */
const [LOOK, UP] = [1.5, 90];

/** A muddy boy, a broken shower, and something grey that hangs over the wall. */
@component('kvorm_qev_level-461')
export class Level_461 extends LevelRules {
  boy0!: Node;
  /** The same, clean. */
  boy1!: Node;
  boyPos!: Node;
  /** What hangs over the wall. */
  trunk!: Node;
  /** Whose it is. */
  elephant!: Node;
  dog!: Node;
  /** The water as it begins to fall, and as it ends. */
  urine!: Node;
  urine1!: Node;
  splashSound!: Sound;
  nextSound!: Sound;

  private behindTheWall!: Point;

  override start(): void {
    const { boy0, boyPos } = this;
    this.behindTheWall = this.elephant.position;
    offerGoods([boy0], this, { clicks: true, takes: () => boy0.overlaps(boyPos) && this.shower() });
    this.trunk.on('move', (touch) => this.swing(touch), this);
    this.trunk.on('lift', this.swingBack, this);
  }

  private swing({ location, startLocation }: Touch): void {
    if (this.isWin) return;
    const angle = (location.x - startLocation.x) / DEGREE;
    this.trunk.angle = Math.max(-SWING, Math.min(SWING, angle));
    this.trunk.scaleY = Math.max(1, Math.min(LONGEST, 1 + (startLocation.y - location.y) / TWICE));
  }

  private swingBack(): void {
    tween(this.trunk, to(0.2, { angle: 0, scaleY: 1 }, 'backOut'));
    if (this.isWin) return;
    audio.playEffect(trumpet);
    stopAll(this.elephant);
    const { y } = this.behindTheWall;
    tween(this.elephant, to(0.2, { y: y + UP }, 'backOut'), delay(LOOK), to(0.2, { y }));
  }

  private shower(): true {
    const { boy0, boyPos, urine, urine1 } = this;
    this.isWin = true;
    boy0.offOwner(this);
    stopAll(this.elephant);
    this.getComponent(ClipPlayer)?.play();
    tween(boy0, to(0.3, boyPos.position), hide());
    timeline(this, {
      0.3: () => {
        audio.playEffect(this.splashSound);
        tween(
          urine.get(Sprite),
          to(0.4, { fillRange: -1 }),
          call(() => this.pour()),
        );
      },
      1.2: () => tween(urine1.get(Sprite), to(0.4, { fillRange: 0 })),
      2.1: () => this.finish(),
    });
    return true;
  }

  private pour(): void {
    this.urine.active = false;
    this.urine1.active = true;
  }

  private finish(): void {
    this.boy1.active = true;
    this.dog.active = true;
    audio.playEffect(this.nextSound);
    this.gameBase.gameRight(2);
  }
}
