import { DaubGameBase } from '../../component/daub-game';
import { ClipPlayer, component, type Figure, type Node, type Point, type Touch } from '../../engine';

/** So much of the rainbow has to be there. */
const ENOUGH = 0.85;

/** She wants to see a rainbow. Sun and water make one; paint doesn't. */
@component('kvorm_qev_level-238')
export class Level_238 extends DaubGameBase {
  roleDragon!: Figure;
  loveDragon!: Figure;
  /** What comes out of the tool while it is in hand. */
  spray!: Node;

  override start(): void {
    super.start();
    this.node.on('start', () => this.playClickSoundInterval(), this);
  }

  override onItemDragStart(index: number, touch: Touch): void {
    this.aim(0, index, touch);
    this.daubs[0].canDraw = true;
    this.spray.active = true;
  }

  /** The tool stays where it was put down. */
  override onItemDragEnd(): void {
    this.daubs[0].canDraw = false;
    this.spray.active = false;
  }

  override onDaubCallBack(_point: Point, ratio: number): void {
    if (ratio < ENOUGH) this.playClickSoundInterval();
    else this.finish();
  }

  private finish(): void {
    this.daubs[0].drawFinish();
    this.spray.active = false;
    this.gameRight(1);
    this.resetAllItemPos();
    this.roleDragon.play('yes_01', 1);
    this.scheduleOnce(() => {
      this.getComponent(ClipPlayer)?.play();
      this.loveDragon.play('explode', 1);
    }, 1);
  }
}
