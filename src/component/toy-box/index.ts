import type { Node, NodeData, Touch } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { LevelRules } from '../level-base';
import { solid } from '../line-game';

/** Thick, so that nothing fast gets through. */
const THICK = 200;

/** Invisible walls on all sides, from below the question to the shelf of toys. */
export const toyBoxWalls = (top = 330, bottom = -425, width = 750): NodeData[] => {
  const [height, middle] = [top - bottom, (top + bottom) / 2];
  return [
    solid('ceiling', { y: top + THICK / 2, width: width + 2 * THICK, height: THICK }),
    solid('floor', { y: bottom - THICK / 2, width: width + 2 * THICK, height: THICK }, { friction: 0.6 }),
    solid('leftWall', { x: -(width + THICK) / 2, y: middle, width: THICK, height }),
    solid('rightWall', { x: (width + THICK) / 2, y: middle, width: THICK, height }),
  ];
};

/** Toys whose things are dragged and thrown. */
export abstract class ToyBox extends LevelRules {
  /** Lets a thing go where the finger moves, `speed` units a second for each unit of a step. */
  protected addThing(thing: Node, speed: number, letGo: () => void): void {
    const body = thing.get(RigidBody);
    const follow = ({ delta }: Touch) => {
      body.linearVelocity = { x: delta.x * speed, y: delta.y * speed };
    };
    for (const kind of ['start', 'move'] as const) thing.on(kind, follow, this);
    thing.on('lift', letGo, this);
  }
}
