import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  ClipPlayer,
  call,
  component,
  distance,
  type Node,
  type Picture,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** So far away the boxes go on by themselves, to where nobody is behind them. */
const [FAR, ASIDE] = [100, { x: -160, y: -210 }];

/** Everybody carries boxes, and something behind the boxes snores. */
@component('kvorm_qev_level-486')
export class Level_486 extends LevelRules {
  touchNode!: Node;
  faceSp!: Sprite;
  faceSpFrame!: Picture;

  override onLoad(): void {
    const { touchNode } = this;
    const home = touchNode.position;
    makeDraggable(touchNode, this, {
      onStart: () => this.gameBase.playClickSound(),
      onMove: () => distance(touchNode.position, home) > FAR && this.show(),
      onEnd: () => this.show(),
    });
  }

  /** Whatever a finger does to the boxes, it wants to know what is behind them. */
  private show(): void {
    const { touchNode } = this;
    touchNode.offOwner(this);
    this.gameBase.gameRight(1);
    tween(
      touchNode,
      to(0.2, ASIDE),
      call(() => {
        this.faceSp.frame = this.faceSpFrame;
        this.getComponent(ClipPlayer)?.play();
      }),
    );
  }
}
