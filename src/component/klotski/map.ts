/** The map's size in cells, its wall included. */
export const [MAP_WIDTH, MAP_HEIGHT] = [8, 8];
/** The side of a cell, in units. */
export const CELL = 100;
/** The row whose right end is open. */
export const EXIT_ROW = 3;

const isWall = (column: number, row: number): boolean =>
  row === 0 || row === MAP_HEIGHT - 1 || column === 0 || (column === MAP_WIDTH - 1 && row !== EXIT_ROW);

/** Row by row: 1 for wall, 0 for free. */
export const emptyMap = (): number[][] =>
  Array.from({ length: MAP_HEIGHT }, (_, row) =>
    Array.from({ length: MAP_WIDTH }, (_, column) => Number(isWall(column, row))),
  );

/** The pieces of a board that is written as six rows of six letters: cells of one letter are one piece. */
export function placesOf(layout: readonly string[]) {
  const letters = [...new Set(layout.join('').replaceAll('.', ''))].sort();
  return letters.map((letter) => {
    const rows = layout.flatMap((row, index) => (row.includes(letter) ? [index] : []));
    const row = layout[rows[0]];
    const [first, last] = [row.indexOf(letter), row.lastIndexOf(letter)];
    return { letter, leftX: first + 1, leftY: rows[0] + 1, lengthX: last - first + 1, lengthY: rows.length };
  });
}
