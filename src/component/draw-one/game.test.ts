/*
 * Draws on a level's board by touch and checks the line, the coins counted and the arrows at
 * corners; one test asks `coveringWay` alone. Cells become touch places in `drawOn`, which plays
 * each stroke as a separate press, moves and lift.
 */
import { expect, test } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { coveringWay } from './cover';
import { DrawOneGame } from './game';

/** Draws over cells of the third board: 1222 above 0220, numbered from the upper left. */
async function drawn(...strokes: number[][]) {
  const play = await playLevel('-242');
  const game = play.hands.find('game').get(DrawOneGame);
  // The strokes have to leave a coin: the fifth would begin the walk, which takes cells out of
  // `pathList`.
  await drawOn(play, ...strokes);
  return { path: game.pathList, coins: game.coinNum };
}

async function drawOn(play: Play, ...strokes: number[][]): Promise<void> {
  const game = play.hands.find('game').get(DrawOneGame);
  // `middleOf` counts from the board's middle, so the point goes through world space into the
  // root's own.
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
  // Going over 1 first strands either 2 or the pair 3 and 4.
  expect(coveringWay({ mapLayout: [3, 2], map, roleIndex: 0 })).toEqual([0, 3, 4, 1, 2]);
});

test.each([
  ['from the left', [0, 1, 5], 1, 1],
  ['from below', [0, 1, 5, 6, 2, 3], 2, -1],
])('the arrows of a corner show the way of a line that comes %s', async (_, way, cell, turned) => {
  const play = await playLevel('-242');
  const game = play.hands.find('game').get(DrawOneGame);
  await drawOn(play, way);
  // The second way takes all five coins and starts the walk, but `hideAllLine` only sets opacity,
  // so `currLine` still gives the corner.
  const corner = game.gridList[cell].currLine!;
  expect([corner.child('a1')!.scaleX, corner.child('a2')!.scaleX]).toEqual([turned, turned]);
  expect([corner.child('fixed1')!.active, corner.child('fixed2')!.active]).toEqual([turned > 0, turned < 0]);
});
