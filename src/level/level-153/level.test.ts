/*
 * Plays the cockroach level in simulated time, once until the clock runs out and once until it is
 * won. Both tests share open(), whose helpers press on the first cockroach still running and lift
 * again. Time passes only through play.run.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Cockroach2 } from '../../component/cockroach';
import { Label } from '../../engine';

const open = async () => {
  const play = await playLevel('-153');
  const { root, hands } = play;
  // Gives the cockroaches time to arrive, since the level fetches them asynchronously.
  await play.run(0.1);
  const all = () => hands.find('cockroaches').children.map((node) => node.get(Cockroach2));
  const running = () => all().filter(({ isStartMove }) => isStartMove);
  const time = () => hands.find('time').get(Label).string;
  const down = async () => {
    // Not awaited at once: the press needs time to pass, and that takes the run on the next line.
    // With no cockroach left running, the index finds nothing and this throws.
    const isDown = hands.down(root.toLocal(running()[0].node.worldPosition));
    await play.run(0.05);
    await isDown;
  };
  const up = async () => {
    const isUp = hands.up();
    await play.run(0.05);
    await isUp;
  };
  return { play, all, running, time, down, up };
};

it('starts over in place when the time is up, with fifteen whole ones', async () => {
  const { play, all, running, time, down, up } = await open();
  expect([time(), running().length]).toEqual(['00:20', 15]);
  await down();
  await up();
  // Kept beyond the restart, to see that the same cockroach comes back from the pool whole.
  const [swatted] = all();
  // Not exactly 14, because one slap hits whatever overlaps the swatter.
  expect(running().length).toBeLessThan(15);
  await play.run(0.9);
  expect(time()).toBe('00:19');
  // About 0.2 + 0.9 + 19.2 = 20.3 seconds in all, just past the twentieth tick.
  await play.run(19.2);
  expect(time()).toBe('00:00');
  await play.run(1);
  expect([time(), running().length]).toEqual(['00:20', 15]);
  expect([swatted.itemDragonBones.timeScale, swatted.dieSprite.node.active]).toEqual([1, false]);
  // The level begins again by itself, without the restart button.
  expect(play.happened('onRestartBtn')).toBe(false);
});

it('is won when the finger lifts after the last one, not before', async () => {
  const { play, running, down, up } = await open();
  for (;;) {
    await down();
    // Leaves the loop with the finger still down, which is the state to be tested.
    if (running().length === 0) break;
    await up();
  }
  // Even fifteen single hits take only about 1.5 seconds, so these two stay well within the
  // twenty.
  await play.run(2);
  expect(play.happened('game_success1')).toBe(false);
  await up();
  await play.run(1);
  expect(play.happened('game_success1')).toBe(true);
});
