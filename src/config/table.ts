/** Any row of a table: its number and its columns. */
export interface Row {
  readonly id: number;
}

/** The rows of one table by their `id`, in ascending order. */
export type Rows<R extends Row> = ReadonlyMap<number, R>;

/** Keys a list of rows by their `id`. */
export const rows = <R extends Row>(list: readonly R[]): Rows<R> => new Map(list.map((row) => [row.id, row]));

/** Numbers a list of rows from 1. */
export const numbered = <C extends object>(list: readonly C[]): Rows<C & Row> =>
  rows(list.map((columns, i) => ({ id: i + 1, ...columns })));

/** Reads one table. Its rows can be replaced while the game runs; what was read before stays as it was. */
export class TConfig<R extends Row = Row> {
  private _map: Rows<R> = new Map();

  constructor(
    readonly _name: string,
    map: Rows<R> = new Map(),
  ) {
    this.initByMap(map);
  }

  /** Answers from these rows from now on. */
  initByMap(map: Rows<R>): void {
    this._map = map;
  }

  /** The row with this id, or nothing. */
  get(id: number | string): R | undefined {
    return this._map.get(Number(id));
  }

  getAll(): Rows<R> {
    return this._map;
  }

  get count(): number {
    return this._map.size;
  }

  /** The rows whose columns all equal the given ones. */
  filter(conditions: Partial<R>): R[] {
    const wanted = Object.entries(conditions) as [keyof R, unknown][];
    return [...this._map.values()].filter((row) => wanted.every(([column, value]) => row[column] === value));
  }
}
