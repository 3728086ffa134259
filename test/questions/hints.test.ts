import { expect, it } from 'vitest';
import { Beginning } from '../../src/component/level';
import { type Move, wait } from '../../src/engine';
import { type Answer, answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { shownIn } from '../follower';
import { type Play, playLevel } from '../play';

/** What a player has done when the hint is bought: nothing yet, half of the answer, or any wrong idea. */
function momentsOf(answer: Answer): [moment: string, done: readonly Move[]][] {
  const half = answer.solve.slice(0, Math.ceil(answer.solve.length / 2));
  const wrong = Object.entries(answer).filter(([name]) => /^(tempting|wrong|idle)/.test(name));
  return [['at first', [wait(2.5)]], ['in the middle', half], ...(wrong as [string, Move[]][])];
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
  for (const [moment, done] of momentsOf(answer)) {
    const play = await playLevel(id);
    await play.run(0.5);
    await play.perform(done);
    if (moment !== 'at first') await untilOver(play, 7.5);
    if (isOver(play)) continue;
    const moves = await shownIn(play, answer.solve);
    // Who has lost is told so, and sees the way from the beginning.
    if (isLost(play)) continue;
    // A hand that stands still shows nothing.
    expect(moves?.length ? 'shown' : 'read', `the hint, ${moment}`).toBe(answer.unshown ? 'read' : 'shown');
    if (answer.unshown) return;
    await play.perform(moves!);
    await untilOver(play, 10);
    expect(play.happened('level-won'), `won by the hint, ${moment}`).toBe(true);
  }
});
