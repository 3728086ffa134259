import { thingAt } from '../src/component/gesture';
import type { Node, Point } from '../src/engine';
import type { Play } from './play';

/** How far apart the places are that are looked at, and how much of a thing shows round one that people aim at. */
const [STEP, ROUND] = [48, 20];

/** What one sees at a place of a level. */
export const seenAt = (play: Play, place: Point) => thingAt(play.root, play.root.toWorld(place));

/** Things in sight, each with a place well on it. */
export function thingsOf(play: Play): Map<Node, Point> {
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
