/*
 * Checks that both kinds of cut fill the square, that pieces start away from home, and that a
 * piece let go over its home locks there.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { contains, drag } from '../../engine';
import { Jigsaw, SIDE, shards, tangram } from '.';

/**
 * The shoelace sum: its sign tells which way round the corners run. The third tangram board comes
 * out negative, hence `Math.abs` below.
 */
const area = (outline: readonly { x: number; y: number }[]) =>
  outline.reduce((sum, { x, y }, index) => {
    const next = outline[(index + 1) % outline.length];
    return sum + (x * next.y - next.x * y) / 2;
  }, 0);

it.each([
  ['the seven boards', tangram],
  ['shards', shards([20, 20], [70, 14], [46, 46], [84, 52], [16, 66], [50, 84], [88, 88])],
])('%s make the whole picture', (_, cut) => {
  expect(cut).toHaveLength(7);
  // In squares of a quarter side the tangram gives 4 + 4 + 2 + 2 + 1 + 2 + 1 = 16, the whole.
  expect(cut.reduce((sum, outline) => sum + Math.abs(area(outline)), 0)).toBeCloseTo(SIDE ** 2, 3);
});

it('no piece starts over its own place', async () => {
  for (const id of ['-967', '-968', '-969', '-970', '-971', '-972', '-973', '-974', '-975', '-976']) {
    const { m2, posList } = (await playLevel(id)).root.get(Jigsaw);
    // `touchEnd` asks the same of a piece, so one that started over its home would lock at a mere
    // tap.
    for (const piece of m2.children)
      expect(contains(piece.boxInParent(), posList[piece.name]), id).toBe(false);
  }
});

it('a piece glides home when it covers its own place, and can’t be taken again', async () => {
  const play = await playLevel('-969');
  const { m2, posList } = play.root.get(Jigsaw);
  const piece = [...m2.children].sort((a, b) => b.width - a.width)[0];
  const home = play.root.toLocal(m2.toWorld(posList[piece.name]));
  const { width } = piece;
  // The piece's left edge ends 20 beyond its home, so it must stay; `near` puts the home 20 inside
  // that edge.
  await play.perform([drag(piece, { x: home.x + width / 2 + 20, y: home.y })]);
  await play.run(0.3);
  expect(piece.position).not.toEqual(posList[piece.name]);
  // Taken again on its way home, it goes on.
  const near = { x: home.x + width / 2 - 20, y: home.y };
  await play.perform([drag(piece, near), drag(near, { x: 0, y: -500 }, 0.1)]);
  await play.run(0.3);
  expect(piece.position).toEqual(posList[piece.name]);
  await play.perform([drag({ x: home.x + 20, y: home.y + 20 }, { x: 0, y: -500 })]);
  expect(piece.position).toEqual(posList[piece.name]);
});
