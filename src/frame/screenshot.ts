import { type Box, intersection, type Node, type Picture, screen } from '../engine';
import { unawaited } from './unawaited';

/** Pictures of what the screen shows. */
export const Screenshot = {
  /** Takes the picture of a node in a part of the screen; whoever paints it puts this in. */
  take: null as ((node: Node, part: Box) => Promise<Picture>) | null,

  /** The node without what lies over it, upside down: shown with a scale of -1. */
  nodeShot(node: Node): Promise<Picture> {
    const seen = intersection(node.worldBox(), { x: 0, y: 0, width: screen.width, height: screen.height });
    if (Screenshot.take && seen && seen.width > 0 && seen.height > 0) return Screenshot.take(node, seen);
    return unawaited(Promise.reject(new Error(`"${node.name}" can't be seen.`)));
  },
};
