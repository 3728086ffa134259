/*
 * Plays the level select in a simulated game: it taps cells, reopens the page and reads which
 * marks are active. Each test calls `open` first, since that sets the `game` and `view` which the
 * helpers and the cleanup share. What a tap did is read from the number of 'level-select' events
 * and from the current level in the record.
 */
import { afterEach, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { events, tap } from '../../engine';
import { ResPath } from '../../frame';
import type { HostName } from '../../platform/doubles';
import { GameData } from '../record';
import { UILevelSelectItem } from './item';
import type { UILevelSelectView } from './view';

let game: Game;
let view: UILevelSelectView;
afterEach(() => game.end());

async function open(top: number, switches = {}, host: HostName = 'android'): Promise<void> {
  // The top level is recorded for mode 1001, so `open(2)` makes level 3 the next one.
  game = new Game(host, { switches, record: { topLevels: { 1001: top } } });
  view = await game.open(ResPath.UILevelSelectView);
  await game.run(1.5);
}

const cell = (level: number): UILevelSelectItem =>
  view.levelScroll!.getItemList()[level - 1].get(UILevelSelectItem);

/** What shows on a level's cell. */
const marks = (level: number): string[] => {
  const { unlockNode, lockNode, isPass, notPass, isSpecialNotPass } = cell(level);
  const parts = { unlockNode, lockNode, isPass, notPass, isSpecialNotPass };
  return Object.entries(parts).flatMap(([name, part]) => (part!.active ? [name] : []));
};

const pick = (level: number) => game.perform(view.node, tap(cell(level).node));

test('passed levels, the next one and locked ones differ; only an open one is played', async () => {
  await open(2);
  expect([1, 2, 3, 4].map(marks)).toEqual([
    ['unlockNode', 'isPass'],
    ['unlockNode', 'isPass'],
    ['unlockNode', 'notPass'],
    ['lockNode'],
  ]);
  // The locked cell is tapped first, while the count is still 0, so the single event below can
  // only come from level 3.
  await pick(4);
  expect(game.count('level-select')).toBe(0);
  await pick(3);
  expect([game.count('level-select'), GameData.instance.getCurLevel()]).toEqual([1, 3]);
  expect(view.node.activeInHierarchy).toBe(false);
});

test('a hasty second tap on the button before it picks no level', async () => {
  await open(2);
  view.onClose();
  // The place is taken while the page is closed, because the finger hits a spot on the screen,
  // whatever lies there. The same spot is touched before and right after opening, and neither may
  // count; 0.4 later a tap does.
  const place = cell(1).node.worldPosition;
  await game.touchAt(place);
  events.emit(ResPath.UILevelSelectView);
  await game.touchAt(place);
  expect(game.count('level-select')).toBe(0);
  await game.run(0.4);
  await pick(1);
  expect(game.count('level-select')).toBe(1);
});

test('it comes back with the progress made meanwhile, and with the level in view that was left', async () => {
  await open(2);
  await pick(1);
  const { length } = [...GameData.instance.getLevelMapCfg().getAll()];
  // With the last level as top level, every level is passed, so both ends of the list must show
  // the same marks.
  GameData.instance.setTopLevel(length);
  for (const level of [length, 1]) {
    GameData.instance.setCurLevel(level);
    events.emit(ResPath.UILevelSelectView);
    await game.run(1.5);
    expect(marks(level)).toEqual(['unlockNode', 'isPass']);
    view.onClose();
  }
});

test.each<[HostName, number]>([
  ['oppo', -214.116],
  ['ks', -237.09],
])(
  "on %s the way back stays clear of the host's own buttons, also when the list comes back",
  async (host, x) => {
    // Picking a level closes the page, so the position below is measured after a second opening.
    await open(2, {}, host);
    await pick(1);
    events.emit(ResPath.UILevelSelectView);
    await game.run(1);
    expect(view.dict.btnBack.x).toBeCloseTo(x);
  },
);

test.each([
  [1, 'android', 'isPass'],
  [0, 'android', 'isSpecialNotPass'],
  // No video unlocks it there.
  [0, 'vivo', 'isPass'],
] as const)(
  'with the switch for challenges at %i, one that was never unlocked on %s shows %s',
  async (challengeLevels, host, mark) => {
    // Top level 7 makes level 6 a passed one, and it is a challenge; only the switch and the host
    // then decide its mark.
    await open(7, { challengeLevels }, host);
    expect(marks(6)).toEqual(['unlockNode', mark]);
  },
);
