const [COLUMNS, ROWS, STEP] = [5, 6, 112];
/** The middle of them all. */
const MIDDLE = -40;

/** Where the apples lie, row by row. */
export const apples = Array.from({ length: COLUMNS * ROWS }, (_, index) => ({
  x: ((index % COLUMNS) - (COLUMNS - 1) / 2) * STEP * 1.12,
  y: MIDDLE + ((ROWS - 1) / 2 - Math.floor(index / COLUMNS)) * STEP,
}));
