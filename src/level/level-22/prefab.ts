/*
 * Sets a frozen man on slippery ice, with a sensor round him and a point above from which hearts
 * fall. The player's lines are static bodies, so they stay where drawn and can wall the hearts in.
 */
import cold from 'noto:cold-face';
import warm from 'noto:smiling-face-with-hearts';
import { lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { heartBall } from '../../component/pouring';
import { node, picture } from '../../engine';
import { box, drawn, man, meadow, shade } from '../../look';
import { Level_22 } from './level';
import words from './words';

const FLOOR = -450;
/**
 * Reaches from -445 to -95, starting 5 above the ice, and 220 to each side. As a sensor it notices
 * hearts without stopping them.
 */
const area = solid('warmth', { y: FLOOR + 180, width: 440, height: 350 }, { sensor: true });
/** With both feet on the ice. */
const place = { y: FLOOR + 213, scale: 1.35 };
/**
 * The order matters: Level_22 takes the first as cold and the second as warm, and swaps their
 * opacities.
 */
const moods = [
  man('cold', { face: cold, arms: 'crossed' }, place),
  man('warm', { face: warm }, { ...place, opacity: 0 }),
];
const ice = drawn(
  'ice',
  480,
  60,
  box(0, 6, 480, 54, shade('#cfeaf7'), 20),
  box(0, 0, 480, 48, '#cfeaf7', 20),
);
/**
 * Gives the height from which hearts drop; their x is chosen at random round 0.
 */
const startPosNode = node('sky', { y: 520 });
const loveBallLayer = node('hearts');

export default lineLevel({
  words,
  isTimed: false,
  watch: { x: 300, y: 330 },
  scene: [
    meadow({ horizon: -160, sky: '#cfe0ee', grass: '#eef6fb', sun: 'none', trees: 'firs', flowers: false }),
    ...moods,
    solid('floor', { y: FLOOR - 24, width: 480, height: 48 }, { friction: 0.1 }, [picture('ice', ice)]),
    area,
    loveBallLayer,
    startPosNode,
  ],
  rules: [
    Level_22,
    {
      loveBall: heartBall,
      loveBallLayer,
      startPosNode,
      moods,
      area: area.get(PhysicsContact),
      bodyType: 'static',
      friction: 0.1,
    },
  ],
  mark: { x: 0, y: 230 },
});
