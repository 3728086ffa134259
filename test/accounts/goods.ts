/*
 * Describes what the game sells in one form, so that the same test can buy any of it. A good is
 * first reached, then bought, and then counted, and `reach` gets the number of the purchase where
 * each one needs another level or item. Counts are in purchases, not in coins or points, because
 * they are compared with the number of payments. Most of the counting reads the player's record
 * directly, so it doesn't depend on what the screen shows.
 */
import { Cfg } from '../../src/config';
import { ResPath } from '../../src/frame';
import { GameData } from '../../src/game';
import { LevelGameCtrl } from '../../src/game/level-game/ctrl';
import { TOY_MODE } from '../../src/game/modes';
import { SKIP_PRICE, TIPS_PRICE, VIDEO_COINS } from '../../src/game/prices';
import { UIAdviserCtrl } from '../../src/office/adviser/ctrl';
import { IdleGameCtrl } from '../../src/office/idle-game/ctrl';
import { OfficeState, UIOfficeCtrl } from '../../src/office/office/ctrl';
import { Platform } from '../../src/platform';
import type { HostName } from '../../src/platform/doubles';
import type { Shopper } from './shopper';

/** Something that can be paid for. */
export interface Good {
  /**
   * One of these is drawn for each game, so the way of buying must work on all of them.
   */
  hosts: readonly HostName[];
  /** The coins that the player has, and what one costs. */
  coins?: number;
  /**
   * Without a price, the payments are only those that the shopper has counted.
   */
  price?: number;
  /** Goes to where it is sold. */
  reach(shopper: Shopper, purchase: number): Promise<unknown>;
  /** Does what a player does to get one. */
  buy(shopper: Shopper): unknown;
  /** How many the player has. */
  count(shopper: Shopper): number;
}

/** So much stamina for each video and clip that nothing else counts beside it. */
const PLENTY = 1000;

/** The switches of all shops. */
export const switches = {
  staminaPerAds: PLENTY,
  staminaPerGift: PLENTY,
  isAuditing: 0,
  challengeLevels: 0,
  ResultVideoAfterLevel: 0,
};

/**
 * These lists divide the hosts by what a video brings there, coins or stamina.
 */
const withCoins: readonly HostName[] = ['android', 'ios', 'page'];
const withStamina: readonly HostName[] = ['wx', 'tt', 'oppo', 'qq', 'ks', 'baidu'];
const everyHost = [...withCoins, ...withStamina];

/**
 * A function, so that the record is looked up at each use and not when this module loads.
 */
const player = () => GameData.instance;
const sum = (numbers: Record<string, number>) =>
  Object.values(numbers).reduce((total, each) => total + each, 0);
/**
 * Rounding hides the small amounts that levels cost and time gives back. A start of 100 counts as
 * 0, and after three rewards 3100 counts as 3.
 */
const stamina = () => Math.round(player().getPower() / PLENTY);
/**
 * A mode without a list has no challenge level unlocked yet.
 */
const challenges = () => player().getUnlockSpecialLevel_Mode()[player().getFirstMode()]?.length ?? 0;

const hint: Good = {
  hosts: everyHost,
  // A hint is paid once for a level, so the purchases go to levels 3, 4, 5 and so on.
  reach: (shopper, purchase) => shopper.enter(3 + purchase),
  buy: (shopper) => shopper.tap(ResPath.LevelGame, 'btnTips'),
  count: () => sum(LevelGameCtrl.data._vo.paidTips),
};
const skip: Good = {
  hosts: everyHost,
  // The level after the last one passed is the one where a skip counts. With 4 levels passed it is
  // level 5.
  reach: (shopper) => shopper.enter(player().getTopLevel() + 1),
  buy: (shopper) => shopper.tap(ResPath.LevelGame, 'btnNext'),
  // A solved level raises the top level just as a skip does, so the solved ones are taken off.
  count: ({ solved }) => player().getTopLevel() - solved,
};

