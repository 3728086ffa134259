/*
 * Plays random games on each host and checks the player's goods after every deed against a
 * snapshot taken just before it. `play` draws deeds or replays given ones through a `Player`, and
 * stops at the first deed that brings an error or breaks an account. The dice of a deed depend on
 * the seed and on the deed's own id, not on its place in the list, so a list with gaps deals the
 * same chances. `shorten` relies on that when it replays ever fewer deeds, and the test then fails
 * with what is left.
 */
import { expect, test } from 'vitest';
import { isLevelWon } from '../../src/component/outcome';
import { audio, engine, host, Label, type Node, replaceHost } from '../../src/engine';
import { GameData } from '../../src/game';
import { LevelGameCtrl } from '../../src/game/level-game/ctrl';
import { UILevelSelectItem } from '../../src/game/level-select/item';
import { TOY_MODE } from '../../src/game/modes';
import { SKIP_PRICE, TIPS_PRICE } from '../../src/game/prices';
import { Currency } from '../../src/game/widget';
import { Platform } from '../../src/platform';
import type { HostName } from '../../src/platform/doubles';
import { dice, SEED } from '../dice';
import { type Deed, Player, rooms, speaker, type World, worldOf } from './player';

/**
 * The whole game is played by chance, and accounts are kept beside it. A fault is told with the shortest list of deeds
 * that leads to it. `GAMES=50 npm test -- accounts -t qq` plays so many on a host, `SEED=1000` begins with another one.
 */
const GAMES = Number(process.env.GAMES ?? 1);
/**
 * The length of a game whose deeds are made up. A given list is played to its own end instead.
 */
const DEEDS = 40;

const hosts: HostName[] = ['page', 'android', 'ios', 'wx', 'tt', 'oppo', 'qq', 'ks', 'vivo', 'baidu'];

// ---- The accounts ------------------------------------------------------------------------------------------

/** What a deed is measured against. */
interface Before {
  /**
   * `Player.balance` builds new objects at each reading, so this one stays as it was while the
   * game goes on.
   */
  balance: Player['balance'];
  earned: number;
  levelID: string;
  /** How much of the game's log was written. */
  heard: number;
}

/**
 * `hinted` is one set for the whole game, and the hint account adds to it. `before` is made anew
 * for each deed.
 */
interface Entry {
  player: Player;
  deed: Deed;
  before: Before;
  /** The levels whose hint is paid for, by their id. */
  hinted: Set<string>;
}

const textOf = (node: Node) => String(node.get(Label).string);

