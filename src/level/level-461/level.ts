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
  to,
  tween,
} from '../../engine';

/** A muddy boy, a broken shower, and something grey that hangs over the wall. */
@component('kvorm_qev_level-461')
export class Level_461 extends LevelRules {
  boy0!: Node;
  /** The same, clean. */
  boy1!: Node;
  boyPos!: Node;
  dog!: Node;
  /** The water as it begins to fall, and as it ends. */
  urine!: Node;
  urine1!: Node;
  splashSound!: Sound;
  nextSound!: Sound;

  override start(): void {
    const { boy0, boyPos } = this;
    offerGoods([boy0], this, { clicks: true, takes: () => boy0.overlaps(boyPos) && this.shower() });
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
