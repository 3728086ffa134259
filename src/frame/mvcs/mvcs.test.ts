/*
 * Checks records against a store in memory, log lines against a list, and views against small node
 * trees. Timers are only collected, so a record loads when a test calls them. Two records with one
 * `NAME` play two pages of the game: each saves and joins in what the other has stored. Stored
 * text, static records and nodes are cleared after each test, since all of them would reach the
 * next one.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { SmallShelf } from '../../../test/smallShelf';
import {
  Button,
  engine,
  host,
  instantiate,
  memoryStorage,
  node,
  replaceHost,
  textStorage,
  touch,
  use,
} from '../../engine';
import { BigNum, type ClickEntry, Data, EventSystem, eLogLevel, LogUtils, View, VO } from '../index';

let timers: (() => void)[] = [];
let lines: unknown[][] = [];
let giveBack = () => {};

beforeEach(() => {
  timers = [];
  lines = [];
  giveBack = replaceHost({
    // Nothing runs by itself, and the delay is ignored. `push` returns the new length, which
    // passes for the timer's id.
    setTimeout: (call) => timers.push(call),
    log: (...parts) => void lines.push(parts),
  });
});
afterEach(() => {
  giveBack();
  memoryStorage.clear();
  Data.allData.clear();
  engine.clear();
});

class ShopVO extends VO {
  gold = new BigNum(5);
  level = 1;
  colour = 'red';
  stock: Record<string, { count: number }> = { apples: { count: 3 }, pears: { count: 1 } };
  /**
   * "count" lies within `stock`: a name here counts at any depth.
   */
  override balances() {
    return ['gold', 'count'];
  }
  /**
   * `colour` is left out on purpose of the tests below: it shows what happens to a field that
   * isn't stored.
   */
  override saveField() {
    return ['gold', 'level', 'stock'];
  }
}

class ShopData extends Data<ShopVO> {
  override NAME = 'ShopData';
  override _vo = new ShopVO();
  isReady = false;
  joins = 0;
  override onJoined() {
    this.joins++;
  }
  override init() {
    this.isReady = true;
  }
}

/** A record as it stands one millisecond after its construction. */
function loadedShop(): ShopData {
  const shop = new ShopData();
  // `splice` empties the list, so a later call doesn't load the earlier records again.
  for (const call of timers.splice(0)) call();
  return shop;
}

test('a record keeps its listed fields, big numbers included', () => {
  const shop = loadedShop();
  Object.assign(shop.vo, { gold: new BigNum(1500), level: 7, colour: 'blue' });
  // The event goes out before any record is written, so 8 is stored and not 7.
  EventSystem.on('save-data', () => void (shop.vo.level = 8), shop);
  Data.saveAllData();
  const { gold, level, colour } = loadedShop().vo;
  expect(gold).toBeInstanceOf(BigNum);
  expect([gold.getNumStr(), level, colour]).toEqual(['1.50K', 8, 'red']);
  expect(host.storage.get('ls_vipra3_ShopData')).toBe(
    '{"gold":{"_num":1.5,"_unit":3,"_lastUnit":0,"_lastNum":1500},"level":8,"stock":{"apples":{"count":3},"pears":{"count":1}}}',
  );
});

test('a stored field that is no longer listed is taken over, until the next save', () => {
  host.storage.set('ls_vipra3_ShopData', '{"level":7,"colour":"blue","shelves":3}');
  const shop = loadedShop();
  expect(shop.vo).toMatchObject({ level: 7, colour: 'blue', shelves: 3 });
  // Needs no `await`: the text is written before the promise is returned.
  shop.saveData();
  expect(loadedShop().vo.colour).toBe('red');
  expect(loadedShop().vo).not.toHaveProperty('shelves');
});

// These names are inherited by every record, not fields of its own. Taken over, they would hide a
// method or change the prototype.
test.each(['saveField', 'forms', 'toString', '__proto__'])(
  'a stored "%s" leaves the record whole',
  (name) => {
    host.storage.set('ls_vipra3_ShopData', `{"level":7,"${name}":{"level":8}}`);
    const { vo } = loadedShop();
    expect([vo.level, vo.saveField(), vo instanceof ShopVO]).toEqual([7, ['gold', 'level', 'stock'], true]);
  },
);

test.each(['not json', 'null', '[1]'])('stored %s leaves the defaults', (text) => {
  host.storage.set('ls_vipra3_ShopData', text);
  const shop = loadedShop();
  expect([shop.vo.level, shop.isReady]).toEqual([1, true]);
  // `null` and `[1]` can be parsed but aren't records, so they are passed over silently. Only text
  // that can't be parsed is logged.
  expect(lines).toHaveLength(text === 'not json' ? 1 : 0);
});

