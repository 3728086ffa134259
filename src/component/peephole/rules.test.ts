/*
 * Checks how windows are matched to their parts, and what Level_11 does after each match and at
 * the end. The first test builds a small level by hand, so that only `levelID` differs between its
 * cases, and compares the grounds and the times of the reports. The second plays real levels and
 * lets a window go at the very edge of what is forgiven.
 */
import { expect, it } from 'vitest';
import { Play, playLevel } from '../../../test/play';
import { drag, engine, find, instantiate, node, prefab, use } from '../../engine';
import { rightMark } from '../level';
import { Level_11, PeepholeLevel } from '.';

const GROUNDS = ['headBg', 'bodyBg', 'computeBg'];

/** Three windows at one place, three parts at another, and a ground for each. */
function open(levelID: number): Play {
  engine.clear();
  engine.openScene(null);
  // Each part is a child of its window and starts 200 to the right of it. That starting place in
  // the world is what the dropped window is compared with.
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

// Times count from the last drop. For -470 the end waits 0.2 twice and appears in 0, so it is
// solved at 0.4; a hop of 1 and a delay of 0.6 bring it to 2. For -472 the picture takes 0.7 to
// appear, which moves both.
it.each([
  [-470, [['bodyBg'], ['computeBg'], []], true, 0.4, 2],
  [-472, [['headBg'], ['headBg'], ['headBg']], false, 1.1, 2.7],
  [-11, [['headBg'], ['headBg'], ['headBg']], true, 0.4, 2.6],
])('the grounds and the end of %d', async (levelID, seen, isOtherSeen, solved, finished) => {
  const play = open(levelID);
  await play.run(0.1);
  for (const [index, names] of seen.entries()) {
    // 19 off in each direction is within the 20 of Level_11 but beyond the default 15. The order
    // matters, as each match brings the next window.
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

// 20 and 40 are the `play` of Level_11 and Silhouette; the limit itself still counts, half a unit
// more doesn't.
it.each([
  ['-23', 'shape0', 40, true],
  ['-23', 'shape0', 40.5, false],
  ['-11', 'smile', 20, true],
  ['-11', 'smile', 20.5, false],
])("level %s's first window, let go beside %s by %d", async (id, place, off, isFound) => {
  const play = await playLevel(id);
  const game = play.root.components.find((each) => each instanceof PeepholeLevel)!;
  const [window] = game.maskNode;
  const { x, y } = play.hands.find(place).worldPosition;
  await play.perform([drag(window.name, { on: place, x: off, y: -off })]);
  expect(window.active).toBe(!isFound);
  if (!isFound) expect(window.worldPosition).toEqual({ x: x + off, y: y - off });
});
