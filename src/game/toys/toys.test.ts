/*
 * Plays the toy mode through the level screen on simulated hosts. The tests set the mode before
 * they open the screen, drive it by taps and events, and read the outcome from the nodes, the
 * event log and the player's record. They share the variable for the running game, which each test
 * fills and which is ended after it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg } from '../../config';
import { engine, events, type Node, tap } from '../../engine';
import { ResPath } from '../../frame';
import { levelIds } from '../../level/rooms';
import type { VideoCourse } from '../../platform/doubles';
import { TOY_MODE } from '../modes';
import { GameData } from '../record';

let game: Game;
afterEach(() => game.end());

/**
 * Looked up anew at each call, since the cells are added only after their layout has been fetched.
 */
const toys = (): readonly Node[] => game.view(ResPath.LevelGame).dict.JieYaShenQi.child('content')!.children;
/**
 * The toys that were really entered, in order and with repeats; a tap that ends in a refused video
 * leaves nothing here.
 */
const chosen = () => game.log.filter(({ name }) => name === 'jumpToLevel').map(({ args }) => args[0]);
/**
 * The sign is never removed, only made transparent, so its opacity tells the state.
 */
const isLocked = (toy: Node) => toy.child('videoNode')!.opacity > 0;

test('the shelf offers the toys that can be played; one that costs a video costs it once', async () => {
  game = new Game('android');
  GameData.instance.setGameMode(TOY_MODE);
  // Keeps the order of the table, as the shelf does when it leaves out what can't be played. That
  // is why a position in this list is also the position of the cell.
  const playable = Cfg.LevelMap1032.filter({}).filter(({ levelID }) => levelIds().includes(levelID));
  await game.open(ResPath.LevelGame);
  await game.until(() => toys().length > 0);
  await game.run(0.5);
  expect(toys().map(isLocked)).toEqual(playable.map(({ VideoUnlock }) => VideoUnlock === 1));

  const at = (id: string) => toys()[playable.findIndex(({ levelID }) => levelID === id)];
  const play = async (id: string, course: VideoCourse) => {
    game.host.playVideo = () => course;
    await game.perform(at(id), tap(at(id)));
    await game.run(0.5);
  };
  // This toy is entered although the video would be closed early, so it asks for none. The next
  // one stays shut after a closed video, opens after a watched one, and then needs no video again:
  // four taps, three entries.
  await play('-952', 'closed early');
  await play('-956', 'closed early');
  await play('-956', 'watched');
  await play('-956', 'closed early');
  expect(chosen()).toEqual(['-952', '-956', '-956']);
  expect(isLocked(at('-956'))).toBe(false);
  expect(GameData.instance.getCurLevel()).toBe(1);
});

test('a toy that is restarted comes again, not the first one', async () => {
  game = new Game('android');
  GameData.instance.setGameMode(TOY_MODE);
  const { dict } = await game.open(ResPath.LevelGame);
  const shown = () => dict.levelNode.children.map(({ name }) => name).join();
  events.emit('jumpToLevel', '-954');
  await game.until(() => shown() === 'kvorm_qev_level-954');
  const [before] = dict.levelNode.children;
  await game.tap(ResPath.LevelGame, 'btnRestart');
  // The restarted level has the same name as the old one, so the name alone would be right at
  // once. Only the old node becoming invalid proves that it was replaced.
  await game.until(() => shown() !== '' && !before.isValid);
  expect(shown()).toBe('kvorm_qev_level-954');
});

test('who comes back to a toy has entered it before, but not the next one', async () => {
  game = new Game('android');
  GameData.instance.setGameMode(TOY_MODE);
  await game.open(ResPath.LevelGame, Cfg.LevelMap1032.get(3));
  events.emit('jumpToLevel', '-954');
  // Opening the screen with a row reports no entry; the jump to the next toy does.
  const entered = game.log.flatMap(({ args }) => args).filter((told) => /^Quest_in/.test(String(told)));
  expect(entered).toEqual(['Quest_in_-954']);
});

test('a toy sells no hint, and nobody has to give it up', async () => {
  // The record begins with 100, so a hint that was sold would show as a smaller number.
  game = new Game('qq', { record: { key2: 100 } });
  GameData.instance.setGameMode(TOY_MODE);
  await game.open(ResPath.LevelGame);
  events.emit('onBtnTipsClick');
  await game.run(0.5);
  // Going back would load another scene; the mock lets that call succeed without doing it.
  vi.spyOn(engine, 'loadScene').mockReset().mockResolvedValue();
  await game.tap(ResPath.LevelGame, 'btnBack');
  await game.run(0.5);
  expect([GameData.instance.getKey(), game.count(ResPath.UIGiveUpCurrentLevel)]).toEqual([100, 0]);
});

test('the way back from the toys leads home, not to a list of levels', async () => {
  const load = vi.spyOn(engine, 'loadScene').mockReset().mockResolvedValue();
  game = new Game('android');
  GameData.instance.setGameMode(TOY_MODE);
  await game.open(ResPath.LevelGame);
  await game.tap(ResPath.LevelGame, 'btnBack');
  await game.run(0.5);
  // The arguments of all calls are joined, so this also proves that no second scene was loaded.
  expect(load.mock.calls.flat()).toEqual([ResPath.StartScene]);
  expect(game.isOpen(ResPath.UILevelSelectView)).toBe(false);
});

test('who has no stamina for the toys goes home, too', async () => {
  const load = vi.spyOn(engine, 'loadScene').mockReset().mockResolvedValue();
  // With no energy left, the screen answers with the dialog that is closed below.
  game = new Game('wx', { record: { power: 0 } });
  GameData.instance.setGameMode(TOY_MODE);
  await game.open(ResPath.LevelGame);
  await game.until(() => game.isOpen(ResPath.UIPowerNoEnough));
  await game.run(2);
  await game.tap(ResPath.UIPowerNoEnough, 'btnClose');
  await game.run(0.5);
  expect(load.mock.calls.flat()).toEqual([ResPath.StartScene]);
  expect(game.isOpen(ResPath.UILevelSelectView)).toBe(false);
});
