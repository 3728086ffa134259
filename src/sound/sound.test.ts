/*
 * Renders each exported sound and lists by name what is wrong with its samples.
 */
import { expect, it } from 'vitest';
import type { Sound } from '../engine';
import { RATE, render } from '../engine/audio/synthesiser';
import * as everything from '.';

/**
 * Lists such as `pianoNotes` are opened up, and their sounds go by their own names.
 */
const sounds = Object.entries(everything).flatMap(([name, made]) =>
  Array.isArray(made)
    ? made.map((each): [string, Sound] => [each.name, each])
    : [[name, made] as [string, Sound]],
);

/** What an ear would mind in a sound. */
function faults(name: string, sound: Sound): string[] {
  const samples = render(sound);
  let peak = 0;
  let steepest = 0;
  for (const [index, sample] of samples.entries()) {
    peak = Math.max(peak, Math.abs(sample));
    if (index > 0) steepest = Math.max(steepest, Math.abs(sample - samples[index - 1]));
  }
  const [first, last] = [samples[0], samples.at(-1)!];
  // `!(peak > 0.1)` also catches a peak of NaN, which `peak <= 0.1` would let through. The jump
  // from last sample to first is measured against the steepest step within the sound.
  const found = {
    'has another name': sound.name !== name,
    'does not last its length': Math.abs(samples.length / RATE - sound.length) > 0.001,
    'cannot be heard': !(peak > 0.1),
    'is cut off at its peaks': peak > 0.9,
    'clicks at its start or end': !sound.isLoop && Math.max(Math.abs(first), Math.abs(last)) > 0.02,
    'clicks when it begins again': Math.abs(first - last) > steepest,
  };
  return Object.entries(found).flatMap(([fault, isFound]) => (isFound ? `${name} ${fault}` : []));
}

it('has only clean sounds', () => {
  // Comparing with an empty list makes a failure show every fault at once.
  expect(sounds.flatMap(([name, sound]) => faults(name, sound))).toEqual([]);
});
