import type { Row } from './table';

/** A line of the chat mode. */
export interface ChatLibraryRow extends Row {
  dialogID: number;
  /** Rich text, or a picture's file name. */
  chatContent: string;
  /** 0 a lie, 1 the truth, 2 neither. */
  istrue: number;
}

/** Options, replies to each, the right option (2: either), next steps, and the lines for a loss and a win. */
export type ChatStep = readonly [
  options: readonly number[],
  replies: readonly (readonly number[])[],
  answer: number,
  next: readonly number[],
  ends: readonly number[],
];

/** A chat: its people and its steps. */
export interface ChatModeRow extends Row {
  levelID: number;
  target: string;
  dialog: Readonly<Record<number, ChatStep>>;
  /** 0: the other one opens with `startDialog`; 1: the first step shows at once. */
  startID: number;
  startDialog: readonly number[];
  /** As JSON: an option to the lines that follow it. */
  playerReply: string;
  playerName: string;
  NPCName: string;
  /** Two pictures, parted by "|". */
  avatarName: string;
}

/** An underground station and its queue. */
export interface CrowdSubwayRow extends Row {
  Subname: string;
  Subline: number;
  Cabin: number;
  Passengers: number;
  Rolenum: readonly number[];
}

/** A fan that the player can win. */
export interface FansRoleRow extends Row {
  roleName: string;
  /** 1 by a level, 2 by a video, 3 by a level and a video. */
  getWay: number;
  /** The level of the main series after which it comes. */
  value: number;
  displayType: number;
  desc: string;
}

/** A board of the flow puzzle, its cells row by row. */
export interface FlowFreeModeRow extends Row {
  row: number;
  column: number;
  boardData: readonly number[];
}

export interface FlowFreeModeBallColorRow extends Row {
  /** Six digits, without "#". */
  color: string;
}

/** The font of each language, by its place among the launch's fonts. */
export interface FontRow extends Row {
  zh: number;
  en: number;
  ja: number;
  tw: number;
}

/** One text in all languages. */
export interface LanguageRow extends Row {
  zh: string;
  en: string;
  tw: string;
  ja: string;
  ko: string;
  de: string;
}

/** What the result screen says after a level. */
export interface ResultRow extends Row {
  levelID: number;
  wintext: string;
}

export interface RoleTextRow extends Row {
  text: string;
}

export interface SoundRow extends Row {
  path: string;
  name: string;
  volume: number;
  loop: number;
  isBGM: number;
}

/** A level's hint. */
export interface TipsRow extends Row {
  levelID: string;
  tips1: string;
  tips2: string;
  /** 1 shows `tips1`, 2 plays the level's own hint. */
  tipsType: number;
}
