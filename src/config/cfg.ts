import { gameModes, gameModes2 } from './gameMode';
import { type LevelMapName, type LevelMapRow, levelMaps } from './levelMap';
import type * as Rows from './rows';
import { numbered, type Row, TConfig } from './table';

const sounds = numbered([
  { path: 'vipra3/audios/button_click', name: '按钮音效', volume: 1, loop: 0, isBGM: 0 },
]);

/** The tables whose rows lie in other rooms start empty; their room gives the rows with `initByMap`. */
const tables = {
  ChatLibrary: new TConfig<Rows.ChatLibraryRow>('ChatLibrary'),
  ChatMode: new TConfig<Rows.ChatModeRow>('ChatMode'),
  CrowdSubway: new TConfig<Rows.CrowdSubwayRow>('CrowdSubway'),
  FansRole: new TConfig<Rows.FansRoleRow>('FansRole'),
  FlowFreeMode: new TConfig<Rows.FlowFreeModeRow>('FlowFreeMode'),
  FlowFreeModeBallColor: new TConfig<Rows.FlowFreeModeBallColorRow>('FlowFreeModeBallColor'),
  Font: new TConfig<Rows.FontRow>('Font'),
  GameMode_2: new TConfig('GameMode_2', gameModes2),
  GameMode: new TConfig('GameMode', gameModes),
  Language: new TConfig<Rows.LanguageRow>('Language'),
  ...levelMaps(),
  Result: new TConfig<Rows.ResultRow>('Result'),
  RoleText: new TConfig<Rows.RoleTextRow>('RoleText'),
  Sound: new TConfig<Rows.SoundRow>('Sound', sounds),
  Tips: new TConfig<Rows.TipsRow>('Tips'),
};

type TableName = keyof typeof tables;

/** Every table of the game by its name: `Cfg.GameMode.get(1)`. */
export const Cfg = {
  ...tables,

  /** The table of a name made at run time, or nothing. */
  find: (name: string): TConfig<Row> | undefined =>
    Object.hasOwn(tables, name) ? (tables[name as TableName] as unknown as TConfig<Row>) : undefined,

  /** The levels of a mode or a variant ("1002", "999"), or nothing. */
  findLevelMap: (name: string | number): TConfig<LevelMapRow> | undefined =>
    Object.hasOwn(tables, `LevelMap${name}`) ? tables[`LevelMap${name}` as LevelMapName] : undefined,

  /** Whether a row's column `tags` lists a tag. */
  HasTag: (row: { tags?: unknown }, tag: unknown): boolean =>
    Array.isArray(row.tags) && row.tags.includes(tag),

  /** An item of a list in a record; the fallback for a missing or empty one. */
  selectArray: <T>(
    record: Record<string, readonly T[] | undefined>,
    key: string,
    index: number,
    fallback: T,
  ): T => record[key]?.[index] || fallback,
};
