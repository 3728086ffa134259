import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it.each([
  ['on another place it goes home', 'place1', 0, false],
  ['a little off its own it goes there', 'place0', 60, true],
])('a character let go %s', async (_, place, x, isPlaced) => {
  const play = await playLevel('-231');
  const character = play.hands.find('character0');
  const home = character.position;
  await play.perform([drag({ on: 'character0' }, { on: place, x })]);
  await play.run(0.6);
  expect(character.position).toEqual(isPlaced ? { x: 0, y: 0 } : home);
});
