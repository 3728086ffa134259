/*
 * Builds a dinner table in front of a covered television and hands the cloth, the boy's face and
 * the gauge to `Level_884`. Pulling the cloth far enough makes it fade; then the gauge fills and
 * the boy's face changes. Salt, pepper and broccoli are scenery, and a touch that ends on them
 * counts as wrong like one anywhere else off the cloth.
 */
import broccoli from 'noto:broccoli';
import cartoon from 'noto:cat-with-tears-of-joy';
import yummy from 'noto:face-savoring-food';
import bored from 'noto:face-with-rolling-eyes';
import pepper from 'noto:hot-pepper';
import salt from 'noto:salt';
import { level } from '../../component/level';
import { label, picture } from '../../engine';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  line,
  panel,
  partOf,
  plate,
  room,
  row,
  shade,
  shape,
  table,
  tint,
  tv,
} from '../../look';
import { Level_884 } from './level';
import words from './words';

/**
 * Shared by television and cloth, so that the cloth, 400 wide over 350, covers the set on both
 * sides.
 */
const SET = { x: 20, y: 106 };
const BOARD = '#9f6b4a';
const CLOTH = '#f2a7b8';
/** It hangs over something with feet. */
const clothPicture = drawn(
  'cloth',
  400,
  320,
  shape(
    'M20 22Q200 -8 380 22L396 300Q360 276 326 304Q290 280 256 306Q220 282 186 306Q150 280 116 304Q80 278 46 304Q26 290 6 300Z',
    shade(CLOTH),
  ),
  shape(
    'M20 16Q200 -14 380 16L394 286Q360 264 326 292Q290 268 256 294Q220 270 186 294Q150 268 116 292Q80 266 46 292Q26 278 8 286Z',
    CLOTH,
  ),
  row(15, (i) => circle(60 + (i % 5) * 70, 60 + Math.floor(i / 5) * 76, 13, tint(CLOTH, 0.55))),
);
/**
 * The visible clue: in the scene it sticks out about 60 above the upper edge of the cloth.
 */
const aerial = drawn(
  'aerial',
  200,
  110,
  line('M100 104L30 16M100 104L172 10', colours.steel, 8),
  circle(30, 14, 10, colours.steel) + circle(172, 12, 10, colours.steel),
);
const him = boy('boy', { face: bored, arms: 'chin', shirt: colours.green }, { x: -120, y: -215, scale: 1.3 });
const cloth = picture('cloth', clothPicture, { ...SET, width: 400 });
/**
 * The foot of the filling, not the middle of the gauge; the panel is therefore set 229 higher,
 * half of 458.
 */
const GAUGE = { x: 315, y: -455 };
/**
 * Anchored at its foot, so it grows upwards as the level raises its height. The 458 has to match
 * `originalHeight` in the level, and the panel of 474 leaves 8 free at each end.
 */
const bar = picture('value', drawn('value', 44, 458, box(0, 0, 44, 458, colours.go, 22)), {
  ...GAUGE,
  anchorY: 0,
  height: 0,
  width: 44,
});

/**
 * From back to front: the cloth follows the television to hide it, and the boy comes before the
 * table so that he sits behind his plate. `bar` has to follow the gauge's panel, or the panel
 * would cover the filling.
 */
export default level({
  words,
  scene: [
    room({ wall: '#cfe7dc', pattern: 'panels', floor: '#c58f63', window: 'none', horizon: -90 }),
    picture('aerial', aerial, { x: SET.x, y: SET.y + 176, width: 160 }),
    picture(
      'board',
      drawn('board', 440, 90, box(0, 8, 440, 82, shade(BOARD), 8), box(0, 0, 440, 24, BOARD, 8)),
      {
        x: SET.x,
        y: -82,
      },
    ),
    picture('tv', tv(cartoon, colours.cool), { ...SET, width: 350 }),
    cloth,
    him,
    picture('table', table(560, 220, '#9f6b4a'), { x: -70, y: -420 }),
    picture('plate', plate(230), { x: -110, y: -330 }),
    picture('broccoli', broccoli, { x: -110, y: -288, width: 120 }),
    picture('salt', salt, { x: 60, y: -290, width: 84 }),
    picture('pepper', pepper, { x: -280, y: -300, width: 76 }),
    picture('gauge', panel(60, 474, '#fff7e6', 30), { x: GAUGE.x, y: GAUGE.y + 229 }),
    bar,
    label('tasty', words.tasty.zh, {
      x: GAUGE.x,
      y: 44,
      size: 34,
      width: 110,
      height: 50,
      color: colours.ink,
    }),
  ],
  mark: { x: -200, y: 100 },
  rules: [Level_884, { cloth, face: partOf(him), bar, sf: yummy }],
});
