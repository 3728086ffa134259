import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, call, component, type Node, type Picture, type Sprite, to, tween } from '../../engine';

/** So far to the left the boxes have to go, and there they stay. Let go earlier, they go there if a head shows. */
const [FAR, PEEPS, ASIDE] = [100, 40, -160];

/** Everybody carries boxes, and something behind the boxes snores. */
@component('kvorm_qev_level-486')
export class Level_486 extends LevelRules {
  touchNode!: Node;
  faceSp!: Sprite;
  faceSpFrame!: Picture;

  private home = 0;

  override onLoad(): void {
    this.home = this.touchNode.x;
    makeDraggable(this.touchNode, this, {
      axis: 'x',
      within: { right: this.home },
      onStart: () => this.gameBase.playClickSound(),
      onMove: () => this.showFrom(FAR),
      onEnd: () => this.showFrom(PEEPS),
    });
  }

  private showFrom(way: number): void {
    const { touchNode, home } = this;
    if (touchNode.x >= home - way) return;
    touchNode.offOwner(this);
    this.gameBase.gameRight(1);
    tween(
      touchNode,
      to(0.2, { x: ASIDE }),
      call(() => {
        this.faceSp.frame = this.faceSpFrame;
        this.getComponent(ClipPlayer)?.play();
      }),
    );
  }
}
