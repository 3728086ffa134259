import type { Component, Node } from '../../engine';
import { swipeOf } from '../gesture';

/** A finger that was lifted has let go after so long, unless it pulls again by then, in seconds. */
const SLACK = 0.2;

/** Tells whether the thread is pulled down where a node takes the fingers. */
export function whenPulled(rules: Component, place: Node, tell: (isPulled: boolean) => void): void {
  let isHeld = false;
  place.on(
    'move',
    (touch) => {
      const way = swipeOf(touch);
      if (!way) tell(false);
      if (way !== 'down') return;
      isHeld = true;
      tell(true);
    },
    rules,
  );
  place.on(
    'lift',
    () => {
      isHeld = false;
      rules.scheduleOnce(() => {
        if (!isHeld) tell(false);
      }, SLACK);
    },
    rules,
  );
}
