import { Cfg, type FlowFreeModeRow, numbered, rows } from '../../config';

const COLOURS = [
  'b7ee3f',
  'ff1ff7',
  'b2caff',
  '00eb50',
  '15e0ff',
  'ff1c3f',
  'ffad43',
  '750bd7',
  'b1ffab',
  '1642ff',
  '0000e5',
  'd375ff',
  'ee4300',
  'efe137',
  'ff7357',
];
/** The colours that boards use, those first that differ most. */
const ORDER = [6, 5, 14, 4, 2, 10, 7, 12, 3, 8, 9];

/**
 * A solved board, row by row: each line has a letter, large where its two balls are. Its cells form one way from
 * ball to ball.
 */
export type SolvedBoard = readonly string[];

const colourNumber = (letter: string): number => ORDER[letter.toLowerCase().charCodeAt(0) - 97];
const isBall = (letter: string): boolean => letter !== letter.toLowerCase();

/** The table's row for a board: the balls alone. */
const rowOf = (board: SolvedBoard, id: number): FlowFreeModeRow => ({
  id,
  row: board.length,
  column: board[0].length,
  boardData: [...board.join('')].map((letter) => (isBall(letter) ? 1000 + colourNumber(letter) : 0)),
});

/** Gives the tables their rows. Boards are numbered from 1. */
export function fillTables(boards: readonly SolvedBoard[]): void {
  Cfg.FlowFreeModeBallColor.initByMap(numbered(COLOURS.map((color) => ({ color }))));
  Cfg.FlowFreeMode.initByMap(rows(boards.map((board, index) => rowOf(board, index + 1))));
}
