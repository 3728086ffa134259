/*
 * Checks that the office survives stored records that are damaged in any one place. A game is
 * played to fill the records, then each damaged variant is stored, loaded by a restart and played
 * for a moment.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { OfficePlayer } from '../../test/officePlayer';
import { errors, memoryStorage } from '../engine';

const records = ['IdleGameData', 'UIHomeData', 'UIGuideData', 'UIRankData', 'UIOfflineRewardData'];
const damages = [null, 'x', -1, {}, [null]];

/**
 * Nothing empties this list between tests, so after a first fault the later comparisons fail too.
 */
const faults: string[] = [];
let player: OfficePlayer;
beforeEach(() => {
  player = new OfficePlayer();
  errors.report = (error) => void faults.push(String(error));
});
afterEach(() => player.end());

/** A value with another one in one place, for each place in it. */
function damaged(value: unknown, damage: unknown): unknown[] {
  const members = typeof value === 'object' && value !== null ? Object.entries(value) : [];
  // Each variant gets its own clone, so one place differs. For {a: 1, b: {c: 2}} there are four:
  // the whole, a, b and c.
  const inside = members.flatMap(([name, member]) =>
    damaged(member, damage).map((other) =>
      Object.assign(structuredClone(value) as object, { [name]: other }),
    ),
  );
  return [damage, ...inside];
}

test.each(records)('the office opens and earns, whatever is damaged in %s', (name) => {
  player.solve(12);
  player.enter();
  player.work(12);
  player.leave();
  const texts = records.map((each) => [`ls_vipra3_${each}`, memoryStorage.get(`ls_vipra3_${each}`)!]);
  const record = JSON.parse(memoryStorage.get(`ls_vipra3_${name}`)!);
  for (const value of damages.flatMap((damage) => damaged(record, damage))) {
    // The round before has saved over the records, so all are restored before one is damaged.
    for (const [key, text] of texts) memoryStorage.set(key, text);
    memoryStorage.set(`ls_vipra3_${name}`, JSON.stringify(value));
    player.start();
    player.enter();
    player.work(0.2);
    player.leave();
    const { _num: gold } = player.game.getIdleGold();
    const { _num: income } = player.game.getProdByEverySecond();
    // NaN fails both comparisons as well, and the message shows the damaged record.
    expect([faults, gold >= 0, income > 0], JSON.stringify(value)).toEqual([[], true, true]);
  }
});
