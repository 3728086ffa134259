import {
  engine,
  errors,
  events,
  Hands,
  type Host,
  host,
  type Move,
  memoryStorage,
  middleOf,
  type Node,
  type Point,
  replaceHost,
  screen,
  tap,
  touch,
} from '../src/engine';
import { type Ctrl, Manager, ModuleManager, View, type ViewPath } from '../src/frame';
import { GameData } from '../src/game';
import { controllers } from '../src/launch/controllers';
import { Platform } from '../src/platform';
import { type Double, type HostName, putDouble } from '../src/platform/doubles';
import type { Tamsel } from '../src/platform/server/tamsel';
import '../src/game/screens';
import '../src/level/rooms';
import './loadedScreens';
import { settled } from './time';

/** Milliseconds that a busy machine may take to load something. */
const LONGEST_LOAD = 40_000;

interface HostTimer {
  id: number;
  due: number;
  every: number | null;
  call(): void;
}

/** The host's clock, moved by hand along with the game's steps. */
class HostClock {
  time = new Date(2024, 4, 1, 12).getTime();
  private timers: HostTimer[] = [];
  private lastId = 0;

  readonly parts: Partial<Host> = {
    now: () => this.time,
    uptime: () => this.time,
    setTimeout: (call, milliseconds) => this.add(call, milliseconds, null),
    setInterval: (call, milliseconds) => this.add(call, milliseconds, milliseconds),
    clearTimeout: (id) => this.drop(id),
    clearInterval: (id) => this.drop(id),
  };

  advance(milliseconds: number): void {
    this.time += milliseconds;
    for (const timer of this.timers.filter(({ due }) => due <= this.time)) {
      if (timer.every === null) this.drop(timer.id);
      else timer.due += timer.every;
      timer.call();
    }
  }

  private add(call: () => void, milliseconds: number, every: number | null): number {
    this.timers.push({ id: ++this.lastId, due: this.time + milliseconds, every, call });
    return this.lastId;
  }
  private drop(id: number): void {
    this.timers = this.timers.filter((timer) => timer.id !== id);
  }
}

interface Start {
  /** Remote switches that differ from the built-in ones. */
  switches?: Record<string, unknown>;
  /** What the player's storage holds; `'kept'` leaves it as the last game has. */
  record?: object | string;
  /** The screens that open; all of them, unless a test looks at some alone. */
  screens?: readonly (new () => Ctrl)[];
}

// The game's own lines say nothing here, and one that comes after the last test disturbs the runner.
host.log = () => {};

/** The game from its record to its screens, without a picture and without the start screen. */
export class Game {
  readonly clock = new HostClock();
  readonly host: Double;
  readonly log: { name: string; args: unknown[] }[] = [];
  private readonly hearers: ((isShown: boolean) => void)[] = [];
  private readonly restore: () => void;

  constructor(name: HostName, { switches = {}, record, screens = controllers }: Start = {}) {
    engine.clear();
    Manager.clear();
    errors.report = (error) => {
      throw error;
    };
    const restoreHost = replaceHost({
      ...this.clock.parts,
      onVisibility: (hear) => void this.hearers.push(hear),
    });
    const [double, removeDouble] = putDouble(name);
    this.host = double;
    const stopWatching = events.watch((event, args) => this.log.push({ name: event, args }));
    this.restore = () => {
      stopWatching();
      removeDouble();
      restoreHost();
    };
    if (record !== 'kept') memoryStorage.clear();
    if (record && record !== 'kept')
      host.storage.set('vipra3', typeof record === 'string' ? record : JSON.stringify(record));
    Platform._instance = null;
    Object.assign((Platform.instance.server as Tamsel).switchTable, switches);
    ModuleManager.controllers = screens;
    this.start();
  }

  /** The page is loaded anew: the storage alone stays. */
  reload(): void {
    engine.clear();
    Manager.clear();
    this.start();
  }

