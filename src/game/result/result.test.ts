/*
 * Plays the result page in a simulated game and checks that it moves on once, pays its rewards and
 * reports the rating. The win helper starts a game and opens the page, leaving both in the shared
 * variables game and page. The tests call handlers or send events, let time pass and count the
 * game-next events.
 */
import { afterEach, describe, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg } from '../../config';
import { events } from '../../engine';
import { ResPath } from '../../frame';
import { Platform } from '../../platform';
import type { HostName, VideoCourse } from '../../platform/doubles';
import type { Tamsel } from '../../platform/server/tamsel';
import { GameData } from '../record';
import type { UIResultView } from './view';

let game: Game;
let page: UIResultView;

async function win(
  host: HostName = 'android',
  start: ConstructorParameters<typeof Game>[1] = {},
  level = 3,
): Promise<void> {
  game = new Game(host, start);
  GameData.instance.setCurLevel(level);
  page = await game.open(ResPath.UIResultView, level);
}
afterEach(() => game.end());

/**
 * Level 3 is above 0 and so counts as a level with a video; Fansmode at 0 does not hide the line
 * about the next prize.
 */
const offers = { ResultVideoAfterLevel: 0, Fansmode: 0 };

test('the way on leads on once, and takes the page and the way home with it', async () => {
  await win();
  await game.until(() => game.isOpen(ResPath.UIHomeBtn));
  page.onBtnNextClick();
  page.onLevelNext();
  await game.run(1.5);
  // A third way into the same step, sent after the page has closed: the count has to stay at 1.
  events.emit('onGameNext');
  expect(game.count('game-next')).toBe(1);
  expect(game.isOpen(ResPath.UIResultView)).toBe(false);
  expect(game.isOpen(ResPath.UIHomeBtn)).toBe(false);
});

test('a tap on a page that is still coming in counts', async () => {
  game = new Game('android');
  GameData.instance.setCurLevel(3);
  // Opened by its event and tapped as soon as it counts as open, so the tap falls into the page's
  // entrance.
  events.emit(ResPath.UIResultView, 3);
  await game.until(() => game.isOpen(ResPath.UIResultView));
  (game.view(ResPath.UIResultView) as UIResultView).onBtnNextClick();
  await game.run(1.5);
  expect(game.count('game-next')).toBe(1);
  expect(game.isOpen(ResPath.UIResultView)).toBe(false);
  expect(game.isOpen(ResPath.UIHomeBtn)).toBe(false);
});

test('behind the last level of a mode lies the start scene', async () => {
  // The number of levels in the map serves as the level, which puts the player on the last one.
  await win('android', {}, Cfg.LevelMap1001.count);
  page.onBtnNextClick();
  await game.run(0.1);
  expect(game.count('game-next')).toBe(0);
});

describe('the coin video', () => {
  test.each<[VideoCourse, number, number]>([
    ['watched', 75, 1],
    ['closed early', 0, 0],
  ])('%s: %i coins, %i levels on', async (course, coins, levels) => {
    await win('android', { switches: offers });
    game.host.playVideo = () => course;
    page.onBtnVideoClick();
    await game.run(1.5);
    expect([GameData.instance.getKey(), game.count('game-next')]).toEqual([coins, levels]);
  });

  test('that ends when the player has moved on gives its coins and moves nobody', async () => {
    await win('android', { switches: offers });
    // Gets the promise's resolve function below, so the test itself decides when the video ends.
    let end = (_: VideoCourse) => {};
    game.host.playVideo = () =>
      new Promise((resolve) => {
        end = resolve;
      });
    page.onBtnVideoClick();
    await game.run(0.2);
    page.onBtnNextClick();
    await game.run(1);
    end('watched');
    await game.run(1);
    // The coins still arrive, while the one level comes from the tap made during the video.
    expect([GameData.instance.getKey(), game.count('game-next')]).toEqual([75, 1]);
  });
});

test('the countdown leads on by itself', async () => {
  await win('android', { switches: { Autonextlv: 3 } });
  expect(page.autoNextCountDown).toBe(3);
  // The ticks fall at one, two and three seconds and the third leads on, so 3.2 is just past it.
  await game.run(3.2);
  expect(game.count('game-next')).toBe(1);
});

test('only the last choice of the two thumbs is told', async () => {
  await win('android', {}, 7);
  page.onBtnGoodClick();
  page.onBtnBadClick();
  page.onBtnNextClick();
  // The text "level_dislike_" also contains "like_", so one filter catches both ratings; the
  // expected list then shows that the first choice was dropped and that 7 is written as 007.
  const told = game.log.filter(({ args }) => String(args[0]).includes('like_')).map(({ args }) => args[0]);
  expect(told).toEqual(['level_dislike_007']);
});

test('before any recording has begun, Kuaishou shares the game itself', async () => {
  await win('ks');
  // No recording has set the flag for clips, so the tap goes to shareAppMessage, which reaches the
  // host as shareToMsg.
  (Platform.instance.server as Tamsel).shareList = [{ title: 'Look!', image: 'look.png' }];
  page.onBtnShareClick();
  await game.run(0.1);
  expect(game.host.callsOf('shareToMsg')).toHaveLength(1);
});
