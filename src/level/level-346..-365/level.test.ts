/*
 * Plays the line-drawing scenes in a simulated level and checks their outcome through events and
 * the scene tree. Most tests start with a harmless dash, because nothing moves before the first
 * line, and then wait long enough for the scene to finish.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drawLine } from '../../component/line-game';
import { stroke, wait } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { scenes } from './scenes';

/** It sets everything off and shields nothing. */
const dash = stroke(
  [
    { x: -340, y: 310 },
    { x: -300, y: 310 },
  ],
  0.1,
);
/**
 * Index 0 becomes '-346', the reverse of the lookup in the answers.
 */
const ids = scenes.map((_, index) => `${-346 - index}`);

it.each(ids)('level %s is lost without a shield', async (id) => {
  const play = await playLevel(id);
  await play.perform([dash, wait(11)]);
  expect(play.happened('level-lost')).toBe(true);
  expect(play.happened('game_success1')).toBe(false);
});

it('holds everything still until the first line', async () => {
  const play = await playLevel('-346');
  const bomb = play.root.find('game/element/bomb0')!;
  // Copies the starting height, since the bomb object itself changes if it falls.
  const { y } = bomb;
  await play.run(8);
  expect(bomb.y).toBe(y);
  expect(play.happened('level-lost')).toBe(false);
});

it('leaves a bomb where it hit, and blown up', async () => {
  const play = await playLevel('-346');
  await play.perform([dash, wait(6)]);
  const bombs = ['bomb0', 'bomb1'].map((name) => play.root.find(`game/element/${name}`)!);
  const still = bombs.filter((bomb) => bomb.get(RigidBody).type === 'static');
  // Expects exactly one of the two bombs to have turned static, with its bomb picture hidden.
  expect(still.map((bomb) => bomb.child('bomb')!.active)).toEqual([false]);
});

// The second value is the full bullet count, which must be reached even though the level is
// already lost.
it.each([
  ['-357', 16],
  ['-363', 13],
])('drops everything the monster of level %s has, also when the calf is hit', async (id, bullets) => {
  const play = await playLevel(id);
  await play.perform([dash, wait(9)]);
  expect(play.happened('level-lost')).toBe(true);
  expect(play.root.find('game/element/bulletLayer')!.children).toHaveLength(bullets);
});

// A lean of 20 draws from 40, -262 to 20, -388, so the ends differ by 20 across.
it.each([-20, 0, 20])('a door to the cave may lean by %s', async (lean) => {
  const play = await playLevel('-352');
  await play.perform(drawLine([30 + lean / 2, -262], [30 - lean / 2, -388]));
  await play.run(6);
  expect(play.happened('game_success1')).toBe(true);
});