/** What has to hold after each deed. */
const accounts: Record<string, (entry: Entry) => void> = {
  'the game goes on, and its music is heard'({ player }) {
    // `settle` has waited for both, so a game that is still paused here is stuck.
    expect([engine.isPaused, Platform.instance.isVideoOn]).toEqual([false, false]);
    expect(player.places.size).toBeGreaterThan(0);
    // Some toys are instruments.
    const isToy = player.runner && GameData.instance.getGameMode() === TOY_MODE;
    // With the music switched off a track must still be there, only at volume 0. No track at all
    // fails as well.
    if (!isToy) expect(speaker.music).toMatchObject({ isHeld: false, volume: audio.hasMusic ? 1 : 0 });
  },

  'what the player has is stored, and outlasts the page'({ player, deed, before }) {
    const { coins, power, tops, modes, toys } = player.balance;
    // These two must agree with the stored text itself, not only with what the game holds in
    // memory.
    expect(player.stored).toMatchObject({ key2: coins, power });
    const { topLevels, gameModeUnlockByVideo, jieyaUnlock } = player.stored;
    expect([topLevels, gameModeUnlockByVideo, jieyaUnlock]).toEqual([tops, modes, toys]);
    // The new stamina stands on both sides, so a reload may change it. Coins, levels, modes, toys
    // and settings must come back as they were.
    if (deed.kind === 'reload') expect(player.balance).toEqual({ ...before.balance, power });
  },

  'coins go for hints and skips, and come for videos'({ player, before }) {
    const change = player.balance.coins - before.balance.coins;
    // More coins need a video or share that was paid out during this same deed.
    if (change > 0) expect(player.earned).toBeGreaterThan(before.earned);
    // A loss must be exactly one price. That of a hint must leave the hint on the screen, and that
    // of a skip must end the running level without closing its screen.
    if (change === -TIPS_PRICE) expect(player.view('UITipsView')).toBeDefined();
    else if (change < 0) expect([change, player.runner?.isGame]).toEqual([-SKIP_PRICE, false]);
  },

  'stamina goes for levels alone, a point for each'({ player, deed, before }) {
    // Each `level_in…` entry that the log gained pays for one point, and one more is allowed for a
    // panel. With one such entry a loss of 2 passes and a loss of 3 fails.
    const change = player.balance.power - before.balance.power;
    const said = player.game.log.slice(before.heard).map(({ args }) => String(args[0]));
    const begun = said.filter((name) => name.startsWith('level_in')).length;
    // The panels over a level take its point when they close.
    if (deed.kind !== 'reload') expect(change).toBeGreaterThanOrEqual(-begun - 1);
  },

  'a win counts once, and no level is lost'({ player, before }) {
    // A mode without an entry before counts from 0. From 11 a deed may lead to 11 or 12, but
    // neither to 10 nor to 13.
    for (const [mode, top] of Object.entries(player.balance.tops))
      expect([0, 1], mode).toContain(top - (before.balance.tops[mode] ?? 0));
  },

  'a hint is that of the level on the screen, costs once and is told'({ player, before, hinted }) {
    const { runner, levelID } = player;
    const tips = player.view('UITipsView');
    if (tips) {
      // Only levels with a known answer have a hint to show, and toys have none.
      const hasAnswer = rooms.has(levelID) && GameData.instance.getGameMode() !== TOY_MODE;
      expect(hasAnswer, 'it has an answer').toBe(true);
      // Fewer coins after the deed count as a purchase. For a level that is already in `hinted`
      // this is a second payment.
      const isBought = player.balance.coins < before.balance.coins;
      expect(isBought && hinted.has(levelID), 'it is bought again').toBe(false);
      // An open hint needs coins spent or a reward earned in this deed, or else a payment for the
      // same level earlier in the game.
      const isPaid = isBought || player.earned > before.earned;
      expect(isPaid || hinted.has(levelID), 'it is paid').toBe(true);
      // A hint is either text or a picture. The picture is looked up by the level's id, so one
      // left over from another level fails.
      const { Words, AnimParent, lblTips1 } = tips.dict;
      if (Words.active) expect(['', '???']).not.toContain(textOf(lblTips1));
      else expect(AnimParent.children[0].name).toBe(`Tips${levelID}`);
      // This comes after the checks, because a failed `expect` throws and the level must not count
      // as paid then.
      hinted.add(levelID);
    }
    // This is checked in later deeds too, whenever a level with a paid hint is being played and
    // its buttons are shown.
    if (player.isPlaying && runner!.dict.Bot.active && hinted.has(levelID))
      expect(runner!.dict.tipsFreeNode.opacity, 'its button says so').toBe(255);
  },

  'the level on the screen can be played, and nothing of the last one lies over it'({ player }) {
    const { runner } = player;
    // Between levels, after a win or without a level, panels may rightly lie here.
    if (!runner?.isGame || isLevelWon() || !player.level) return;
    const { transform, eventBreak, levelNode } = runner.dict;
    expect([levelNode.children.length, transform.active, eventBreak.active]).toEqual([1, false, false]);
    const open = player.views.map(({ node }) => node.name);
    expect(open.filter((name) => /Result|PigReward|HomeBtn/.test(name))).toEqual([]);
  },

  'the screen counts as the record does'({ player }) {
    const data = GameData.instance;
    // The same bar shows stamina on hosts that have it and coins on the others.
    const amount = Platform.instance.getHasPowerSystem() ? data.getPower() : data.getKey();
    for (const bar of engine.scene!.getComponentsInChildren(Currency))
      if (bar.node.activeInHierarchy) expect(textOf(bar.dict.lblKey)).toBe(String(amount));
    const list = player.view('UILevelSelectView');
    if (!list) return;
    // The index counts from 0 and `top` is the number of levels passed. With a top of 4 the items
    // 0 to 3 are plain, item 4 is marked as not passed, and those from 5 on are locked.
    const top = data.getTopLevel();
    expect(textOf(list.dict.lblLevelProgress)).toBe(`${top}/${data.getMaxLevel()}`);
    for (const { node, index, lockNode, notPass } of list.node.getComponentsInChildren(UILevelSelectItem))
      if (node.activeInHierarchy)
        expect([lockNode!.active, notPass!.active]).toEqual([index > top, index === top]);
  },
};

