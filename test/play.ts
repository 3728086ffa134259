import { riseOf } from '../src/config';
import {
  audio,
  engine,
  errors,
  events,
  find,
  Hands,
  instantiate,
  type Move,
  Node,
  perform,
  replaceHost,
} from '../src/engine';
import { levelPrefab } from '../src/level/rooms';
import { settled } from './time';

/** What happened, with the game's time: "game_success1 at 1.2 s". */
export interface Happened {
  name: string;
  time: number;
}

/** Only the latest play is listened to: the others are over. */
let watching: (() => void)[] = [];

/** A level in play without a screen. */
export class Play {
  readonly log: Happened[] = [];
  /** The names of all that was heard. */
  readonly sounds: string[] = [];
  hands: Hands;
  /** Seconds of play so far, and up to the last touch. */
  time = 0;
  touched = 0;

  constructor(readonly root: Node) {
    this.hands = new Hands(root);
    for (const stop of watching) stop();
    watching = [
      events.watch((name) => this.log.push({ name, time: this.time })),
      audio.watch(({ sound }) => void this.sounds.push(sound.name)),
    ];
  }

  /** Passes play time, with a pause after each step in which promises go on. */
  async run(seconds: number): Promise<void> {
    for (let steps = Math.round(seconds * 60); steps > 0; steps--) await this.step();
  }

  /** Lets the hands do some moves, and the time pass that they take. */
  async perform(moves: readonly Move[], most = 120): Promise<void> {
    let isDone = false;
    const done = perform(this.hands, moves).finally(() => {
      isDone = true;
    });
    // A move that fails is told by the last line; until then nobody hears it.
    done.catch(() => {});
    for (let steps = most * 60; !isDone && steps > 0; steps--) await this.step();
    if (!isDone) throw new Error(`The moves took more than ${most} s.`);
    await done;
  }

  happened(name: string): boolean {
    return this.log.some((entry) => entry.name === name);
  }

  private async step(): Promise<void> {
    engine.step();
    if (this.hands.isTouching) this.touched = this.time;
    this.time += 1 / 60;
    await settled();
  }
}

/** Opens a level alone, as the runner places it, with its first step done: its rules listen. */
export async function playLevel(id: string): Promise<Play> {
  engine.clear();
  errors.report = (error) => {
    throw error;
  };
  // What levels note in passing would bury the report.
  replaceHost({ log: (level, ...parts) => void (level !== 'log' && console[level](...parts)) });
  engine.openScene(null);
  const levelNode = find('Canvas')!.add(new Node('levelNode'));
  levelNode.y = riseOf(id);
  const root = instantiate(await levelPrefab(id));
  const play = new Play(root);
  levelNode.add(root);
  await play.run(1 / 60);
  return play;
}
