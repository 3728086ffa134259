/*
 * Seats passengers wherever chance drops them, then checks that the hint still leads from there to
 * a win, or reports a dead end. The hint is asked for only after the runs that let doors and
 * newcomers settle.
 */
import { expect, test } from 'vitest';
import { dice } from '../../../test/dice';
import { shownIn } from '../../../test/follower';
import { type Play, playLevel } from '../../../test/play';
import { DeadEnd, drag, replaceHost, tap } from '../../engine';
import { answer } from './answer';
import { CrowdSubway } from './crowd-subway';

/** Lets some get in, each wherever chance takes him. */
async function fill(play: Play, count: number, random: () => number): Promise<void> {
  const game = play.hands.find('subway').get(CrowdSubway);
  // passengerIndex grows only when somebody boards, so a drop that finds no place is tried again
  // at another one.
  for (const wanted = game.passengerIndex + count; game.passengerIndex < wanted; ) {
    await play.run(0.5);
    // bringPerson adds each newcomer after those on board, so the last one is whoever waits.
    const { node } = game.persons.at(-1)!;
    if (random() < 0.5) await play.perform([tap(node)]);
    await play.run(0.5);
    const place = { x: 600 * random() - 300, y: 600 * random() - 310 };
    await play.perform([drag(node, place)]);
  }
}

test.each([
  ['-607', 1, 0],
  ['-609', 3, 0],
  ['-611', 5, 0],
  ['-611', 6, 0],
  ['-620', 6, 0],
  ['-612', 6, 3],
  ['-617', 8, 5],
  ['-626', 8, 5],
])(
  'in level %s, whoever does what the hint shows wins, with %i on board anyhow, and %i in the next carriage',
  async (id, first, second) => {
    const random = dice(Number(id));
    // Comes before playLevel, since startGame draws the queue at random.
    replaceHost({ random });
    const play = await playLevel(id);
    await play.run(2.5);
    await fill(play, first, random);
    if (second > 0) {
      await play.perform([tap('doorBtn')]);
      await play.run(4);
      await fill(play, second, random);
    }
    const moves = await shownIn(play, answer.solve);
    await play.perform(moves, 300);
    await play.run(3);
    expect(play.happened('level-won')).toBe(true);
  },
);

test('where some will stay behind, the hint asks for a restart', async () => {
  const play = await playLevel('-613');
  await play.run(2.5);
  // Nobody has boarded yet, so this carriage leaves empty and the whole queue still waits.
  await play.perform([tap('doorBtn')]);
  await play.run(4);
  await expect(shownIn(play, answer.solve)).rejects.toThrow(DeadEnd);
});
