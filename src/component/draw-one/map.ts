/** A board of cells, row by row from the upper left. */
export interface MapData {
  mapLayout: readonly [columns: number, rows: number];
  /** 0: a hole; 1: floor; 2: floor with a coin. */
  map: readonly number[];
  /** The cell on which the walker starts. */
  roleIndex: number;
}

/** The side of a cell. */
export const CELL = 128;

export const Floor = { Hole: 0, Bare: 1, Coin: 2 } as const;

/** Ways from cell to cell. */
export const Dir = { T: 0, B: 1, L: 2, R: 3 } as const;
export type Dir = (typeof Dir)[keyof typeof Dir];

export function rowAndColumn({ mapLayout: [columns] }: MapData, index: number): readonly [number, number] {
  return [Math.floor(index / columns), index % columns];
}

/** Whether two cells share a side. */
export function areNeighbours(map: MapData, a: number, b: number): boolean {
  const [[rowA, columnA], [rowB, columnB]] = [rowAndColumn(map, a), rowAndColumn(map, b)];
  return Math.abs(rowA - rowB) + Math.abs(columnA - columnB) === 1;
}

/** The way into a cell from another one. */
export function directionTo(map: MapData, target: number, source: number): Dir {
  const [[row, column], [fromRow, fromColumn]] = [rowAndColumn(map, target), rowAndColumn(map, source)];
  if (row === fromRow) return column > fromColumn ? Dir.R : Dir.L;
  return row < fromRow ? Dir.T : Dir.B;
}
