import { areNeighbours, Floor, type MapData } from './map';

/** A way from the start over every coin, as cells in order; nothing if there is none. */
export function coveringWay(data: MapData): readonly number[] | null {
  const cells = [...data.map.keys()];
  const besides = cells.map((cell) =>
    cells.filter((other) => data.map[other] === Floor.Coin && areNeighbours(data, cell, other)),
  );
  const left = new Set(cells.filter((cell) => data.map[cell] === Floor.Coin));
  const exits = (cell: number) => besides[cell].filter((other) => left.has(other));

  /** Whether all that is left can still be reached from here. */
  const isWhole = (from: number): boolean => {
    const seen = new Set(exits(from));
    for (const cell of seen) for (const other of exits(cell)) seen.add(other);
    return seen.size === left.size;
  };

  const walk = (way: readonly number[]): readonly number[] | null => {
    const cell = way[way.length - 1];
    if (left.size === 0) return way;
    if (!isWhole(cell)) return null;
    // Where there are fewest ways on, one has to go first.
    const next = exits(cell).sort((a, b) => exits(a).length - exits(b).length);
    for (const other of next) {
      left.delete(other);
      const found = walk([...way, other]);
      if (found) return found;
      left.add(other);
    }
    return null;
  };
  return walk([data.roleIndex]);
}
