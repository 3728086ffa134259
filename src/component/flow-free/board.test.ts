/*
 * Plays strokes on a 5 by 5 board and checks how many cells each colour's line keeps. Before each
 * test a small layout takes the place of the level's table, and `draw` then turns cell names into
 * finger moves on the running level. Results are read from the board's own stroke data, so lines
 * count even when they join nothing.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { Cfg } from '../../config';
import { FlowFreeBoardNode } from './board';

let play: Play;
let board: FlowFreeBoardNode;

/** Three colours, each at both ends of a row. */
const [A, B, C] = [1006, 1005, 1014];
const LAYOUT = [A, 0, 0, 0, A, B, 0, 0, 0, B, C, 0, 0, 0, C, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0];

beforeEach(async () => {
  await playLevel('-886');
  const rows = Cfg.FlowFreeMode.getAll();
  Cfg.FlowFreeMode.initByMap(new Map([[1, { id: 1, row: 5, column: 5, boardData: LAYOUT }]]));
  play = await playLevel('-886');
  // The board has read its row while loading, so the table can be put back now for whatever plays
  // next.
  Cfg.FlowFreeMode.initByMap(rows);
  board = play.hands.find('BoardNode').get(FlowFreeBoardNode);
});

/** Moves a finger over cells, each given as row and column: "00 01 02". */
async function draw(cells: string): Promise<void> {
  // Each name splits into single characters, so rows and columns stop at 9.
  const places = cells.split(' ').map(([i, j]) => {
    const { x, y } = board._posData[Number(i)]?.[Number(j)] ?? { x: 0, y: 0 };
    return play.hands.root.toLocal(board.boardBg.toWorld({ x, y }));
  });
  await play.perform([
    async (hands) => {
      await hands.down(places[0]);
      for (const place of places.slice(1)) await hands.move(place);
      await hands.up();
    },
  ]);
}

const lengths = () => [6, 5, 14].map((number) => board._touchDataInfo.order[number]?.length ?? 0);

// Crossing, traced: entering 12 cuts the second line from that cell on, leaving 10 and 11, while
// the first still ends at 02: 3 and 2.
test.each([
  ['a line that goes back takes its last steps back', ['00 01 02 01'], [2, 0, 0]],
  ['a leap over a cell draws nothing', ['00 02 03'], [1, 0, 0]],
  ['a joined line goes no further, but can be cut', ['00 01 02 03 04 14 03 02'], [3, 0, 0]],
  ['the next stroke from an empty cell beside it goes on', ['00 01', '12 11'], [3, 0, 0]],
  ['a tap on a ball clears its line', ['00 01 02 03 04', '04'], [1, 0, 0]],
  ['a touch in the middle of a line takes it from there', ['00 01 02 03', '01 11'], [3, 0, 0]],
  ['crossing another line cuts it there', ['10 11 12 13 14', '00 01 02 12'], [3, 2, 0]],
  ['nobody enters the ball of another colour', ['00 10 20'], [1, 0, 0]],
])('%s', async (_, strokes, expected) => {
  for (const stroke of strokes) await draw(stroke);
  expect(lengths()).toEqual(expected);
});

test('all joined is not enough while cells are empty: these shine once', async () => {
  const shining = () =>
    play.hands.find('touches').children.filter(({ name, active }) => active && name === 'forgotten').length;
  await draw('00 01 02 03 04');
  await draw('10 11 12 13 14');
  expect(shining()).toBe(0);
  await draw('20 21 22 23 24');
  expect(shining()).toBe(10);
  // The shine lasts 0.4 + 0.9 + 0.6 = 1.9 seconds, so 3 outlast it.
  await play.run(3);
  expect(shining()).toBe(0);
  expect([lengths(), play.happened('game_success1')]).toEqual([[5, 5, 5], false]);
});