/**
 * Every account is tried on its own, so one that fails doesn't hide the others. Within an account
 * the first failed `expect` ends it.
 */
function faultsAfter(entry: Entry): string[] {
  return Object.entries(accounts).flatMap(([name, check]) => {
    try {
      check(entry);
      return [];
    } catch (error) {
      return [`Not so: ${name}. ${(error as Error).message}`];
    }
  });
}

// ---- Games -------------------------------------------------------------------------------------------------

/** Does what is given, or makes it up, until something is wrong. */
async function play(world: World, seed: number, given?: readonly Deed[]) {
  const player = new Player(world);
  const hinted = new Set<string>();
  const deeds: Deed[] = [];
  const faults: string[] = [];
  // The chance is replaced before the page opens, because launching may draw from it as well.
  const restoreHost = replaceHost({ random: dice(seed) });
  await player.open();
  for (let index = 0; index < (given?.length ?? DEEDS) && faults.length === 0; index++) {
    // A replayed deed keeps the id of its first game. After deed 3 is left out, deed 7 still draws
    // the numbers of deed 7.
    const id = given?.[index].id ?? index;
    const deed = given?.[index] ?? { id, ...player.choose(dice(seed * 1_000_003 + id * 7919)) };
    deeds.push(deed);
    // The dice begin anew for each deed, so it doesn't matter how many numbers the one before has
    // used.
    host.random = dice(seed * 999_983 + id);
    const { balance, earned, levelID } = player;
    const before = { balance, earned, levelID, heard: player.game.log.length };
    // This is asked before the deed, since a reload opens the storage again.
    const isLost = deed.kind === 'reload' && !host.storage.isKept();
    await player.act(deed, host.random);
    await player.settle();
    if (isLost) {
      // What found no room is forgotten, as the player was told.
      before.balance = player.balance;
      // A hint whose payment was lost may be paid for again, so the set is rebuilt from what the
      // loaded record still holds.
      hinted.clear();
      for (const id of Object.keys(LevelGameCtrl.data._vo.paidTips)) hinted.add(id);
    }
    // `player.errors` grows over the whole game, but the loop ends with the first fault, so none
    // is told twice.
    faults.push(...player.errors, ...faultsAfter({ player, deed, before, hinted }));
  }
  if (faults.length === 0 && !(await player.goHome()))
    faults.push(`There is no way home from ${player.views.map(({ node }) => node.name)}.`);
  // The player gives back its storage before the chance is restored, in the reverse order of their
  // replacement.
  player.close();
  restoreHost();
  return { faults, deeds };
}

/** Leaves out the deeds that a fault doesn't need. */
async function shorten(world: World, seed: number, deeds: readonly Deed[], fault: string): Promise<Deed[]> {
  // Faults with the same beginning count as the same one, for the numbers at their end may differ
  // between games.
  const kind = fault.slice(0, 50);
  let left = [...deeds];
  // The pieces to leave out are halved, rounded up, until single deeds have been tried. For 10
  // deeds the sizes are 5, 3, 2 and 1.
  for (let size = Math.ceil(left.length / 2); size > 0; size = size > 1 ? Math.ceil(size / 2) : 0) {
    // It goes from the end to the start, so what was removed never shifts the pieces still to
    // come. With 10 deeds and size 3, `from` is 7, 4, 1 and -2, and the last piece holds only the
    // first deed.
    for (let from = left.length - size; from > -size; from -= size) {
      const fewer = left.filter((_, index) => index < from || index >= from + size);
      const { faults } = await play(world, seed, fewer);
      // A piece stays out only if the same kind of fault still appears without it. Another fault
      // doesn't count.
      if (faults.some((each) => each.startsWith(kind))) left = fewer;
    }
  }
  return left;
}

test.each(hosts)(
  '%s: whatever a player does, the accounts are right',
  async (name) => {
    for (let seed = SEED; seed < SEED + GAMES; seed++) {
      // The world depends on the host and the seed alone, so the replays in `shorten` start from
      // the same one.
      const world = worldOf(name, seed);
      const { faults, deeds } = await play(world, seed);
      if (faults.length === 0) continue;
      const shortest = await shorten(world, seed, deeds, faults[0]);
      const told = shortest.map(({ kind, what }) => `${kind} ${what}`.trim());
      // This throws, so later seeds are not played. The faults told are those of the full game,
      // not of the shortened one.
      expect.fail(JSON.stringify({ seed, world, told, faults }, null, 2));
    }
  },
  3_600_000,
);
