/*
 * Plays whole scenes around help in a level: skips, hints, the coins that pay for them, stamina
 * and the gate before a challenge level. `play` starts a game on a chosen host with a prepared
 * record and waits until the level is ready; the tests then tap buttons by name, move the game's
 * clock with `run` and wait for states with `until`. What they compare is mostly the balance, the
 * open panels and the texts. Each test sets `game` itself, and it is ended afterwards.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Game } from '../../test/game';
import { LevelEvent, reportWon } from '../component/outcome';
import { Cfg, levelBars } from '../config';
import { drag, events, Label, resources, touch } from '../engine';
import { Manager, ResPath } from '../frame';
import { Platform } from '../platform';
import type { HostName } from '../platform/doubles';
import type { Tamsel } from '../platform/server/tamsel';
import { LevelGameCtrl } from './level-game/ctrl';
import { TIPS_PRICE } from './prices';
import { GameData } from './record';
import type { UISkipView } from './skip/view';
import { chargeLevel } from './stamina';
import words from './tips/words';
import { Currency } from './widget';

let game: Game;
afterEach(() => game.end());

const player = () => GameData.instance;

/** The number of a level in the main series. */
const numberOf = (id: string) =>
  [...Cfg.LevelMap1001.getAll().values()].find(({ levelID }) => levelID === id)!.id;

/** The mole, and the dog that runs past. */
const MOLE = numberOf('-163');
const MOVING = numberOf('-92');
/** A burger that falls in pieces. */
const FALLING = numberOf('413');
/** A side mode whose hints are written. */
const CHATS = 1014;
/** A jigsaw whose pieces come one after the other. */
const JIGSAW = numberOf('-470');
/** One line, and it is over. */
const ONE_LINE = numberOf('-397');
/** Has to run from a cat, and begins anew by itself when it is caught. */
const MOUSE = numberOf('-234');
/** What lies on a plate stays there. */
const BANANAS = numberOf('-6');

async function play(
  host: HostName,
  start: ConstructorParameters<typeof Game>[1] = {},
  level = MOLE,
): Promise<void> {
  // The level is set before the page opens, and the wait for its first 'game-init' lets the tests
  // touch the level right away.
  game = new Game(host, start);
  player().setCurLevel(level);
  await game.open(ResPath.LevelGame);
  await game.until(() => game.count('game-init') === 1);
}

