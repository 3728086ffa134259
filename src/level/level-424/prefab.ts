/*
 * Builds the scene for an old lady in a coat whose handbag a thief demands, and the clip that
 * plays at the win. Both she and the thief exist twice at the same spot: a calm figure that is
 * shown first and an inactive one in action. The clip `kick` finds nodes by their names, hides the
 * calm figure and shows the other in the same instant, so names and start positions here must
 * agree with its tracks. The rules class receives the nodes it handles by field name.
 */
import banana from 'noto:banana';
import umbrella from 'noto:closed-umbrella';
import screaming from 'noto:face-screaming-in-fear';
import snorting from 'noto:face-with-steam-from-nose';
import handbag from 'noto:handbag';
import smirking from 'noto:smirking-face';
import telephone from 'noto:telephone';
import { level } from '../../component/level';
import { clip, label, node, picture } from '../../engine';
import { bigWords, bubble, colours, granny, says, street, thief } from '../../look';
import { Level_424 } from './level';
import { beltEnds, coat, shout } from './pictures';
import words from './words';

/**
 * Enlarges the four figures and what hangs on them, but not the coat, which has a width of its
 * own.
 */
const SIZE = 1.25;
const GROUND = -6;

// ---- Her -------------------------------------------------------------------------------------------------

const GRANNY = { x: -130, y: GROUND };
/** What she wears under her coat. */
const suit = {
  build: 'old',
  shirt: '#fbfaf6',
  trousers: '#fbfaf6',
  detail: 'belt',
  detailColour: '#23202c',
} as const;
/**
 * Placed in the figure's own measure, so SIZE applies: 108 below its origin becomes 135 in the
 * scene. Both of her figures get it, and the belt doesn't jump when they are swapped.
 */
const belt = picture('beltEnds', beltEnds, { x: -2, y: -108 });
const lady = { ...suit, skirt: undefined };
const girlNode = granny('granny', { ...lady, face: smirking }, { ...GRANNY, scale: SIZE }, [belt]);
const fighter = granny(
  'fighter',
  { ...lady, face: snorting, arms: ['up', 'out'], legs: 'run' },
  { ...GRANNY, scale: SIZE, active: false },
  [belt],
);
/**
 * A separate node rather than part of her, later in the scene than both figures, so it covers
 * them. Its width of 252 is 1.2 times the drawn 210.
 */
const clothesNode = picture('coat', coat, { ...GRANNY, width: 252, anchorY: 0.71 });

// ---- Him -------------------------------------------------------------------------------------------------

const THIEF = { x: 205, y: GROUND };
const robber = thief('thief', { arms: ['reach', 'hang'] }, { ...THIEF, scale: SIZE });
/**
 * Takes the place of `thief` at 0.35 seconds, still at THIEF.x, and then runs to x 620; another
 * start position would show as a jump.
 */
const running = thief(
  'runner',
  { arms: 'up', legs: 'run', face: screaming, wears: [] },
  { ...THIEF, scale: SIZE, active: false },
);
/**
 * The clip takes it away at 0.2 seconds, before the thief turns to flee.
 */
const demand = picture('demand', bubble(150, 124, 'right'), { x: 78, y: 212 }, [
  picture('bag', handbag, { y: 18, width: 84 }),
]);

const proudNode = says(
  'proud',
  words.proud.zh,
  { x: -174, y: 264, active: false },
  { width: 290, height: 76, tail: 'middle', size: 34 },
);

const goodsNode = node('goods', {}, [
  picture('0', telephone, { x: -226, y: -440, width: 140 }),
  picture('1', umbrella, { x: 0, y: -450, width: 150 }),
  picture('2', banana, { x: 226, y: -444, width: 146 }),
]);

/** One kick into the air is enough. */
const kick = clip('kick', 1.4, {
  granny: { active: { 0: false } },
  fighter: {
    active: { 0: true },
    y: { 0: GROUND, 0.2: [GROUND + 60, 'quadOut'], 0.4: [GROUND, 'quadIn'] },
    x: { 0: GRANNY.x, 0.4: GRANNY.x + 70 },
  },
  shout: { scale: { 0.1: 0, 0.35: [0.9, 'backOut'] }, angle: { 0.1: -16, 0.35: 6 } },
  demand: { active: { 0: true, 0.2: false } },
  thief: { active: { 0: true, 0.35: false } },
  runner: {
    active: { 0: false, 0.35: true },
    x: { 0.35: THIEF.x, 1.4: [620, 'quadIn'] },
    y: {
      0.35: GROUND,
      0.5: [GROUND + 50, 'quadOut'],
      0.65: [GROUND, 'quadIn'],
      0.9: GROUND + 14,
      1.15: GROUND,
    },
  },
});

const scene = street({
  horizon: -84,
  sky: '#ffd9a8',
  storeys: 1,
  houses: ['#e9a07f', '#7fb7b0', '#d98fa0', '#a99bd6'],
});

/**
 * Later entries lie over earlier ones. The shout starts at scale 0 and stays unseen until the clip
 * lets it grow from 0.1 seconds on.
 */
export default level({
  words,
  scene: [
    scene,
    robber,
    running,
    demand,
    girlNode,
    fighter,
    clothesNode,
    goodsNode,
    proudNode,
    picture('shout', shout, { x: 104, y: 196, scale: 0 }, [
      label('cry', words.cry.zh, { width: 190, height: 90, ...bigWords(56, colours.red) }),
    ]),
  ],
  mark: { x: 190, y: -250 },
  rules: [Level_424, { clothesNode, girlNode, bgNode: [scene], goodsNode, proudNode }],
  atTheWin: kick,
});
