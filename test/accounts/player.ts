/*
 * Stands in for a person at the screen: it launches the whole game on a host, finds what a finger
 * can reach, and taps, solves or waits. `open` comes first, since it makes the game that the other
 * methods use. After that `choose` draws a deed, `act` does it and `settle` lets its effects run
 * out, so that the getters can be read at rest. A reload is a `close` followed by an `open`, with
 * the clock and the storage carried over from one page to the next.
 */
import { isLevelWon } from '../../src/component/outcome';
import { Cfg } from '../../src/config';
import {
  audio,
  engine,
  errors,
  events,
  find,
  Hands,
  host,
  middleOf,
  type Node,
  perform,
  replaceHost,
  resources,
  screen,
  textStorage,
} from '../../src/engine';
import { Manager, ResPath, View } from '../../src/frame';
import { GameData } from '../../src/game';
import type { LevelGameView } from '../../src/game/level-game/view';
import { UILevelSelectItem } from '../../src/game/level-select/item';
import { Rating } from '../../src/game/rating/rating';
import { launch } from '../../src/launch';
import { answerOf, levelIds } from '../../src/level/rooms';
import { Platform } from '../../src/platform';
import type { HostName, VideoCourse } from '../../src/platform/doubles';
import type { Tamsel } from '../../src/platform/server/tamsel';
import { dice } from '../dice';
import { Game } from '../game';
import { SmallShelf } from '../smallShelf';

/** Milliseconds that the disk of a busy machine may take. */
const PATIENCE = 40_000;
/** Seconds in which what a deed leads to has begun; and those in which panels are open or gone, and coins have flown. */
const BEGINNING = 1.5;
const SETTLING = 2.6;

/**
 * Half of the videos are watched to the end. The others fail in three different ways.
 */
const courses: VideoCourse[] = [
  ...(['watched', 'watched', 'watched'] as const),
  ...(['closed early', 'does not load', 'breaks off'] as const),
];

type Chance = () => number;
/**
 * The chance is at least 0 and below 1, so the index stays within the list: 0.5 with six entries
 * takes the one at index 3. An empty list gives undefined.
 */
const pickBy =
  (chance: Chance) =>
  <T>(list: readonly T[]): T =>
    list[Math.floor(chance() * list.length)];

/** What a player does. Its number deals the chance that goes with it, whatever is left out before. */
export interface Deed {
  id: number;
  kind: 'away' | 'fumble' | 'reload' | 'room' | 'solve' | 'switches' | 'tap' | 'tempt' | 'wait';
  /** What is tapped, for how many seconds, or how much room the storage still has. */
  what: string;
}

/** Who plays, and where. */
export interface World {
  host: HostName;
  switches: Record<string, unknown>;
  /** The switches come in the course of play. */
  isLate: boolean;
  /**
   * It is put in the storage only for the first page. After a reload the stored record is used.
   */
  record: object;
}

/** What a record may hold after an accident. */
const damages = [
  { topLevels: null, passLevel: 'x' },
  { fansRole: [null], fansPlaceIDs: {}, fansRecruitList: 3 },
  { powerRestore: -1, loginTimestamp: 'x', loginDay: -4 },
  { unlockSpecialLevelArr_Mode: { 1001: null }, gameModeUnlockByVideo: { 1002: 'x' }, jieyaUnlock: 0 },
];

/**
 * The same name and seed give the same world. The picks share one chance, so a new one in between
 * changes those after it. A damage is drawn in every world but used in one of four.
 */
export function worldOf(name: HostName, seed: number): World {
  const pick = pickBy(dice(seed));
  const isLate = pick([true, false, false]);
  return {
    host: name,
    isLate,
    switches: {
      Adpannel: pick([0, 0, 1, 2]),
      challengeLevels: pick([0, 1]),
      Fansmode: pick([0, 1]),
      GiftInterval: pick([1, 3]),
      isAuditing: pick([0, 1]),
      LevelMap: isLate ? pick([0, 1]) : 0,
      ResultVideoAfterLevel: pick([0, 1_000_000]),
      StoryNotTouchMistake: pick([0, 1]),
    },
    record: {
      key2: pick([0, 60, 120, 400]),
      power: pick([0, 2, 10, 15]),
      topLevels: pick([{}, { 1001: 4 }, { 1001: 11 }, { 1001: 19 }, { 1001: 60, 1002: 3 }]),
      isFristLogin: pick([true, false]),
      ...pick([{}, {}, {}, pick(damages)]),
    },
  };
}

