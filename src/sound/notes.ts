import { type Sound, sound } from '../engine';
import { type Instrument, marimba, pluck } from './instruments';

/** One sound for each tone, for things that the player makes music on. */
// @__NO_SIDE_EFFECTS__
function keys(name: string, play: Instrument, tones: string): Sound[] {
  return tones
    .split(' ')
    .map((tone) => sound(`${name} ${tone}`, () => [play(tone, 0, 1.1)], { loudness: 0.9 }));
}

export const pianoNotes = keys('piano', pluck, 'C4 D4 E4 F4 G4 A4 B4 C5 D5 E5 F5 G5 A5 B5 C6');

/** Any of these sound well together, in any order. */
export const marimbaNotes = keys('marimba', marimba, 'C4 D4 E4 G4 A4 C5 D5 E5 G5 A5 C6');
