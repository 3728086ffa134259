import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

it('the eighth right answer puts all of them in order', async () => {
  const play = await playLevel('-90');
  const place = (answer: string) => ({ on: `places/${answer}`, x: 30, y: -20 });
  const first = play.hands.find('answers/0');
  const target = play.hands.find('places/0').position;
  for (const answer of '0124567') await play.perform([drag(`answers/${answer}`, place(answer))]);
  await play.run(0.5);
  expect(first.x).toBeCloseTo(target.x + 30);
  await play.perform([drag('answers/8', place('8')), wait(0.3)]);
  expect(first.position).toEqual(target);
});

it('a full board with two answers in each other’s place is wrong', async () => {
  const play = await playLevel('-90');
  const put = (answer: string, place = answer) => drag(`answers/${answer}`, `places/${place}`);
  await play.perform([...[...'012456'].map((answer) => put(answer)), put('7', '8')]);
  expect(play.sounds).not.toContain('wrong');
  await play.perform([put('8', '7')]);
  expect(play.sounds).toContain('wrong');
});
