import { levelBars } from '../src/config';
import { type Node, type Point, screen, touch } from '../src/engine';
import type { Play } from './play';

/** Places that are looked at before each tap. */
const LOOKS = 30;

/** For some seconds, until the level is solved, a finger taps whatever lies there: each thing is as likely, and so is the ground. */
export async function tapAbout(play: Play, seconds: number, random: () => number): Promise<void> {
  const any = (from: number, to: number) => from + random() * (to - from);
  const end = play.time + seconds;
  while (play.time < end && !play.happened('game_success1')) {
    const things = new Map<Node | null, Point>();
    for (let look = 0; look < LOOKS; look++) {
      const y = any(levelBars.bottom, screen.height - levelBars.top);
      const place = { x: any(0, screen.width), y };
      things.set(touch.takerAt(place), place);
    }
    const place = [...things.values()][Math.floor(any(0, things.size))];
    touch.input('start', 0, place);
    await play.run(0.05);
    touch.input('end', 0, place);
    await play.run(0.08);
  }
}
