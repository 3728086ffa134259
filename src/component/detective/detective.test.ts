/*
 * Plays four detective levels through, checking that the right answer brings only the tip before
 * the evidence is found, and that tapping somebody else afterwards wins nothing.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap, wait } from '../../engine';

/**
 * A `CircledLevel` counts a piece only when its circle has filled, after 0.4 seconds, so each tap
 * gets a longer wait.
 */
const found = (...evidence: string[]): Move[] => evidence.flatMap((name) => [tap(name), wait(0.8)]);

it.each([
  ['-70', 'A', 'womanA/person', found('booklet')],
  ['-75', 'btnC', 'kid2', found('curls1', 'mole2')],
  ['-77', 'btnB', 'turtle', found('knot', 'rocket')],
  ['-80', 'B', 'second', found('hair', 'mole', 'glove')],
])(
  'in level %s answer %s counts once there is evidence, and nobody else does',
  async (id, answer, who, evidence) => {
    const play = await playLevel(id);
    await play.perform([tap(answer)]);
    expect(play.hands.find('tip').active).toBe(true);
    await play.perform([wait(1.5), ...evidence, tap(who), wait(2)]);
    expect(play.happened('game_success1')).toBe(false);
    await play.perform([tap(answer), wait(2)]);
    expect(play.happened('game_success1')).toBe(true);
  },
);
