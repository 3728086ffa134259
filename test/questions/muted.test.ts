import { afterEach, expect, it } from 'vitest';
import { audio, type Node, tap } from '../../src/engine';
import { replaceHost } from '../../src/engine/host';
import { askedLevels } from '../askedLevels';
import { dice, SEED } from '../dice';
import { playLevel } from '../play';
import { thingsOf } from '../things';

/** How many things of a level are tapped, at most. */
const TAPPED = 3;
/** Seconds until a thing sways that was given no answer, and until it is at rest again. */
const [SWAYS, RESTS] = [0.2, 0.3];
/** Here a touch has nothing but a sound for an answer, or shows it only later: who doesn't hear it may see the thing sway. */
const ONLY_HEARD = new Set(['-157']);

afterEach(() => {
  audio.hasEffects = true;
});

const sways = (node: Node): boolean => node.aside.x !== 0 || node.children.some(sways);

/** The things of a level after whose tap something sways. */
async function unanswered(id: string, hasSound: boolean): Promise<string[]> {
  replaceHost({ random: dice(SEED) });
  const play = await playLevel(id);
  audio.hasEffects = hasSound;
  await play.run(0.5);
  const found: string[] = [];
  for (const [{ name }, place] of [...thingsOf(play)].slice(0, TAPPED)) {
    await play.perform([tap(place)]);
    await play.run(SWAYS);
    if (sways(play.root)) found.push(name);
    await play.run(RESTS);
  }
  return found;
}

it.each(askedLevels())('in level %s whoever has no sound sees the same answers', async (id) => {
  const loud = await unanswered(id, true);
  const mute = await unanswered(id, false);
  expect(ONLY_HEARD.has(id) ? [] : mute.filter((name) => !loud.includes(name))).toEqual([]);
});
