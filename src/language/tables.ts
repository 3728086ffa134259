import { type LanguageRow, numbered, type ResultRow, type Rows, type TipsRow } from '../config';
import { idsIn } from '../config/levelOrders';
import type { Rooms } from './rooms';
import type { LevelWords, Text } from './text';

/** The tables that are made of the rooms' texts. */
export interface Tables {
  Language: Rows<LanguageRow>;
  Result: Rows<ResultRow>;
  Tips: Rows<TipsRow>;
}

/** A hand shows how the level is solved. Where that can't be drawn, the hint panel turns to the text. */
const SHOWN = 2;

/** The texts in a room's words, however deep they lie. */
export function textsIn(words: unknown): Text[] {
  if (typeof words !== 'object' || words === null) return [];
  return 'zh' in words ? [words as Text] : Object.values(words).flatMap(textsIn);
}

/** The words of every level in a room: one that serves several ids may make them from the id. */
function levelsIn([place, words]: [string, unknown]): { id: string; words: LevelWords }[] {
  const folder = /^level\/level(.+)$/.exec(place)?.[1];
  if (!folder) return [];
  return idsIn(folder).map((id) => ({ id, words: typeof words === 'function' ? words(id) : words }));
}

/** The same rooms give the same rows, in whatever order they came. */
export function tablesOf(rooms: Rooms): Tables {
  const sorted = [...rooms].sort(([a], [b]) => (a < b ? -1 : 1));
  const levels = sorted.flatMap(levelsIn);
  const texts = new Map<string, Text>();
  for (const text of [...sorted.map(([, words]) => words), ...levels.map(({ words }) => words)].flatMap(
    textsIn,
  ))
    if (!texts.has(text.zh)) texts.set(text.zh, text);
  return {
    Language: numbered([...texts.values()].map(({ zh, en, tw, ja, ko, de }) => ({ zh, en, tw, ja, ko, de }))),
    Result: numbered(levels.map(({ id, words }) => ({ levelID: Number(id), wintext: words.win.zh }))),
    Tips: numbered(
      levels.map(({ id, words: { hint } }) => ({
        levelID: id,
        tips1: hint.zh,
        tips2: hint.zh,
        tipsType: SHOWN,
      })),
    ),
  };
}
