import { expect, it } from 'vitest';
import { Play, playLevel } from '../../../test/play';
import { drag, engine, find, instantiate, type Move, node, prefab, use } from '../../engine';
import { rightMark } from '../level';
import { Level_11, PeepholeLevel } from '.';

const GROUNDS = ['headBg', 'bodyBg', 'computeBg'];

/** Three windows at one place, three parts at another, and a ground for each. */
function open(levelID: number): Play {
  engine.clear();
  engine.openScene(null);
  const thingNode = GROUNDS.map(() => node('part', { x: 200 }));
  const maskNode = thingNode.map((part, index) =>
    node(`window${index}`, { width: 100, height: 100, active: index === 0 }, [part]),
  );
  const thingReplaceNode = GROUNDS.map(() => node('found', { active: false }));
  const endNode = node('end', { opacity: 0 });
  const grounds = GROUNDS.map((name, index) => node(name, { active: index === 0 }));
  const game = node('game', {}, [node('headBg')]);
  const values = { levelID, maskNode, thingNode, thingReplaceNode, endNode, rightNode: rightMark };
  const root = instantiate(
    prefab(
      node('level', { with: [use(Level_11, values)] }, [
        ...grounds,
        game,
        ...maskNode,
        ...thingReplaceNode,
        endNode,
        rightMark,
      ]),
    ),
  );
  find('Canvas')!.add(root);
  return new Play(root);
}

it.each([
  [-470, [['bodyBg'], ['computeBg'], []], true, 0.4, 2],
  [-472, [['headBg'], ['headBg'], ['headBg']], false, 1.1, 2.7],
  [-11, [['headBg'], ['headBg'], ['headBg']], true, 0.4, 2.6],
])('the grounds and the end of %d', async (levelID, seen, isOtherSeen, solved, finished) => {
  const play = open(levelID);
  await play.run(0.1);
  for (const [index, names] of seen.entries()) {
    await play.perform([drag(`window${index}`, { x: 219, y: -19 }, 0.1)]);
    expect(GROUNDS.filter((name) => play.root.child(name)!.active)).toEqual(names);
  }
  expect(play.hands.find('game/headBg').active).toBe(isOtherSeen);
  const complete = play.time;
  await play.run(4);
  const told = play.log.filter(({ time }) => time >= complete);
  expect(told.map(({ name, time }) => [name, Math.round((time - complete) * 10) / 10])).toEqual([
    ['game_success1', solved],
    ['game_success2', finished],
  ]);
});

it("slides back from a place that is another window's", async () => {
  const play = await playLevel('-17');
  const window = play.hands.find('piece0');
  const home = window.position;
  await play.perform([drag('piece0', 'hole3')]);
  expect(window.position).not.toEqual(home);
  await play.run(0.4);
  expect([window.position, window.active]).toEqual([home, true]);
});

it.each<[string, Move, string]>([
  ['-23', drag('window0', { on: 'shape0', x: 16, y: 16 }), 'beside its part, which shows nearly whole'],
  ['-23', drag('window0', { on: 'shape0', y: -45 }), 'low over its part, which shows whole above the foam'],
  ['-17', drag('piece0', { on: 'hole0', x: 20, y: -28 }), 'crooked over its hole'],
  ['-470', drag('piece0', { on: 'headBg', x: -22, y: 5 }), 'crooked over its hole'],
  ['-17', drag('piece0', 'hole2'), 'over another hole of the same form'],
  ['-11', drag('light0', 'trunk'), 'over the part that one looked for first'],
  ['-9', drag('window0', 'wind'), 'over the part that one looked for first'],
])('level %s takes a window in place: %#', async (id, move) => {
  const play = await playLevel(id);
  await play.perform([move]);
  await play.run(0.2);
  const game = play.root.components.find((each) => each instanceof PeepholeLevel)!;
  expect([game.stepIndex, game.maskNode[0].active, game.thingReplaceNode[0].active]).toEqual([
    1,
    false,
    true,
  ]);
});
