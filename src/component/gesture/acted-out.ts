import type { Node } from '../../engine';

// The hands that act out a hint see what listens to a finger. Of the rest, rules tell them.

const pens = new WeakSet<Node>();
const pieces = new WeakSet<Node>();

/** Fingers draw with this node: the hint's hand draws with it, too. */
export const callPen = (node: Node): void => void pens.add(node);
export const isPen = (node: Node): boolean => pens.has(node);

/** Fingers move this node, though somebody else hears them: the hint's hand moves it, too. */
export const callPiece = (node: Node): void => void pieces.add(node);
export const isPiece = (node: Node): boolean => pieces.has(node);
