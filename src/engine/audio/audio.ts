import { after, clock } from '../clock';
import { onReset, onStep } from '../engine';
import { isDead } from '../listeners';
import { type AudioOutput, type Playing, silence } from './output';
import type { Sound } from './sound';

/** A second start of one sound within so many seconds is taken for the same. */
const SAME_START = 0.05;
const TOLERANCE = 1e-6;

/** What stands for the callers of `pauseAll` that name no owner, and for `pause` of a single sound. */
const NOBODY = {};
const BY_ID = {};
/** Holds looped effects while effects are switched off: by themselves they would never end. */
const SWITCHED_OFF = {};

/** A sound as it was asked for, with the game's time. */
export interface Heard {
  time: number;
  kind: 'effect' | 'music' | 'plain';
  sound: Sound;
  isLooped: boolean;
  /** 0 to 1; 0 is music that the player has switched off. */
  volume: number;
}

class Live implements Playing {
  readonly holders = new Set<object>();
  readonly startedAt = clock.time;
  /** Seconds left when it was last held or let go, which was at `since`. */
  private left: number;
  private since = clock.time;

  constructor(
    readonly id: number,
    readonly sound: Sound,
    readonly isMusic: boolean,
    readonly isLooped: boolean,
    public volume: number,
  ) {
    this.left = isLooped ? Number.POSITIVE_INFINITY : sound.length;
  }

  get isHeld(): boolean {
    return this.holders.size > 0;
  }

  get isOver(): boolean {
    return !this.isHeld && clock.time - this.since >= this.left - TOLERANCE;
  }

  /** Notes the time that has passed, before its holders change. */
  settle(): void {
    if (!this.isHeld) this.left -= clock.time - this.since;
    this.since = clock.time;
  }
}

let output: AudioOutput = silence;
let live: Live[] = [];
let music: Live | null = null;
let lastId = 0;
let lastDropped: Sound | null = null;
let latest: Heard | null = null;
let hasEffects = true;
let hasMusic = true;
const watchers = new Set<(heard: Heard) => void>();

const limited = (volume: number) => Math.min(1, Math.max(0, volume));
const present = () => (live = live.filter((playing) => !playing.isOver));
const byId = (id: number) => present().find((playing) => playing.id === id) ?? null;

function tell(kind: Heard['kind'], sound: Sound, isLooped: boolean, volume: number): void {
  latest = { time: clock.time, kind, sound, isLooped, volume };
  for (const watcher of watchers) watcher(latest);
}

function start(sound: Sound, isMusic: boolean, isLooped: boolean, volume: number): Live {
  const playing = new Live(++lastId, sound, isMusic, isLooped, volume);
  present().push(playing);
  output.start(playing);
  return playing;
}

function startEffect(kind: 'effect' | 'plain', sound: Sound, isLooped: boolean, volume: number): number {
  const same = isLooped ? null : present().find((playing) => isSameStart(playing, sound));
  if (same) return same.id;
  tell(kind, sound, isLooped, limited(volume));
  return start(sound, false, isLooped, limited(volume)).id;
}

const isSameStart = (playing: Live, sound: Sound) =>
  playing.sound === sound &&
  !playing.isLooped &&
  !playing.isMusic &&
  !playing.isHeld &&
  clock.time - playing.startedAt < SAME_START - TOLERANCE;

function stop(playing: Live | null): void {
  if (!playing) return;
  live = live.filter((other) => other !== playing);
  output.stop(playing);
}

function hold(playing: Live, holder: object): void {
  const wasHeld = playing.isHeld;
  playing.settle();
  playing.holders.add(holder);
  if (!wasHeld) output.change(playing);
}

function letGo(playing: Live, holder: object): void {
  if (!playing.holders.has(holder)) return;
  playing.settle();
  playing.holders.delete(holder);
  if (!playing.isHeld) output.change(playing);
}

function setVolume(playing: Live | null, volume: number): void {
  if (!playing || playing.volume === limited(volume)) return;
  playing.volume = limited(volume);
  output.change(playing);
}

const setMusicVolume = () => setVolume(music, hasMusic ? 1 : 0);

/**
 * All that can be heard goes through here. Every start returns an id above 0, or 0 when nothing plays;
 * ids of sounds that are over, and 0 or -1, can be handed to any call.
 */
