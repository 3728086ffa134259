import { colourNumber, colourText, mixed } from '../colour';
import { type Easing, eased } from '../easing';
import type { Node } from '../node';
import type { Picture } from '../picture';
import { Sprite } from '../sprite';

/** What a clip can move. */
interface PoseValues {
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

/**
 * The values of one field by the seconds at which they are reached, with the easing of the way there:
 * `{ 0: 1, 0.5: [0.1, 'quadIn'] }`. Pictures and switches change at the moment itself.
 */
export type Track<V> = Readonly<Record<number, V | readonly [value: V, easing: Easing]>>;

/** How one part moves. */
export type PartMotion = { readonly [F in keyof PoseValues]?: Track<PoseValues[F]> };

interface Key {
  at: number;
  value: any;
  easing: Easing;
}

/** A motion of named parts. */
export interface Clip {
  readonly name: string;
  /** Seconds. */
  readonly length: number;
  /** How often it plays when nothing else is asked for; 0 is endless. */
  readonly times: number;
  /** By the path of the part, then by the field. */
  readonly parts: Readonly<Record<string, Readonly<Record<string, readonly Key[]>>>>;
}

/**
 * Describes a motion. Parts are named by their path from the player's node, which itself is ".":
 * `clip('open', 0.5, { door: { scaleX: { 0: 1, 0.5: [0.1, 'quadIn'] } } })`.
 */
export const clip = (
  name: string,
  length: number,
  parts: Record<string, PartMotion> = {},
  times = 1,
): Clip => ({
  name,
  length,
  times,
  parts: mapped(parts, (motion) => mapped(motion, keysOf)),
});

const mapped = <V, W>(record: Readonly<Record<string, V>>, change: (value: V) => W): Record<string, W> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

/** In the order of their times, which a record keeps only for whole numbers. */
function keysOf(track: Track<any>): Key[] {
  const keys = Object.entries(track).map(([at, entry]): Key => {
    const [value, easing] = Array.isArray(entry) ? entry : [entry, 'linear'];
    return { at: Number(at), value, easing };
  });
  return keys.sort((a, b) => a.at - b.at);
}

export const partAt = (root: Node, path: string): Node | null => (path === '.' ? root : root.find(path));

type Field = keyof PoseValues;

/** One field of one live node. */
export interface Joint {
  node: Node;
  field: Field;
  keys: readonly Key[];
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
  if (!node.isValid || value === undefined) return;
  if (field !== 'frame') Object.assign(node, { [field]: value });
  else if (value) Object.assign(node.getComponent(Sprite) ?? {}, { frame: value });
}

/**
 * The value of a track at a moment: before its first key that of the first, after the last that of the last.
 * Pictures and switches have none before their first key: they stay as they are.
 */
export function valueAt(keys: readonly Key[], seconds: number): unknown {
  const next = keys.findIndex(({ at }) => at > seconds);
  if (next < 0) return keys.at(-1)?.value;
  if (next === 0) return ['number', 'string'].includes(typeof keys[0].value) ? keys[0].value : undefined;
  const [from, to] = [keys[next - 1], keys[next]];
  const share = eased(to.easing, (seconds - from.at) / (to.at - from.at));
  if (typeof from.value === 'number') return from.value + (to.value - from.value) * share;
  if (typeof from.value === 'string') {
    return colourText(mixed(colourNumber(from.value), colourNumber(to.value), share));
  }
  return from.value;
}
