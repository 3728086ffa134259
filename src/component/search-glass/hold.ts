import { audio, during, type Node, type Point, scaled, subtract, tween } from '../../engine';
import type { SelfContained } from '../self-contained';

/** Rules that search with a glass. */
interface Searching extends SelfContained {
  /** No finger holds it. */
  touchEndFlag: boolean;
}

/** A finger holds a glass: `slide` hears the way that it goes, and `look` when it is let go. */
export function holdGlass(
  rules: Searching,
  glass: Node,
  { slide, look }: { slide: (way: Point) => void; look: () => void },
): void {
  const isHeld = () => !rules.touchEndFlag && !rules.isWin;
  const take = () => {
    rules.touchEndFlag = false;
  };
  const letGo = () => {
    audio.playEffect(rules.buttonSound);
    if (!isHeld()) return;
    rules.touchEndFlag = true;
    look();
  };
  glass.on('start', take, rules);
  glass.on('move', ({ delta }) => void (isHeld() && slide(delta)), rules);
  glass.on('lift', letGo, rules);
}

/** Seconds in which a glass goes home. */
const HOMEWARDS = 0.4;

/** A glass that has done its work goes home, and leaves in sight what it has found. */
export function sendHome(glass: Node, home: Point, slide: (way: Point) => void): void {
  const way = subtract(home, glass.position);
  let gone = 0;
  const go = during(HOMEWARDS, (share) => {
    slide(scaled(way, share - gone));
    gone = share;
  });
  tween(glass, go);
}
