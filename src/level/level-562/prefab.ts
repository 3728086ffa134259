/*
 * Builds the sign, the weather and the battlefield, and hands their nodes, sounds and faces to
 * `Level_562`. Sign and nails share one origin, so the digits begin on their nails and the wind at
 * 53. A click on the fire button calls `onSheet`, which sends the ball to the target or into the
 * tornado depending on the digits left hanging. The clips address nodes by name, and the rules
 * choose the weather by clip name.
 */
import collision from 'noto:collision';
import determined from 'noto:grinning-face';
import crying from 'noto:loudly-crying-face';
import leafPicture from 'noto:maple-leaf';
import amazed from 'noto:star-struck';
import tornadoPicture from 'noto:tornado';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { blocker as blocks, ClipPlayer, clip, Figure, label, mask, node, picture, use } from '../../engine';
import { boy, buttonOf, colours, meadow, partOf, pill } from '../../look';
import { boom, shot, sob, wind } from '../../sound';
import { Level_562 } from './level';
import { ball, board, cannon, gust, plate, pole, ruin, sock, target } from './pictures';
import words from './words';

/**
 * Board, labels, digits and nails are placed from here and move together; the positions in the
 * level's test are written out and don't.
 */
const SIGN = { x: -88, y: 226 };
/**
 * Shared by target, ruin and burst, so that they take one another's place.
 */
const TARGET = { x: 232, y: -110 };

// ---- The forecast ---------------------------------------------------------------------------------------

const digit = (name: string, text: string, x: number, angle: number) =>
  picture(name, plate, { x: SIGN.x + x, y: SIGN.y - 12, angle }, [
    label('digit', text, { y: -8, size: 74, style: { plain: true, bold: true } }),
  ]);
/**
 * The digits hang 82 apart. That is a little more than twice the 40 at which a nail catches, so no
 * spot is near enough to both nails.
 */
const m2 = digit('five', '5', 2, -5);
const m3 = digit('three', '3', 84, 3);
/**
 * Bare points copied from where the plates start; the heads one sees belong to the board's
 * picture. Each digit thus begins at distance 0 from a nail.
 */
const m4 = node(
  'nails',
  {},
  [m2, m3].map(({ values: { x, y } }) => node('nail', { x, y })),
);

// ---- The weather ----------------------------------------------------------------------------------------

const GUSTS = [
  { y: 90, at: 0 },
  { y: -20, at: 0.35 },
  { y: -250, at: 0.6 },
];
/**
 * A larger `at` doesn't delay a gust but shifts its path to the left: 0 runs from 560 to -560,
 * 0.35 from 280 to -630. That keeps the gusts from crossing side by side.
 */
const blown = (at: number, length: number) => ({ x: { 0: 560 - at * 800, [length]: -560 - at * 200 } });
/**
 * The sock ends at the angle at which it began, so a repeat shows no jump. The opacity of 255
 * brings back what the breeze has hidden.
 */
const storm = clip(
  'storm',
  1,
  {
    sock: { angle: { 0: -4, 0.25: [7, 'sineInOut'], 0.5: [-6, 'sineInOut'], 0.75: [5, 'sineInOut'], 1: -4 } },
    ...Object.fromEntries(GUSTS.map(({ at }, i) => [`gust${i}`, { ...blown(at, 1), opacity: { 0: 255 } }])),
    leaf: { ...blown(0.1, 1), angle: { 0: 0, 1: 720 }, opacity: { 0: 255 } },
  },
  0,
);
/**
 * Gusts and leaf are hidden by name here, so whatever blows in the storm needs its entry in both
 * clips. The sock hangs down and barely sways.
 */
const breeze = clip(
  'breeze',
  3,
  {
    sock: { angle: { 0: 74, 1.5: [80, 'sineInOut'], 3: [74, 'sineInOut'] } },
    ...Object.fromEntries(GUSTS.map((_, i) => [`gust${i}`, { opacity: { 0: 0 } }])),
    leaf: { opacity: { 0: 0 } },
  },
  0,
);
/**
 * The sock is anchored at its wide end, so it swings about the pole. Gusts and leaf wait at 560,
 * beyond the edge of the 750 wide scene.
 */