describe('the panels', () => {
  test('a skip is paid once, however fast the fingers, and leads to the next level', async () => {
    // The record stands one level below, so the skip is what raises the top level to this one.
    await play('android', { record: { key2: 250, topLevels: { 1001: MOLE - 1 } } });
    await game.tap(ResPath.LevelGame, 'btnNext');
    await game.until(() => game.isOpen(ResPath.UISkipView));
    await game.run(0.7);
    const skip = game.view(ResPath.UISkipView).dict.btnOK;
    await game.tap(ResPath.UISkipView, 'btnOK');
    // The button may already be gone, or go during the tap; neither is a failure, since what
    // counts is the price.
    if (skip.isValid) await game.tap(ResPath.UISkipView, 'btnOK').catch(() => {});
    await game.run(1);
    // One skip takes 100 from 250; a second payment would leave 50.
    expect(player().getKey()).toBe(150);
    expect(player().getTopLevel()).toBe(MOLE);
    expect(game.isOpen(ResPath.UISkipView)).toBe(false);
  });

  test('whoever is asked whether to leave can stay, and stays with the answer', async () => {
    const question = ResPath.UIGiveUpCurrentLevel;
    // Just enough for the one hint that the second way asks for.
    await play('qq', { record: { key2: TIPS_PRICE } });
    // The first way simply closes the question. The second asks for the hint, and the question
    // closes itself when the hint panel is called.
    for (const way of ['btnStay', 'btnVideo']) {
      await game.tap(ResPath.LevelGame, 'btnBack');
      await game.until(() => game.isOpen(question));
      await game.run(0.7);
      await game.tap(question, way);
      await game.until(() => !game.isOpen(question));
    }
    await game.until(() => game.isOpen(ResPath.UITipsView));
    // The level select was never opened, so neither way has left the level.
    expect([game.isOpen(ResPath.LevelGame), game.count(ResPath.UILevelSelectView)]).toEqual([true, 0]);
  });

  test('of two buttons under two thumbs one is heard', async () => {
    await play('android', { record: { key2: 250 } });
    const { btnNext, btnBack } = game.view(ResPath.LevelGame).dict;
    // Both fingers go down before either is lifted, the first on the skip and the second on the
    // way back, so the touches overlap.
    for (const kind of ['start', 'end'] as const) {
      for (const [finger, { worldPosition }] of [btnNext, btnBack].entries()) {
        touch.input(kind, finger, worldPosition);
        await game.run(0.5);
      }
    }
    // The finger that came first wins; the other button would have opened the level select.
    expect([game.isOpen(ResPath.UISkipView), game.count(ResPath.UILevelSelectView)]).toEqual([true, 0]);
  });

  test.each([
    ['android', ResPath.UIAddKey],
    ['wx', ResPath.UIPowerNoEnough],
  ] as const)(
    'on %s the balance over a hint leads to the shop, and from there no further',
    async (host, shop) => {
      await play(host, { record: { key2: TIPS_PRICE } });
      await game.tap(ResPath.LevelGame, 'btnTips');
      await game.until(() => game.isOpen(ResPath.UICurrency));
      const { btnAdd } = game.view(ResPath.UICurrency).dict;
      await game.tap(ResPath.UICurrency, 'btnAdd');
      await game.until(() => game.isOpen(shop));
      await game.run(0.5);
      // The button is hidden while the shop is open, so a shop can't be opened on top of the shop,
      // and it comes back when the shop is closed.
      expect(btnAdd.active).toBe(false);
      await game.tap(shop, 'btnClose');
      await game.until(() => btnAdd.active);
    },
  );

  test('a skip panel that is still there after the winning move sells nothing', async () => {
    await play('android', { record: { key2: 250, topLevels: { 1001: MOLE - 1 } } });
    // Sent as an event, which opens the panel without a tap on the level's button.
    events.emit('onBtnNextClick');
    await game.until(() => game.isOpen(ResPath.UISkipView));
    await game.run(0.7);
    const panel = game.view(ResPath.UISkipView) as UISkipView;
    // The win comes while the panel is open. The handler is then called directly, because the
    // panel might no longer take a tap.
    reportWon();
    panel.onBtnOKClick();
    await game.run(0.7);
    // The full balance shows that nothing was sold; the top level rose through the win.
    expect([player().getKey(), player().getTopLevel()]).toEqual([250, MOLE]);
    expect(game.isOpen(ResPath.UISkipView)).toBe(false);
  });

  test('a paid hint acts the answer out on a picture of the level', async () => {
    await play('android', { record: { key2: 50 } });
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const holder = game.view(ResPath.UITipsView).dict.AnimParent;
    // The picture is loaded after the panel has opened, so its arrival is waited for.
    await game.until(() => holder.children.length === 1);
    await game.run(0.2);
    const hand = holder.children[0].find('picture/hand')!;
    // Compared with the place one second later, to prove that the hand moves and isn't just there.
    const before = hand.position;
    await game.run(1);
    expect(holder.children[0].find('window/picture/kvorm_qev_level-163/mole')).not.toBeNull();
    expect(hand.position).not.toEqual(before);
    expect(player().getKey()).toBe(0);
  });

  test('without its picture a hint is read', async () => {
    await play('android', { record: { key2: 50 } });
    const load = resources.load.bind(resources);
    // Refuses just the pictures of hints; whatever else the panel needs still loads.
    const offline = vi.spyOn(resources, 'load').mockImplementation((kind, path) => {
      return path.startsWith('vipra3/prefabs/tips/')
        ? Promise.reject(new Error('offline'))
        : load(kind, path);
    });
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const { dict } = game.view(ResPath.UITipsView);
    await game.until(() => dict.Words.active);
    offline.mockRestore();
    expect(dict.lblTips1.getComponent(Label)?.string).toBe(Cfg.Tips.filter({ levelID: '-163' })[0].tips1);
  });

  test('a hint that was paid for is read again at the next visit', async () => {
    // The coins are enough for one hint, so a second payment would be noticed.
    game = new Game('android', { record: { key2: TIPS_PRICE } });
    player().setGameMode(CHATS);
    // Opens the level, asks for its hint and returns the text, so that both visits go exactly the
    // same way.
    const read = async () => {
      await game.open(ResPath.LevelGame);
      await game.until(() => LevelGameCtrl.data.shownLevel?.isValid === true);
      await game.tap(ResPath.LevelGame, 'btnTips');
      await game.until(() => game.isOpen(ResPath.UITipsView));
      await game.run(0.5);
      const { Words, lblTips1 } = game.view(ResPath.UITipsView).dict;
      await game.until(() => Words.active);
      return lblTips1.get(Label).string;
    };
    const paid = await read();
    await game.tap(ResPath.UITipsView, 'btnBack');
    await game.run(1);
    await game.tap(ResPath.LevelGame, 'btnBack');
    await game.run(1);
    // The way back has opened the level select; it is closed before the level is entered for the
    // second time.
    await Manager.UI.close(ResPath.UILevelSelectView, true, 0);
    // The same words at a balance of 0: the second reading cost nothing.
    expect([await read(), player().getKey()]).toEqual([paid, 0]);
  });

  test('a hint that comes before its level waits for it', async () => {
    await play('android', { record: { key2: TIPS_PRICE } });
    const { shownLevel } = LevelGameCtrl.data;
    // Takes the level away, as if the hint had been asked for before it was loaded.
    LevelGameCtrl.data.shownLevel = null;
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    await game.run(0.5);
    const { AnimParent } = game.view(ResPath.UITipsView).dict;
    // The frame of the hint is there, but its window stays empty until there is a level to show.
    expect(AnimParent.find('Tips-163/window')!.children).toHaveLength(0);
    LevelGameCtrl.data.shownLevel = shownLevel;
    await game.run(0.1);
    expect(AnimParent.find('Tips-163/window')!.children).toHaveLength(1);
  });

  test.each([
    ['android', 0, '+50', [50, 10], null],
    ['android', 1, '+50', [0, 10], ResPath.UIAddKey],
    ['wx', 0, '+5', [0, 14], null],
    ['wx', 1, '+5', [0, 9], ResPath.UIPowerNoEnough],
  ] as const)(
    'on %s, with videos offered in way %i, a hint leads to %s',
    async (host, Adpannel, said, has, asks) => {
      // On android the hint takes the coins down to 0, and a reward of 50 brings them back to 50.
      // On wx entering the level takes one point of ten, and 5 more make 14, above the usual full
      // bar. Where Adpannel is 1, the button gives nothing yet and opens a panel that asks first,
      // so 0 coins or 9 points remain.
      await play(host, { switches: { Adpannel }, record: { key2: TIPS_PRICE } });
      await game.tap(ResPath.LevelGame, 'btnTips');
      await game.until(() => game.isOpen(ResPath.UITipsView));
      await game.run(0.5);
      expect(game.view(ResPath.UITipsView).dict.lblReward.get(Label).string).toBe(said);
      await game.tap(ResPath.UITipsView, 'btnOK');
      await game.run(1);
      expect([player().getKey(), player().getPower()]).toEqual(has);
      if (asks) expect(game.isOpen(asks)).toBe(true);
    },
  );

  test('a hint shows what only comes in the course of play', async () => {
    await play('android', { record: { key2: 50, topLevels: { 1001: JIGSAW } } }, JIGSAW);
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const holder = game.view(ResPath.UITipsView).dict.AnimParent;
    // Looked up afresh at each call, since the picture isn't there at first.
    const next = () => holder.children[0]?.find('window/picture/kvorm_qev_level-470/piece1');
    // The piece must first be seen hidden and then shown; waiting for the second alone would also
    // pass if it had been there from the start.
    await game.until(() => next()?.active === false);
    await game.until(() => next()!.active);
  });

  test.each<[string, number, () => unknown, string]>([
    ['has lost', ONE_LINE, () => events.emit(LevelEvent.Lost), words.lostShown.zh],
    ['has drawn the only line', ONE_LINE, () => events.emit(LevelEvent.Decided), words.decided.zh],
    [
      'has served the wrong banana',
      BANANAS,
      () => game.perform(LevelGameCtrl.data.shownLevel!, drag('big', 'yours')),
      words.afresh.zh,
    ],
  ])('who %s reads that, and sees the way after a restart without paying again', async (_, ...deed) => {
    // The test's title uses the first value; the rest are the level, what the player does in it,
    // and the note expected.
    const [level, act, told] = deed;
    await play('android', { record: { key2: 50, topLevels: { 1001: level } } }, level);
    // One of the deeds is a drag that takes time, the others are plain events; awaiting suits
    // both.
    await act();
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const panel = () => game.view(ResPath.UITipsView).dict;
    await game.until(() => panel().Words.active);
    expect(panel().note.get(Label).string).toBe(told);
    await game.run(0.5);
    await game.tap(ResPath.UITipsView, 'btnBack');
    await game.until(() => !game.isOpen(ResPath.UITipsView));
    await game.tap(ResPath.LevelGame, 'btnRestart');
    await game.run(1);
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    await game.run(2);
    // After the restart the picture stands in place of the words, and the balance is still the 0
    // that the first hint left.
    expect([panel().Words.active, panel().AnimParent.children.length, player().getKey()]).toEqual([
      false,
      1,
      0,
    ]);
  });

  test('no hand stands still: where there is nothing to do just now, the hint is read', async () => {
    await play('android', { record: { key2: 50, topLevels: { 1001: MOUSE } } }, MOUSE);
    // It is caught, and hasn't begun anew yet.
    for (const part of LevelGameCtrl.data.shownLevel!.find('playArea')!.components)
      if ('isGame' in part) part.isGame = false;
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const { AnimParent, Words } = game.view(ResPath.UITipsView).dict;
    await game.until(() => AnimParent.children.length > 0);
    // A picture has been loaded, yet the words are what is shown.
    await game.run(0.1);
    expect(Words.active).toBe(true);
  });

  test('on a line that hangs a hint is read until its picture comes', async () => {
    await play('android', { record: { key2: 50 } });
    const load = resources.load.bind(resources);
    // Replaced at once by the promise below, whose function runs while it is being created.
    let arrive = () => {};
    const line = new Promise<void>((open) => {
      arrive = open;
    });
    const slow = vi.spyOn(resources, 'load').mockImplementation(async (kind, path) => {
      // Holds back the pictures of hints until `arrive` is called; other paths load as usual.
      if (path.startsWith('vipra3/prefabs/tips/')) await line;
      return load(kind, path) as never;
    });
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const { Words, AnimParent } = game.view(ResPath.UITipsView).dict;
    await game.until(() => Words.active);
    arrive();
    // Nobody is torn away from what they read.
    await game.run(2);
    // Two seconds after the picture was let through the words are still there. They give way
    // later, which the next wait covers.
    expect(Words.active).toBe(true);
    await game.until(() => AnimParent.children.length > 0);
    expect(Words.active).toBe(false);
    slow.mockRestore();
  });

  test('a hint that is asked for twice shows once', async () => {
    await play('android', { record: { key2: TIPS_PRICE } });
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    // Calls for the same panel again while its picture may still be loading.
    events.emit(ResPath.UITipsView);
    const { AnimParent } = game.view(ResPath.UITipsView).dict;
    await game.until(() => AnimParent.children.length > 0);
    // Leaves time for a second picture to turn up, so that a late one would be counted too.
    await game.run(0.5);
    expect(AnimParent.children).toHaveLength(1);
  });

  test('a level waits while its hint is read', async () => {
    await play('android', { record: { key2: 50 } }, FALLING);
    await game.run(2);
    const piece = LevelGameCtrl.data.shownLevel!.find('play/patty')!;
    // Measures how far the piece falls in half a second; y shrinks on the way down, so falling
    // gives a positive number.
    const fall = async () => {
      const { y } = piece;
      await game.run(0.5);
      return y - piece.y;
    };
    expect(await fall()).toBeGreaterThan(50);
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    // Exactly 0: the level stands still under the panel. After it is closed the piece falls on as
    // before.
    expect(await fall()).toBe(0);
    await game.run(0.5);
    await game.tap(ResPath.UITipsView, 'btnBack');
    await game.until(() => !game.isOpen(ResPath.UITipsView));
    expect(await fall()).toBeGreaterThan(50);
  });

  test('a level that has to be seen in motion has a written hint', async () => {
    await play('android', { record: { key2: 50 } }, MOVING);
    // Asked for just as the dog stands over the place, the hint can be shown after all.
    const level = LevelGameCtrl.data.shownLevel!;
    // Stops the level's own components, which would otherwise move the dog away from where the
    // next line puts it.
    for (const part of level.components) part.enabled = false;
    level.find('dogNode')!.x = 200;
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UITipsView));
    const { dict } = game.view(ResPath.UITipsView);
    await game.until(() => dict.Words.active);
    expect(dict.lblTips1.getComponent(Label)?.string).toBe(Cfg.Tips.filter({ levelID: '-92' })[0].tips1);
  });

  test('a video before a hint counts one hint, and a skip one wins', async () => {
    // With this switch at 1 a panel comes before the video, and the hint is counted after it is
    // confirmed.
    await play('android', { switches: { Adpannel: 1 } });
    await game.tap(ResPath.LevelGame, 'btnTips');
    await game.until(() => game.isOpen(ResPath.UIBeforeVideoTip));
    await game.run(0.5);
    await game.tap(ResPath.UIBeforeVideoTip, 'btnConfirm');
    await game.run(1);
    expect(LevelGameCtrl.data.getTipNumber()).toBe(1);
    // The count and the log are checked separately, so a hint that is reported twice shows up
    // here.
    expect(game.log.filter(({ args }) => args[0] === 'tip1_ads')).toHaveLength(1);
  });
});

