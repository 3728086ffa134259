import type { Sound } from './sound';

/** One start of a sound, as it goes to the speaker. */
export interface Playing {
  readonly id: number;
  readonly sound: Sound;
  readonly isMusic: boolean;
  readonly isLooped: boolean;
  /** 0 to 1. */
  volume: number;
  readonly isHeld: boolean;
}

/** Where sounds go. It reads `volume` and `isHeld` whenever it is told of a change. */
export interface AudioOutput {
  start(playing: Playing): void;
  /** Its volume changed, or it was held or let go. */
  change(playing: Playing): void;
  stop(playing: Playing): void;
}

/** Hears everything and says nothing: for tests, and until the page has a speaker. */
export const silence: AudioOutput = { start() {}, change() {}, stop() {} };
