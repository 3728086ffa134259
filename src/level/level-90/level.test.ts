/*
 * Checks that answers lie where they were dropped until the last one is right, and only then slide
 * into place.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

it('the eighth right answer puts all of them in order', async () => {
  const play = await playLevel('-90');
  const place = (answer: string) => ({ on: `places/${answer}`, x: 30, y: -20 });
  const first = play.hands.find('answers/0');
  const target = play.hands.find('places/0').position;
  // 30 and 20 off is enough, since a tile only has to overlap its place.
  for (const answer of '0124567') await play.perform([drag(`answers/${answer}`, place(answer))]);
  // Longer than the slide of 0.2 seconds, so a tile that moved too early would be noticed.
  await play.run(0.5);
  expect(first.x).toBeCloseTo(target.x + 30);
  await play.perform([drag('answers/8', place('8')), wait(0.3)]);
  expect(first.position).toEqual(target);
});
