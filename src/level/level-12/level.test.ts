/*
 * Plays the level through its real scene and checks where the cards come to rest. The first test
 * fills the equal places both ways round; the second pushes a card below its bound and records its
 * height after each move.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

it.each([
  ['as they lie', 'place1', 'place11'],
  ['crosswise', 'place11', 'place1'],
])('the equal cards fit %s, and then rest in their places', async (_, first, second) => {
  // Running 0.2 s covers the 0.1 s glide, so the last drag meets a level already won.
  const play = await playLevel('-12');
  await play.perform([drag('snowball1', first), drag('snowball11', second), drag('snowman', 'place3')]);
  await play.run(0.2);
  const at = (name: string) => play.hands.find(name).position;
  expect([at('snowball1'), at('snowball11')]).toEqual([at(first), at(second)]);
  await play.perform([drag('snowball1', { x: 0, y: -200 })]);
  expect(at('snowball1')).toEqual(at(first));
});

it('a card below its bound is put back inside by the next move, which is lost', async () => {
  const play = await playLevel('-12');
  const ball = play.hands.find('snowball1');
  const heights: number[] = [];
  const pull: Move = async (hands) => {
    await hands.down(ball);
    for (const y of [-450, -440]) {
      await hands.move({ x: -64, y });
      heights.push(ball.y);
    }
  };
  await play.perform([pull]);
  expect(heights[0]).toBeLessThan(-410);
  expect(heights[1]).toBe(-400);
});
