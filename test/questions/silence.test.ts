import { expect, it } from 'vitest';
import { lookOf, marksOn } from '../../src/component/gesture';
import { drag, type Node, type Point, tap, touch } from '../../src/engine';
import { askedLevels } from '../askedLevels';
import { type Play, playLevel } from '../play';
import { seenAt, thingsOf } from '../things';

/** How many things of a level are touched, at most. */
const TOUCHED = 8;
/** Seconds for an answer, and how often somebody looks for it. */
const [PATIENCE, LOOKS] = [0.25, 5];

const isOver = (play: Play) =>
  ['level-won', 'level-lost', 'onRestartBtn'].some((name) => play.happened(name));

/** Whether a thing sounds, moves or changes when somebody taps it or pulls at it. A pull may also draw or wipe. */
async function answers(play: Play, thing: Node, place: Point, isPulled: boolean): Promise<boolean> {
  const stateOf = () => [play.sounds.length, lookOf(thing), isPulled && marksOn(play.root)].join();
  const before = stateOf();
  const pull = drag(place, { x: place.x * 0.7, y: place.y + 30 }, 0.2);
  await play.perform([isPulled ? pull : tap(place)]);
  for (let looks = 0; looks < LOOKS; looks++) {
    await play.run(PATIENCE / LOOKS);
    const sways = Math.hypot(thing.aside.x, thing.aside.y) > 0;
    if (sways || stateOf() !== before || isOver(play)) return true;
  }
  return false;
}

it.each(askedLevels())('in level %s nothing that one taps or pulls is silent', async (id) => {
  const play = await playLevel(id);
  await play.run(0.5);
  const silent: string[] = [];
  for (const [index, [thing, place]] of [...thingsOf(play)].slice(0, TOUCHED).entries()) {
    if (isOver(play)) break;
    // It may have gone meanwhile, or the rules keep fingers away.
    const isKept = touch.takerAt(play.root.toWorld(place))?.touchParts.blocks;
    if (isKept || seenAt(play, place) !== thing) continue;
    const isPulled = index % 2 === 1;
    if (!(await answers(play, thing, place, isPulled)))
      silent.push(`${thing.name}, ${isPulled ? 'pulled' : 'tapped'}`);
  }
  expect(silent).toEqual([]);
});
