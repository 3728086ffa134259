import { colourNumber, colourText, mixed } from '../colour';
import { type Easing, eased } from '../easing';
import type { Node } from '../node';
import type { Picture } from '../picture';
import { Sprite } from '../sprite';

/** A value at a moment, and how the way to it is eased. Pictures and switches change at the moment itself. */
export type Key<V> = readonly [seconds: number, value: V, easing?: Easing];

/** What a clip can move. */
export interface PoseValues {
  x: number;
  y: number;
  scale: number;
  scaleX: number;
  scaleY: number;
  angle: number;
  opacity: number;
  width: number;
  height: number;
  active: boolean;
  color: string;
  frame: Picture;
}

/** The keys of one part, in the order of their times. */
export type Tracks = { readonly [F in keyof PoseValues]?: readonly Key<PoseValues[F]>[] };

/** A motion of named parts. */
export interface Clip {
  readonly name: string;
  /** Seconds. */
  readonly length: number;
  /** How often it plays when nothing else is asked for; 0 is endless. */
  readonly times: number;
  readonly parts: Readonly<Record<string, Tracks>>;
}

/**
 * Describes a motion. Parts are named by their path from the player's node, which itself is ".":
 * `clip('open', 0.5, { door: { scaleX: [[0, 1], [0.5, 0.1, 'quadIn']] } })`.
 */
export const clip = (name: string, length: number, parts: Clip['parts'] = {}, times = 1): Clip => ({
  name,
  length,
  times,
  parts,
});

export const partAt = (root: Node, path: string): Node | null => (path === '.' ? root : root.find(path));

type Field = keyof PoseValues;

/** One field of one live node. */
export interface Joint {
  node: Node;
  field: Field;
  keys: readonly Key<any>[];
}

/** The fields that a clip writes. Parts that are gone are left out. */
export function jointsOf(root: Node, { parts }: Clip): Joint[] {
  return Object.entries(parts).flatMap(([path, tracks]) => {
    const node = partAt(root, path);
    if (!node) return [];
    return Object.entries(tracks).map(([field, keys]) => ({ node, field: field as Field, keys }));
  });
}

export function read({ node, field }: Joint): unknown {
  return field === 'frame' ? node.getComponent(Sprite)?.frame : node[field];
}

export function write({ node, field }: Joint, value: any): void {
  if (!node.isValid) return;
  if (field !== 'frame') Object.assign(node, { [field]: value });
  else if (value) Object.assign(node.getComponent(Sprite) ?? {}, { frame: value });
}

/** The value of a track at a moment: before its first key that of the first, after the last that of the last. */
export function valueAt(keys: readonly Key<any>[], seconds: number): unknown {
  const next = keys.findIndex(([at]) => at > seconds);
  if (next <= 0) return keys[next === 0 ? 0 : keys.length - 1]?.[1];
  const [start, from] = keys[next - 1];
  const [end, to, easing = 'linear'] = keys[next];
  const share = eased(easing, (seconds - start) / (end - start));
  if (typeof from === 'number') return from + (to - from) * share;
  if (typeof from === 'string') return colourText(mixed(colourNumber(from), colourNumber(to), share));
  return from;
}
