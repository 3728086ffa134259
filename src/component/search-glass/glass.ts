import {
  add,
  by,
  Component,
  call,
  component,
  contains,
  mask,
  type Node,
  type NodeData,
  node,
  type Picture,
  type Point,
  parallel,
  picture,
  stopAll,
  subtract,
  to,
  tween,
  use,
} from '../../engine';
import { drawn, LENS, line, magnifier } from '../../look';
import { callTied } from '../gesture';

/** Tells which layers are seen through its node, and stay where they are on the screen when that is moved. */
@component('SearchGlass')
export class SearchGlass extends Component {
  seen: Node[] = [];
  /** What moves with the node without hanging on it. */
  rim: Node[] = [];

  override onLoad(): void {
    callTied(this.node, () => [
      ...this.seen.map((layer) => [layer, -1] as const),
      ...this.rim.map((part) => [part, 1] as const),
    ]);
  }
}

interface Lens {
  x?: number;
  y?: number;
  /** Of what one sees through it. */
  radius?: number;
  /** The colour of the handle. */
  colour?: string;
}

/**
 * A magnifying glass through which a hidden layer shows. The layer is given in the scene's own places,
 * and stays there while `slideGlass` moves the glass. It is the only child of the glass's first child, `lens`.
 * The glass's own place is the middle of its lens; it can be held by its handle, too.
 */
export function searchGlass(
  name: string,
  hidden: readonly NodeData[],
  { x = 0, y = 0, radius = 110, colour }: Lens = {},
  further: readonly NodeData[] = [],
): NodeData {
  const rim = magnifier(colour);
  const scale = radius / LENS.radius;
  const side = rim.width * scale;
  // The lens is in the upper left corner of the picture.
  const anchor = { anchorX: 0.5 + LENS.x / rim.width, anchorY: 0.5 + LENS.y / rim.height };
  const window = { width: 2 * radius, height: 2 * radius, with: [mask({ kind: 'ellipse' })] };
  const seen = node('seen', { x: -x, y: -y }, hidden);
  return node(
    name,
    { x, y, width: side, height: side, ...anchor, with: [use(SearchGlass, { seen: [seen] })] },
    [node('lens', window, [seen]), picture('rim', rim, { width: side, ...anchor }), ...further],
  );
}

/** Moves a glass by a way, and what is seen through it by the opposite: that stays where it is on the screen. */
export function slideGlass(glass: Node, seen: readonly Node[], way: Point): void {
  glass.position = add(glass.position, way);
  for (const layer of seen) layer.position = subtract(layer.position, way);
}

/** Whether a lens holds the whole of a thing. */
export const showsWhole = (lens: Node, thing: Node): boolean => contains(lens.ownBox(), thing.worldBox());

/** A red ring round what has been found. */
export const foundRing = (radius: number): Picture => {
  const [side, middle] = [2 * radius + 20, radius + 10];
  const round = `a${radius} ${radius} 0 1 1 -1 0Z`;
  return drawn('found-ring', side, side, line(`M${middle} 10${round}`, '#ff5a4f', 14));
};

/** Stamps a hidden ring onto what has been found. Asked again meanwhile, it begins anew and ends in the same place. */
export function stampRing(ring: Node, onEnd: () => void): void {
  ring.bag.rest ??= { scale: ring.scaleX, y: ring.y };
  const { scale, y } = ring.bag.rest as { scale: number; y: number };
  stopAll(ring);
  ring.put({ active: true, opacity: 50, scale: 2, y: y - 30 });
  tween(
    ring,
    parallel<Node>(to(0.3, { scale }, 'cubicIn'), to(0.3, { opacity: 255 }), by(0.3, { y: 30 })),
    call(onEnd),
  );
}
