/*
 * Drives DragItem with scripted fingers over two items 200 apart. The hooks write each start and
 * end into `told`, and the tests compare that and the items' places with what the rules allow.
 */
import { beforeEach, expect, it } from 'vitest';
import { Play } from '../../../test/play';
import { engine, find, instantiate, node, use } from '../../engine';
import { DragItem } from '.';

let play: Play;
let dragItem: DragItem;
let told: string[];

beforeEach(async () => {
  engine.clear();
  engine.openScene(null);
  told = [];
  const items = ['a', 'b'].map((name, index) => node(name, { x: index * 200, width: 90, height: 90 }));
  const root = instantiate(node('level', { with: [use(DragItem, { items })] }, items));
  find('Canvas')!.add(root);
  play = new Play(root);
  dragItem = root.get(DragItem);
  dragItem.onItemDragStartCallBack = (_, index) => told.push(`start ${index}`);
  // `release` clears `currDragItem` only after this hook, so the name can still be read.
  dragItem.onItemDragEndCallBack = (_, index) => told.push(`end ${index} ${dragItem.currDragItem?.name}`);
  await play.run(0.1);
});

const places = () => dragItem.items.map(({ x, y }) => [x, y]);

it('a second finger on another item does nothing', async () => {
  await play.perform([
    async (hands) => {
      await hands.down('a', 0);
      // Item 0 holds `touchIndex`, so `hold` returns early for item 1.
      await hands.down('b', 1);
      await hands.move({ x: 300, y: 50 }, 1);
      await hands.up(1);
      await hands.move({ x: 30, y: 40 }, 0);
      await hands.up(0);
    },
  ]);
  expect(places()).toEqual([
    [30, 40],
    [200, 0],
  ]);
  expect(told).toEqual(['start 0', 'end 0 a']);
});

it('an item that was sent home stays there until the rules allow it to move', async () => {
  dragItem.onItemDragMoveCallBack = (_, index) => {
    if (dragItem.items[index].x > 50) dragItem.resetItem(index);
  };
  const pull = async () =>
    play.perform([
      async (hands) => {
        await hands.down('a');
        // Under the hook above, 60 passes the limit: the item goes home, `canDrag` turns false and
        // 80 moves nothing.
        for (const x of [40, 60, 80]) await hands.move({ x, y: 0 });
        await hands.up();
      },
    ]);
  await pull();
  await pull();
  expect(places()[0]).toEqual([0, 0]);
  expect(told).toEqual(['start 0', 'end 0 a', 'start 0', 'end 0 a']);
  // `drag` reads `canDrag` at each move, so allowing it at the start lets all three moves through.
  dragItem.onItemDragStartCallBack = (_, index) => {
    dragItem.canDrag[index] = true;
  };
  dragItem.onItemDragMoveCallBack = () => {};
  await pull();
  expect(places()[0]).toEqual([80, 0]);
});
