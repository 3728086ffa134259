import { expect, it } from 'vitest';
import { Beginning } from '../../src/component/level';
import { DeadEnd, type Move, wait } from '../../src/engine';
import { type Answer, answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { misplaced, shownIn } from '../follower';
import { type Play, playLevel } from '../play';

/** What a player has done when the hint is bought, and whether that was right so far. */
function momentsOf(answer: Answer): [moment: string, done: readonly Move[], isRight?: boolean][] {
  const half = answer.solve.slice(0, Math.ceil(answer.solve.length / 2));
  const ideas = Object.entries(answer).filter(([name]) => /^(tempting|wrong|idle)/.test(name));
  return [
    ['at first', [wait(2.5)], true],
    ['in the middle', half, true],
    ...(ideas as [string, Move[]][]).flatMap(([name, moves]): [string, Move[]][] => [
      [name, moves],
      [`at the beginning of ${name}`, moves.slice(0, 1)],
      [`in the middle of ${name}`, moves.slice(0, Math.ceil(moves.length / 2))],
    ]),
    ['with a thing in the place of the next', [misplaced(answer.solve)]],
  ];
}

/** It is won, or begins anew: nobody needs a hint any more. */
const isOver = (play: Play): boolean => play.happened('level-won') || play.happened('onRestartBtn');
const isLost = (play: Play): boolean => play.root.get(Beginning).isLost;

/** Somebody may still fall, or come home. */
async function untilOver(play: Play, seconds: number): Promise<void> {
  for (let passed = 0; passed < seconds && !isOver(play) && !isLost(play); passed += 0.25)
    await play.run(0.25);
}

it.each(askedLevels())('whoever does what the hint of level %s shows has won', async (id) => {
  const answer = await answerOf(id);
  if (answer.isEndless) return;
  for (const [moment, done, isRight = false] of momentsOf(answer)) {
    const play = await playLevel(id);
    await play.run(0.5);
    await play.perform(done);
    if (moment !== 'at first') await untilOver(play, 7.5);
    if (isOver(play)) continue;
    const hint = shownIn(play, answer.solve);
    if (answer.unshown) {
      expect(await hint.catch(() => []), 'what a hint shows that is read').toEqual([]);
      return;
    }
    try {
      await play.perform(await hint);
    } catch (error) {
      // Who has lost, or has done what stays for good, reads that, and sees the way from the beginning.
      if (isLost(play) || (error instanceof DeadEnd && !isRight)) continue;
      throw error;
    }
    await untilOver(play, 10);
    expect(play.happened('level-won'), `won by the hint, ${moment}`).toBe(true);
  }
});
