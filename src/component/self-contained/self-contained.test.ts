/*
 * Runs `SelfContained` on a bare level that holds only a hidden ending and the two marks, with no
 * real level around it. One group checks when a success is told; the other checks how long the
 * wrong mark stays if a second slip comes during the first.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Play } from '../../../test/play';
import { engine, find, instantiate, node, prefab, use } from '../../engine';
import { rightMark, wrongMark } from '../level';
import { SelfContained } from '.';

let play: Play;
let rules: SelfContained;

beforeEach(() => {
  engine.clear();
  engine.openScene(null);
  const ending = node('ending', { opacity: 0 });
  const values = { rightNode: rightMark, errorNode: wrongMark };
  const root = instantiate(
    prefab(node('level', { with: [use(SelfContained, values)] }, [ending, wrongMark, rightMark])),
  );
  play = new Play(root);
  find('Canvas')!.add(root);
  rules = root.get(SelfContained);
});

/**
 * Times are rounded to tenths of a second, so that small deviations from the frame steps don't
 * count.
 */
const told = () => play.log.map(({ name, time }) => [name, Math.round(time * 10) / 10]);

describe('a success', () => {
  it.each([
    ['in the usual times', () => rules.succeed({ start: 0.5, solved: 0.2, finished: 2 }), 0.7, 3],
    ['with a picture at the end', () => rules.succeedWith(play.hands.find('ending')), 0.4, 2.6],
  ])('is told at once, and with its mark, %s', async (_, succeed, solved, finished) => {
    // The first time is the sum of both waits: 0.5 + 0.2 = 0.7 in the first row, 0.2 + 0.2 = 0.4
    // in the second.
    succeed();
    await play.run(5);
    expect(told()).toEqual([
      ['level-won', 0],
      ['game_success1', solved],
      ['game_success2', finished],
    ]);
    expect(rules.imgRight!.scale).toBe(1);
  });
});

describe('a second slip during the first one’s mark', () => {
  it.each([
    ['starts it anew', () => rules.slip(), 0.9],
    ['leaves it its time', () => rules.slipUncut(), 0.7],
  ])('%s', async (_, slip, goneAfter) => {
    slip();
    await play.run(0.2);
    slip();
    // Either kind of slip puts the mark back to nothing at once; they differ only in when it goes.
    expect(rules.errorNode!.scale).toBe(0);
    // The mark must still be there 0.15 seconds before its end. Counted from the first slip, 0.2 +
    // 0.7 = 0.9, so the uncut pop keeps its old end, while the other gets 0.9 seconds from the
    // second slip.
    await play.run(goneAfter - 0.15);
    expect(rules.errorNode!.active).toBe(true);
    await play.run(0.15);
    expect(rules.errorNode!.active).toBe(false);
  });
});
