/*
 * Sets a game of hide-and-seek in a garden at night. `chase` builds the backdrop, the play area
 * and the kit for `HideLevel`; the level adds a moon, a wagging tail and its own timetable.
 */
import moon from 'noto:crescent-moon';
import { chase, HideLevel } from '../../component/hide-and-seek';
import { level } from '../../component/level';
import { clip, picture, playing } from '../../engine';
import { night } from '../../look';
import { hedge, path, tail } from './garden';
import words from './words';

/**
 * The scene is taken apart so that moon and tail can go between its two layers. The backdrop's own
 * moon is off, since this level places one.
 */
const {
  scene: [backdrop, playArea],
  kit,
} = chase({ backdrop: night({ horizon: 90, moon: false }), cover: hedge, ground: path });

/**
 * `.` is the node itself, which swings about its foot because the tail has `anchorY` 0.
 */
const wag = clip(
  'wag',
  2.4,
  { '.': { angle: { 0: -9, 1.2: [11, 'sineInOut'], 2.4: [-9, 'sineInOut'] } } },
  0,
);
/** Somebody waits behind the hedge. */
const waiting = picture('tail', tail, {
  x: 96,
  y: 20,
  anchorY: 0,
  with: [playing(wag)],
});

export default level({
  words,
  scene: [backdrop, picture('moon', moon, { x: 250, y: 235, width: 96 }), waiting, playArea],
  mark: { x: 210, y: -200 },
  severalFingers: true,
  rules: [
    HideLevel,
    {
      hideandseek: kit,
      config: {
        catID: 0,
        riseFirst: 2.5,
        riseInterval: [3, 7],
        itemInfo: { 0: 17, 1.5: 2, 2.5: 1, 3: 14, 5: 13, 6.5: 6, 8: 16 },
      },
    },
  ],
});
