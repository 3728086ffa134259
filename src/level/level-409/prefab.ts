/*
 * Shows a boy at a telescope and, large above him, what he sees: an alien with a telescope of its
 * own under a layer of haze. The level needs no rules of its own, since the shared Uncover and
 * DaubGame work on the one layer.
 */
import alien from 'noto:alien';
import astonished from 'noto:astonished-face';
import telescope from 'noto:telescope';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { DaubGame, Uncover } from '../../component/daub-game';
import { level } from '../../component/level';
import { picture, use } from '../../engine';
import { boy, circle, drawn, night, oval, placed, row, spyglass } from '../../look';
import words from './words';

/**
 * View and haze share this size and also PLACE, so they lie exactly on each other.
 */
const SIZE = 440;
const MIDDLE = SIZE / 2;
const disc = (colour: string, radius: number) => circle(MIDDLE, MIDDLE, radius, colour);
/** Somebody there has a telescope, too. */
const view = drawn(
  'view',
  SIZE,
  SIZE,
  disc('#cfd8df', 218) + disc('#2b2f63', 200),
  row(16, (i) =>
    circle(
      MIDDLE + 170 * Math.cos(i * 2.4) * Math.sqrt((i + 1) / 17),
      MIDDLE + 170 * Math.sin(i * 2.4) * Math.sqrt((i + 1) / 17),
      5,
      '#ffffff',
    ),
  ),
  oval(MIDDLE, 372, 126, 34, '#b59ae6'),
  placed(alien, MIDDLE + 44, 214, 190),
  placed(telescope, MIDDLE - 70, 262, 150),
);
/**
 * A radius of 201 just covers the view's dark disc of 200 and leaves its grey rim of 218 in sight.
 * The puffs reach 120 + 66 = 186 from the middle and stay inside.
 */
const haze = drawn(
  'haze',
  SIZE,
  SIZE,
  disc('#b7c0d6', 201),
  row(7, (i) => circle(MIDDLE + 120 * Math.cos(i * 0.9), MIDDLE + 120 * Math.sin(i * 0.9), 66, '#c6cee0')),
);
const PLACE = { x: 0, y: 100 };
/**
 * The outline to wipe stays 5 within the haze's edge.
 */
const layer = wiped('haze', haze, PLACE, ovalOutline(MIDDLE, MIDDLE, 196, 196));

export default level({
  words,
  scene: [
    night({ moon: false }),
    picture('view', view, PLACE),
    layer,
    boy('boy', { face: astonished, arms: ['hang', 'point'] }, { x: -210, y: -330, scale: 1.2 }),
    picture('telescope', spyglass, { x: -46, y: -274, width: 270 }),
  ],
  rules: [Uncover],
  with: [use(DaubGame, { daubs: [layer.get(Daub)] })],
  mark: { x: 240, y: -330 },
});
