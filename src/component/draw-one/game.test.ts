import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { coveringWay } from './cover';
import { DrawOneGame } from './game';

/** Draws over cells of the third board: 1222 above 0220, numbered from the upper left. */
async function drawn(...strokes: number[][]) {
  const play = await playLevel('-242');
  const game = play.hands.find('game').get(DrawOneGame);
  const placeOf = (cell: number) => play.hands.root.toLocal(game.node.toWorld(game.middleOf(cell)));
  for (const [first, ...others] of strokes) {
    await play.perform([
      async (hands) => {
        await hands.down(placeOf(first));
        for (const cell of others) await hands.move(placeOf(cell));
        await hands.up();
      },
    ]);
  }
  return { path: game.pathList, coins: game.coinNum };
}

test.each([
  ['going back takes the line back', [[0, 1, 2, 1]], [0, 1], 1],
  [
    'a touch on the line takes it from there',
    [
      [0, 1, 2, 3],
      [1, 5],
    ],
    [0, 1, 5],
    2,
  ],
  ['a free cell beside the end is added by a tap', [[1], [2]], [0, 1, 2], 2],
  ['one further away does nothing, nor does its finger later', [[2, 1]], [0], 0],
  ['no line over a hole, and none over a corner', [[0, 4, 5]], [0], 0],
])('%s', async (_, strokes, path, coins) => {
  expect(await drawn(...strokes)).toEqual({ path, coins });
});

test('the second board has one way alone', () => {
  const map = [1, 2, 2, 2, 2, 0];
  expect(coveringWay({ mapLayout: [3, 2], map, roleIndex: 0 })).toEqual([0, 3, 4, 1, 2]);
});