  /** What the launch does. */
  protected start(): void {
    new GameData().init();
    new Manager();
    engine.openScene(null);
  }

  /** Passes play time and the host's, with a pause after each step in which promises go on. */
  async run(seconds: number): Promise<void> {
    for (let steps = Math.round(seconds * 60); steps > 0; steps--) {
      this.clock.advance(1000 / 60);
      engine.step();
      await settled();
    }
  }

  /** Passes time as a page does, also while the game stands still for a video and takes no steps. */
  async pass(seconds: number): Promise<void> {
    for (let tenths = Math.round(seconds * 10); tenths > 0; tenths--) {
      if (!engine.isPaused) await this.run(0.1);
      else {
        this.clock.advance(100);
        engine.frame(this.clock.time);
        await settled();
      }
    }
  }

  /** The page goes behind others, or comes back to the front. */
  setShown(isShown: boolean): void {
    if (isShown) this.host.comeBack?.();
    else this.host.leave?.();
    for (const hear of this.hearers) hear(isShown);
  }

  /** Opens a screen by its event, and waits until it stands and hears a finger. */
  async open<V extends View>(path: ViewPath, ...args: unknown[]): Promise<V> {
    events.emit(path, ...args);
    await this.until(() => this.isOpen(path));
    await this.run(0.7);
    return this.view(path) as V;
  }

  /** Taps a button of an open screen with a finger: what is covered or hidden can't be reached. */
  tap(path: string, name: string): Promise<void> {
    return this.perform(this.view(path).node, tap(name));
  }

  /** All that a finger can reach now, but for what lies in one node. */
  reachable(besides?: Node): Node[] {
    return reachableIn(engine.scene, besides);
  }

  /** Touches a place of the screen. */
  async touchAt(place: Point): Promise<void> {
    touch.input('start', 1, place);
    await this.pass(0.1);
    touch.input('end', 1, place);
    await this.pass(0.1);
  }

  /** Lets a hand do something below a node, and the time pass that it takes. */
  async perform(root: Node, move: Move): Promise<void> {
    let isDone = false;
    const moving = move(new Hands(root)).finally(() => {
      isDone = true;
    });
    moving.catch(() => {});
    while (!isDone) await this.run(1 / 60);
    await moving;
  }

  /** Waits for something that has to be loaded first. */
  async until(holds: () => boolean): Promise<void> {
    const start = performance.now();
    while (!holds()) {
      if (performance.now() - start > LONGEST_LOAD) throw new Error(`Waited in vain: ${holds}`);
      await new Promise((resolve) => setTimeout(resolve, 1));
      await this.run(1 / 60);
    }
  }

  /** The view of an open screen. */
  view(path: string): View {
    const name = path.slice(path.lastIndexOf('/') + 1);
    const view = this.nodesOf(Manager.UI.root).find((node) => node.name === name && node.getComponent(View));
    if (!view) throw new Error(`"${path}" is not open.`);
    return view.get(View);
  }
  isOpen(path: string): boolean {
    try {
      return this.view(path).isValid;
    } catch {
      return false;
    }
  }

  /** How often an event was heard. */
  count(name: string): number {
    return this.log.filter((entry) => entry.name === name).length;
  }

  end(): void {
    engine.clear();
    this.restore();
  }

  private nodesOf(node: Node): Node[] {
    return [node, ...node.children.flatMap((child) => this.nodesOf(child))];
  }
}

function reachableIn(node: Node | null, besides?: Node): Node[] {
  if (!node?.activeInHierarchy || node === besides) return [];
  const { x, y } = middleOf(node);
  const isOnScreen = x > 0 && y > 0 && x < screen.width && y < screen.height;
  const isReachable = isOnScreen && touch.takerAt({ x, y }) === node;
  return [...(isReachable ? [node] : []), ...node.children.flatMap((child) => reachableIn(child, besides))];
}
