/*
 * Plays one whole run of the game, from the splash scene to the start and game scenes, and checks
 * what can be observed from outside. Watchers put log lines, events and sounds into three shared
 * lists, and the tests read those. Time passes only as far as `run` steps the engine, while real
 * loading is waited for with `vi.waitFor`. Scene, record and lists carry over from test to test,
 * so their order matters, and a test that counts must allow for what came before.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Cfg } from '../config';
import { audio, engine, events, replaceHost, resources } from '../engine';
import { GameUtils, Manager, ResPath } from '../frame';
import { GameData } from '../game';
import { Platform } from '../platform';
import '../../test/loadedScreens';
import { launch } from './index';
import words from './words';

const lines: unknown[][] = [];
const heard: unknown[][] = [];
const sounds: string[] = [];

/** How long a busy machine may take to load something. */
const PATIENT = { timeout: 40_000 };
/**
 * Gives promises that are already under way a moment of real time to finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

async function run(seconds: number): Promise<void> {
  // Sixty steps make a second of the game, so `run(0.1)` takes 6 steps and minutes pass without
  // waiting.
  for (let step = Math.round(seconds * 60); step > 0; step--) engine.step();
  await settled();
}

/** The backend answers with these switches. */
function receive(switches: Record<string, number>): void {
  const { server } = Platform.instance;
  // Taken before the spy is in place: asked for later, it would be the mock itself and call itself
  // without end.
  const usual = server.getSwitchNumberFiled.bind(server);
  vi.spyOn(server, 'getSwitchNumberFiled').mockImplementation((key) => switches[key] ?? usual(key));
  events.emit('bms-switch');
}

// The game is one run: each test goes on where the last one ended.
const restore = replaceHost({ log: (...line) => void lines.push(line) });
beforeAll(async () => {
  // The watchers come before the launch, so that the events of the start are in the lists too.
  audio.watch(({ sound }) => void sounds.push(sound.name));
  events.watch((name, args) => void heard.push([name, ...args]));
  await launch();
  await settled();
});
afterAll(() => {
  engine.clear();
  restore();
});

test('the game comes up in its order and goes on to the start scene', async () => {
  expect(engine.scene?.name).toBe('kestrowl_splash');
  const names = heard.map(([name]) => name);
  expect(names.indexOf('player-login')).toBeLessThan(names.indexOf('onshow'));
  await run(0.1);
  await vi.waitFor(() => expect(engine.scene?.name).toBe(ResPath.StartScene), PATIENT);
  await run(0.1);
  expect(heard.filter(([, name]) => name === 'game_in')).toHaveLength(1);
  expect(GameData.bgmID).toBe(1);
});

test('the game scene starts a new player at level 1, and others at the level select', async () => {
  const places: unknown[] = [ResPath.LevelGame, ResPath.UILevelSelectView];
  // The latest of the two counts, since `heard` still holds the earlier ones.
  const opened = () => heard.filter(([name]) => places.includes(name)).at(-1)?.[0];
  await engine.loadScene(ResPath.GameScene);
  await run(0.1);
  expect([GameData.instance.getCurLevel(), opened()]).toEqual([1, ResPath.LevelGame]);
  // With a top level above 0 and no place to go back to, `enterGameMode` opens the level select.
  GameData.instance.setTopLevel(3);
  await engine.loadScene(ResPath.GameScene);
  await run(0.1);
  expect(opened()).toBe(ResPath.UILevelSelectView);
  events.emit('level-select');
  expect(opened()).toBe(ResPath.LevelGame);
  await engine.loadScene(ResPath.StartScene);
  await run(0.1);
  // The start scene has come up a second time, but `GameStart.isFirst` lets it report once in a
  // run.
  expect(heard.filter(([, name]) => name === 'game_in')).toHaveLength(1);
});

test('where neither the list nor the runner can be fetched, the game goes back to the start screen', async () => {
  await engine.loadScene(ResPath.GameScene);
  expect(engine.scene?.name).toBe(ResPath.GameScene);
  // Stands for a failed fetch: `tellLoss` finds the path among its pages and loads the start
  // scene.
  events.emit('not-loaded', ResPath.UILevelSelectView);
  await vi.waitFor(() => expect(engine.scene?.name).toBe(ResPath.StartScene), PATIENT);
  await run(0.1);
});

