/*
 * Tests boards that colour a picture by dragging them as a player would. `open` builds a small
 * level with one plain and one wavy pane, and the cases then read positions or the events in the
 * log of `play`. The last case loads a real level instead, and replaces `play` with it.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Play, playLevel } from '../../../test/play';
import { levelBars } from '../../config';
import {
  contains,
  drag,
  engine,
  find,
  instantiate,
  type Node,
  node,
  picture,
  prefab,
  screen,
  use,
} from '../../engine';
import { rightMark } from '../level';
import { ColoringLevel, painting, wavy } from '.';

const frame = { name: 'canvas', width: 200, height: 200, svg: '' };

let play: Play;

/** A square of 200 from (0, 0) on, and two panes that just cover it. */
async function open(winRatio = 1): Promise<void> {
  // Some cases open a second time with their own ratio, so whatever `beforeEach` built has to go
  // first.
  engine.clear();
  engine.openScene(null);
  const finished = picture('finished', frame, { anchorX: 0, anchorY: 0, opacity: 0 });
  const { scene, kind } = painting({
    x: 0,
    y: 0,
    coloured: frame,
    faded: frame,
    finished,
    panes: [
      { x: -200, y: -200, width: 200, height: 100 },
      { x: 200, y: -200, width: 200, height: 100, outline: wavy(200, 100) },
    ],
    rules: { winRatio },
  });
  const rules = [use(ColoringLevel, { endWordNode: finished, rightNode: rightMark }), kind];
  const root = instantiate(prefab(node('level', { with: rules }, [node('bg'), ...scene, rightMark])));
  play = new Play(root);
  find('Canvas')!.add(root);
  await play.run(0.1);
}

beforeEach(() => open());

const coloursOf = (board: Node) => board.child(0)!.worldPosition;

it('a pane takes its rim along, and the colours stay where they belong', async () => {
  const { hands } = play;
  // The picture's corner is at (0, 0) in the root, so both coloured pictures must stand at the
  // root's own place, wherever their boards are.
  const place = hands.root.worldPosition;
  await play.perform([drag('board1', { x: 77, y: 33 })]);
  expect(hands.find('rim1').position).toEqual(hands.find('board1').position);
  for (const name of ['board0', 'board1']) {
    const { x, y } = coloursOf(hands.find(name));
    expect([x, y].map(Math.round)).toEqual([place.x, place.y].map(Math.round));
  }
});

describe('the picture is done', () => {
  // Places 40 apart give 4 rows of 4 within the area. The first board covers the rows at 40 and
  // 80. At 150 the second adds 120 and 160, so all 16 count; at 100 it reaches from 50 to 150 and
  // adds only 120: 12 of 16, or 0.75.
  it.each([
    ['when all is covered', 1, 150, true],
    ['not while a row is bare', 1, 100, false],
    ['when enough is covered', 0.7, 100, true],
  ])('%s', async (_, ratio, y, isDone) => {
    await open(ratio);
    await play.perform([drag('board0', { x: 100, y: 50 }), drag('board1', { x: 100, y })]);
    await play.run(4);
    expect(play.happened('game_success2')).toBe(isDone);
  });

  it('once, however often a pane is let go there', async () => {
    // Each of the three releases finds the area covered and calls `gameRight` again, yet the log
    // may hold each event just once.
    const put = drag('board1', { x: 100, y: 150 }, 0.1);
    await play.perform([drag('board0', { x: 100, y: 50 }), put, put, put]);
    await play.run(4);
    const [, solved, finished] = play.log;
    expect(play.log.map(({ name }) => name)).toEqual(['level-won', 'game_success1', 'game_success2']);
    expect(finished.time - solved.time).toBeCloseTo(1.3);
    expect(play.hands.find('finished').opacity).toBe(255);
  });
});

it('a board of squares can be taken again, though only its empty corner was left in view', async () => {
  play = await playLevel('-119');
  const board = play.hands.find('boards/0');
  const { bottom, top } = levelBars;
  const playground = { x: 0, y: bottom, width: screen.width, height: screen.height - top - bottom };
  // Only a square's own point has to be in view, not its whole box.
  const isSeen = ({ name, worldPosition }: Node) => name === 'item' && contains(playground, worldPosition);
  // By its upper row, until that is behind the bar and the column on the left beyond the edge.
  await play.perform([drag({ x: -154, y: -3 }, { x: -314, y: 540 })]);
  await play.run(1);
  expect(board.children.some(isSeen)).toBe(true);
});
