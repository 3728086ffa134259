/*
 * Checks for each talk that no line is empty in any language, that the line numbers it names
 * exist, and that its steps fit together.
 */
import { expect, test } from 'vitest';
import { linesIn, talks } from '.';

/**
 * END stands for no line or no further step, EITHER for a step where both choices go on.
 */
const [END, EITHER] = [-1, 2];

test.each(talks.map((talk) => [talk.goal.en, talk] as const))('%s: every way has its lines', (_, talk) => {
  const lines = linesIn(talk);
  const texts = [...lines.values()].flatMap((text) => Object.values(text));
  expect(texts.filter((text) => !text)).toEqual([]);
  const { steps, opening = [], more = {} } = talk;
  const named = steps.flatMap(([options, replies, , , ends]) => [...options, ...replies.flat(), ...ends]);
  const all = [...named, ...opening, ...Object.values(more).flat()].filter((line) => line !== END);
  expect(all.filter((line) => !lines.has(line))).toEqual([]);
  for (const [options, replies, answer, next, [lost]] of steps) {
    expect(replies.length).toBe(options.length);
    expect(next.every((step) => step === END || steps[step])).toBe(true);
    // Only who can lose hears of it, and a wrong line leads nowhere.
    const canLose = options.length > 1 && answer !== EITHER;
    // With answer 0 the wrong choice is next[1]; an empty next counts as END.
    expect([lost !== END, canLose && (next[1 - answer] ?? END) !== END]).toEqual([canLose, false]);
  }
});
