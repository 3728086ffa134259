import type { Node, NodeValues, Point } from '../../engine';

// The hands that act out a hint see what listens to a finger. Of the rest, rules tell them.

/** A line, by where it begins: how wide it is, and its colour. */
type Ink = (start: Point) => { lineWidth: number; strokeColor: string };

/**
 * Other nodes, and what share of a node's way each goes along: 1 hangs on it, -1 is seen through a glass. Or how each
 * looks once the node has moved.
 */
type Tied = readonly (readonly [other: Node, goes: number | ((moved: Node) => NodeValues)])[];

const pens = new WeakMap<Node, Ink | null>();
const pencils = new WeakMap<Node, Node>();
const pieces = new WeakSet<Node>();
const wheels = new WeakSet<Node>();
const tied = new WeakMap<Node, () => Tied>();
const kept = new WeakMap<Node, () => boolean>();

/** Fingers draw with this node: the hint's hand draws with it, too. Without an ink, as its `Drawing` does. */
export const callPen = (node: Node, ink: Ink | null = null): void => void pens.set(node, ink);
export const isPen = (node: Node): boolean => pens.has(node);
export const inkOf = (pen: Node): Ink | null => pens.get(pen) ?? null;

/** This node goes with the finger while the pen draws. */
export const callPencil = (pen: Node, pencil: Node): void => void pencils.set(pen, pencil);
export const pencilOf = (pen: Node): Node | null => pencils.get(pen) ?? null;

/** Fingers move this node, though somebody else hears them: the hint's hand moves it, too. */
export const callPiece = (node: Node): void => void pieces.add(node);
export const isPiece = (node: Node): boolean => pieces.has(node);

/** A finger that goes round this node turns it: so does the hint's hand. */
export const callWheel = (node: Node): void => void wheels.add(node);
export const isWheel = (node: Node): boolean => wheels.has(node);

/** What the rules move along with this node goes with the hint's hand, too. */
export const callTied = (node: Node, others: () => Tied): void => void tied.set(node, others);
export const tiedTo = (node: Node): Tied => tied.get(node)?.() ?? [];

/** The rules may keep this node where it was laid: if that is wrong, no hand can mend it. */
export const callKept = (node: Node, isKeptNow: () => boolean): void => void kept.set(node, isKeptNow);
export const isKept = (node: Node | null): boolean => (node && kept.get(node)?.()) ?? false;
