import { expect, it } from 'vitest';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { shownIn } from '../follower';
import { playLevel } from '../play';

const moments = ['at first', 'in the middle'] as const;

it.each(askedLevels().flatMap((id) => moments.map((moment) => [id, moment] as const)))(
  'whoever does what the hint of level %s shows %s has won',
  async (id, moment) => {
    const { solve, isEndless, afresh } = await answerOf(id);
    if (isEndless) return;
    const play = await playLevel(id);
    await play.run(0.5);
    if (moment === 'in the middle') {
      const half = solve.slice(0, Math.ceil(solve.length / 2));
      if (afresh || half.length === solve.length) return;
      await play.perform(half);
      await play.run(1);
      if (play.happened('level-won') || play.happened('level-lost')) return;
    }
    const moves = await shownIn(play, solve);
    if (!moves) return;
    if (process.env.LIST) console.log(`SHOWN ${id} ${moment}`);
    expect(moves.length, 'the hand stands still').toBeGreaterThan(0);
    await play.perform(moves);
    for (let passed = 0; passed < 10 && !play.happened('level-won'); passed += 0.25) await play.run(0.25);
    expect(play.happened('level-won')).toBe(true);
  },
);
