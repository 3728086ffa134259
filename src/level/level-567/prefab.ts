/*
 * Lays out seven day buttons under a calendar and an owl, and wires them so that the click data
 * tells the rules which day was chosen. The ring around the right day is there from the start but
 * transparent, until the winning clip shows it.
 */
import owl from 'noto:owl';
import calendar from 'noto:tear-off-calendar';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { button, clip, node, picture } from '../../engine';
import { buttonOf, colours, room, tile } from '../../look';
import { Level_567 } from './level';
import words from './words';

const DAYS = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'] as const;

const leaves = DAYS.map((day, index) => {
  // Four days stand in the upper row and three in the lower, each centred: Monday gets -1.5 and x
  // -258, Friday gets -1 and x -172.
  const column = index < 4 ? index - 1.5 : index - 5;
  return buttonOf(
    day,
    tile(156, index < 5 ? colours.cool : colours.red),
    { text: words[day].zh, size: 42 },
    { x: column * 172, y: index < 4 ? -190 : -362, with: [button({ pressScale: 1.08 })] },
  );
});
/** As one marks a day in a calendar. */
const ring = picture('ring', foundRing(92), { x: leaves[1].values.x, y: leaves[1].values.y, opacity: 0 });
/**
 * Calendar and owl end where they began, at angle 0 and y 6, so nothing jumps when the clip is
 * over.
 */
const tears = clip('tears', 0.8, {
  ring: { opacity: { 0: 255 }, scale: { 0: 1.6, 0.25: [1, 'cubicIn'] } },
  calendar: { angle: { 0: 0, 0.1: -10, 0.25: 10, 0.4: -5, 0.55: 0 } },
  owl: { y: { 0: 6, 0.2: [56, 'quadOut'], 0.4: [6, 'quadIn'] } },
});

/**
 * The order of the click list decides the data: Sunday is 0, Monday 1, Tuesday 2. It differs from
 * the order of DAYS on purpose, so keep the two apart.
 */
export default level({
  words,
  scene: [
    room({ wall: '#d9e2f6', window: 'none', horizon: -60 }),
    picture('calendar', calendar, { x: -110, y: 130, width: 250 }),
    picture('owl', owl, { x: 180, y: 6, width: 170 }),
    node('days', {}, leaves),
    ring,
  ],
  mark: { x: 0, y: -530 },
  rules: [Level_567, {}],
  // The right one stands third, as "2".
  clicks: { onBtn: [leaves[6], leaves[0], leaves[1], ...leaves.slice(2, 6)] },
  atTheWin: tears,
});