/** Hears the music as it leaves the speaker. */
export const speaker = {
  music: null as { isHeld: boolean; volume: number } | null,
  // The sound itself is kept, not a copy, so its present volume and hold can be read at any time.
  start(sound: { isMusic: boolean; isHeld: boolean; volume: number }) {
    if (sound.isMusic) speaker.music = sound;
  },
  // There is nothing to do, since `music` is the very object that changes.
  change() {},
  stop(sound: object) {
    // A track that stops after the next one has started must not remove the new one.
    if (speaker.music === sound) speaker.music = null;
  },
};

// What comes from the disk takes its own time, which no seed knows.
await Promise.all([
  resources.load('prefab', 'vipra3/prefabs/smallpart/imgKey'),
  ...[ResPath.StartScene, ResPath.GameScene].map((name) => resources.load('scene', name)),
]);
/**
 * The rows are taken before any game runs and put back by `open` and `close`, so that no game
 * leaves its levels to the next.
 */
const mainSeries = Cfg.LevelMap1001.getAll();
/**
 * These are the levels whose answer is known and which can therefore be solved.
 */
export const rooms = new Set(levelIds());

/** The whole game: its own launch starts it. */
class LaunchedGame extends Game {
  /**
   * It does nothing, because `open` calls `launch` itself.
   */
  protected override start(): void {}
}

/** Somebody who plays the whole game, screen by screen, with one finger. */
export class Player {
  /**
   * It is unset until `open` and replaced by each reload, so a reference to it must not be kept
   * across deeds.
   */
  game!: Game;
  /** Errors that the game has thrown. */
  readonly errors: string[] = [];
  /** Videos and shares that were paid out. */
  earned = 0;
  /**
   * `close` stores the clock here, so the next page goes on at the time at which the last one
   * ended.
   */
  private time = new Date(2024, 4, 1, 12).getTime();
  /**
   * It belongs to the player and not to the page, and so the record outlasts a reload.
   */
  private readonly shelf = new SmallShelf();
  private giveStorageBack = () => {};

  constructor(readonly world: World) {}

  /** Opens the page: again, all but the storage begins anew. */
  async open(isAgain = false): Promise<void> {
    const { host: name, isLate, switches, record } = this.world;
    Cfg.LevelMap1001.initByMap(mainSeries);
    const storage = textStorage(() => this.shelf);
    // The storage is replaced before the game is made, so that its record goes to this player's
    // shelf.
    this.giveStorageBack = replaceHost({ storage });
    this.game = new LaunchedGame(name, {
      switches: isLate ? {} : switches,
      record: isAgain ? 'kept' : record,
    });
    // The time is set before the launch, for the record is compared with it as soon as the game
    // starts.
    this.game.clock.time = this.time;
    // A real page would forget this, but here the modules stay loaded. What they hold of the last
    // page has to be cleared by hand.
    GameData.bgmID = 0;
    audio.clear();
    audio.useOutput(speaker);
    // Errors are gathered instead of thrown, so that `play` can tell them together with the deed
    // that led to them.
    errors.report = (error) => void this.errors.push(`An error: ${(error as Error).stack}`);
    // This comes after the game is made and before it is launched, so that no reward is missed.
    this.countEarnings();
    await launch();
    await this.until(() => this.view('UIGameStart') !== undefined);
    await this.settle();
  }

  close(): void {
    // The clock has to be read before the game ends.
    this.time = this.game.clock.time;
    this.game.end();
    this.giveStorageBack();
    audio.clear();
    Cfg.LevelMap1001.initByMap(mainSeries);
  }

  /**
   * Wraps the calls that can bring a reward and counts those that succeed. The game gets the same
   * promise as without it, so it sees no difference.
   */
  private countEarnings(): void {
    const platform = Platform.instance;
    for (const name of ['showRewardVideoAd', 'shareRecord', 'shareAppMessage'] as const) {
      // The original method is taken before it is replaced, or the new one would call itself.
      const ask = platform[name].bind(platform) as () => Promise<void>;
      platform[name] = () => {
        const answer = ask();
        // The second function keeps a refused reward from being reported as an unhandled rejection
        // of this branch.
        answer.then(
          () => this.earned++,
          () => {},
        );
        return answer;
      };
    }
  }

  // ---- Time ----------------------------------------------------------------------------------------------

  private async until(holds: () => boolean): Promise<void> {
    // It gives up after `PATIENCE` without an error, so the checks that follow have to notice what
    // is missing.
    for (const start = performance.now(); !holds() && performance.now() - start < PATIENCE; ) {
      // Files come in real time and the game moves in its own, so both have to go on in turn.
      await new Promise((resolve) => setTimeout(resolve, 1));
      await this.game.pass(0.1);
    }
  }

