import { vi } from 'vitest';
import { isLevelWon, reportWon } from '../../src/component/outcome';
import {
  engine,
  host,
  middleOf,
  type Node,
  replaceHost,
  resources,
  textStorage,
  touch,
} from '../../src/engine';
import { Data, ResPath, type ViewPath } from '../../src/frame';
import { LocalStore } from '../../src/frame/localStore';
import { GameData } from '../../src/game';
import { LevelGameCtrl } from '../../src/game/level-game/ctrl';
import { controllers } from '../../src/launch/controllers';
import { seeToLosses } from '../../src/launch/losses';
import { officeControllers } from '../../src/office';
import { Platform } from '../../src/platform';
import type { HostName, Manner, VideoCourse } from '../../src/platform/doubles';
import { Game } from '../game';
import { SmallShelf } from '../smallShelf';

// The game gives up what a busy machine brings too late.
await resources.load('prefab', ResPath.IdleGame);

/** Where somebody shops, and with what. */
export interface Market {
  host: HostName;
  manner: Manner;
  playVideo: () => VideoCourse;
  record: object;
  switches: Record<string, unknown>;
}

/** Somebody who buys things with one finger, and an account of what was paid for them. */
export class Shopper {
  game!: Game;
  /** What was paid for by gold, or by a win. */
  earned = 0;
  /** The levels that were solved. */
  solved = 0;
  /** Where the storage lies. */
  readonly shelf = new SmallShelf();
  /** What the hosts of earlier pages have seen and shared. */
  private before = 0;
  /** A new version has taken the place of a page behind which something was on. */
  isCutOff = false;
  /** A new version takes the page's place. */
  private isOld = false;

  private restoreHost = () => {};

  constructor(private readonly market: Market) {
    vi.stubGlobal('addEventListener', () => {});
  }

  /** Opens the page, up to where a finger can reach it: again, all but the storage begins anew. */
  async load(): Promise<void> {
    const { host: name, manner, playVideo, record, switches } = this.market;
    const time = this.game?.clock.time;
    if (this.game) this.close();
    Data.allData.clear();
    this.isOld = false;
    const storage = textStorage(() => this.shelf);
    this.restoreHost = replaceHost({ storage });
    this.game = new Game(name, {
      record: time ? 'kept' : record,
      switches,
      screens: [...controllers, ...officeControllers],
    });
    if (time) this.game.clock.time = time;
    Object.assign(this.game.host.manner, manner);
    this.game.host.playVideo = playVideo;
    Platform.instance.server.shareList = [{ title: 'Look!', image: 'look.png' }];
    vi.stubGlobal('arrival', {
      reload: async (leave: () => unknown) => {
        if (!(await leave())) return;
        this.isOld = true;
        this.isCutOff ||= engine.isPaused;
      },
    });
    seeToLosses();
    await this.game.run(0.1);
  }

  close(): void {
    this.before += this.told;
    this.game.end();
    this.restoreHost();
  }

  async pass(seconds: number): Promise<void> {
    for (let tenths = Math.round(10 * seconds); tenths > 0; tenths--) {
      await this.game.pass(0.1);
      if (this.isOld) await this.load();
    }
  }

  /** The videos that were watched and the clips that were shared, as far as the host has told. */
  private get told(): number {
    const { seen, succeeded } = this.game.host;
    return seen + succeeded.filter((name) => /^share|publish/.test(name)).length;
  }
  /** How many things were paid for without coins, but for videos that are kept for the next time. */
  get paid(): number {
    return this.before + this.told + this.earned - Number(LocalStore.getItem('videos'));
  }

  // ---- What a finger does --------------------------------------------------------------------------------

  async tapNode(node: Node | null | undefined): Promise<void> {
    if (node?.activeInHierarchy && touch.takerAt(middleOf(node)) === node)
      await this.game.touchAt(middleOf(node));
  }
  /** Taps a button if it can be reached. */
  async tap(path: ViewPath, name: string): Promise<void> {
    if (this.game.isOpen(path)) await this.tapNode(this.game.view(path).dict[name]);
  }

  // ---- Ways ----------------------------------------------------------------------------------------------

  async enter(level: number): Promise<void> {
    GameData.instance.setCurLevel(level);
    await this.game.open(ResPath.LevelGame);
    await this.game.until(() => this.game.count('game-init') > 0);
  }

  /** Records a clip, and wins a level. From then on the host takes its time. */
  async winWithClip(): Promise<void> {
    const { game } = this;
    await game.pass(1);
    Platform.instance.record(true);
    await game.pass(6);
    await game.open(ResPath.UIResultView, 3);
    await game.pass(2);
    game.host.delay = host.random() * 20_000;
  }

  /** Finds the answer of the level on the screen. */
  solve(): void {
    const player = GameData.instance;
    const top = player.getTopLevel();
    if (LevelGameCtrl.data.shownLevel?.isValid && !isLevelWon()) reportWon();
    this.solved += player.getTopLevel() - top;
  }
}