export const audio = {
  /** Plays a sound once or over and over. While effects are switched off it is dropped. */
  playEffect(sound: Sound | null | undefined, isLooped = false, volume = 1): number {
    if (sound && hasEffects) return startEffect('effect', sound, isLooped, volume);
    lastDropped = sound ?? null;
    if (sound) latest = { time: clock.time, kind: 'effect', sound, isLooped, volume: 0 };
    return 0;
  },

  /** Plays music in the place of the old one. While music is switched off it runs on unheard. */
  playMusic(sound: Sound | null | undefined, isLooped = true): number {
    stop(music);
    music = null;
    if (!sound) return 0;
    const volume = hasMusic ? 1 : 0;
    tell('music', sound, isLooped, volume);
    music = start(sound, true, isLooped, volume);
    return music.id;
  },

  /** Plays a sound that no setting silences, such as the notes of an instrument. */
  play(sound: Sound | null | undefined, isLooped = false, volume = 1): number {
    return sound ? startEffect('plain', sound, isLooped, volume) : 0;
  },

  stop: (id: number): void => stop(byId(id)),

  pause(id: number): void {
    const playing = byId(id);
    if (playing) hold(playing, BY_ID);
  },

  resume(id: number): void {
    const playing = byId(id);
    if (playing) letGo(playing, BY_ID);
  },

  setVolume: (id: number, volume: number): void => setVolume(byId(id), volume),

  /** Stops everything, music included. */
  stopAll(): void {
    for (const playing of present()) stop(playing);
  },

  /** Holds all that sounds now until its owner resumes or dies. What starts later is heard. */
  pauseAll(owner: object = NOBODY): void {
    for (const playing of present()) hold(playing, owner);
  },

  /** Lets go what an owner holds; what others hold as well stays silent. */
  resumeAll(owner: object = NOBODY): void {
    for (const playing of present()) letGo(playing, owner);
    setMusicVolume();
  },

  /** Resolves when a sound has lasted its length, heard or not; 0 stands for the last effect that was dropped. */
  ended(id: number): Promise<void> {
    const playing = byId(id);
    const left = playing
      ? playing.startedAt + playing.sound.length - clock.time
      : id === 0
        ? lastDropped?.length
        : 0;
    return new Promise((resolve) => (left && left > 0 ? void after(left, resolve) : resolve()));
  },

  get hasEffects(): boolean {
    return hasEffects;
  },
  set hasEffects(value: boolean) {
    hasEffects = value;
    for (const playing of present().filter(isLoopedEffect)) {
      if (value) letGo(playing, SWITCHED_OFF);
      else hold(playing, SWITCHED_OFF);
    }
  },

  /** Switching music on makes heard what runs already. */
  get hasMusic(): boolean {
    return hasMusic;
  },
  set hasMusic(value: boolean) {
    hasMusic = value;
    setMusicVolume();
  },

  /** How many sounds play or are held. */
  get count(): number {
    return present().length;
  },

  /** The latest sound that the game has asked for. */
  get latest(): Heard | null {
    return latest;
  },

  /** Hears every sound that the game asks for: for logs and tests. Returns the way to stop. */
  watch(watcher: (heard: Heard) => void): () => void {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },

  /** Sends all sound to another place from now on. */
  useOutput(next: AudioOutput): void {
    for (const playing of present()) output.stop(playing);
    output = next;
    for (const playing of live) output.start(playing);
  },

  /** Forgets everything: for tests. */
  clear(): void {
    audio.stopAll();
    audio.useOutput(silence);
    watchers.clear();
    hasEffects = hasMusic = true;
    music = lastDropped = latest = null;
  },
};

/** A toy that dies without a word must not keep the game silent. */
function letGoOfDead(): void {
  for (const playing of live) {
    for (const holder of playing.holders) if (isDead(holder)) letGo(playing, holder);
  }
}

const isLoopedEffect = (playing: Live) => playing.isLooped && !playing.isMusic;

function stopLoopedEffects(): void {
  for (const playing of present().filter(isLoopedEffect)) stop(playing);
}

onStep('layout', letGoOfDead);
onReset(stopLoopedEffects);