test('coins are counted as they land, to the last one, and never above the balance', async () => {
  await play('android', { record: { key2: 7 } });
  const bar = Currency.instance!;
  const shown = () => Number(bar.lblKey?.string);
  player().addKey(58);
  // The balance has already grown to 65, but the bar still shows 7, because no coin has landed
  // yet.
  expect(shown()).toBe(7);
  await game.until(() => shown() > 7);
  player().addKey(-20);
  // 7 + 58 - 20 is 45. Paying while coins are still in the air brings the bar to the real balance
  // at once.
  expect(shown()).toBe(45);
  await game.run(2);
  // The coins that land afterwards must not be added on top.
  expect(shown()).toBe(45);
});

describe('stamina', () => {
  /** The time until the next point, or nothing. */
  const countDown = () => {
    // The label is hidden at a full bar, and the helper answers null for that.
    const { timeLabel } = game.view(ResPath.UITTPower).dict;
    return timeLabel.active ? timeLabel.getComponent(Label)?.string : null;
  };

  // A point takes 120 seconds. After 400 seconds three have come back and 40 seconds of the next
  // have passed, so 80 are left: 01:20. After 1000 seconds eight would be due, but the bar is full
  // at 10 and no count runs.
  test.each([
    [6, 400, 9, '01:20'],
    [9, 1000, 10, null],
    [10, 0, 10, null],
  ])(
    '%i points are %3$i after %i s away, and the next comes in %4$s',
    async (power, away, regained, left) => {
      const clock = new Date(2024, 4, 1, 12).getTime() / 1000;
      // The record holds the start of the count in seconds, so it is set as far back as the player
      // was away.
      game = new Game('wx', { record: { power, powerRestore: clock - away } });
      await game.open(ResPath.UITTPower);
      expect(player().getPower()).toBe(regained);
      expect(countDown()).toBe(left);
      // A restore time exists exactly as long as a point is missing.
      expect(player().getPowerRestoreTime() === null).toBe(left === null);
    },
  );

  test('a new level starts the count, and a point comes back in time', async () => {
    await play('wx', { record: { power: 10 } });
    await game.until(() => game.isOpen(ResPath.UITTPower));
    expect(player().getPower()).toBe(9);
    // A little more than the 120 seconds that one point takes.
    await game.run(125);
    expect(player().getPower()).toBe(10);
    expect(countDown()).toBeNull();
    // The time at the full bar brings nothing back.
    await game.run(125);
    chargeLevel();
    // The count starts at its full two minutes. If the time at the full bar had been saved up, the
    // point would be back at once.
    expect([player().getPower(), countDown()]).toEqual([9, '02:00']);
  });

  test.each([
    ['a level', 1001, true],
    ['the toys, whose shelf takes its place', 1032, false],
    ['a level that hides the bars', 1018, false],
  ])('what a video gives stands on its button: in %s', async (_, mode, isShown) => {
    game = new Game('wx', { record: { power: 8 } });
    player().setGameMode(mode);
    await game.open(ResPath.LevelGame);
    await game.until(() => game.count('game-init') === 1);
    await game.run(0.1);
    // Asks for the whole hierarchy, because the label may be active itself while a bar above it is
    // hidden.
    expect(game.view(ResPath.UITTPower).dict.lblVideoNum.activeInHierarchy).toBe(isShown);
  });

  test('a point that comes back is counted wherever it is seen', async () => {
    game = new Game('wx', { record: { power: 5 } });
    // This `Currency` is a node of the opened page and hides the imported class of the same name.
    const { Currency } = (await game.open(ResPath.UIGameModeSelect)).dict;
    await game.run(125);
    // No level is opened here, so nothing is charged: 5 and the one point that came back make 6,
    // in the record and on the label.
    expect([player().getPower(), Currency.find('lblKey')!.get(Label).string]).toEqual([6, '6']);
  });

  test.each([
    ['closed without a video', 'btnClose', 1],
    ['after a video', 'btnAdd', 6],
  ])('the panel that finds little takes the point of the level, %s', async (_way, button, left) => {
    await play('wx', { record: { power: 2 } });
    await game.until(() => game.isOpen(ResPath.UIPowerNoEnough));
    await game.run(0.5);
    await game.tap(ResPath.UIPowerNoEnough, button);
    await game.run(1);
    // The level takes its point either way: 2 - 1 is 1, and with the 5 from a video 2 + 5 - 1 is
    // 6.
    expect(player().getPower()).toBe(left);
    expect(game.isOpen(ResPath.UIPowerNoEnough)).toBe(false);
  });

  test('out of stamina, without a video, the player is back at the level select', async () => {
    await play('wx', { record: { power: 0 } });
    await game.until(() => game.isOpen(ResPath.UIPowerNoEnough));
    await game.run(0.5);
    await game.tap(ResPath.UIPowerNoEnough, 'btnClose');
    expect(game.count(ResPath.UILevelSelectView)).toBe(1);
    // The page of the level may still be there, but no level was put into it.
    expect(game.view(ResPath.LevelGame).dict.levelNode.children).toEqual([]);
  });

  test('where the switches move the buttons to the stamina bar, they move when a level is entered', async () => {
    await play('tt');
    await game.until(() => game.isOpen(ResPath.UITTPower));
    // Changed while a level is already open, to see when the new value takes effect.
    (Platform.instance.server as Tamsel).switchTable.Adpannel = 2;
    const isMoved = () => [
      !game.view(ResPath.LevelGame).dict.btnBack.active,
      game.view(ResPath.UITTPower).dict.returnBtn.activeInHierarchy,
    ];
    // Starts the level again without entering it anew, which must not move the buttons under the
    // player's fingers.
    events.emit('game_initLevel');
    await game.run(0.5);
    expect(isMoved()).toEqual([false, false]);
    await game.tap(ResPath.LevelGame, 'btnBack');
    await game.run(1);
    await game.open(ResPath.LevelGame);
    // Leaving and coming back is an entry, so now the level's own button is gone and the one on
    // the stamina bar has taken over.
    expect(isMoved()).toEqual([true, true]);
  });

  test('help that is offered late stands where the lower bar of the level would be', async () => {
    await play('wx', { switches: { Adpannel: 2 }, record: { power: 3 } });
    // Long enough for the late offers to appear; the next check makes sure that all three are
    // there before they are measured.
    await game.run(13);
    const { dict } = game.view(ResPath.UITTPower);
    const late = [dict.powerBtn, dict.tipBtn1, dict.skipBtn1];
    expect(late.map(({ activeInHierarchy }) => activeInHierarchy)).toEqual([true, true, true]);
    // Half the height above the centre is the upper edge, which must not reach above the lower
    // bar.
    for (const { worldPosition, height } of late)
      expect(worldPosition.y + height / 2).toBeLessThanOrEqual(levelBars.bottom);
  });

  test('a switch that makes no sense changes nothing', async () => {
    // An interval of 0 taken at its word would bring points back without end, and 'many' isn't a
    // number.
    await play('wx', { record: { power: 5 }, switches: { staminaInterval: 0, staminaMax: 'many' } });
    await game.run(2);
    // The level has taken its point and nothing has come back in two seconds.
    expect(player().getPower()).toBe(4);
  });

  test.each([
    ['wx', true],
    ['vivo', false],
  ] as const)(
    'after some time and five touches a stuck player on %s is offered a video: %s',
    async (host, isOffered) => {
      await play(host, { record: { key2: TIPS_PRICE } });
      await game.until(() => game.isOpen(ResPath.UITTPower));
      await game.run(21);
      // The time alone isn't enough: the five taps show that the player is trying and hasn't just
      // put the game down.
      for (let touches = 0; touches < 5; touches++) await game.tap(ResPath.LevelGame, 'rabbit');
      await game.run(1);
      expect(game.count(ResPath.UILevelVideoTip) > 0).toBe(isOffered);
    },
  );
});

