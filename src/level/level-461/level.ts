import { timeline } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  call,
  component,
  hide,
  type Node,
  type Sound,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';
import { boing as trumpet } from '../../sound';

/** How far the trunk's tip swings in a degree, and how many degrees it swings at most. */
const [DEGREE, SWING] = [4.5, 60];

/** A muddy boy, a broken shower, and something grey that hangs over the wall. */
@component('kvorm_qev_level-461')
export class Level_461 extends LevelRules {
  boy0!: Node;
  /** The same, clean. */
  boy1!: Node;
  boyPos!: Node;
  /** What hangs over the wall. */
  trunk!: Node;
  dog!: Node;
  /** The water as it begins to fall, and as it ends. */
  urine!: Node;
  urine1!: Node;
  splashSound!: Sound;
  nextSound!: Sound;

  override start(): void {
    const { boy0, boyPos } = this;
    offerGoods([boy0], this, { clicks: true, takes: () => boy0.overlaps(boyPos) && this.shower() });
    this.trunk.on('move', (touch) => this.swing(touch), this);
    this.trunk.on('lift', this.swingBack, this);
  }

  private swing({ location, startLocation }: Touch): void {
    if (this.isWin) return;
    const angle = (location.x - startLocation.x) / DEGREE;
    this.trunk.angle = Math.max(-SWING, Math.min(SWING, angle));
  }

  private swingBack(): void {
    tween(this.trunk, to(0.2, { angle: 0 }));
    if (!this.isWin) audio.playEffect(trumpet);
  }

  private shower(): true {
    const { boy0, boyPos, urine, urine1 } = this;
    this.isWin = true;
    boy0.offOwner(this);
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
