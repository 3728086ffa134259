/*
 * Sends requests to the sound manager and reads back what a fake output has been told to start and
 * not yet to stop. Requests go in by the event or by a direct call. The first play of a path loads
 * the sound, so a test must let promises settle before it looks.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { settled } from '../../../test/time';
import {
  type AudioOutput,
  audio,
  engine,
  events,
  type Playing,
  replaceHost,
  resources,
  sound,
} from '../../engine';
import { Manager, SoundItemData } from '../index';

const tones = new Map(
  ['click', 'rain', 'tune', 'tune2'].map((name) => [name, sound(name, () => [{ length: 1, pitch: 440 }])]),
);
resources.provide('sound', (path) => (tones.has(path) ? () => tones.get(path) : null));

/** What can be heard, by name. */
const heard = new Set<Playing>();
const speaker: AudioOutput = {
  start: (playing) => void heard.add(playing),
  change: () => {},
  stop: (playing) => void heard.delete(playing),
};
/**
 * Muted and held runs stay in the set but don't count here. The order is that of the starts.
 */
const names = () =>
  [...heard].filter((playing) => playing.volume > 0 && !playing.isHeld).map((p) => p.sound.name);

let restore = () => {};
beforeEach(() => {
  restore = replaceHost({ log: () => {} });
  audio.useOutput(speaker);
  // The manager listens from its constructor on, so it must be there before the first event.
  void Manager.Sound;
});
afterEach(() => {
  audio.clear();
  Manager.clear();
  engine.clear();
  heard.clear();
  restore();
});

const ask = async (url: string, isLoop = false, isBGM = false) => {
  events.emit('sound-play', SoundItemData.default(url, isLoop, 1, isBGM));
  await settled();
};

test('a looped sound and the music each take the place of their earlier run', async () => {
  // The second "rain" stops the id kept for the first, so the name is heard once.
  for (const url of ['rain', 'rain', 'click']) await ask(url, url === 'rain');
  for (const url of ['tune', 'tune2']) await ask(url, true, true);
  expect(names()).toEqual(['rain', 'click', 'tune2']);
});

test('switched off, effects are dropped for good, and loops and music wait', async () => {
  await ask('rain', true);
  Manager.Sound.play('tune', true, true);
  await settled();
  Manager.Sound.isSoundON = false;
  Manager.Sound.soundMute(true);
  await ask('click');
  // Goes past the manager: music begun while muted must still take the place of "tune".
  audio.playMusic(tones.get('tune2'));
  Manager.Sound.resumeAll();
  expect(names()).toEqual([]);
  Manager.Sound.isSoundON = true;
  Manager.Sound.soundMute(false);
  expect(names()).toEqual(['rain', 'tune2']);
});
