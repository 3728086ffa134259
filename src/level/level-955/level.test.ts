import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import type { Move } from '../../engine';
import { Level_955 } from './level';

const chord: Move = async (hands) => {
  await hands.down({ x: -200, y: -280 }, 1);
  await hands.down({ x: 200, y: -280 }, 2);
};

it('sounds under two thumbs at once', async () => {
  const play = await playLevel('-955');
  await play.run(0.1);
  await play.perform([chord]);
  const { btnStatus } = play.root.getComponentsInChildren(Level_955)[0];
  expect(btnStatus.filter((isBusy) => isBusy)).toHaveLength(2);
});
