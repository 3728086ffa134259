/*
 * Sets up the small elephant, the dragon in a dry and a soaked version, and the button that
 * squirts. Splash, soaked dragon and the drop that shots are copied from start hidden, and
 * Level355 shows them or their copies when needed.
 */
import dragon from 'noto:dragon';
import drop from 'noto:droplet';
import elephant from 'noto:elephant';
import fire from 'noto:fire';
import splash from 'noto:sweat-droplets';
import umbrella from 'noto:umbrella-with-rain-drops';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { TouchSound } from '../../component/touch-sound';
import { node, picture, use } from '../../engine';
import { box, circle, colours, drawn, meadow, placed, shade, tint } from '../../look';
import { roar, splash as splashing, spray } from '../../sound';
import { Level355 } from './level';
import words from './words';

/**
 * Shared by the dragon, his soaked double and the splash, so that the swap happens on the spot.
 */
const BOSS = { x: 140, y: 130 };
/**
 * The height also sets the aim: shots fly to half of it below the centre, here 130 - 150 = -20.
 */
const boss = node(
  'boss',
  { ...BOSS, width: 330, height: 300, with: [use(TouchSound, { clickSound: roar }), use(StaysPut)] },
  [
    picture('dragon', dragon, { width: 330 }),
    picture('fire', fire, { x: -170, y: 60, width: 100, angle: 70 }),
  ],
);
/** Wet through, and rather friendlier. */
const brokenBoss = node('soaked', { ...BOSS, active: false }, [
  picture('dragon', dragon, { width: 330 }),
  picture('umbrella', umbrella, { x: -60, y: 170, width: 170 }),
]);
const boom = picture('splash', splash, { x: BOSS.x, y: BOSS.y, width: 260, active: false });
/**
 * The box is larger than the elephant's picture, which gives two fingers room. The flip sits on
 * the picture, because the level tweens the scale of the node itself and would undo it there.
 */
const hero = node('hero', { x: -190, y: -230, width: 190, height: 170, with: [use(StaysPut)] }, [
  picture('elephant', elephant, { width: 130, scaleX: -1 }),
]);
const bullerPrefab = picture('drop', drop, { width: 46, active: false });
const bulletRoot = node('shots');
/**
 * The dark disc lies 8 lower than the light one and shows as a rim beneath the button.
 */
const squirt = drawn(
  'squirt',
  170,
  170,
  circle(85, 90, 78, shade(colours.cool)) +
    circle(85, 82, 78, colours.cool) +
    circle(85, 82, 62, tint(colours.cool, 0.35)),
  placed(drop, 85, 82, 84),
  box(52, 26, 40, 9, 'rgba(255,255,255,.6)', 5),
);
const shootBtn = picture('squirt', squirt, { x: 230, y: -430, width: 150 });

/**
 * Growing needs two touches at once, hence severalFingers.
 */
export default level({
  words,
  severalFingers: true,
  scene: [meadow({ horizon: -60 }), boss, brokenBoss, boom, bulletRoot, bullerPrefab, hero, shootBtn],
  mark: { x: -180, y: 190 },
  rules: [
    Level355,
    {
      hero,
      boss,
      brokenBoss,
      boom,
      shootBtn,
      bulletRoot,
      bullerPrefab,
      bulletEffect: spray,
      boomEffect: splashing,
    },
  ],
});
