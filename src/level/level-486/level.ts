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
    this.touchNode.on('start', () => this.gameBase.playClickSound(), this);
    this.touchNode.on('move', (touch) => this.push(touch), this);
    this.touchNode.on('lift', () => this.showFrom(PEEPS), this);
  }

  private push({ delta }: Touch): void {
    const { touchNode, home } = this;
    touchNode.x = Math.min(home, touchNode.x + delta.x);
    this.showFrom(FAR);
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
