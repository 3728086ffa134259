/*
 * Makes sure that a finger which came down at the occupied hole leaves no trace in the count of
 * shut holes, and that the level can still be won afterwards.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { WhackAMole } from '../../component/whack-a-mole';

it('a finger at the mole’s own hole counts neither when it comes nor when it goes', async () => {
  const play = await playLevel('-226');
  const { hands } = play;
  await play.run(0.3);
  const game = hands.find('game').get(WhackAMole);
  const rim = (index: number) => ({ on: `hole${index}`, y: -110 });
  const own = game.holeIndex;
  const fingers = async () => {
    await hands.down(rim(own), 1);
    // The mole leaves while finger 1 is still down, so its lift happens at a hole that is now
    // empty.
    game.showItemRand();
    await hands.wait(0.2);
    await hands.up(1);
    // The mole is trapped in its new hole.
    const empty = [0, 1, 2].filter((index) => index !== game.holeIndex);
    // Fingers 1 and 2 keep both empty holes shut, which is what the catch needs.
    for (const [finger, index] of empty.entries()) await hands.down(rim(index), finger + 1);
    await hands.down(hands.find('mole'));
    await hands.up();
  };
  await play.perform([fingers]);
  await play.run(1);
  expect(play.happened('game_success1')).toBe(true);
});
