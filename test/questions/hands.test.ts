import { expect, it } from 'vitest';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { refusals } from '../hands/attempts';

/** How many natural hands give each answer. `npm run hands` asks more of them. */
const HANDS = Number(process.env.HANDS ?? 2);

it.each(askedLevels())(
  'level %s is won by natural hands',
  async (id) => {
    const { isEndless } = await answerOf(id);
    if (!isEndless) expect(await refusals(id, HANDS)).toEqual([]);
  },
  600_000,
);
