import { expect, it } from 'vitest';
import { lookOf, marksOn, thingAt } from '../../src/component/gesture';
import { drag, type Node, type Point, tap, touch } from '../../src/engine';
import { askedLevels } from '../askedLevels';
import { type Play, playLevel } from '../play';

/** How many things of a level are touched, at most. */
const TOUCHED = 8;
/** How far apart the places are that are looked at, and how much of a thing shows round one that people aim at. */
const [STEP, ROUND] = [48, 20];
/** Seconds for an answer, and how often somebody looks for it. */
const [PATIENCE, LOOKS] = [0.25, 5];

const seenAt = (play: Play, place: Point) => thingAt(play.root, play.root.toWorld(place));

/** Things in sight, each with a place well on it. */
function thingsOf(play: Play): Map<Node, Point> {
  const found = new Map<Node, Point>();
  for (let x = -336; x <= 336; x += STEP) {
    for (let y = -560; y <= 448; y += STEP) {
      const thing = seenAt(play, { x, y });
      if (!thing || found.has(thing)) continue;
      const around = [-ROUND, ROUND].flatMap((way) => [
        { x: x + way, y },
        { x, y: y + way },
      ]);
      if (around.every((place) => seenAt(play, place) === thing)) found.set(thing, { x, y });
    }
  }
  return found;
}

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
