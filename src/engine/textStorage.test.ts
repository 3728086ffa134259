/*
 * Lets two storages play two pages over one shelf, whose room the tests change. Timeouts are
 * caught in a list, so a test decides when one go of writing is over and its texts are settled.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SmallShelf } from '../../test/smallShelf';
import { events, replaceHost, type TextStorage, textStorage } from './index';

let due: (() => void)[] = [];
let told = 0;
let giveBack = () => {};
let shelf: SmallShelf;
let page: TextStorage;
let other: TextStorage;

beforeEach(() => {
  due = [];
  told = 0;
  giveBack = replaceHost({ setTimeout: (call) => due.push(call) });
  events.on('not-saved', () => void told++);
  shelf = new SmallShelf();
  [page, other] = [textStorage(() => shelf), textStorage(() => shelf)];
  page.set('coins', '100');
  // Without this, the 100 would still belong to the open go, with nothing before it, and a failed
  // purchase would remove the coins instead of bringing 100 back.
  goOn();
});
afterEach(() => {
  giveBack();
  events.clear();
});

/** What was written in one go is over. */
const goOn = () => {
  for (const call of due.splice(0)) call();
};
const read = (from: TextStorage) => [from.get('coins'), from.get('hints')];

test.each([
  ['first', ['hints', 'coins']],
  ['last', ['coins', 'hints']],
])('a purchase of which one half finds no room, the %s, is not kept, and is told', (_, order) => {
  shelf.room = shelf.size;
  const texts: Record<string, string> = { coins: '50', hints: 'one' };
  for (const key of order) page.set(key, texts[key]);
  goOn();
  // With coins first, 50 reaches the shelf and is put back to 100 when the hints fail. The page
  // still reads its own 50, as the shelf holds what it last left there.
  expect([read(page), read(other)]).toEqual([
    ['50', 'one'],
    ['100', null],
  ]);
  expect([page.isKept(), told > 0]).toEqual([false, true]);
});

test('once there is room again, the next text brings all others in', () => {
  shelf.room = shelf.size;
  page.set('hints', 'one');
  goOn();
  page.set('coins', '50');
  shelf.room = 100;
  page.set('coins', '75');
  expect([read(other), page.isKept()]).toEqual([['75', 'one'], true]);
  // What was kept before stays when the room is gone once more.
  goOn();
  // Both texts are settled by now, so a failure goes back to them; unsettled, it would go back to
  // 100 coins and no hints.
  shelf.room = shelf.size;
  page.set('hints', 'one, two');
  expect(read(other)).toEqual(['75', 'one']);
});

test('what another page writes meanwhile stays, and tells what both had before', () => {
  shelf.room = shelf.size;
  page.set('coins', '1000');
  goOn();
  expect(page.readBefore('coins')).toBeNull();
  other.set('coins', '90');
  shelf.room = 100;
  page.set('hints', 'one');
  goOn();
  // The waiting 1000 was to replace 100, but the shelf now has 90, so it is skipped without an
  // error: the hints get in, the 90 wins, and the 1000 still counts as not kept.
  expect([read(page), page.readBefore('coins'), page.isKept()]).toEqual([['90', 'one'], '100', false]);
  page.set('coins', '990');
  expect([read(other), page.readBefore('coins'), page.isKept()]).toEqual([['990', 'one'], null, true]);
});

test('a page without any storage remembers by itself', () => {
  const lone = textStorage(() => {
    throw new Error('SecurityError');
  });
  for (const coins of ['5', '6']) lone.set('coins', coins);
  goOn();
  expect([lone.get('coins'), lone.isKept(), lone.readBefore('coins')]).toEqual(['6', false, null]);
  lone.remove('coins');
  expect([lone.get('coins'), lone.isKept()]).toEqual([null, true]);
});
