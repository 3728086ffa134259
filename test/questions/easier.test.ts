import { expect, it } from 'vitest';
import {
  add,
  distance,
  Hands,
  type Move,
  type Place,
  Scratch,
  scaled,
  stroke,
  subtract,
  vec,
} from '../../src/engine';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { type Play, playLevel } from '../play';

/** From edge to edge, down the whole picture. */
const scribble = stroke(
  Array.from({ length: 15 }, (_, row) => vec(row % 2 ? 330 : -330, 350 - row * 60)),
  3,
);

/** So short a push or a line says nothing. */
const NUDGE = 30;

/** Hands that only nudge what they should carry, pull or draw. */
class NudgingHands extends Hands {
  hasNudged = false;

  override stroke([from, ...places]: readonly Place[], seconds: number): Promise<void> {
    this.hasNudged = true;
    const start = this.at(from);
    const next = places.map((place) => this.at(place)).find((point) => distance(start, point) > NUDGE);
    const way = next ? scaled(subtract(next, start), NUDGE / distance(start, next)) : vec();
    return super.stroke([from, this.root.toLocal(add(start, way))], Math.min(seconds, 0.2));
  }
}

/** Most moves of an answer take less, in seconds: whoever still waits then waits in vain. */
const PATIENCE = 20;

async function isWonBy(play: Play, moves: readonly Move[], isUndecided: boolean): Promise<boolean> {
  await play.run(0.5);
  // What comes after a nudge may be out of reach.
  await play.perform(moves, PATIENCE).catch(() => {});
  await play.run(isUndecided ? 4 : 0.5);
  return play.happened('level-won');
}

it.each(askedLevels())('level %s is not won by a scribble over the whole picture', async (id) => {
  const { anyhow, undecided } = await answerOf(id);
  const play = await playLevel(id);
  // Where something is rubbed away, a scribble is the answer.
  if (anyhow || play.root.getComponentsInChildren(Scratch).length > 0) return;
  expect(await isWonBy(play, [scribble], !!undecided)).toBe(false);
});

it.each(askedLevels())('level %s is not won by nudges', async (id) => {
  const { solve, isEndless, anyhow, undecided } = await answerOf(id);
  if (isEndless || anyhow) return;
  const play = await playLevel(id);
  const hands = new NudgingHands(play.root);
  play.hands = hands;
  const isWon = await isWonBy(play, solve, !!undecided);
  expect(isWon && hands.hasNudged).toBe(false);
});
