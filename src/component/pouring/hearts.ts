/*
 * Provides a falling heart and the rules for levels that pour such hearts. `dropHeart` releases
 * one marked as outside, and `counts` flips that mark on entering and leaving, so repeated
 * contacts don't count twice.
 */
import heart from 'noto:red-heart';
import { CircleCollider, type Collider, host, node, picture, prefab, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { LoveBall } from './love-ball';
import { Pouring } from './pouring';

const inner = picture('heart', heart, { width: 44 });
/** A heart that falls. */
export const heartBall = prefab(
  node(
    'love',
    {
      width: 48,
      height: 48,
      with: [
        use(LoveBall, { sprite: inner.get(Sprite) }),
        use(RigidBody),
        use(CircleCollider, { radius: 22, friction: 0.1 }),
      ],
    },
    [inner],
  ),
);

/** Hearts of all sizes pour down; each counts once for as long as it is inside. */
export abstract class PouringHearts extends Pouring {
  protected readonly borderEvery = 2;

  protected dropHeart(x: number, y: number): void {
    const heart = this.drop(x, y).get(LoveBall);
    // The scale runs from 0.5 to just under 0.8; a random 0.5 gives 0.65.
    heart.setScale(0.5 + host.random() * 0.3);
    heart.isActive = false;
  }

  protected counts({ node }: Collider, isInside: boolean): boolean {
    const ball = node.getComponent(LoveBall);
    // A mark that already equals `isInside` means nothing has changed. A second entry in a row
    // yields false, but leaving yields true and lets the heart count again later.
    if (!ball || ball.isActive === isInside) return false;
    ball.isActive = isInside;
    return true;
  }
}
