import { Handling } from '../../src/component/gesture';
import { replaceHost } from '../../src/engine';
import { answerOf } from '../../src/level/rooms';
import { dice } from '../dice';
import { type Play, playLevel } from '../play';
import { type Mark, NaturalHands, TRAITS, type Trait } from './naturalHands';

interface Attempt {
  isWon: boolean;
  marks: readonly Mark[];
  error: string;
}

/** One attempt at a level by its answer, with hands that differ from it in some traits. */
async function attempt(
  id: string,
  seed: number,
  traits: readonly Trait[],
  known: readonly Mark[] = [],
  which: 'solve' | 'tempting' = 'solve',
  isPicky = true,
): Promise<Attempt> {
  replaceHost({ random: dice(seed) });
  const play = await playLevel(id);
  const wantsMore = play.root.getComponent(Handling)?.severalFingers;
  const used = new Set(traits.filter((trait) => trait !== 'fingers' || !wantsMore));
  const hands = new NaturalHands(play.root, dice(seed * 7919), used, known, play.sounds, isPicky);
  play.hands = hands;
  await play.run(0.5);
  const moves = (await answerOf(id))[which] ?? [];
  let error = '';
  try {
    await play.perform([() => hands.rest()]);
    await play.perform(moves);
    if (which === 'solve' && !(await isSoonWon(play)) && hands.hasRubbed && !isLost(play)) {
      // Who rubs goes on until it is done.
      await play.perform(moves);
      await isSoonWon(play);
    }
  } catch (problem) {
    error = problem instanceof Error ? problem.message : String(problem);
  }
  return { isWon: play.happened('game_success1'), marks: hands.marks, error };
}

export const isLost = (play: Play): boolean => play.happened('level-lost') || play.happened('onRestartBtn');

async function isSoonWon(play: Play): Promise<boolean> {
  for (let passed = 0; passed < 8 && !play.happened('game_success1'); passed += 0.25) await play.run(0.25);
  return play.happened('game_success1');
}

/** Lets so many natural hands give a level's answer, and tells of each that was refused what it did otherwise. */
export async function refusals(id: string, hands: number): Promise<string[]> {
  const { exact = {} } = await answerOf(id);
  const traits = TRAITS.filter((trait) => !(trait in exact));
  const known = [...(await attempt(id, 1, [])).marks, ...(await attempt(id, 1, [], [], 'tempting')).marks];
  const refused: string[] = [];
  for (let seed = 1; seed <= hands; seed++) {
    const { isWon, error } = await attempt(id, seed, traits, known);
    // Some leave a piece where it has been taken already.
    if (isWon || (await attempt(id, seed, traits, known, 'solve', false)).isWon) continue;
    const causes: string[] = [];
    for (const trait of traits) if (!(await attempt(id, seed, [trait], known)).isWon) causes.push(trait);
    refused.push(`hand ${seed}: ${causes.join(', ') || 'all together'}${error && ` (${error})`}`);
  }
  return refused;
}
