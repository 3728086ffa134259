/*
 * Shows a classroom with twelve numbers on the board, one of them an X, and a number pad to type
 * the answer. There is no level class of its own: TypedAnswer gets the label of the pad and the
 * expected text. The calendar on the desk hints that the numbers are the days of the months.
 */
import calendar from 'noto:tear-off-calendar';
import thinking from 'noto:thinking-face';
import { level } from '../../component/level';
import { digitPad, TypedAnswer } from '../../component/number-pad';
import { clip, label, node, picture } from '../../engine';
import { BOARD, classroom, colours, panel, table, teacher } from '../../look';
import words from './words';

const HORIZON = -190;
/**
 * X stands at index 10, for November, hence the answer 30. The clip below names cell10, so X can't
 * move without it.
 */
const MONTHS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 'X', 31];
const [ACROSS, UP] = [88, 108];

/**
 * Two rows of six round the middle of the board: x runs from -220 to 220, and X lands at 1.5 * 88
 * = 132 in the lower row.
 */
const cells = MONTHS.map((days, index) =>
  picture(
    `cell${index}`,
    panel(ACROSS - 8, UP - 8, 'rgba(255,255,255,.14)', 12),
    { x: ((index % 6) - 2.5) * ACROSS, y: index < 6 ? UP / 2 : -UP / 2 },
    [
      label('days', String(days), {
        size: 50,
        color: days === 'X' ? colours.yellow : colours.white,
        style: { plain: true },
      }),
    ],
  ),
);
const pad = digitPad({ y: -465 });

const found = clip('found', 0.5, {
  'board/cell10': { scale: { 0: 1, 0.2: [1.3, 'quadOut'], 0.5: 1 } },
});

export default level({
  words,
  scene: [
    classroom({ horizon: HORIZON }),
    node('board', { y: HORIZON + BOARD.above }, cells),
    teacher('teacher', { face: thinking, arms: ['hang', 'point'] }, { x: -255, y: -95, scale: 0.95 }),
    picture('desk', table(300, 130, '#c98a55'), { x: 180, y: -190 }),
    picture('calendar', calendar, { x: 180, y: -76, width: 110 }),
    pad.scene,
  ],
  mark: { x: 20, y: -130 },
  rules: [TypedAnswer, { countLabel: pad.countLabel, answer: '30' }],
  clicks: pad.clicks,
  atTheWin: found,
});
