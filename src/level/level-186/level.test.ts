/*
 * Plays short series of swipes and checks which state of the bank is showing. The rows pin down
 * the limit of 50, which itself doesn't count, and the order of up before down.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

const by = (y: number) => swipe({ x: 0, y: -100 }, { x: 0, y }, 0.1);

// In the last row the first 100 lifts the bank, the second goes the wrong way for a lifted one and
// changes nothing, and -51 breaks it.
it.each<[string, number[], string]>([
  ['down first', [-200], 'whole'],
  ['up by the least that doesn’t count', [50], 'whole'],
  ['up', [51], 'lifted'],
  ['up, and up again', [100, 100], 'lifted'],
  ['up, up and down', [100, 100, -51], 'broken'],
])('the bank after swipes %s', async (_, ways, shown) => {
  const play = await playLevel('-186');
  await play.perform(ways.map(by));
  const states = ['whole', 'lifted', 'broken'];
  // Compares the whole list, so two states showing at once fail as well as none.
  expect(states.filter((name) => play.hands.find(name).active)).toEqual([shown]);
});
