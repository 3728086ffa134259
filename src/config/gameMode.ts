import { numbered, type Row } from './table';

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

const titles = {
  1001: '关卡选择',
  1002: '脑洞大画家',
  1003: '透视老司机',
  1004: '欢乐对对连',
  1007: 'DAriv',
  1008: '牛牛大作战',
  1010: '滴管大挑战',
  1011: '拯救小小牛',
  1012: '新年新春联',
  1013: '过年美美哒',
  1014: '聊天高手',
  1016: '劳动光荣',
  1017: '整理球球',
  1019: '别动屏幕',
  1020: '地铁挤一挤',
  1023: '小兵砍砍砍',
  1024: '抽走木块',
  1025: '快高长大',
  1026: '抓住小偷',
  1027: '大家来找茬',
  1029: '我连线真六',
  1030: '擦除大挑战',
  1031: '解压秘笈',
  1033: '拼图能手',
  1035: '寻物高手',
  1036: '抓住老鼠',
};

type ModeId = keyof typeof titles;
type Columns = Omit<GameModeRow, 'id'>;

const theme = (GameModeID: ModeId, UnlockLevel: number, BMSFlag = 0): Columns => ({
  GameModeID,
  UnlockLevel,
  Desc: titles[GameModeID],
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
