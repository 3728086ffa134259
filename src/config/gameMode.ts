import { numbered, type Row } from './table';
import words from './words';

/** One game mode, in the order in which the start screen and the mode list show them. */
export interface GameModeRow extends Row {
  /** Names the mode's level map, icon, title picture and analytics. */
  GameModeID: number;
  /** So many levels of the main series must be passed first. */
  UnlockLevel: number;
  /** The mode's title. */
  Desc: string;
  /** "0": a main theme on the start screen; "1": a side mode in the mode list. */
  NewYearMode: '0' | '1';
  /** The mode list shows the mode while this is at least the switch `GameModeFlag`. */
  BMSFlag: number;
}

type ModeId = keyof typeof words.modes;
type Columns = Omit<GameModeRow, 'id'>;

const theme = (GameModeID: ModeId, UnlockLevel: number, BMSFlag = 0): Columns => ({
  GameModeID,
  UnlockLevel,
  Desc: words.modes[GameModeID].zh,
  NewYearMode: '0',
  BMSFlag,
});

const sideModes = (ids: readonly ModeId[], BMSFlag = 0): Columns[] =>
  ids.map((id) => ({ ...theme(id, 0, BMSFlag), NewYearMode: '1' }));

export const gameModes = numbered([
  theme(1001, 0),
  theme(1002, 20),
  theme(1003, 25),
  ...sideModes([1035, 1036, 1033, 1031, 1030, 1029, 1027, 1026, 1025, 1023, 1024, 1020, 1019, 1016, 1017]),
  ...sideModes([1014, 1008, 1012, 1010, 1011, 1004, 1013, 1007]),
]);

/** Takes the place of the first list when the switch `GameModeControl` is 2. */
export const gameModes2 = numbered([
  theme(1001, 0, 1),
  theme(1003, 40, 1),
  theme(1002, 60, 1),
  ...sideModes([1010, 1026, 1025, 1023, 1024, 1020, 1019, 1016, 1017, 1014, 1008, 1012, 1011, 1004, 1013], 1),
  ...sideModes([1007], 1),
]);
