import {
  by,
  call,
  delay,
  instantiate,
  jumpBy,
  type Node,
  parallel,
  remove,
  sequence,
  to,
  tween,
} from '../../engine';
import type { BagLevel } from './bag-level';

const [HOPS, HOP_HEIGHT] = [4, 50];
const HEARTS = 20;

/** Lets a node hop on the spot for a second, with four clicks, one every so many seconds. */
export function hop(level: BagLevel, node: Node, clickEvery: number): void {
  tween(node, jumpBy(1, { x: 0, y: 0 }, HOP_HEIGHT, HOPS));
  for (let click = 1; click <= HOPS; click++)
    level.scheduleOnce(() => level.clickMusic(), click * clickEvery);
}

/** Hearts that rise one after the other from within a height; the largest are `size` + 1 times the template. */
export function burstHearts(level: BagLevel, box: Node, heart: Node, height: number, size: number): void {
  for (let index = 0; index < HEARTS; index++) {
    const made = box.add(instantiate(heart));
    made.put({
      x: level.randomNum(-100, 100),
      y: level.randomNum(-height, height),
      active: true,
      scale: 0,
      opacity: 0,
    });
    const way = { x: level.randomNum(-100, 100), y: level.randomNum(0, 100) };
    tween(
      made,
      delay(0.2 * index),
      parallel<Node>(
        by(1, way),
        to(0.5, { scale: level.randomNum(0, size, false) }),
        sequence<Node>(
          call(() => level.clickMusic()),
          to(0.8, { opacity: 255 }),
        ),
      ),
      remove(),
    );
  }
}
