import { type NodeData, type NodeOptions, node, type Picture, picture, Scratch, use } from '../../engine';
import { Daub } from './daub';

type Maker = (
  name: string,
  frame: Picture,
  options?: NodeOptions<[]>,
  area?: readonly (readonly [x: number, y: number])[] | Picture,
  daubType?: number,
) => NodeData<Daub>;

const maker =
  (kind: Scratch['kind'], suffix: string): Maker =>
  (name, frame, options = {}, area = [], daubType = 0) => {
    const measured =
      'width' in area
        ? { target: area }
        : { outline: area.map(([x, y]) => ({ x: x - frame.width / 2, y: frame.height / 2 - y })) };
    const shown = picture(`${name}-${suffix}`, frame, { with: [use(Scratch, { kind, ...measured })] });
    const { width, height } = frame;
    return node(name, { width, height, ...options, with: [use(Daub, { displayNode: shown, daubType })] }, [
      shown,
    ]);
  };

/**
 * A brush that lays a picture free. Scaled up, the brush grows with the picture. The share is measured on what is
 * painted; an outline narrows that down, in points of the picture from its upper left corner, or a picture of what
 * lies there.
 */
export const brush = maker('reveal', 'revealed');

/** The same for a picture that is wiped away: dirt, dust, fur, whatever lies over something better. */
export const wiped = maker('erase', 'layer');

/** The outline of an oval. */
export const ovalOutline = (x: number, y: number, radiusX: number, radiusY: number): [number, number][] =>
  Array.from({ length: 24 }, (_, index) => {
    const angle = (index / 24) * 2 * Math.PI;
    return [x + radiusX * Math.cos(angle), y + radiusY * Math.sin(angle)];
  });
