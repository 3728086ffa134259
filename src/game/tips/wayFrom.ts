import { Beginning } from '../../component/level';
import { add, DeadEnd, drag, type Move, middleOf, type Node, type Point, subtract } from '../../engine';
import type { GhostHands } from './ghostHands';

/**
 * What the hands of a hint do, and how many they are. They give the answer from where its level is now; what the player has
 * left in their way they bring back first, to where it lay at the beginning. Each thing but once, so this ends: where it
 * isn't enough, only a restart helps.
 */
export async function wayFrom(
  level: Node,
  solve: readonly Move[],
  rehearse: () => GhostHands,
): Promise<{ moves: readonly Move[]; count: number }> {
  const { isLost, isDecided, strays } = level.get(Beginning);
  if (isLost || isDecided) throw new DeadEnd('No hand can change anything now.');
  const homes = new Map(strays);
  const moves = [...solve];
  for (;;) {
    const hands = rehearse();
    const met = await firstInTheWay(hands, moves);
    if (!met) return { moves, count: hands.count };
    const home = homes.get(met.thing);
    if (!home) throw new DeadEnd(`"${met.thing.name}" stays in the way.`);
    homes.delete(met.thing);
    moves.splice(met.index, 0, bringBack(level, met.thing, home));
  }
}

/** Does some moves, and tells which thing lay in the way of which one. */
async function firstInTheWay(hands: GhostHands, moves: readonly Move[]) {
  const met = new Map<Node, number>();
  for (const [index, move] of moves.entries()) {
    await move(hands);
    for (const thing of hands.inTheWay) if (!met.has(thing)) met.set(thing, index);
  }
  const [thing] = hands.inTheWay;
  return thing && { thing, index: met.get(thing)! };
}

function bringBack(level: Node, thing: Node, home: Point): Move {
  const way = subtract(home, thing.worldPosition);
  return drag(thing, level.toLocal(add(middleOf(thing), way)));
}
