import { Homes, makeDraggable, timeline } from '../../component/gesture';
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

  private homes!: Homes;

  override start(): void {
    const { boy0, gameBase } = this;
    this.homes = new Homes([boy0]);
    makeDraggable(boy0, this, {
      onStart: () => gameBase.onClickSound(),
      onDrop: (touch) => this.drop(touch),
    });
  }

  private drop(touch: Touch): void {
    const { boy0, boyPos, gameBase } = this;
    if (boy0.overlaps(boyPos)) {
      this.shower();
      return;
    }
    this.homes.send(boy0, 0.3);
    gameBase.showWrong(touch);
  }

  private shower(): void {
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