const weather = node('weather', { with: [use(Figure, { clips: [storm, breeze] })] }, [
  picture('pole', pole, { x: 330, y: 130 }),
  picture('sock', sock, { x: 328, y: 250, anchorX: 1, width: 150 }),
  ...GUSTS.map(({ y }, i) => picture(`gust${i}`, gust, { x: 560, y, scaleX: -1 })),
  picture('leaf', leafPicture, { x: 560, y: -120, width: 70 }),
]);

// ---- The battle -----------------------------------------------------------------------------------------

const m1 = picture('target', target, { ...TARGET, width: 210 });
/**
 * The rules remember this place on load and put the ball back here after a miss.
 */
const m5 = picture('ball', ball, { x: -96, y: -160, active: false });
/**
 * It needs no position, because the rules set one just before it appears.
 */
const m6 = picture('tornado', tornadoPicture, { width: 280, active: false });
/** Nothing flies over the question. */
const mask1 = node('mask1', { y: -160, width: 750, height: 960, with: [mask()] }, [
  node('sky', { y: 160 }, [m5, m6]),
]);

/**
 * The hops in the clip are given the same height, so he jumps from where he stands.
 */
const GUNNER = -330;
const m7 = boy('m7', { face: determined, arms: ['hang', 'point'], hat: 'pirate' }, { x: -284, y: GUNNER });
/**
 * The rules hide the target as this starts, and the burst covers the gap until the ruin appears at
 * 0.15. With 0.8 seconds of flight before it, the clip is over at 1.6, ahead of the win at 1.8.
 */
const bang = clip('bang', 0.8, {
  bang: { active: { 0: true, 0.5: false }, scale: { 0: 0.2, 0.2: [1.2, 'backOut'], 0.5: 1 } },
  ruin: { active: { 0: false, 0.15: true } },
  m7: { y: hops(GUNNER) },
  'm7/face': { frame: { 0: amazed } },
});

const background = meadow({
  horizon: 10,
  sky: '#c3cfe6',
  grass: '#b7a0d3',
  trees: 'none',
  sun: 'none',
  flowers: false,
});
/**
 * Switched on with the shot, so no digit can be moved while the ball flies. A miss switches it off
 * again, a hit leaves it on.
 */
const blocker = node('blocker', { width: 750, height: 2000, active: false, with: [blocks()] });
const fire = buttonOf(
  'fire',
  pill(240, 96, colours.red),
  { text: words.fire.zh, size: 46 },
  { x: 120, y: -510 },
);

/**
 * The order of the scene counts: the digits come late, so that a carried one passes over the sign
 * and the gunner, and the blocker is last to lie over button and digits. The rules look up the
 * `ClipPlayer` when the ball lands; without it a hit would pass with no burst and no ruin.
 */
export default level({
  words,
  scene: [
    background,
    picture('board', board, { x: SIGN.x, y: SIGN.y + 58, anchorY: 1 }),
    label('wind', words.wind.zh, { x: SIGN.x - 148, y: SIGN.y - 12, width: 170, height: 60, size: 44 }),
    label('unit', 'm/s', { x: SIGN.x + 188, y: SIGN.y - 20, size: 44, style: { plain: true } }),
    m4,
    weather,
    picture('ruin', ruin, { x: TARGET.x, y: TARGET.y - 80, width: 220, active: false }),
    m1,
    picture('bang', collision, { ...TARGET, width: 300, active: false }),
    mask1,
    picture('cannon', cannon, { x: -150, y: -250 }),
    m7,
    fire,
    m2,
    m3,
    blocker,
  ],
  mark: { x: 0, y: -330 },
  rules: [
    Level_562,
    {
      m1,
      m2,
      m3,
      m4,
      m5,
      m6,
      blocker,
      weather: weather.get(Figure),
      gunner: partOf(m7),
      crying,
      nanhaiku: sob,
      boom1: boom,
      tornado: wind,
      fireSound: shot,
    },
  ],
  base: { bgNode: [background] },
  clicks: { onSheet: fire },
  with: [use(ClipPlayer, { clips: [bang] })],
});