test('a full storage is told after what was to be stored; nobody misses confetti', async () => {
  const toasts = () => heard.filter(([name]) => name === ResPath.UIFloatText);
  const told = () => toasts().map(([, toast]) => (toast as { text: string }).text);
  const before = told().length;
  events.emit('not-loaded', ResPath.UIEffect);
  events.emit('not-saved');
  GameUtils.showText('+50');
  // The warning is due 2 seconds after the first "not-saved": at 1.5 seconds just "+50" has been
  // told, at 2.5 the warning as well.
  await run(1.5);
  events.emit('not-saved');
  expect(told().slice(before)).toEqual(['+50']);
  await run(1);
  expect(told().slice(before + 1)).toEqual([words.notSaved.zh]);
});

test('a scene that does not exist costs one line, and can be asked for again', async () => {
  // The second round must add a line of its own, which shows that the failure isn't remembered.
  for (const times of [1, 2]) {
    await engine.loadScene('nowhere');
    expect(lines.filter((line) => line.join().includes('"nowhere" can'))).toHaveLength(times);
  }
  expect(engine.scene).toBeTruthy();
});

test('a scene that is still on its way is not missed by who has gone elsewhere', async () => {
  // The host's timers are caught here instead of running, so that the test can let them go off
  // after the player has moved on.
  const due: (() => void)[] = [];
  const giveBack = replaceHost({ setTimeout: (call) => due.push(call) });
  // This load never ends, so "slow" is still on its way when the start scene is asked for.
  vi.spyOn(resources, 'load').mockReturnValueOnce(new Promise(() => {}));
  void engine.loadScene('slow');
  await engine.loadScene(ResPath.StartScene);
  giveBack();
  for (const call of due) call();
  expect(heard).not.toContainEqual(['not-loaded', 'slow']);
});

test('analytics get the payload that hosts expect', () => {
  const gameLog = vi.spyOn(Platform.instance, 'gameLog');
  // No part at all falls back to "count", while 0 and the empty text are given but empty and
  // become "0".
  for (const parts of [[], [0], [''], [12]]) events.emit('gamelog', 'game_in', ...parts);
  expect(gameLog.mock.calls.map(([, payload]) => payload)).toEqual([
    '{"k_count":1}',
    '{"k_0":1}',
    '{"k_0":1}',
    '{"k_12":1}',
  ]);
});

test('the switches swap tables before the record counts its levels, and pace the interstitials', async () => {
  const [levels, modes] = [Cfg.LevelMap1001.getAll(), Cfg.GameMode.getAll()];
  receive({ LevelMap: 1, GameModeControl: 2, AdFullVideo180: 180 });
  const { count } = Cfg.LevelMap1001_1;
  expect([Cfg.LevelMap1001.count, Cfg.GameMode.count]).toEqual([count, Cfg.GameMode_2.count]);
  // Holds only if the tables are swapped before the record hears the same event and counts.
  expect(GameData.instance.getMaxLevelByGameMode(1001)).toBe(count);
  // The later tests share these tables, so the usual rows are put back.
  Cfg.LevelMap1001.initByMap(levels);
  Cfg.GameMode.initByMap(modes);

  const isOpen = () => Platform.instance.isCanShowInsert;
  // The count begins at 180, so one second makes it 181 and opens the gate. An interstitial sets
  // it to 0: after 179 seconds it is still shut, and at 180 it opens.
  await run(1);
  expect(isOpen()).toBe(true);
  events.emit('showInsert-success');
  expect(isOpen()).toBe(false);
  await run(179);
  expect(isOpen()).toBe(false);
  await run(1);
  expect(isOpen()).toBe(true);
});

test('the launch outlives the scene, and its sounds are heard from then on', () => {
  // No scene is left, but `engine.keep` has kept the launch node, and its listeners still play the
  // sounds.
  engine.openScene(null);
  events.emit('gold-sound');
  events.emit('click-sound');
  expect(sounds.slice(-2)).toEqual(['coin', 'click']);
});

test('a known sound plays by its path, an unknown one costs a line', async () => {
  // Emptied in place, because the watcher goes on pushing into this array and the tune may be in
  // it from the start scene.
  sounds.length = 0;
  Manager.Sound.play('vipra3/audios/kvorm_qev_bgmusic', true, true);
  Manager.Sound.play('vipra3/audios/nothing');
  const failures = () => lines.filter((line) => line.join().includes('audios/nothing'));
  await vi.waitFor(() => expect(failures()).toHaveLength(1), PATIENT);
  await vi.waitFor(() => expect(sounds).toContain('welcomeTune'), PATIENT);
});
