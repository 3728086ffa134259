import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, call, component, type Node, type Picture, type Sprite, to, tween } from '../../engine';

/** So far away the boxes go on by themselves, to where nobody is behind them. */
const [FAR, ASIDE] = [100, -160];

/** Everybody carries boxes, and something behind the boxes snores. */
@component('kvorm_qev_level-486')
export class Level_486 extends LevelRules {
  touchNode!: Node;
  faceSp!: Sprite;
  faceSpFrame!: Picture;

  override onLoad(): void {
    const { touchNode } = this;
    const home = touchNode.x;
    touchNode.on('start', () => this.gameBase.playClickSound(), this);
    makeDraggable(touchNode, this, {
      axis: 'x',
      within: { right: home },
      onMove: () => void (touchNode.x < home - FAR && this.show()),
    });
  }

  private show(): void {
    const { touchNode } = this;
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
