/*
 * Plays whole levels in simulated time and checks how ladder and temptation work together: the
 * pause, the touch that ends an attempt, and where the temptation hangs. The outcome is read from
 * the climber's height, the sounds played and the names of logged events.
 */
import { expect, it, vi } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { find, instantiate, Node, tap, wait } from '../../engine';
import { levelPrefab } from '../../level/rooms';
import { SkyLadder } from '.';

const ladderOf = (play: Play) => play.root.getComponentsInChildren(SkyLadder)[0];
const told = (play: Play) => play.log.map(({ name }) => name);

it('a call stops the climb and rings twice; then it goes on', async () => {
  const play = await playLevel('-585');
  const ladder = ladderOf(play);
  await play.perform([tap('start')]);
  await play.run(0.5);
  const rings = () => play.sounds.filter((name) => name === 'ring').length;
  // The call comes after a random 1 to 4 whole seconds and another 0.4, so the test polls. The
  // climb is paused just before the ring, which makes the height read next the final one.
  while (rings() === 0) await play.run(0.1);
  const height = ladder.m2.y;
  // The second ring follows after 1.5 seconds and the pause lasts 2.5: at 2 the climber still
  // waits, a second later he climbs again.
  await play.run(2);
  expect([ladder.m2.y, rings()]).toEqual([height, 2]);
  await play.run(1);
  expect(ladder.m2.y).toBeGreaterThan(height);
  expect(find('Canvas/temptation')).toBeNull();
});

it.each([
  ['right after the start', [tap('start'), wait(0.2), tap({ x: 200, y: 0 })]],
  ['before it, and then the button', [tap({ x: 200, y: 0 }), tap('start')]],
])('a touch %s ends the attempt for good', async (_, moves) => {
  const play = await playLevel('-584');
  await play.perform(moves);
  const { y } = ladderOf(play).m2;
  await play.run(0.2);
  expect(ladderOf(play).m2.y).toBe(y);
  await play.run(2.5);
  expect(told(play).filter((name) => name === 'skyLadder_Wrong')).toHaveLength(1);
  // Longer than the whole climb of about 10 seconds, so a climber who still moved would arrive.
  await play.run(15);
  expect(told(play)).not.toContain('game_success1');
});

it('the temptation lies over the screen that shows the level, and below the dialogs', async () => {
  const play = await playLevel('-587');
  // Has to exist before the second copy of the level loads, because `HandsOff` picks the
  // temptation's new parent in `onLoad`.
  const screens = find('Canvas/Main Camera')!.add(new Node('uiRoot'));
  const runner = screens.add(new Node('runner'));
  runner.add(instantiate(await levelPrefab('-587')));
  await play.run(0.1);
  expect(runner.child('temptation')).toBeTruthy();
});

it('who touches a call where it covers a bar has touched the screen, and presses nothing there', async () => {
  const play = await playLevel('-585');
  const bar = find('Canvas')!.add(new Node('bar')).put({ y: -600, width: 750, height: 130 });
  const pressed = vi.fn();
  bar.on('end', pressed);
  // The call is still at opacity 0 here, so this tap goes to the bar.
  await play.perform([tap('start'), tap(bar)]);
  expect([pressed.mock.calls.length, told(play).includes('screen_touch')]).toEqual([1, false]);
  while (!play.sounds.includes('ring')) await play.run(0.1);
  await play.perform([tap({ x: 0, y: -680 })]);
  expect([pressed.mock.calls.length, told(play).includes('screen_touch')]).toEqual([1, true]);
});

it('the temptation goes with its level', async () => {
  const play = await playLevel('-587');
  expect(find('Canvas/temptation')).toBeTruthy();
  // The temptation hangs outside the level's node, so only `onDestroy` of the rules takes it
  // along.
  play.root.destroy();
  await play.run(0.1);
  expect(find('Canvas/temptation')).toBeNull();
});
