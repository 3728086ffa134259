/*
 * Lays out the burning room and hands its nodes to the level's rules. A tap on the door reaches
 * onDoorClick(), which shakes the door or, at the third knock, opens it, brings the man in and
 * then starts the foam. The clip names have to match those that the level plays. The order of the
 * scene counts too, as later pictures lie over earlier ones.
 */
import extinguisher from 'noto:fire-extinguisher';
import happy from 'noto:grinning-face-with-smiling-eyes';
import crying from 'noto:loudly-crying-face';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, label, Mask, mask, node, picture, prefab, use } from '../../engine';
import { baby, barFilling, barGround, colours, firefighter, panel, partOf, room, says } from '../../look';
import { thud } from '../../sound';
import { burst, doorway, glow, leaf } from './entrance';
import { extinguishing, farFires, fires, fogLayer, fogs, nearFires } from './fire';
import { Level_165 } from './level';
import words from './words';

const FLOOR = -185;

// ---- The way out ---------------------------------------------------------------------------------------

const knocked = clip('knock', 0.2, {
  '.': { angle: { 0: 0, 0.05: -1.5, 0.1: 1, 0.15: -0.5, 0.2: 0 } },
});
/**
 * The angle is set to 0 because the last knock may stop the door in the middle of a shake.
 */
const opening = clip('door_open', 0.3, {
  '.': { angle: { 0: 0 }, scaleX: { 0: 1, 0.3: [0.16, 'quadOut'] } },
});
/**
 * With anchorX 0 the door narrows towards its left edge, as on a hinge. It spans -45 to 205, and
 * the middle of that is 80, where the doorway is centred.
 */
const door = picture(
  'door',
  leaf,
  { x: -45, y: FLOOR + 200, anchorX: 0, with: [use(ClipPlayer, { clips: [knocked, opening] })] },
  [
    picture('sign', panel(186, 60, colours.paper, 14), { x: 125, y: -34 }, [
      label('sign-text', words.sign.zh, { width: 170, height: 48, size: 38 }),
    ]),
  ],
);

/**
 * He is drawn over the door, so he stays unseen until 0.12 s, while it opens.
 */
const walksIn = clip('in', 0.9, {
  '.': {
    opacity: { 0: 0, 0.12: 0, 0.25: 255 },
    x: { 0.1: 80, 0.9: [120, 'sineOut'] },
    y: { 0.1: -20, 0.3: -10, 0.5: -60, 0.7: -50, 0.9: -110 },
    scale: { 0.1: 0.95, 0.9: 1.15 },
  },
});
/**
 * Starts at 1.15, the scale at which the walk ends, since the level plays it right after that, at
 * 0.9 s.
 */
const leansIn = clip('manscale', 0.3, {
  '.': { scale: { 0: 1.15, 0.15: [1.35, 'sineOut'], 0.3: [1.3, 'sineIn'] } },
});
const man = firefighter(
  'man',
  { arms: ['hips', 'reach'], holds: extinguisher, holdsWidth: 110 },
  { active: false, with: [use(ClipPlayer, { clips: [walksIn, leansIn] })] },
);

/** What everybody reaches for first. */
const decoy = picture('extinguisher', extinguisher, {
  x: -215,
  y: 60,
  width: 130,
});

const empty = says(
  'empty',
  words.empty.zh,
  { x: -220, y: 183, active: false },
  { width: 200, height: 76, size: 40, tail: 'middle' },
);

// ---- The child and the time ----------------------------------------------------------------------------

const child = baby('baby', { face: crying, arms: 'up' }, { x: -70, y: -375, scale: 1.25 });
const warning = picture('warning', glow, { opacity: 0 });
/**
 * The level narrows this mask and not the filling, so the bar is cut off from the right without
 * being squeezed: with 5 s left it is 205 of 410 wide.
 */
const progBar = node('progBar', { x: -205, width: 410, height: 40, anchorX: 0, with: [mask()] }, [
  picture('filling', barFilling(410, 40, colours.red), { anchorX: 0 }),
]);
const time = picture('time', panel(670, 72), { y: 286 }, [
  label('odds', words.odds.zh, { x: -225, width: 180, height: 56, size: 38 }),
  picture('bar', barGround(410, 40), { x: 105 }, [progBar]),
]);

const bubbleLayer = node('bubbleLayer');
const knock = prefab(
  picture('knock', burst, {}, [label('word', words.knock.zh, { width: 120, height: 60, size: 42 })]),
);

/**
 * The scene takes the fires split into far and near, but the rules need them in their first order,
 * by which the level knows the three that burn from the start.
 */
export default level({
  words,
  scene: [
    room({
      horizon: FLOOR,
      wall: '#f8cdb4',
      pattern: 'dots',
      floor: '#c58f66',
      window: 'none',
      rug: colours.mint,
    }),
    picture('doorway', doorway, { x: 80, y: FLOOR + 211 }),
    door,
    ...farFires,
    man,
    child,
    picture('teddy', teddy, { x: 75, y: -400, width: 130 }),
    decoy,
    ...nearFires,
    extinguishing,
    fogLayer,
    warning,
    time,
    empty,
    bubbleLayer,
  ],
  mark: { x: 0, y: -540 },
  rules: [
    Level_165,
    {
      progBar: progBar.get(Mask),
      doorAnim: door.get(ClipPlayer),
      bubblePrefab: knock,
      bubbleLayer,
      man,
      fogs,
      fires,
      warning,
      extinguisher: decoy,
      empty,
      babyFace: partOf(child),
      babyHappySpFrame: happy,
      fogLayer,
      dragon: extinguishing.get(Figure),
      hitSound: thud,
    },
  ],
  clicks: { onDoorClick: door },
});