describe('a challenge level', () => {
  // Shared by the tests that pass through `gate`; the 8 points make it visible when the level is
  // charged.
  const challenge = { switches: { challengeLevels: 0 }, record: { power: 8 } };
  // Enters level 6 and stops at the panel that stands before it, with the level still unpaid.
  const gate = async () => {
    game = new Game('wx', challenge);
    player().setCurLevel(6);
    await game.open(ResPath.LevelGame);
    await game.until(() => game.isOpen(ResPath.UIChallengeLevel));
    await game.run(0.5);
  };

  test('is opened for good by a video, and costs its point then', async () => {
    await gate();
    // Nothing is charged at the gate; the point goes after the video, when the level really
    // begins.
    expect(player().getPower()).toBe(8);
    await game.tap(ResPath.UIChallengeLevel, 'btnConfirm');
    await game.run(1);
    expect(player().getPower()).toBe(7);
    // Kept in the record under the mode, so the level needs no second video.
    expect(player().getUnlockSpecialLevel_Mode()).toEqual({ 1001: [6] });
  });

  test.each([
    ['tt', true],
    ['ks', true],
    ['wx', false],
    ['vivo', false],
  ] as const)('on %s the gate tells that a win opens it, if that is so: %s', async (host, isOpened) => {
    game = new Game(host, { switches: { Adpannel: 2 } });
    const { dict } = await game.open(ResPath.UIChallengeLevel, 6);
    // Looks for the word for unlocking in the panel's text, and compares its presence with what
    // the host is expected to offer.
    expect(dict.tipTextLabel2.get(Label).string.includes('解锁')).toBe(isOpened);
  });

  test('without the tick it is skipped', async () => {
    await gate();
    // Takes the tick away first; the same confirming button then leads past the level, to 7.
    await game.tap(ResPath.UIChallengeLevel, 'btnSwitch');
    await game.tap(ResPath.UIChallengeLevel, 'btnConfirm');
    await game.run(1);
    expect(player().getCurLevel()).toBe(7);
  });
});
