/*
 * Runs the managers together on a small scene, with made-up assets and a replaced host. Each test
 * gets new managers through the getters of Manager, lets time pass with run, and then looks at the
 * node tree or at the events that came.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { run } from '../../../test/time';
import { engine, find, Node, node, prefab, replaceHost, resources, Sprite } from '../../engine';
import { EventSystem, Manager, ResPath } from '../index';

resources.provide('prefab', (path) => (path.startsWith('test/ball') ? () => prefab(node(path)) : null));

// A load from the disk takes its own time.
beforeAll(async () => {
  for (const path of [ResPath.Remind, 'vipra3/prefabs/smallpart/imgKey'])
    await resources.load('prefab', path);
});

const lines: unknown[][] = [];
let restore = () => {};
beforeEach(() => {
  // A fixed 0.5 makes flights exact: no sideways scatter (0.5 * 200 - 100 = 0) and a start after
  // 0.5 * 0.8 = 0.4 s.
  restore = replaceHost({ log: (...line) => void lines.push(line), random: () => 0.5 });
  engine.openScene(null);
});
// The host is restored last, so that both clean-ups still run with the replaced one.
afterEach(() => {
  engine.clear();
  Manager.clear();
  restore();
});

const square = (name: string, x = 0) =>
  find('Canvas')!.add(new Node(name).put({ width: 100, height: 100, x }));

test('a pool hands a node out again, but never one of another prefab', async () => {
  const { nodePool } = Manager;
  const ball = await nodePool.getOne(0, 'test/ball');
  find('Canvas')!.add(ball);
  nodePool.put(0, ball);
  // The second put must not store the ball twice, or the last getOne below would hand out the same
  // node again.
  nodePool.put(0, ball);
  expect(ball.parent).toBeNull();
  expect((await nodePool.getOne(0, 'test/ball2')).name).toBe('test/ball2');
  expect(await nodePool.getOne(0, 'test/ball')).toBe(ball);
  expect(await nodePool.getOne(0, 'test/ball')).not.toBe(ball);
  nodePool.put(0, ball);
  nodePool.clear(0);
  expect(ball.isValid).toBe(false);
  // A key that was never used counts as an empty pool.
  nodePool.clear(7);
});

// At most 50 images fly, so 75 coins are shared out as 75 / 50 = 1.5 each and still add up to 75.
test.each([
  [30, 30, 1],
  [75, 50, 1.5],
])('%i coins fly as %i images, each worth %d', async (amount, images, worth) => {
  const icon = square('icon', 200);
  const shares: unknown[][] = [];
  Manager.Effect.getPowerIcon = () => icon;
  EventSystem.on('keyAnimEnd', (...args) => void shares.push(args), icon);
  Manager.Effect.showKeyEffect(amount, amount, 5);
  // An image leaves at 0.4 s and needs 0.1 + 0.05 + 1 s, so it lands at 1.55 s: still flying at
  // 1.2, gone at 2.
  await run(1.2);
  expect(find('Canvas/Main Camera/uiRoot')!.children).toHaveLength(images);
  await run(0.8);
  expect(shares).toEqual(Array(images).fill([worth, 5]));
  expect(find('Canvas/Main Camera/uiRoot')!.children).toHaveLength(0);
});

test('coins that have nothing to fly as count all the same', async () => {
  const landed = vi.fn();
  EventSystem.on('keyAnimEnd', landed, square('icon'));
  vi.spyOn(Manager.nodePool, 'getOne').mockRejectedValue(new Error('offline'));
  Manager.Effect.showKeyEffect(3);
  await run(0);
  expect(landed).toHaveBeenCalledTimes(3);
});

test('coins whose icon has gone come back without a word', async () => {
  const icon = square('icon', 200);
  Manager.Effect.getPowerIcon = () => (icon.isValid ? icon : null);
  Manager.Effect.showKeyEffect(3);
  await run(1.2);
  // The icon dies in mid-flight. On arrival the image goes back to its pool before the icon is
  // looked up, so it leaves the screen either way.
  icon.destroy();
  await run(1);
  expect(find('Canvas/Main Camera/uiRoot')!.children).toHaveLength(0);
});

test('a red dot follows its check within a second', async () => {
  let count = 0;
  const parent = square('shop');
  // Asking for the manager constructs it, and only then does it listen for "reg-remind". The
  // second of the two events finds the parent registered and adds no dot.
  void Manager.Remind;
  for (const _ of [1, 2]) EventSystem.emit('reg-remind', { parent, checkFunc: () => count });
  await run(0);
  const [dot, ...more] = parent.children;
  // The parent is 100 by 100, so the dot sits at 50 - 13 = 37 and 50 - 11 = 39.
  expect([dot.active, dot.position, more.length]).toEqual([false, { x: 37, y: 39 }, 0]);
  count = 3;
  await run(1);
  expect(dot.active).toBe(true);
  parent.destroy();
  await run(1);
  expect(Manager.Remind.remindList.size).toBe(0);
});

test('the last picture that was asked for shows, and one that is missing leaves the old', async () => {
  const frames = ['a', 'b'].map((name) => ({ name, width: 1, height: 1, svg: '' }));
  resources.provide('picture', (path) => {
    const frame = frames.find(({ name }) => path === `test/${name}`);
    return frame ? () => frame : null;
  });
  const target = square('picture');
  Manager.Res.setSprite('test/a', target);
  // The second request replaces the first as the wanted path, so "a" is dropped when it arrives.
  Manager.Res.setSprite('test/b', target);
  expect(target.opacity).toBe(0);
  await run(0);
  const shown = () => target.get(Sprite);
  expect([target.opacity, shown().frame]).toEqual([255, frames[1]]);
  Manager.Res.setSprite('test/missing', target);
  await run(0);
  expect([target.opacity, shown().frame]).toEqual([255, frames[1]]);
  Manager.Res.setSprite('test/a', target);
  // A target that dies while loading, and one that is null, must both pass without an error;
  // nothing else is checked here.
  target.destroy();
  await run(0);
  Manager.Res.setSprite('test/a', null);
});

test('pictures, clips and figures are found where the game keeps them', async () => {
  const dot = { name: 'dot', width: 1, height: 1, svg: '' };
  resources.provide('atlas', (path) => (path === 'textures/draw/0-draw' ? () => ({ dot }) : null));
  resources.provide('clip', (path) => (path === 'hop' ? () => path : null));
  const figures = 'dragonbones/product/';
  // The third argument lists the paths in a folder, which loading a whole folder needs.
  resources.provide(
    'figure',
    (path) => (path.startsWith(figures) ? () => path : null),
    (folder) => (folder === `${figures}cat` ? [`${folder}/a`, `${folder}/b`] : []),
  );
  expect(await Manager.Res.getCommon('dot')).toBe(dot);
  expect(await Manager.Res.getSpFrameFromAtlas('textures/draw/', '0-draw', 'dot')).toBe(dot);
  expect(await Manager.Res.getAnimClip('hop')).toBe('hop');
  expect(await Manager.Res.getDragonBoneDirAssets('cat')).toEqual([`${figures}cat/a`, `${figures}cat/b`]);
});
