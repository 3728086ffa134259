import { LevelRules } from '../../component/level-base';
import {
  ClipPlayer,
  call,
  component,
  type Node,
  type Picture,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So far to the left the boxes have to go, and there they stay. */
const [FAR, ASIDE] = [100, -160];

/** Everybody carries boxes, and something behind the boxes snores. */
@component('kvorm_qev_level-486')
export class Level_486 extends LevelRules {
  touchNode!: Node;
  faceSp!: Sprite;
  faceSpFrame!: Picture;

  private home = 0;

  override onLoad(): void {
    this.home = this.touchNode.x;
    this.touchNode.on('start', () => this.gameBase.playClickSound(), this);
    this.touchNode.on('move', (touch) => this.push(touch), this);
  }

  private push({ delta }: Touch): void {
    const { touchNode, home } = this;
    touchNode.x = Math.min(home, touchNode.x + delta.x);
    if (touchNode.x >= home - FAR) return;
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
