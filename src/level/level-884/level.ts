import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  call,
  component,
  distance,
  hide,
  type Node,
  type Picture,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** The cloth has to be pulled further than this. */
const AWAY = 150;

/** He doesn't like his dinner. Something under a cloth would help. */
@component('kvorm_qev_level-884')
export class Level_884 extends LevelRules {
  cloth!: Node;
  face!: Sprite;
  /** The gauge's filling: its height is the value. */
  bar!: Node;
  sf!: Picture;

  /** How high a full gauge is. */
  private readonly originalHeight = 458;

  override onLoad(): void {
    const { cloth } = this;
    const startPos = cloth.position;
    this.bar.height = 0;
    // Whoever touches anything else is wrong.
    this.node.on(
      'end',
      (touch) => {
        if (touch.target === cloth) return;
        this.onClickSound();
        this.gameBase.showWrong(touch);
      },
      this,
    );
    makeDraggable(cloth, this, {
      isFine: true,
      when: () => !this.isWin,
      onStart: () => this.gameBase.onClickSound(),
      onMove: () => {
        if (distance(cloth.position, startPos) > AWAY) this.uncover();
      },
    });
  }

  private uncover(): void {
    this.isWin = true;
    tween(
      this.cloth,
      to(0.2, { opacity: 0 }),
      hide(),
      call(() => {
        tween(
          this.bar,
          to(0.2, { height: this.originalHeight }, 'smooth'),
          call(() => {
            this.face.frame = this.sf;
            this.gameBase.gameRight(0.5);
          }),
        );
      }),
    );
  }
}
