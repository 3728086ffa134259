/*
 * Drives the shared `audio` object with three short recipes, moves game time on with `pass`, and
 * asks a recording output what could be heard. A sound that ends by time alone is never reported
 * to an output, so tests of such ends ask `audio.count` or `audio.ended` instead. The state lives
 * in the modules, not in the tests, so it is cleared before each one.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { pass } from '../../../test/time';
import { type AudioOutput, audio, clock, engine, type Playing, sound } from '..';

const bark = sound('bark', () => [{ length: 0.5 }]);
const bell = sound('bell', () => [{ length: 1 }]);
const tune = sound('tune', () => [{ length: 8 }], { isLoop: true });

/** A speaker that knows what could be heard from it now. */
class Ear implements AudioOutput {
  readonly playing = new Map<number, Playing>();
  start = (playing: Playing) => void this.playing.set(playing.id, playing);
  /**
   * Nothing to note: the map holds the very object that `audio` changes, so `heard` reads its
   * present volume and holders.
   */
  change = () => {};
  stop = ({ id }: Playing) => void this.playing.delete(id);

  get heard(): string[] {
    const audible = [...this.playing.values()].filter(({ isHeld, volume }) => !isHeld && volume > 0);
    return audible.map((playing) => playing.sound.name);
  }
}

let ear: Ear;

beforeEach(() => {
  engine.clear();
  audio.clear();
  ear = new Ear();
  // Must come after `audio.clear()`, which puts the silent output back.
  audio.useOutput(ear);
});

describe('starting and stopping', () => {
  it('plays one sound over itself, but takes two starts at once for one', () => {
    const first = audio.playEffect(bark);
    pass(1 / 30);
    expect(audio.playEffect(bark)).toBe(first);
    // Now 0.05 s have passed since the first start, no longer less than `SAME_START`, so the next
    // one counts as new. At 1/30 s it did not.
    pass(1 / 60);
    expect(audio.playEffect(bark)).toBeGreaterThan(first);
    expect(ear.heard).toEqual(['bark', 'bark']);
  });

  it('takes any id, and plays nothing for an unset sound', () => {
    expect([audio.playEffect(null), audio.playMusic(undefined), audio.play(null)]).toEqual([0, 0, 0]);
    const over = audio.playEffect(bark);
    pass(0.6);
    // After 0.6 s the bark of 0.5 s has left the live list, so its id finds nothing, just like the
    // ids that were never given out.
    for (const id of [0, -1, 999, over]) {
      audio.stop(id);
      audio.pause(id);
      audio.resume(id);
      audio.setVolume(id, 0.5);
    }
    expect(audio.count).toBe(0);
  });

  it('keeps volumes between 0 and 1', () => {
    const id = audio.playEffect(bark, false, 1.2);
    expect(ear.playing.get(id)?.volume).toBe(1);
    audio.setVolume(id, -3);
    expect(ear.playing.get(id)?.volume).toBe(0);
  });

  it('stops looped effects between two levels, but not the music or a sound that ends by itself', () => {
    audio.playMusic(tune);
    audio.playEffect(bark, true);
    audio.playEffect(bell);
    engine.reset();
    expect(ear.heard).toEqual(['tune', 'bell']);
    audio.stopAll();
    expect(ear.heard).toEqual([]);
  });

  it('has one music at a time', () => {
    audio.playMusic(tune);
    audio.playMusic(bell, false);
    expect(ear.heard).toEqual(['bell']);
  });
});

describe('switched off by the player', () => {
  it('drops effects for good, and runs music unheard', () => {
    audio.hasEffects = audio.hasMusic = false;
    expect(audio.playEffect(bark)).toBe(0);
    const music = audio.playMusic(tune);
    // This also sets the music volume anew from the switch, so it must leave it at 0.
    audio.resumeAll();
    expect(ear.heard).toEqual([]);
    audio.hasEffects = audio.hasMusic = true;
    expect(ear.heard).toEqual(['tune']);
    expect(ear.playing.has(music)).toBe(true);
  });

  it('still plays the notes of an instrument', () => {
    audio.hasEffects = false;
    audio.play(bell);
    expect(ear.heard).toEqual(['bell']);
  });
});

describe('holding', () => {
  it('lets a sound go on when the last of its holders does', () => {
    const [toy, page] = [{ isValid: true }, {}];
    audio.playMusic(tune);
    const barking = audio.playEffect(bark, true);
    // The bark now has a holder of its own, apart from the two owners that follow.
    audio.pause(barking);
    audio.pauseAll(toy);
    audio.pauseAll(page);
    audio.playEffect(bell);
    expect(ear.heard).toEqual(['bell']);
    audio.resumeAll(page);
    expect(ear.heard).toEqual(['bell']);
    toy.isValid = false;
    // Dead holders are looked for once in a step; until then the toy would still keep the tune
    // silent.
    engine.step();
    expect(ear.heard).toEqual(['tune', 'bell']);
    audio.resume(barking);
    // The bark comes second because the map keeps the order of starting, not of resuming.
    expect(ear.heard).toEqual(['tune', 'bark', 'bell']);
  });

  it('counts all callers without a name as one', () => {
    audio.playMusic(tune);
    audio.pauseAll();
    // Holders form a set, so the second call adds nothing and one resume is enough.
    audio.pauseAll();
    audio.resumeAll();
    expect(ear.heard).toEqual(['tune']);
  });

  it('keeps the rest of a held sound for later', () => {
    const id = audio.playEffect(bell);
    pass(0.5);
    audio.pause(id);
    // Time spent held doesn't count: 0.5 s are left before and after these three seconds.
    pass(3);
    audio.resume(id);
    pass(0.4);
    expect(audio.count).toBe(1);
    pass(0.1);
    expect(audio.count).toBe(0);
  });
});

describe('the end of a sound', () => {
  it.each([
    ['heard', true],
    ['dropped', false],
  ])('comes after its length when it was %s', async (_, isOn) => {
    audio.hasEffects = isOn;
    let isOver = false;
    // A dropped effect gives id 0, for which `ended` takes the length of the last dropped sound:
    // 0.5 s in both cases.
    audio.ended(audio.playEffect(bark)).then(() => (isOver = true));
    pass(0.48);
    // Callbacks of a promise run only after the current code yields, so the flag would lag behind
    // without this.
    await Promise.resolve();
    expect(isOver).toBe(false);
    pass(0.02);
    await Promise.resolve();
    expect(isOver).toBe(true);
  });
});

it('tells who watches what is played, and when', () => {
  const log: string[] = [];
  const start = clock.time;
  audio.watch(({ kind, sound, time }) => log.push(`${kind} ${sound.name} at ${(time - start).toFixed(1)}`));
  audio.playMusic(tune);
  pass(1.5);
  audio.playEffect(bark);
  expect(log).toEqual(['music tune at 0.0', 'effect bark at 1.5']);
});
