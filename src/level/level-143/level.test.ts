import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, tap } from '../../engine';

const twoHands: Move = async (hands) => {
  await hands.down('mp3', 0);
  await hands.down({ on: 'cableArea', y: 240 }, 1);
  await hands.move({ on: 'cableArea', x: -60, y: 240 }, 1);
  await hands.up(1);
  await hands.up(0);
};

it.each<[string, readonly Move[], boolean]>([
  ['by its cable alone', [drag({ on: 'cableArea', y: 240 }, { on: 'cableArea', x: -60, y: 100 })], false],
  ['by a tap on the player', [tap('mp3')], false],
  ['by one finger from the player on', [drag('mp3', { on: 'mp3', x: -40, y: 120 })], true],
  ['by two hands', [twoHands], true],
])('the plug is pulled %s', async (_, moves, isQuiet) => {
  const play = await playLevel('-143');
  await play.perform(moves);
  expect(play.hands.find('line2').active).toBe(isQuiet);
});