test('a stored value of another kind leaves the record its own, whichever page wrote it', () => {
  host.storage.set('ls_vipra3_ShopData', '{"gold":null,"level":2,"stock":[]}');
  const { vo } = loadedShop();
  // Values that don't fit their field are dropped one by one: `level` is still taken from the same
  // text.
  expect([vo.gold.getNumStr(), vo.level, vo.stock.apples.count]).toEqual(['5 ', 2, 3]);
  // Written straight to the store, as another page would do it, so that the join has to deal with
  // it.
  host.storage.set('ls_vipra3_ShopData', '{"gold":7,"level":3,"stock":null}');
  Data.joinAllData();
  expect([vo.gold.getNumStr(), vo.level, vo.stock.apples.count]).toEqual(['5 ', 3, 3]);
});

// Both start from 5 gold and 3 apples. One page adds 1000 gold and 3 apples, the other spends 2
// gold and adds 2 apples. Joined, that makes 5 + 1000 - 2 = 1003, shown as "1.00K", and 3 + 3 + 2
// = 8. The removed pears stay away, and the level comes from the one page that changed it.
test('two pages keep one record: what either has bought and earned stays', () => {
  loadedShop().saveData();
  const [older, newer] = [loadedShop(), loadedShop()];
  newer.vo.stock.apples.count = 6;
  delete newer.vo.stock.pears;
  newer.vo.gold.add(new BigNum(1000));
  newer.saveData();
  const { apples } = older.vo.stock;
  apples.count = 5;
  older.vo.gold.sub(new BigNum(2));
  older.vo.level = 3;
  older.saveData();
  Data.allData.set('newer', newer);
  Data.joinAllData();
  for (const { gold, level, stock } of [older.vo, newer.vo])
    expect([gold.getNumStr(), level, stock]).toEqual(['1.00K', 3, { apples: { count: 8 } }]);
  // `apples` was taken before the join and must show 8 too, so the live object is renewed and not
  // replaced. Text that a record already knows causes no further join.
  expect([older.vo.stock.apples, older.joins, newer.joins]).toEqual([apples, 1, 1]);
});

test('a write that fails costs one line, and nothing of what either page has earned', () => {
  const shelf = new SmallShelf();
  // Two stores over one shelf, as two pages have them: what waits for room in the first is unknown
  // to the second.
  const [first, second] = [textStorage(() => shelf), textStorage(() => shelf)];
  onTestFinished(replaceHost({ storage: first }));
  loadedShop().saveData();
  const [older, newer] = [loadedShop(), loadedShop()];
  newer.vo.gold.add(new BigNum(10));
  shelf.room = 0;
  newer.saveData();
  shelf.room = Number.POSITIVE_INFINITY;
  expect(lines).toHaveLength(1);
  host.storage = second;
  older.vo.gold.add(new BigNum(20));
  older.saveData();
  host.storage = first;
  // The shelf now holds 25 and this page 15. The join must start from the 5 that was stored before
  // the failed write: 5 + 10 + 20 = 35. Measured from its own unsaved 15, the 10 would be lost.
  newer.saveData();
  expect(newer.vo.gold.getNumStr().trim()).toBe('35');
});

test('log lines name the file that wrote them, and stop at their level', () => {
  LogUtils.low('unseen');
  LogUtils.warn('seen', 3);
  LogUtils.setLogLevel(eLogLevel.None);
  LogUtils.error('unseen');
  // The level outlives this test, and a later one counts lines, so it can't stay at `None`.
  LogUtils.setLogLevel(eLogLevel.Load);
  expect(lines).toEqual([['warn', '%c%s%s', 'color:#5C3C00', '[警告][mvcs.test] --> ', 'seen', 3]]);
});

const names = (...children: string[]) => children.map((name) => node(name));

function shownView(type: typeof View, children = names()) {
  const root = instantiate(node('root', { with: [use(type)] }, children));
  engine.openScene(null).child('Canvas')!.add(root);
  return root.get(View);
}

test('a view knows its nodes by name', () => {
  const inside = node('_hidden', {}, names('A'));
  const view = shownView(View, [...names('A', 'B', 'A', 'C', 'B', 'A', 'A copy'), inside]);
  // One counter runs through all repeated names, so the second B is `B_2` and the third A is
  // `A_3`. The node "A copy" and the hidden node with its child get no entry.
  expect(Object.keys(view.dict)).toEqual(['A', 'B', 'A_1', 'C', 'B_2', 'A_3']);
  expect(view.dict.A_3).toBe(view.node.child(5));
});

test('a click goes to the view while its button is interactable; a missing button costs one line', () => {
  const onBuy = vi.fn();
  class Shop extends View {
    override clickHandlers(): ClickEntry[] {
      return [
        [this.dict.missing, onBuy, this],
        [onBuy, this, this.dict.buy],
      ];
    }
  }
  const view = shownView(Shop, [node('buy', { width: 100, height: 100 })]);
  // Start and end each get a step of their own, so that the engine handles them one after the
  // other.
  const tap = () => {
    for (const kind of ['start', 'end'] as const) {
      touch.input(kind, 1, view.dict.buy.worldPosition);
      engine.step();
    }
  };
  tap();
  // The node was built without a button: the view has added it for the handler.
  view.dict.buy.get(Button).interactable = false;
  tap();
  // One entry for two taps: the second was ignored, and the first ran with the view as `this`.
  expect(onBuy.mock.contexts).toEqual([view]);
  expect(lines).toHaveLength(1);
});
