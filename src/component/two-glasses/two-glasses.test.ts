/*
 * Plays levels with two glasses and checks which nests the eggs reach, which glass a finger takes,
 * when the idle one tilts and what counts as found. Each test starts a level of its own, moves the
 * glasses by drags or by setting positions, and then reads the nodes or the level component.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, type Place } from '../../engine';
import { Level_32 } from '.';

it('gives each of two eggs that are found at once a nest of its own', async () => {
  const play = await playLevel('-1094');
  const find = (name: string) => play.hands.find(name);
  await play.run(0.1);
  // Placing both glasses without a touch keeps either egg from being found first; the short drag
  // below is the only touch.
  find('glass1').position = find('egg0').position;
  find('glass2').position = find('egg1').position;
  await play.perform([drag({ on: 'glass2/lens' }, { on: 'glass2/lens', x: 4 }, 0.1)]);
  await play.run(1);
  const eggsIn = (nest: string) => find(nest).children.filter(({ name }) => name.startsWith('egg')).length;
  expect([0, 1, 2].map((index) => eggsIn(`nest${index}`))).toEqual([1, 1, 0]);
});

/** Lays both glasses somewhere, and lets go of the second one. */
const lookAt =
  (one: Place, other: Place): Move =>
  async (hands) => {
    await drag({ on: 'glass1/lens' }, one)(hands);
    await drag({ on: 'glass2/lens' }, other)(hands);
  };

it('leaves the other glass in a finger that touches only that', async () => {
  const play = await playLevel('-32');
  await play.perform([lookAt({ x: -24, y: 20 }, { x: -124, y: -90 })]);
  const [front, rear] = ['glass1', 'glass2'].map((name) => play.hands.find(name));
  const { position } = front;
  // The finger lands about 183 from the front glass's place, beyond its radius of 106, but only 43
  // from the rear one's. Moving down 120 takes the rear from -90 to -210.
  await play.perform([drag({ x: -125, y: -133 }, { x: -125, y: -253 })]);
  expect(front.position).toEqual(position);
  expect(rear.y).toBeCloseTo(-210);
});

it('calls for the idle glass where one is too small', async () => {
  const play = await playLevel('-48');
  await play.perform([drag({ on: 'glass1/lens' }, 'thing2')]);
  await play.run(0.1);
  expect(play.hands.find('glass2').angle).not.toBe(0);
});

// The last two rows share the middle y = -172. Centres 184 apart leave circles of radius 106 a
// common half-width of about 53 there; 200 apart leaves about 35.
it.each<[string, string, Place, Place, boolean]>([
  ['-48', 'wholly in both glasses', { on: 'thing2', x: 81, y: 57 }, { on: 'thing2', x: -19, y: -23 }, true],
  ['-48', 'but for its neck', { on: 'thing2', x: -40, y: -40 }, { on: 'thing2', x: -90, y: -90 }, false],
  ['-82', 'wholly in both glasses', { on: 'thing2', x: 44, y: 44 }, { on: 'thing2', x: -44, y: -44 }, true],
  ['-1094', 'but for its rims', { x: -58, y: -80 }, { x: -58, y: -264 }, true],
  ['-1094', 'but for its waist', { x: -58, y: -72 }, { x: -58, y: -272 }, false],
])('in level %s something long is found when it shows %s', async (id, _, one, other, isFound) => {
  const play = await playLevel(id);
  await play.perform([lookAt(one, other)]);
  const game = play.root.get(Level_32) as unknown as { getWeaponFlagInfo: object };
  expect('2' in game.getWeaponFlagInfo).toBe(isFound);
});
