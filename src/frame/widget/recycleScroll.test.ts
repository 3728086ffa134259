/*
 * Runs a recycling list inside a real scene and checks which items its few nodes show, where they
 * stand and how far the list has scrolled. `openedList` builds the scene and records renderings in
 * `shown` and taps in `clicked`; both are emptied before each test, and the engine is cleared
 * after it.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { engine, instantiate, type Node, node, prefab, ScrollView, touch, use } from '../../engine';
import { RecycleScroll } from './recycleScroll';

afterEach(() => engine.clear());

const shown = new Map<Node, number>();
let clicked: number[] = [];

beforeEach(() => {
  shown.clear();
  clicked = [];
});

/** Four cells in a row, 100 apart; the view is 500 high. */
function openedList(count: number, options: { isReverse?: boolean; borderTop?: number } = {}): RecycleScroll {
  const content = node('content', { width: 400 });
  const cell = prefab(node('cell', { width: 90, height: 90 }));
  const list = use(RecycleScroll, { itemPrefab: cell, spacingX: 10, spacingY: 10, ...options });
  const made = instantiate(
    node('list', { width: 400, height: 500, with: [use(ScrollView, { content }), list] }, [content]),
  );
  engine.openScene(null).child('Canvas')!.add(made);
  const live = made.get(RecycleScroll);
  // The hooks go in before the count, so that the first rendering of each node is recorded too.
  live.onItemRender = (index, cell) => void shown.set(cell, index);
  live.onItemClick = (index) => void clicked.push(index);
  live.numItems = count;
  engine.step();
  return live;
}

/**
 * Integer keys come in ascending order, so the last one is the highest index in view.
 */
const indices = (list: RecycleScroll) => Object.keys(list.getItemList()).map(Number);

function tap(target: Node): void {
  for (const kind of ['start', 'end'] as const) {
    touch.input(kind, 1, target.worldPosition);
    engine.step();
  }
}

test('a few nodes show 300 items, each in its place, and a tap reports the one shown', () => {
  const list = openedList(300);
  const { children } = list.getContent();
  // Width 400 holds 4 cells at a pitch of 100; height 500 needs 5 rows and one spare, hence 24
  // nodes.
  expect(indices(list)).toEqual(Array.from({ length: 24 }, (_, i) => i));
  list.scrollToIndex(300, 0.5);
  for (let step = 0; step < 31; step++) engine.step();
  expect(list.getContent().children).toBe(children);
  expect(indices(list).at(-1)).toBe(299);
  for (const [index, cell] of Object.entries(list.getItemList())) {
    expect(shown.get(cell)).toBe(Number(index));
    // At the end row 74 stands on the list's lower edge, and each earlier row 100 higher.
    expect(cell.worldBox().y).toBeCloseTo(
      list.node.worldBox().y + (74 - Math.floor(Number(index) / 4)) * 100,
    );
  }
  tap(list.getItemList()[298]);
  expect(clicked).toEqual([298]);
});

// Item 9 is in the third row, 2 of 74 steps down a range of 6990: about 189. The precision of -2
// accepts it for 200, as it allows a difference below 50.
test.each([
  [9, 200],
  [0, 0],
  [300, 6990],
])('item %i of a grid is reached at %i', (index, offset) => {
  const list = openedList(300);
  list.scrollToIndex(index);
  expect(list.get(ScrollView).offset.y).toBeCloseTo(offset, -2);
});

test('fewer items hide the spare nodes, and the list goes back within its end', () => {
  const list = openedList(300, { borderTop: 25 });
  list.scrollToIndex(300);
  list.numItems = 6;
  expect(indices(list)).toEqual([0, 1, 2, 3, 4, 5]);
  // Two rows and the border take 215, less than the view's 500, so nothing is left to scroll.
  expect(list.get(ScrollView).offset.y).toBe(0);
  list.numItems = 0;
  list.scrollToIndex(3);
  expect(indices(list)).toEqual([]);
});

test('the other way round the last item comes first', () => {
  const list = openedList(30, { isReverse: true });
  const [top] = [...list.getContent().children].sort((a, b) => b.y - a.y || a.x - b.x);
  // Place 0 shows index 30 - 1 - 0 = 29.
  expect(shown.get(top)).toBe(29);
});
