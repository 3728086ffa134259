/** No link. */
export const NONE = -1;

/** A node of a map: where it lies, the number of the soldier that stands there, and where the road goes on. */
interface PathRecord {
  /** 0 means that nobody stands there. */
  number: number;
  pos: readonly [x: number, y: number];
  leftPath: number;
  rightPath: number;
}
export type PathGraph = Record<number, PathRecord>;

const nextBy = (graph: PathGraph, id: number, side: 'left' | 'right'): { first: number; other: number } => {
  const { leftPath, rightPath } = graph[id] ?? { leftPath: NONE, rightPath: NONE };
  return side === 'left' ? { first: leftPath, other: rightPath } : { first: rightPath, other: leftPath };
};

/** The way from a node up to the next fork or dead end. A fork at the start is decided by the side. */
export function routeToFork(graph: PathGraph, start: number, side: 'left' | 'right'): number[] {
  const route: number[] = [];
  for (let id = start; ; id = route[route.length - 1]) {
    const { first, other } = nextBy(graph, id, side);
    if (first !== NONE && other !== NONE && id !== start) return route;
    const next = first === NONE ? other : first;
    if (next === NONE) return route;
    route.push(next);
  }
}

/** The way from a node to the dead end. At forks it goes right. */
export function routeToEnd(graph: PathGraph, start: number): number[] {
  const route: number[] = [];
  for (let id = start; ; id = route[route.length - 1]) {
    const { first, other } = nextBy(graph, id, 'right');
    const next = first === NONE ? other : first;
    if (next === NONE) return route;
    route.push(next);
  }
}
