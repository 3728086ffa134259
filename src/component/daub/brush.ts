import { type NodeData, type NodeOptions, node, type Picture, picture, Scratch, use } from '../../engine';
import { Daub } from './daub';

/**
 * A brush that lays a picture free. Scaled up, the brush grows with the picture. The share is measured on the
 * `outline`, in points of the picture from its upper left corner, where that doesn't fill its rectangle.
 */
export function brush(
  name: string,
  frame: Picture,
  options: NodeOptions<[]> = {},
  outline: readonly (readonly [x: number, y: number])[] = [],
): NodeData<Daub> {
  const corners = outline.map(([x, y]) => ({ x: x - frame.width / 2, y: frame.height / 2 - y }));
  const revealed = picture(`${name}-revealed`, frame, { with: [use(Scratch, { outline: corners })] });
  return node(name, { ...options, with: [use(Daub, { displayNode: revealed })] }, [revealed]);
}

/** The outline of an oval. */
export const ovalOutline = (x: number, y: number, radiusX: number, radiusY: number): [number, number][] =>
  Array.from({ length: 24 }, (_, index) => {
    const angle = (index / 24) * 2 * Math.PI;
    return [x + radiusX * Math.cos(angle), y + radiusY * Math.sin(angle)];
  });
