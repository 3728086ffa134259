/*
 * Plays the sliding-piece board with simulated fingers and checks where pieces end, when a win is
 * reported and which sound is heard. The first two groups build small boards from text through
 * `open`, which refills the shared `play` and `rules` before a test, so `pull` and `cell` work on
 * the latest board. The last tests load real levels and run the solver on their pieces.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Play, playLevel } from '../../../test/play';
import { engine, find, instantiate, type Node, node, prefab, swipe, tap, use } from '../../engine';
import { board, Chess, Klotski, wayOut } from '.';

const look = {
  ground: '#ffffff',
  wall: '#888888',
  piece: (length: number) => ({ name: 'piece', width: length * 100, height: 100, svg: '' }),
  prisoner: { name: 'mouse', width: 200, height: 100, svg: '' },
};

class Board extends Klotski {
  wins = 0;
  protected override gameRight(): void {
    this.wins++;
  }
}

let play: Play;
let rules: Board;

const open = (layout: readonly string[]) => {
  engine.clear();
  engine.openScene(null);
  const { touchNode } = board(layout, look, 268);
  const root = instantiate(prefab(node('level', { with: [use(Board, { touchNode })] }, [touchNode])));
  play = new Play(root);
  find('Canvas')!.add(root);
  rules = root.get(Board);
  return play.run(1 / 60);
};

const piece = (letter: string): Node => play.hands.find(letter);
/**
 * The cell the rules hold, which changes in `settle`: until a snap has ended it lags behind the
 * node's position.
 */
const cell = (letter: string) => {
  const { leftX, leftY } = piece(letter).get(Chess);
  return [leftX, leftY];
};
/** One finger that goes a way at once, in so many events. */
const pull = async (letter: string, way: { x?: number; y?: number }, events = 10) => {
  const { hands } = play;
  const start = hands.root.toLocal(piece(letter).toWorld({ x: 50, y: -50 }));
  const at = (share: number) => ({ x: start.x + (way.x ?? 0) * share, y: start.y + (way.y ?? 0) * share });
  await play.perform([
    async () => {
      await hands.down(at(0));
      // `touchMove` drops a whole delta that would pass the limit, so the count matters: 300 units
      // in 30 events creep up to the wall, in one event they move nothing.
      for (let event = 1; event <= events; event++) await hands.move(at(event / events));
      await hands.up();
    },
  ]);
};

describe('a piece', () => {
  beforeEach(() => open(['......', '..a...', 'mma...', '......', '......', 'bb..c.']));

  it.each([
    ['slides along its own axis alone', 'a', { x: 90, y: -100 }, 10, [3, 3]],
    ['stops at the wall', 'a', { y: 300 }, 30, [3, 1]],
    ['stops at another piece', 'm', { x: 100 }, 10, [1, 3]],
    ['does not leap over what stands in its way', 'a', { y: 300 }, 1, [3, 2]],
    ['takes the higher cell half-way', 'b', { x: 150 }, 10, [3, 6]],
  ])('%s', async (_, letter, way, events, ends) => {
    await pull(letter, way, events);
    // A snap covers at most 50 units at 150 per second, so half a second outlasts it.
    await play.run(0.5);
    expect(cell(letter)).toEqual(ends);
    const { x, y } = piece(letter);
    expect([Math.round(x / 100), Math.round(-y / 100)]).toEqual(ends);
  });

  it('that was only tapped follows a finger beside it', async () => {
    await play.perform([tap('a')]);
    await play.perform([swipe({ x: 150, y: 0 }, { x: 0, y: -100 })]);
    await play.run(0.5);
    expect(cell('a')).toEqual([3, 3]);
  });

  it('on its way into a cell keeps others out, and can be taken up again', async () => {
    // From y -200 to -345, which rounds to row 3. The snap back takes 0.3 s, and meanwhile both
    // the old and the new cells are covered.
    await pull('a', { y: -145 });
    await pull('m', { x: 100 });
    expect(piece('m').x).toBe(100);
    await pull('a', { y: -100 });
    await play.run(0.5);
    expect(cell('a')).toEqual([3, 4]);
    // Column 3 from the top: walls at both ends and the piece in rows 4 and 5. A leftover 1 would
    // mean that a settled move had not freed its old cells.
    expect(rules.mapData.map((row) => row[3])).toEqual([1, 0, 0, 0, 1, 1, 0, 1]);
  });
});

describe('the way out', () => {
  beforeEach(() => open(['......', '......', 'mm....', '......', '......', '......']));

  it.each([
    ['leaves from 510 on, in 0.97 s', 410, 1],
    ['snaps back from 490', 390, 0],
  ])('a piece %s', async (_, way, wins) => {
    // The piece starts at x 100, so 410 brings it to 510, and the remaining 290 units take 0.97 s
    // at 300 per second.
    await pull('m', { x: way }, 41);
    await play.run(0.9);
    expect(rules.wins).toBe(0);
    await play.run(0.2);
    expect([rules.wins, piece('m').x]).toEqual([wins, wins ? 800 : 500]);
  });
});

it.each([
  ['only tapped', tap('m')],
  ['pushed in vain', swipe('m', { x: 200, y: 0 })],
])('a piece that is %s is heard', async (_, move) => {
  const level = await playLevel('-136');
  await level.perform([move]);
  expect(level.sounds).toContain('swish');
});

it('the levels get harder, and only the mouse can leave', async () => {
  const ways: number[] = [];
  for (const id of ['-133', '-134', '-135', '-136', '-137']) {
    const level = await playLevel(id);
    const pieces = [...level.hands.find('pieces').children];
    const way = wayOut(pieces.map((piece) => piece.get(Chess)))!;
    // `wayOut` numbers pieces by their place in the list, so its last slide leads back to the node
    // that leaves.
    expect(pieces[way.at(-1)!.piece].name).toBe('m');
    ways.push(way.length);
  }
  expect(ways).toEqual([...ways].sort((a, b) => a - b));
});