  /** Until videos are over, everything has come, and nothing moves any more. */
  async settle(): Promise<void> {
    // The effects of a deed need time to begin. Without this wait a video that is about to start
    // would be overlooked.
    await this.game.pass(BEGINNING);
    // At most 60 more seconds are given, so a game that stays paused ends the loop and is found by
    // the accounts.
    for (let tries = 0; tries < 60 && (engine.isPaused || Platform.instance.isVideoOn); tries++)
      await this.game.pass(1);
    // What happens while things settle may load something else, and then all of it is repeated.
    do {
      await this.until(() => !this.isLoading);
      await this.game.pass(SETTLING);
    } while (this.isLoading);
  }

  /**
   * Two things can be on their way: the picture of a hint that has no text, and the level of a
   * running game while the list of levels is not open.
   */
  private get isLoading(): boolean {
    const tips = this.view('UITipsView');
    if (tips && !tips.dict.Words.active && tips.dict.AnimParent.children.length === 0) return true;
    return !!this.runner?.isGame && !this.view('UILevelSelectView') && !this.level;
  }

  // ---- What is seen --------------------------------------------------------------------------------------

  get views(): View[] {
    // Only what is shown counts. Without a scene there are no views.
    return (engine.scene?.getComponentsInChildren(View) ?? []).filter(({ node }) => node.activeInHierarchy);
  }
  view(name: string): View | undefined {
    return this.views.find(({ node }) => node.name === name);
  }
  get runner(): LevelGameView | undefined {
    return this.view('LevelGame') as LevelGameView | undefined;
  }
  get level(): Node | undefined {
    return this.runner?.dict.levelNode.children[0];
  }
  get levelID(): string {
    // A level named `kvorm_qev_level_12` gives `12`, and no level gives an empty text.
    return this.level?.name.replace(/^kvorm_qev_level_?/, '') ?? '';
  }
  get isPlaying(): boolean {
    // A level under an open panel isn't being played, for its answer couldn't be carried out.
    return !!this.runner?.isGame && !!this.level && !isLevelWon() && !Manager.UI.isCovered;
  }

  /** All that a finger can reach now, by its screen and its name, without what belongs to a level. */
  get places(): Map<string, Node> {
    const found = new Map<string, Node>();
    // Fingers reach through it to what lies below.
    find('Canvas/Main Camera/uiRoot/btnCheat')?.put({ active: false });
    for (const node of this.game.reachable(this.level)) {
      // Items of the level list are told apart by their number, which counts from 1 here.
      const cell = node.getComponent(UILevelSelectItem);
      const name = `${screenOf(node)}/${cell ? `level ${cell.index + 1}` : node.name}`;
      // Places with the same name are numbered in the order found. Three buttons `btnOK` on a
      // screen end in `btnOK`, `btnOK#2` and `btnOK#3`.
      const namesakes = [...found.keys()].filter((other) => other.split('#')[0] === name).length;
      found.set(namesakes ? `${name}#${namesakes + 1}` : name, node);
    }
    return found;
  }

  // ---- Deeds ---------------------------------------------------------------------------------------------

  choose(chance: Chance): Omit<Deed, 'id'> {
    const pick = pickBy(chance);
    // One number decides, and the limits add up: 0.02 reloads and 0.05 goes away. 0.12 receives
    // the switches in a late world, but elsewhere it plays the open level or taps.
    const number = chance();
    if (number < 0.03) return { kind: 'reload', what: '' };
    if (number < 0.04) return { kind: 'room', what: pick(['0', '40', '100000']) };
    if (number < 0.06) return { kind: 'away', what: pick(['5', '300', '90000']) };
    if (number < 0.1) return { kind: 'wait', what: pick(['3', '25', '130']) };
    if (number < 0.13 && this.world.isLate) return { kind: 'switches', what: '' };
    if (number < 0.45 && this.isPlaying)
      return { kind: pick(['solve', 'solve', 'solve', 'solve', 'tempt', 'fumble'] as const), what: '' };
    const names = [...this.places.keys()];
    // Hints, skips and the way back are preferred in about a third of the taps, since the accounts
    // have most to check there.
    const help = names.filter((name) => /tips?Btn|btnTips|btnBack|btnNext/i.test(name));
    const buttons = names.filter((name) => /btn|level \d|Item/i.test(name));
    const wanted = help.length > 0 && chance() < 0.35 ? help : buttons.length > 0 ? buttons : names;
    return wanted.length > 0 ? { kind: 'tap', what: pick(wanted) } : { kind: 'wait', what: '3' };
  }

