import { drag, type Move } from '../../engine';
import { PeepholeLevel } from './peephole';

/** Brings a window over its part. There window and hole go, and the part has been found. */
export const findPart =
  (window: string, hole: string): Move =>
  async (hands) => {
    const { maskNode, thingReplaceNode, stepIndex } = hands.root.get(PeepholeLevel);
    const index = maskNode.findIndex(({ name }) => name === window);
    if (index < stepIndex) return;
    // Some holes only open when their turn comes.
    if (!hands.find(hole).active) await hands.changes(hands.find(hole), { opacity: 255 });
    await drag(window, hole)(hands);
    const gone = [window, hole].map((name) => hands.changes(hands.find(name), { opacity: 0 }));
    await Promise.all([...gone, hands.changes(thingReplaceNode[index], { opacity: 255 })]);
  };
