import {
  type ComponentData,
  Drawing,
  mask,
  type NodeData,
  node,
  type Picture,
  type Point,
  PolygonCollider,
  picture,
  use,
} from '../../engine';
import { box, colours, drawn, inside, line, shape, tint } from '../../look';
import { tap } from '../../sound';
import { PolygonMask } from '../polygon-mask';
import { SearchGlass } from '../search-glass';
import { TouchSound } from '../touch-sound';
import { Coloring } from './coloring';
import { ColoringFollowItem } from './follow-item';

/** The colour area ends this far inside the picture: a board that nearly reaches the edge is enough. */
const EDGE = 12;
/** The thickness of a board's rim. */
const RIM = 8;

/** A pane of glass through which the colours show. */
export interface Pane {
  /** Where its middle is found. */
  x: number;
  y: number;
  width: number;
  height: number;
  colour?: string;
  /** Its corners from its middle, when it is no rectangle. */
  outline?: readonly Point[];
}

interface Painting {
  /** The picture's lower left corner; its middle when it is centred. */
  x: number;
  y: number;
  coloured: Picture;
  /** What is seen without the panes: as large, and clear where nothing has to be coloured. */
  faded: Picture;
  /** What the picture becomes when it is done. */
  finished: NodeData;
  /** Outlines what has to be coloured, from the picture's lower left corner: all of it, if nothing is said. */
  area?: readonly Point[];
  panes: readonly Pane[];
  /** Of the places that are looked at: how far they are apart, and the share that has to be covered. */
  rules?: { debugDistance?: number; winRatio?: number };
  /** Whether the coloured picture is placed by its middle. */
  isCentred?: boolean;
}

/** Several outlines as one: what lies in one of them, or in three, belongs to it. */
export const together = (...outlines: readonly (readonly Point[])[]): Point[] =>
  outlines.flatMap((outline) => [outlines[0][0], ...outline, outline[0], outlines[0][0]]);

export const rectangle = (x: number, y: number, width: number, height: number): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** These outlines are read, and never meet: nobody has to look whether they do. */
const outlineOnly = (points: readonly Point[] = []) => ({ points: [...points], enabled: false });

/** Bulges along the sides of a board that is no plain rectangle: as many, so deep. */
const waves = (length: number, span: number, depth: number): [along: number, inward: number][] => {
  const count = Math.max(1, Math.round(length / span));
  const steps = count * 8;
  return Array.from({ length: steps }, (_, step) => [
    (length * step) / steps,
    (depth * (1 - Math.cos((2 * Math.PI * count * step) / steps))) / 2,
  ]);
};

/** The outline of a board with waves along its sides, from its middle. Its box is as large as it says. */
export function wavy(width: number, height: number, span = 60, depth = 10): Point[] {
  const [right, top] = [width / 2, height / 2];
  return [
    ...waves(width, span, depth).map(([along, inward]) => ({ x: along - right, y: inward - top })),
    ...waves(height, span, depth).map(([along, inward]) => ({ x: right - inward, y: along - top })),
    ...waves(width, span, depth).map(([along, inward]) => ({ x: right - along, y: top - inward })),
    ...waves(height, span, depth).map(([along, inward]) => ({ x: inward - right, y: top - along })),
  ];
}

/** A picture to colour, and the panes for it: the nodes of the scene, and the rules that go on the root. */
export function painting(options: Painting): { scene: NodeData[]; kind: ComponentData<Coloring> } {
  const { coloured, faded, finished, panes, rules, isCentred } = options;
  const { width, height } = coloured;
  const anchor = isCentred ? { anchorX: 0.5, anchorY: 0.5 } : { anchorX: 0, anchorY: 0 };
  const corner = isCentred
    ? { x: options.x - width / 2, y: options.y - height / 2 }
    : { x: options.x, y: options.y };
  const points = options.area ?? rectangle(EDGE, EDGE, width - 2 * EDGE, height - 2 * EDGE);
  const area = node('area', { ...corner, with: [use(PolygonCollider, outlineOnly(points))] }, [
    picture('faded', faded, { anchorX: 0, anchorY: 0 }),
  ]);
  const followers = panes.map(follower);
  const boards = panes.map((pane, index) =>
    board(pane, index, picture('colours', coloured, anchor), followers[index]),
  );
  const sizeOf = (board: NodeData) => board.values.width! * board.values.height!;
  // A small board lies on a large one, where it can be seen and taken.
  const fromTheRear = [...boards].sort((one, other) => sizeOf(other) - sizeOf(one));
  const kind = use(Coloring, {
    colorBoardNode: boards,
    followNode: followers,
    colorAreaPolygonCollider: area.get(PolygonCollider),
    ...rules,
  });
  return { scene: [area, ...fromTheRear, finished, ...followers], kind };
}

function board(pane: Pane, index: number, shown: NodeData, rim: NodeData): NodeData {
  const { x, y, width, height, outline } = pane;
  const window = outline ? [use(PolygonCollider, outlineOnly(outline)), use(PolygonMask)] : [mask()];
  const glass = use(SearchGlass, { seen: [shown], rim: [rim] });
  const touched = use(TouchSound, { clickSound: tap });
  return node(`board${index}`, { x, y, width, height, with: [...window, glass, touched] }, [shown]);
}

function follower(pane: Pane, index: number): NodeData {
  const { x, y, width, height, outline } = pane;
  const drawnLine = [
    use(PolygonCollider, outlineOnly(outline)),
    use(Drawing, { strokeColor: colours.white }),
    use(ColoringFollowItem),
  ];
  return picture(`rim${index}`, glassOf(pane), { x, y, width, height, with: outline ? drawnLine : [] });
}

/** The rim of a pane, and the light on its glass. */
export function glassOf({ width, height, colour = colours.go, outline }: Pane): Picture {
  const corners = outline ?? rectangle(-width / 2, -height / 2, width, height);
  const d = `M${corners.map(({ x, y }) => `${(x + width / 2).toFixed(1)} ${(height / 2 - y).toFixed(1)}`).join('L')}Z`;
  const name = `pane-${width}-${height}-${outline?.length ?? 4}`;
  const gleam = (x: number, thickness: number) =>
    shape(
      `M${x} ${height}L${x + height * 0.6} 0h${thickness}L${x + thickness} ${height}Z`,
      'rgba(255,255,255,.3)',
    );
  return drawn(
    'pane',
    width,
    height,
    inside(
      name,
      shape(d, '#000000'),
      box(0, 0, width, height, 'rgba(255,255,255,.16)') +
        gleam(width * 0.08, 26) +
        gleam(width * 0.08 + 42, 10) +
        line(d, colour, 2 * RIM) +
        line(d, tint(colour, 0.5), RIM * 0.7),
    ),
  );
}
