import { NodeData, PolygonCollider, use } from '../../engine';
import { searchGlass } from '../search-glass';

const RADIUS = 106;
const CORNERS = 24;

const outline = Array.from({ length: CORNERS }, (_, index) => {
  const angle = (index / CORNERS) * 2 * Math.PI;
  return { x: Math.cos(angle) * (RADIUS + 6), y: Math.sin(angle) * (RADIUS + 6) };
});

/** A glass of a pair, and its parts as the rules name them. */
export interface Glass {
  scene: NodeData;
  glassBox: NodeData;
  glassRealRect: NodeData;
  /** What is seen through it. */
  layer: NodeData;
}

/** A glass of a pair: the second one has its handle on the left. */
export function glass(
  index: 1 | 2,
  hidden: readonly NodeData[],
  place: { x: number; y: number; colour?: string },
): Glass {
  const { name, values, components, children } = searchGlass(`glass${index}`, hidden, {
    ...place,
    radius: RADIUS,
  });
  const [lens, rim] = children;
  // Fingers take the glass where its handle is.
  const anchorX = index === 1 ? values.anchorX : 1 - values.anchorX!;
  const glassBox = new NodeData(
    `glassBox${index}`,
    { ...rim.values, scaleX: index === 1 ? 1 : -1 },
    [...rim.components, use(PolygonCollider, { points: outline })],
    [],
  );
  return {
    scene: new NodeData(name, { ...values, anchorX }, components, [lens, glassBox]),
    glassBox,
    glassRealRect: lens,
    layer: lens.children[0],
  };
}
