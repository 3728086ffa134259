import { expect, it, vi } from 'vitest';
import { clock, engine, replaceHost } from '../src/engine';
import { changes } from '../src/engine/changes';
import { physics } from '../src/engine/physics';
import { answerOf, levelIds } from '../src/level/rooms';
import { dice, SEED } from './dice';
import { type Play, playLevel } from './play';

/** Seconds for which nobody touches a level. */
const ALONE = 120;
/** So many games where chance has a say. `GAMES=40 npm test -- leftAlone` plays more. */
const GAMES = Number(process.env.GAMES ?? 3);

const pace = vi.hoisted(() => ({ fine: 1 / 60, coarse: 1 / 4, step: 1 / 60 }));
vi.mock('../src/engine/clock', async (load) => ({
  ...(await load<typeof import('../src/engine/clock')>()),
  get STEP() {
    return pace.step;
  },
}));

/** Whether anything has moved or changed its look since the last time. */
function hasChanged(): boolean {
  const nodes = changes.take();
  for (const node of nodes) node.unpainted = 0;
  return nodes.length > 0;
}

const isOver = (play: Play): boolean =>
  ['game_success1', 'level-lost', 'onRestartBtn'].some((name) => play.happened(name));

/** Lets time pass. While nothing moves it goes in large steps, which comes to the same and takes a tenth. */
async function leaveAlone(play: Play): Promise<void> {
  const end = clock.time + ALONE;
  let changedAt = clock.time;
  for (let step = 0; clock.time < end && !isOver(play); step++) {
    engine.step();
    if (hasChanged()) changedAt = clock.time;
    pace.step = clock.time - changedAt < 3 ? pace.fine : pace.coarse;
    // Promises go on.
    if (step % 10 === 0) await new Promise(setImmediate);
  }
  pace.step = pace.fine;
}

it.each(levelIds())('level %s is not won by nobody', async (id) => {
  if ((await answerOf(id)).isEndless) return;
  changes.noted = true;
  let isChance = true;
  for (let seed = SEED; seed < SEED + GAMES && isChance; seed++) {
    const random = dice(seed);
    isChance = false;
    replaceHost({
      random() {
        isChance = true;
        return random();
      },
    });
    const play = await playLevel(id);
    await leaveAlone(play);
    expect(play.happened('game_success1'), `won with seed ${seed}`).toBe(false);
    // Where hundreds of things fall, one play holds as much chance as many.
    if (physics.enabled) return;
  }
});
