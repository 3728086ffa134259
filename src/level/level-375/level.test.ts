import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

it('a pan can be heated before the egg is in it', async () => {
  const play = await playLevel('-375');
  await play.perform([tap('hen'), drag('pan', 'fire'), wait(0.5), drag('egg', 'pan')]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
  expect(play.sounds).not.toContain('wrong');
});
