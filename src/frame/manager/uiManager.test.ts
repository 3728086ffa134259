/*
 * Opens and closes one small screen through the real manager and compares the nodes it leaves
 * under the camera with the calls the screen has noted. Time moves on by `run`, so a test can stop
 * in the middle of an effect. Changing the scene between two calls shows which screens and pending
 * opens outlive it. Nodes, managers and the replaced host are put back after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { run } from '../../../test/time';
import { engine, find, node, prefab, replaceHost, resources, use } from '../../engine';
import { eLayer, eUITranstorm, FloatTextCtrl, GameUtils, Manager, ModuleManager, View } from '../index';

const SHOP = 'test/Shop';
const { Scale, MoveBotToTop } = eUITranstorm;
const built = vi.fn();
const heard: string[] = [];

class Shop extends View {
  override onOpen(args?: unknown) {
    heard.push(`open ${args}`);
  }
  override onOpenCallBack(args?: unknown) {
    heard.push(`opened ${args}`);
  }
  override onDisable() {
    heard.push('hidden');
  }
}

resources.provide('prefab', (path) =>
  path === SHOP
    ? () => {
        built();
        return prefab(node('Shop', { with: [use(Shop)] }));
      }
    : null,
);

let restore = () => {};
const lines: unknown[][] = [];

beforeEach(() => {
  restore = replaceHost({ log: (...line) => void lines.push(line) });
  heard.length = 0;
  lines.length = 0;
  built.mockClear();
  // Makes each test begin with a load of the prefab, not with one that an earlier test has left.
  resources.release('prefab', SHOP);
  engine.openScene(null);
});
afterEach(() => {
  engine.clear();
  Manager.clear();
  restore();
});

const open = (effect = Scale, mask = false, args?: unknown) =>
  Manager.UI.open(SHOP, eLayer.Panel, effect, mask, undefined, args);
/**
 * The outer of two nodes named "Shop": the manager names its holder after the prefab's node and
 * puts that node inside. It is null once the screen is destroyed, whatever the `!` says.
 */
const holder = () => find('Canvas/Main Camera/uiRoot/Shop')!;

test('a screen grows on its layer, over a mask, and shrinks away', async () => {
  const opening = open(Scale, true, 1);
  // Lets the load finish without moving the effect: `onOpen` has run, `onOpenCallBack` waits for
  // the end of the growth.
  await run(0);
  expect([holder().zIndex, holder().find('Shop')!.scale]).toEqual([eLayer.Panel, 0]);
  expect(heard).toEqual(['open 1']);
  await run(0.3);
  const { comp, mask } = await opening;
  expect([comp!.node.scale, mask!.parent, heard.at(-1)]).toEqual([1, holder(), 'opened 1']);
  const closing = comp!.onClose();
  // `leave` marks the screen as closing before its first wait, so an open right after is refused.
  await expect(open()).rejects.toThrow('closing');
  await run(0.3);
  await closing;
  expect(holder()).toBeNull();
});

test('opens that come while a screen loads share it; the last one is answered first', async () => {
  const all = [1, 2, 3].map((args) => open(eUITranstorm.None, false, args));
  await expect(Manager.UI.close(SHOP)).rejects.toThrow('loading');
  const records = await Promise.all(all);
  expect(new Set(records).size).toBe(1);
  // The first open shows the screen, then pops 3 from the end of the queue, which in turn pops 2.
  // Each calls `onOpen` before it answers the next and `onOpenCallBack` after, so the calls nest:
  // open 1, 3, 2, then opened 2, 3, 1.
  expect(heard).toEqual(['open 1', 'open 3', 'open 2', 'opened 2', 'opened 3', 'opened 1']);
});

test('a screen that comes after its scene has gone stays away, and can be opened in the next one', async () => {
  const late = open();
  // The first request belongs to the old scene, so the next open starts a life of its own. The
  // late prefab finds another slot in its place and is destroyed.
  engine.openScene(null);
  const next = open(eUITranstorm.None);
  await expect(late).rejects.toThrow('nobody waited');
  await next;
  expect(holder().parent!.children).toHaveLength(1);
});

test('a hidden screen keeps its instance and its mask, and comes in again', async () => {
  const first = await Promise.all([open(MoveBotToTop, true), run(0.2)]);
  await Manager.UI.close(SHOP, false);
  expect([holder().active, heard.at(-1)]).toEqual([false, 'hidden']);
  const opening = open(MoveBotToTop, true);
  // No `run` is needed before this: with a record at hand, `open` reaches the start of the effect
  // before it returns.
  expect(first[0].comp!.node.y).toBe(-500);
  await run(0.2);
  expect(await opening).toBe(first[0]);
  expect(holder().children.filter(({ name }) => name === 'mask')).toHaveLength(1);
});

test('a screen that its scene took along opens anew; what was opening fails', async () => {
  const cut = open();
  // Stops within the 0.3 seconds of the growth, so the effect ends by destruction and the open
  // rejects.
  await run(0.1);
  engine.openScene(null);
  await expect(cut).rejects.toThrow('destroyed');
  await Promise.all([open(), run(0.3)]);
  expect(holder().parent!.parent).toBe(find('Canvas/Main Camera'));
  engine.openScene(null);
  // The record's node is no longer valid, so closing has nothing to do and resolves.
  await Manager.UI.close(SHOP);
});

test('an unknown path costs one line, and fails all that waited for it', async () => {
  const opens = [1, 2].map(() => Manager.UI.open('test/Nothing'));
  // The second open waits in the queue of the first and is rejected with the same error.
  for (const opening of opens) await expect(opening).rejects.toThrow('test/Nothing');
  expect(lines.filter(([level]) => level === 'error')).toHaveLength(1);
  await Manager.UI.close('test/Nothing');
});

test('a toast rises, fades and starts over with the next text', async () => {
  ModuleManager.controllers = [FloatTextCtrl];
  void new Manager();
  GameUtils.showText('脑力币+5');
  await vi.waitFor(() => expect(find('Canvas/Main Camera/uiRoot/FloatTextView')).toBeTruthy(), {
    timeout: 40_000,
  });
  const bar = find('Canvas/Main Camera/uiRoot/FloatTextView/FloatTextView/textBg')!;
  await run(1);
  expect([bar.y, bar.opacity]).toEqual([150, 255]);
  GameUtils.showText('脑力币+6');
  // The new text puts the bar back at the bottom at once, before any time has passed.
  expect(bar.y).toBe(0);
  await run(1.8);
  expect(bar.opacity).toBe(0);
});
