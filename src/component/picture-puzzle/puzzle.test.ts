/*
 * Plays a jigsaw of four squares with simulated fingers and checks how pieces join, how groups
 * come back from beyond the edge of the screen, and how the level is won. Each test gets a fresh
 * level whose pieces lie in a column, 200 apart, too far for any to join by chance. The tests drag
 * pieces through `play`, let time pass with `play.run`, then read places and links from the live
 * nodes in `parts`.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Play } from '../../../test/play';
import { drag, engine, find, instantiate, type Node, node, prefab, use } from '../../engine';
import { Handling } from '../gesture';
import { Jigsaw, PicturePuzzleItem, pieces } from '.';

const SIDE = 100;
const frame = { name: 'row', width: 4 * SIDE, height: SIDE, svg: '' };
/** Four squares in a row. */
const squares = [0, 1, 2, 3].map((index) =>
  [0, 1, 1, 0].map((right, corner) => ({ x: (index + right) * SIDE, y: corner < 2 ? 0 : SIDE })),
);
/**
 * On load the pieces go from their homes to these places: part 0 from (-150, 0) to (-150, 300),
 * part 3 from (150, 0) to (-150, -300).
 */
const found = [0, 1, 2, 3].map((index) => ({ x: -150, y: 300 - index * 200 }));

let play: Play;
let parts: readonly Node[];

beforeEach(() => {
  engine.clear();
  engine.openScene(null);
  const parent = pieces('pieces', frame, squares, found);
  const right = node('right', { active: false });
  const rules = use(Jigsaw, { puzzleCardParent: parent, rightNode: right });
  const root = instantiate(prefab(node('level', { with: [rules, use(Handling)] }, [parent, right])));
  play = new Play(root);
  find('Canvas')!.add(root);
  parts = play.hands.find('pieces').children;
});

const links = () => parts.map((part) => [...part.get(PicturePuzzleItem).linkNodeList.keys()]);
const put = (part: number, beside: number, x: number, y = 0) =>
  play.perform([drag(`part${part}`, { on: `part${beside}`, x, y })]);

describe('a piece that is let go', () => {
  it.each([
    [32, 32, true],
    [33, 0, false],
    [0, -33, false],
  ])('%i and %i beside its place: joins %s', async (x, y, joins) => {
    // The limit is half of `linkRange`, 32.5, for each direction by itself: 32 in both still
    // joins, 33 in one doesn't.
    await put(1, 0, SIDE + x, y);
    expect(links()[0]).toEqual(joins ? [1] : []);
    const off = [parts[1].x - parts[0].x, parts[1].y - parts[0].y].map(Math.round);
    // A joined piece snaps to its exact place beside the neighbour; any other stays where it was
    // dropped.
    expect(off).toEqual(joins ? [SIDE, 0] : [SIDE + x, y]);
  });

  it('takes its group along, whose other members look for neighbours, too', async () => {
    await put(1, 2, -SIDE + 10);
    // Part 2 lands at (-250, -280) with part 1 at (-350, -280). It is 20 off its place beside part
    // 3, so joining shifts both by -20 to y = -300, while part 3 stays.
    await put(2, 3, -SIDE, 20);
    expect(links()).toEqual([[], [2], [1, 3], [2]]);
    expect(parts.slice(1).map(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual(
      [-350, -250, -150].map((x) => [x, -300]),
    );
  });
});

it('a piece that is touched or joined keeps its depth', async () => {
  const order = parts[0].parent!.drawOrder;
  await put(1, 2, -SIDE);
  expect(parts[0].parent!.drawOrder).toEqual(order);
});

it('what hangs together leaves the screen and comes back as one, and goes on joining', async () => {
  const beside = () => Math.round(parts[1].x - parts[0].x);
  await play.perform([drag('part1', { x: -330, y: 100 })]);
  // Held 40 right of its middle, part 0 is dropped at x = -415. That is 85 from part 1 at -330, 15
  // short of the exact way, so it snaps to -430.
  await play.perform([drag({ on: 'part0', x: 40 }, { x: -375, y: 100 })]);
  await play.run(1);
  expect([Math.round(parts[0].x), beside()]).toEqual([-430, SIDE]);
  await play.perform([drag({ on: 'part1', x: 40 }, { x: -375, y: -100 })]);
  expect(parts[1].x).toBeLessThan(-400);
  await play.run(1);
  expect(parts[1].x).toBeGreaterThan(-350);
  expect(beside()).toBe(SIDE);
  await put(2, 1, SIDE + 20);
  expect(links()).toEqual([[1], [0, 2], [1], []]);
});

it('a piece comes back to the screen although another one is taken meanwhile', async () => {
  await play.perform([drag({ on: 'part0', x: 40 }, { x: -375, y: 100 })]);
  const gone = parts[0].x;
  // Waits, for 60 frames at most, until the piece has begun its return, so that the next touch
  // falls into the middle of it.
  for (let step = 0; step < 60 && parts[0].x === gone; step++) await play.run(1 / 60);
  await play.perform([(hands) => hands.down('part3')]);
  await play.run(1);
  expect(gone).toBeLessThan(-400);
  expect(parts[0].x).toBeGreaterThan(-375);
});

it('the whole picture goes to its place and stays there, and the level is solved once', async () => {
  await put(1, 0, SIDE);
  await put(3, 2, SIDE);
  await put(2, 1, SIDE);
  await play.run(0.8);
  // The picture takes a second to reach its place. A drag meanwhile must change nothing, as pieces
  // ignore moves once the level is won.
  await play.perform([drag('part2', { x: 0, y: -300 })]);
  await play.run(4);
  expect(parts.map(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual(
    [-150, -50, 50, 150].map((x) => [x, 0]),
  );
  expect(play.log.map(({ name }) => name)).toEqual(['level-won', 'game_success1', 'game_success2']);
});
