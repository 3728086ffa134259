import { callTied, follow } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  by,
  ClipPlayer,
  component,
  type Figure,
  length,
  type Node,
  subtract,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** Where the window has to hang, and how near to it is near enough. */
export const PLACE = vec(11, 155);
const NEAR = 50;

/**
 * He forgot the flowers. There is one in the garden, just behind his hand: the window only has to hang there.
 * What is outside stays where it is, so it moves against the window.
 */
@component('kvorm_qev_level-237')
export class Level_237 extends LevelBase {
  /** The window. */
  touchNode!: Node;
  /** The garden with the flower, seen through it. */
  flowerNode!: Node;
  /** The girlfriend. */
  roleDragon!: Figure;

  override start(): void {
    super.start();
    callTied(this.touchNode, () => [[this.flowerNode, -1]]);
    this.regTouchEvent(
      this.touchNode,
      () => this.onClickSound(),
      (touch) => this.drag(touch),
      () => this.letGo(),
    );
  }

  private drag(touch: Touch): void {
    if (!this.isGame) return;
    follow(this.touchNode, touch);
    this.flowerNode.position = subtract(this.flowerNode.position, touch.delta);
  }

  private letGo(): void {
    if (!this.isGame) return;
    const way = subtract(PLACE, this.touchNode.position);
    if (length(way) >= NEAR) return;
    this.gameRight(1.5);
    tween(this.touchNode, to(0.3, PLACE));
    tween(this.flowerNode, by(0.3, { x: -way.x, y: -way.y }));
    this.roleDragon.play('yes', 1);
    this.scheduleOnce(() => {
      this.getComponent(ClipPlayer)?.play();
      this.playLikeAnimSound();
    }, 1);
  }
}
