/*
 * Plays the start screen in a simulated game, from the record and the switches through taps to
 * what is shown and stored. `open` starts a game for a host and puts the prefab under the camera;
 * the tests then press parts by name and read the view's `dict`, the player's data and the scenes
 * asked for. `game` and `screen` are shared, so `open` has to come first in each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg } from '../../config';
import { engine, events, find, Label, type Node, type Place, RichText, tap } from '../../engine';
import { Manager, ResPath } from '../../frame';
import type { HostName } from '../../platform/doubles';
import { FansDisplayItem } from '../fans-display/fansDisplayItem';
import { LevelMark } from '../level-mark/levelMark';
import { GameData } from '../record';
import { UIGameStart } from './view';

let game: Game;
let screen: UIGameStart;
afterEach(() => game.end());

/**
 * Loading a scene is replaced by a stub, so a test can see which one was wanted without leaving
 * the screen. `mockReset` drops calls from an earlier `open`. The prefab arrives asynchronously,
 * hence the wait until its node hangs under the camera.
 */
async function open(host: HostName = 'android', start: ConstructorParameters<typeof Game>[1] = {}) {
  game = new Game(host, start);
  vi.spyOn(engine, 'loadScene').mockReset().mockResolvedValue();
  Manager.Res.getPrefab(ResPath.UIGameStart).then((node) => {
    find('Canvas/Main Camera')!.add(node);
    screen = node.get(UIGameStart);
  });
  await game.until(() => find('Canvas/Main Camera/UIGameStart') !== null);
}

const scenes = () => vi.mocked(engine.loadScene).mock.calls.flat();
const player = () => GameData.instance;
const press = (place: Place) => game.perform(screen.node, tap(place));
const part = (name: keyof typeof screen.dict): Node => screen.dict[name];

test.each([
  [2, 10],
  [14, 14],
])(
  'one tap anywhere leads a newcomer to the first level, with %i points of stamina now %i',
  async (power, filled) => {
    await open('oppo', { record: { power } });
    // A point away from all the buttons: the tap has to reach the handler on the screen's root.
    await press({ x: 0, y: 610 });
    expect([player().getGameMode(), player().getPower(), player().getIsFristLogin()]).toEqual([
      1001,
      filled,
      false,
    ]);
    expect(scenes()).toEqual([ResPath.GameScene]);
    // Being a newcomer counts only once, so a second start must leave these 3 points as they are.
    player().setPower(3);
    await press('btnStart0');
    expect(player().getPower()).toBe(3);
  },
);

test('a locked mode tells how it opens; an open one is entered', async () => {
  await open();
  await press('btnStart1');
  expect(scenes()).toEqual([]);
  await game.until(() => game.isOpen(ResPath.UIGameModeUnlockTips));
  // The first game must end before another is opened; `afterEach` only ends the one that `game`
  // holds last.
  game.end();
  await open('android', { record: { topLevels: { 1001: 20 } } });
  await press('btnStart1');
  expect([player().getGameMode(), scenes()]).toEqual([1002, [ResPath.GameScene]]);
});

test('tables that come late give the buttons their new names and badges', async () => {
  await open('android', { record: { topLevels: { 1001: 45, 1003: 2 } } });
  const first = Cfg.GameMode.getAll();
  Cfg.GameMode.initByMap(Cfg.GameMode_2.getAll());
  events.emit('bms-switch');
  await game.run(0.2);
  // The first table goes back before anything is expected, so a failing check cannot leave the
  // second one to later tests. `others` must be empty: the new badge replaces the old one instead
  // of joining it.
  Cfg.GameMode.initByMap(first);
  const [badge, ...others] = part('btnStart1').getComponentsInChildren(LevelMark);
  expect([part('lblStart1').get(Label).string, badge.flag, others]).toEqual(['透视老司机', 1003, []]);
});

test('the fans have their place when the backend lets them in', async () => {
  const record = { fansRecruitList: [7], fansPlaceIDs: [3], topLevels: { 1001: 12 } };
  await open('android', { record, switches: { Fansmode: 0 } });
  expect([part('logo').active, part('Fans').active, part('btnRecruit').active]).toEqual([false, true, true]);
  // The brackets belong to the tags round the number, so 18 or 80 would not pass for 8.
  expect(part('lblNextFansDesc').get(RichText).string).toContain('>8<');
  await press('btnRecruit');
  expect([player().getFansPlaceID(1), player().getFansRecruitLen()]).toEqual([7, 0]);
  expect(part('btnRecruit').active).toBe(false);
  const slots = screen.node.getComponentsInChildren(FansDisplayItem);
  // Fan 3 keeps the first place, the recruited 7 takes the next one, and 0 marks a place that is
  // still empty.
  expect(slots.map(({ itemID }) => itemID).slice(0, 3)).toEqual([3, 7, 0]);
});

test.each<[string, HostName, object, string[]]>([
  ['by default', 'ios', {}, ['logo']],
  ['where no video brings a fan', 'vivo', { Fansmode: 0 }, ['logo', 'btnJieYaShenQi']],
])('%s the game shows its own people', async (_, host, switches, people) => {
  // A fan is waiting in both cases, yet `btnRecruit` must stay hidden: hiding the fans' area
  // overrules the waiting list.
  await open(host, { record: { fansRecruitList: [7] }, switches: { ...switches } });
  const shown = [
    'logo',
    'Fans',
    'RoleInfo',
    'btnRecruit',
    'lblNextFansDesc',
    'btnGameMenu',
    'btnJieYaShenQi',
  ] as const;
  expect(shown.filter((name) => part(name).active)).toEqual(people);
  expect(part('lblStart1').get(Label).string).toBe('脑洞大画家');
});

test('on a full meadow a new fan takes the last place, and its owner leaves', async () => {
  // Fifteen fans for the fifteen places, leaving out 7, who is the one to be recruited.
  const fansPlaceIDs = [1, 2, 3, 4, 5, 6, 8, 9, 10, 11, 12, 13, 14, 15, 16];
  await open('android', { record: { fansRecruitList: [7], fansPlaceIDs }, switches: { Fansmode: 0 } });
  const last = screen.node.getComponentsInChildren(FansDisplayItem).at(-1)!;
  const { itemDisplay, lastItemDisplay } = last;
  expect([last.itemID, itemDisplay!.node.opacity, lastItemDisplay!.node.active]).toEqual([16, 255, false]);
  await press('btnRecruit');
  // Right after the tap both figures are there, the new one still to the right of its place; 0.6
  // seconds later it has arrived and the old one has faded out.
  expect([last.itemID, itemDisplay!.node.x > 0, lastItemDisplay!.node.active]).toEqual([7, true, true]);
  await game.run(0.6);
  expect(itemDisplay!.node.position).toEqual({ x: 0, y: -101 });
  expect(lastItemDisplay!.node.opacity).toBe(0);
});
