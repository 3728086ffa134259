import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap, wait } from '../../engine';

const found = (...evidence: string[]): Move[] => evidence.flatMap((name) => [tap(name), wait(0.8)]);

it.each([
  ['-70', 'womanA/person', found('booklet')],
  ['-75', 'kid2', found('curls', 'mole')],
  ['-77', 'turtle', found('knot', 'rocket')],
  ['-80', 'second', found('hair', 'mole', 'glove')],
])(
  'level %s: who points at somebody too early is asked for evidence, and later is right',
  async (id, who, evidence) => {
    const play = await playLevel(id);
    await play.perform([tap(who)]);
    expect(play.hands.find('tip').active).toBe(true);
    await play.perform([wait(1.5), ...evidence]);
    expect(play.happened('game_success1')).toBe(false);
    await play.perform([tap(who), wait(2)]);
    expect(play.happened('game_success1')).toBe(true);
  },
);

it.each([
  ['-79', 'btn1', []],
  ['-71', 'btnA', [tap('belly2'), wait(0.8)]],
])('level %s marks a wrong answer where it was given', async (id, answer, evidence) => {
  const play = await playLevel(id);
  await play.perform([...evidence, tap(answer)]);
  const mark = play.hands.find('errorNode');
  expect(mark.active).toBe(true);
  expect(mark.distanceTo(play.hands.find(answer))).toBeLessThan(1);
});