  /**
   * A deed that is no longer possible does nothing, such as a tap on a place that is gone. This
   * lets a list be replayed after others were left out of it.
   */
  async act({ kind, what }: Deed, chance: Chance): Promise<void> {
    const pick = pickBy(chance);
    const { game } = this;
    // The course is drawn when a video starts, from the dice of this deed.
    game.host.playVideo = () => pick(courses);
    game.host.manner.lasting = pick([8000, 15_000, 30_000]);
    if (kind === 'reload') {
      this.close();
      await this.open(true);
    } else if (kind === 'away') {
      game.setShown(false);
      // The clock jumps while the game is hidden. The longest absence, 90000 seconds, is 25 hours
      // and so reaches the next day.
      game.clock.advance(Number(what) * 1000);
      game.setShown(true);
    } else if (kind === 'room') this.shelf.room = this.shelf.size + Number(what);
    else if (kind === 'switches') this.receiveSwitches();
    else if (kind === 'wait') await game.pass(Number(what));
    else if (kind === 'tap') await this.tap(this.places.get(what));
    else if (this.isPlaying) await (kind === 'fumble' ? this.fumble(chance) : this.play(kind));
  }

  private receiveSwitches(): void {
    const { switches } = this.world;
    // The table has to be filled before the event, because the game reads it when it hears of the
    // change.
    Object.assign((Platform.instance.server as Tamsel).switchTable, switches);
    events.emit('bms-switch');
  }

  private async tap(node: Node | undefined): Promise<void> {
    if (node) await this.game.touchAt(middleOf(node));
  }

  /** Thinks for a while, and then taps about. */
  private async fumble(chance: Chance): Promise<void> {
    // The game gets 21 seconds without a touch. The taps that follow stay 200 away from the upper
    // and lower edge, and end early when the level is won, left or covered.
    await this.game.pass(21);
    for (let taps = 0; taps < 7 && this.isPlaying; taps++)
      await this.game.touchAt({ x: chance() * screen.width, y: 200 + chance() * (screen.height - 400) });
  }

  private async play(kind: 'solve' | 'tempt'): Promise<void> {
    const level = this.level!;
    // If the level holds a rating, its panel is confirmed first.
    level.getComponentsInChildren(Rating)[0]?.onBtnOK();
    // Without a known answer the level is left as it is.
    if (!rooms.has(this.levelID)) return;
    const answer = await answerOf(this.levelID);
    let isDone = false;
    const end = () => void (isDone = true);
    // It isn't awaited, because the hands need the game's time, which only the loop below lets
    // pass. A failure counts as an end, too.
    perform(new Hands(level), kind === 'solve' ? answer.solve : (answer.tempting ?? [])).then(end, end);
    // The hands have 60 seconds, 600 steps of a tenth. A level that is removed meanwhile ends the
    // wait.
    for (let tenths = 0; tenths < 600 && !isDone && level.isValid; tenths++) await this.game.pass(0.1);
    await this.game.pass(4);
  }

  /** Takes the ways on and out, no video among them, and tells whether they lead home. */
  async goHome(): Promise<boolean> {
    // The first row closes panels or goes on, and the second leaves a screen. A way in the first
    // is preferred, since a panel may lie over the button of the second.
    const ways = [
      /btnClose|btnGiveUp|btnOK|btnSkip$|btnNext0|(Share|Video)Next|(Result|Qq|Tips).*\/btnNext/,
      /btnHome|btnBack|returnBtn|btnHit/,
    ];
    for (let taps = 0; taps < 60; taps++) {
      const places = [...this.places];
      // Only the start button within reach counts as home. A start screen covered by a panel
      // doesn't.
      if (places.some(([name]) => name === 'UIGameStart/btnStart0')) return true;
      // If no way is found, nothing is tapped, and the next round looks again two seconds later.
      const [, way] = ways.map((each) => places.find(([name]) => each.test(name))).find(Boolean) ?? [];
      await this.tap(way);
      await this.game.pass(2);
    }
    return false;
  }

  // ---- What the player has -------------------------------------------------------------------------------

  get balance() {
    // The records are copied, so that a balance taken before a deed doesn't change along with the
    // game.
    const { _vo: vo } = GameData.instance;
    return {
      coins: vo.key2,
      power: vo.power,
      tops: { ...vo.topLevels },
      modes: { ...vo.gameModeUnlockByVideo },
      toys: { ...vo.jieyaUnlock },
      settings: [audio.hasMusic, audio.hasEffects, Platform.instance.setting.isVibrate],
    };
  }
  get stored(): Record<string, unknown> {
    // The text is parsed at each reading, so this shows what has reached the storage and not what
    // is still in memory.
    return JSON.parse(host.storage.get('vipra3')!);
  }
}

/**
 * Climbs to the nearest parent that is a view, or to none, which gives an empty name. A button in
 * a nested view is thus named after the inner one.
 */
function screenOf(node: Node | null): string {
  if (!node || node.getComponent(View)) return node?.name ?? '';
  return screenOf(node.parent);
}
