/*
 * Checks how a sliding finger pops peas: none is skipped at speed, and a slide stays with the pod
 * where it began.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, stroke } from '../../engine';

it('a quick finger pops all peas of a pod', async () => {
  const play = await playLevel('-952');
  const [pod] = play.hands.find('pods').children;
  const [first, last] = [pod.children[0], pod.children.at(-1)!].map((pea) =>
    play.root.toLocal(pea.worldPosition),
  );
  const slide: Move = async (hands) => {
    await hands.down({ x: first.x - 60, y: first.y });
    // A single move spans the whole pod, so the peas between pop only if the way is tested, not
    // just its end.
    await hands.move({ x: last.x + 60, y: last.y });
    await hands.up();
  };
  await play.perform([slide]);
  expect(pod.children.filter(({ bag }) => !bag.isClick)).toEqual([]);
});

it('a finger has only the pod on which it began', async () => {
  const play = await playLevel('-952');
  await play.perform([stroke(['pea0-2', 'pea1-2', 'pea2-2'])]);
  const popped = play.hands
    .find('pods')
    .children.map(({ children }) => children.filter(({ bag }) => bag.isClick).length);
  // The stroke crosses three pods, but the touch still belongs to the first.
  expect(popped).toEqual([1, 0, 0, 0, 0]);
});