export const goods: Record<string, Good> = {
  'a hint for coins': { ...hint, hosts: withCoins, coins: 8 * TIPS_PRICE, price: TIPS_PRICE },
  'a hint for a video': hint,
  'a skip for coins': {
    ...skip,
    hosts: withCoins,
    coins: 8 * SKIP_PRICE,
    price: SKIP_PRICE,
    // With coins the skip is asked for first. Its panel gets a second to open before the purchase
    // is confirmed.
    async buy(shopper) {
      await skip.buy(shopper);
      await shopper.game.pass(1);
      await shopper.tap(ResPath.UISkipView, 'btnOK');
    },
  },
  'a skip for a video': skip,
  'coins for a video': {
    hosts: withCoins,
    reach: (shopper) => shopper.enter(3),
    buy: (shopper) => shopper.tap(ResPath.LevelGame, 'btnVideo'),
    // The game starts without coins here, so three rewards give three times `VIDEO_COINS` and
    // count as 3.
    count: () => player().getKey() / VIDEO_COINS,
  },
  'coins for a video after a win': {
    hosts: withCoins,
    reach: ({ game }) => game.open(ResPath.UIResultView, 3),
    buy: (shopper) => shopper.tap(ResPath.UIResultView, 'btnVideo'),
    count: () => player().getKey() / 75,
  },
  'stamina for a video': {
    hosts: withStamina,
    reach: (shopper) => shopper.enter(3),
    buy: (shopper) => shopper.tap(ResPath.LevelGame, 'btnVideo'),
    count: stamina,
  },
  'stamina for a clip': {
    hosts: ['tt', 'ks', 'baidu'],
    reach: (shopper) => shopper.winWithClip(),
    buy: (shopper) =>
      shopper.tap(
        Platform.instance.getIsByteDance() ? ResPath.UIResultView_tt : ResPath.UIResultView,
        'btnShare',
      ),
    count: stamina,
  },
  'a gift for a video': {
    hosts: ['oppo', 'qq'],
    async reach(shopper) {
      await shopper.game.open(ResPath.UIPigReward);
      // The reward button is used only after these hits and the four seconds that follow them.
      for (let hits = 0; hits < 12; hits++) await shopper.tap(ResPath.UIPigReward, 'btnHit');
      await shopper.game.pass(4);
    },
    buy: (shopper) => shopper.tap(ResPath.UIPigReward, 'btnReward'),
    count: stamina,
  },
  'a fan for a video': {
    hosts: everyHost,
    // Every purchase asks for another fan, beginning with the id 5.
    reach: ({ game }, purchase) =>
      game.open(ResPath.UIItemInfoTips, { id: 5 + purchase, type: 2, isGet: false }),
    buy: (shopper) => shopper.tap(ResPath.UIItemInfoTips, 'btnVideo'),
    count: () => sum(player()._vo.fansRole),
  },
  'a mode for a video': {
    hosts: everyHost,
    // The purchases alternate between two modes: 1002, 1003, and then 1002 again.
    reach: ({ game }, purchase) => game.open(ResPath.UIGameModeUnlockTips, 1002 + (purchase % 2)),
    buy: (shopper) => shopper.tap(ResPath.UIGameModeUnlockTips, 'btnVideo'),
    count: () => sum(player()._vo.gameModeUnlockByVideo),
  },
  'a toy for a video': {
    hosts: everyHost,
    async reach(shopper) {
      // The mode has to be set before the level is entered, for it decides what is opened.
      player().setGameMode(TOY_MODE);
      await shopper.enter(1);
    },
    buy(shopper) {
      // The player may have left the level by now, and then there is nothing to tap.
      if (!shopper.game.isOpen(ResPath.LevelGame)) return;
      const toys = shopper.game.view(ResPath.LevelGame).dict.JieYaShenQi.child('content')?.children;
      // A toy is for sale as long as its video sign can be seen. The first such toy is taken, so
      // each purchase moves on to the next.
      return shopper.tapNode(toys?.find((toy) => toy.child('videoNode')!.opacity > 0));
    },
    count: () => sum(player()._vo.jieyaUnlock),
  },
  'a challenge level for a video': {
    hosts: withStamina,
    // The levels entered are 6, 9, 12 and so on.
    reach: (shopper, purchase) => shopper.enter(6 + 3 * purchase),
    buy: (shopper) => shopper.tap(ResPath.UIChallengeLevel, 'btnConfirm'),
    count: challenges,
  },
  'all challenge levels for a win': {
    hosts: ['tt', 'ks', 'oppo', 'qq'],
    // The row of level 6 names the level whose win unlocks the challenges.
    reach: (shopper) => shopper.enter(Cfg.LevelMap1001.get(6)!.SpecialUnlock!),
    buy(shopper) {
      shopper.solve();
      // It is set and not added to, because the level may be solved again while the levels are
      // unlocked only once.
      shopper.earned = 1;
    },
    // However many levels come with the win, they count as one purchase.
    count: () => Math.min(1, challenges()),
  },
  'five levels of an adviser for a video': {
    hosts: withCoins,
    reach: ({ game }) => game.open(ResPath.IdleGame),
    buy: () => UIAdviserCtrl.instance.onBtnUpgradeX5(1),
    // One purchase raises the adviser by five levels, so ten levels count as 2.
    count: () => IdleGameCtrl.data.getAdviserLevelByID(1) / 5,
  },
  'an office for gold or a video': {
    hosts: withCoins,
    reach: ({ game }) => game.open(ResPath.IdleGame),
    buy(shopper) {
      const { data, instance } = UIOfficeCtrl;
      // An office that is already unlocked is not paid for again.
      if (data.getOfficeStateByID(2) !== OfficeState.Lock) return;
      // Gold pays without a video, so this payment is counted by hand. It must be asked before the
      // office is unlocked, which changes the answer.
      if (data.getCanBuild(2)) shopper.earned++;
      instance.unLockOffice(2);
    },
    count: () => Number(UIOfficeCtrl.data.getOfficeStateByID(2) !== OfficeState.Lock),
  },
};
