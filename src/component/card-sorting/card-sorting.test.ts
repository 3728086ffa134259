/*
 * Drags cards through level -145 and checks which side they land on, what a slip leads to and that
 * the draw varies. Each move comes from `takeTo`, which picks the next unsorted card and drops it
 * at a point computed from that card. `play.run` then lets the tweens go on before the outcome is
 * read.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import type { Move, Node, Point } from '../../engine';

/** Takes the thing that waits to a point. */
const takeTo =
  (choose: (thing: Node) => Point): Move =>
  async (hands) => {
    // Only a drawn card has a side in `bag.idx`, so the template is passed over; the scale check
    // holds off until the card has grown from 0 past 0.5.
    const isWaiting = ({ bag, scale }: Node) => bag.idx && !bag.cardTpye && scale > 0.5;
    await hands.until(() => hands.root.children.some(isWaiting));
    const thing = hands.root.children.find(isWaiting)!;
    await hands.down(thing);
    await hands.move(choose(thing));
    await hands.up();
  };

const own = takeTo(({ bag }) => ({ x: 150 * bag.idx, y: 0 }));

it('a thing that is dropped right in the middle goes to the left', async () => {
  const play = await playLevel('-145');
  await play.perform([takeTo(() => ({ x: 0, y: -100 }))]);
  await play.run(0.4);
  const thing = play.root.children.find(({ bag }) => bag.idx)!;
  expect(thing.bag.cardTpye).toBe(-1);
  expect(thing.x).toBeLessThan(0);
});

it('a tap sorts nothing', async () => {
  const play = await playLevel('-145');
  await play.perform([takeTo(({ x, y }) => ({ x: x + 6, y }))]);
  await play.run(0.4);
  const thing = play.root.children.find(({ bag }) => bag.idx)!;
  expect([thing.bag.cardTpye, thing.x]).toEqual([undefined, 0]);
});

it('a wrong side starts the level anew, 1.1 s after the thing has arrived, and brings nothing more', async () => {
  const play = await playLevel('-145');
  await play.perform([own, takeTo(({ bag }) => ({ x: -150 * bag.idx, y: 0 }))]);
  // Travel takes 0.3 s and the wait 1.1 s, so the restart is due at 1.4 s: after 1.35, before
  // 1.45.
  await play.run(1.35);
  expect(play.happened('onRestartBtn')).toBe(false);
  await play.run(0.1);
  expect(play.happened('onRestartBtn')).toBe(true);
  expect(play.root.children.filter(({ bag }) => bag.idx).length).toBe(2);
});

it('the order differs from play to play', async () => {
  const orders = new Set<string>();
  for (let attempt = 0; attempt < 6; attempt++) {
    const play = await playLevel('-145');
    const order: string[] = [];
    const note = takeTo(({ bag }) => {
      // Only sides are noted, so two draws that differ just in pictures count as the same order.
      order.push(String(bag.idx));
      return { x: 150 * bag.idx, y: 0 };
    });
    await play.perform([note, note, note, note, note]);
    orders.add(order.join());
  }
  expect(orders.size).toBeGreaterThan(1);
});
