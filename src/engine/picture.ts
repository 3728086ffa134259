/** A picture, known by its identity. Its size is in units; its drawing is SVG, or a ready bitmap. */
export interface Picture {
  name: string;
  width: number;
  height: number;
  svg: string;
  /** Widths of the fixed borders of a sliced picture: left, top, right, bottom. */
  borders?: readonly [number, number, number, number];
  /** What was captured or painted while the game runs, for the painter alone. */
  bitmap?: unknown;
}
