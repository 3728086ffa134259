import { idsIn, levelOrders, type OrderName } from './levelOrders';
import { type LevelPage, mainPage, pages } from './levelPages';
import { numbered, type Row, type Rows, TConfig } from './table';
import words from './words';

/** One level of a mode; `id` is its number there. A column that a map lacks counts as 0. */
export interface LevelMapRow extends Row, Partial<LevelPage> {
  /** The level's content: "-167" names the level "level-167". */
  levelID: string;
  /** 1: asks for a video or a later win before it opens, where the game has stamina. */
  isSpecial?: number;
  /** Winning the level with this number opens the special levels that carry it. */
  SpecialUnlock?: number;
  /** The title of a stress-relief toy. */
  Name?: string;
  /** 1: the toy asks for one video before its first use. */
  VideoUnlock?: number;
}

/** A level with its place on the map. */
export type MapRow = LevelMapRow & LevelPage;

/** Each level has the next place in its order: those that a table names may lie one over the other. */
export function withPlace(row: LevelMapRow): MapRow {
  const { reward, ...place } = pages(row.id);
  return { reward, ...row, ...place };
}

/** Where the prefab of a level is found. */
export const levelPath = (levelID: string | number) => `kvorm_qev/prefab/level/kvorm_qev_level${levelID}`;

type Columns = Omit<LevelMapRow, 'id' | 'levelID'>;

/** Builds a map from its order and what each level number carries besides its id. */
export const levelMap = (
  order: string,
  columns: (level: number, count: number) => Columns,
): Rows<LevelMapRow> =>
  numbered(idsIn(order).map((levelID, i, all) => ({ levelID, ...columns(i + 1, all.length) })));

/** Every third level from `first` on is special; `unlock` tells which level opens it. */
export const special =
  (first: number, unlock: (level: number, count: number) => number) => (level: number, count: number) =>
    level >= first && level % 3 === 0
      ? { isSpecial: 1, SpecialUnlock: unlock(level, count) }
      : { isSpecial: 0, SpecialUnlock: 0 };

/** The last level that is not special. */
const lastPlain = (_: number, count: number) => (count % 3 === 0 ? count - 1 : count);

const sideMode = special(3, lastPlain);

const FREE_TOYS = 4;

/** The maps whose levels carry something else than those of a side mode. */
const own: Partial<Record<OrderName, (level: number, count: number) => Columns>> = {
  LevelMap1001: special(6, lastPlain),
  LevelMap1001_1: (level, count) => ({
    ...special(6, () => Math.min(lastPlain(level, count), 46 + (2 * level) / 3))(level, count),
    ...mainPage(level),
  }),
  LevelMap1001_2: () => ({}),
  LevelMap2001: special(6, lastPlain),
  LevelMap999: (level) => ({
    levelName: String(level),
    isSpecial: 0,
    SpecialUnlock: level % 3 === 0 ? 48 + (2 * level) / 3 : 0,
  }),
  LevelMaptest: (level) => ({ isSpecial: level % 3 === 0 ? 1 : 0, ...pages(level) }),
  LevelMap1032: (level) => ({
    isSpecial: 0,
    SpecialUnlock: 0,
    Name: words.toys[level - 1].zh,
    VideoUnlock: level > FREE_TOYS ? 1 : 0,
  }),
};

export type LevelMapName = OrderName | 'LevelMap1001_3' | 'LevelMap1001_4';

/** The reader of every level map, by its name. */
export function levelMaps(): Record<LevelMapName, TConfig<LevelMapRow>> {
  const readers = {} as Record<LevelMapName, TConfig<LevelMapRow>>;
  const add = (name: LevelMapName, map: Rows<LevelMapRow>) => {
    readers[name] = new TConfig(name, map);
  };
  for (const name of Object.keys(levelOrders) as OrderName[]) {
    add(name, levelMap(levelOrders[name], own[name] ?? sideMode));
  }
  add('LevelMap1001_3', readers.LevelMap1001_2.getAll());
  add('LevelMap1001_4', readers.LevelMap1001_2.getAll());
  return readers;
}
