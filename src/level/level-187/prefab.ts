/*
 * Sets the table for two with the three dolls, one inside the other, and a ring in the smallest.
 * The dolls are built from the inside out, because each is handed to the next as its contents, but
 * `Level_187` gets them outermost first. When the last is open it plays `seen` and activates the
 * hearts.
 */
import shy from 'noto:anxious-face-with-sweat';
import moved from 'noto:face-holding-back-tears';
import relieved from 'noto:grinning-face-with-sweat';
import cup from 'noto:hot-beverage';
import ringPicture from 'noto:ring';
import cakePicture from 'noto:shortcake';
import curious from 'noto:thinking-face';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { ClipPlayer, clip, type Picture, picture, use } from '../../engine';
import { colours, groundShadow, man, rays, room, woman } from '../../look';
import { doll, tableCloth } from './dolls';
import { Level_187 } from './level';
import words from './words';

/** The height on which the dolls stand. */
const TABLE = -385;

/**
 * Given in scene coordinates, although it ends up three dolls deep.
 */
const ring = picture('ring', ringPicture, { y: TABLE + 58, width: 92 });
/**
 * Heights of about 243, 346 and 480 let each doll disappear in the next. The inner ones stand 10
 * and 6 higher than the outermost.
 */
const small = doll(
  'doll2',
  TABLE + 10,
  0.76,
  { scarf: '#4a9e6b', dress: '#6fc18a', ornament: colours.pink, mood: 'surprised' },
  ring,
);
const middle = doll(
  'doll1',
  TABLE + 6,
  1.08,
  { scarf: '#3f86c9', dress: '#5aa5df', ornament: '#ffffff', mood: 'curious' },
  small,
);
const large = doll(
  'doll0',
  TABLE,
  1.5,
  { scarf: '#d94f4a', dress: '#e8635c', ornament: colours.yellow, mood: 'proud' },
  middle,
);

/**
 * Separate from the dolls, since it has to shrink as they open: to 0.74, 0.48 and 0.22 of its
 * size.
 */
const shadow = picture('shadow', groundShadow(300), { y: TABLE + 6 });

const her = woman(
  'her',
  { face: curious, hair: 'bob', shirt: colours.yellow, skirt: colours.yellow },
  { x: -258, y: -215, scale: 1.2 },
);
const him = man(
  'him',
  { face: shy, arms: 'back', shirt: '#4c8f7a', detail: 'bow', detailColour: colours.red },
  { x: 258, y: -205, scale: 1.2 },
);

/**
 * The path to the ring spells out the nesting, so it breaks if a doll is renamed or taken out. The
 * ring rises to `TABLE + 210`, the middle of the rays. Her face changes first, at 0.3, and his at
 * 0.6.
 */
const seen = clip('seen', 1.2, {
  'doll0/inside/doll1/inside/doll2/inside/ring': {
    y: { 0: TABLE + 58, 0.5: [TABLE + 210, 'backOut'] },
    scale: { 0: 1, 0.5: [2.6, 'backOut'] },
    angle: { 0: 0, 0.25: -12, 0.5: 8, 0.7: 0 },
  },
  rays: { scale: { 0.1: 0, 0.6: [1.4, 'quadOut'] }, angle: { 0: 0, 1.2: 24 } },
  'her/face': { frame: { 0: curious, 0.3: moved } },
  'him/face': { frame: { 0: shy, 0.6: relieved } },
});

const served = (name: string, frame: Picture, x: number, width: number, scaleX = 1) =>
  picture(name, frame, { x, y: TABLE - 34, width, scaleX });

/**
 * Inactive until the ring is revealed.
 */
const loveDragon = [
  hearts('love0', { width: 170, size: 62, rise: 150 }, { x: -258, y: 20, active: false }),
  hearts('love1', { width: 170, size: 62, rise: 150 }, { x: 258, y: 30, active: false }),
];

/**
 * `severalFingers` matters because `Level_187` ignores touches with fewer than two. The
 * `ClipPlayer` sits on the level itself, where the rules look for it.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f6c9cf', pattern: 'dots', floor: '#b9795f', window: 'none', horizon: -300 }),
    picture('rays', rays('#fff3c9', 0.75), { y: TABLE + 210, scale: 0 }),
    her,
    him,
    picture('table', tableCloth, { y: TABLE + 62, anchorY: 1 }),
    served('cup0', cup, -292, 112),
    served('cake', cakePicture, 196, 104),
    served('cup1', cup, 300, 112, -1),
    shadow,
    large,
    ...loveDragon,
  ],
  mark: { x: 0, y: -520 },
  severalFingers: true,
  rules: [Level_187, { items: [large, middle, small], loveDragon, shadow }],
  with: [use(ClipPlayer, { clips: [seen] })],
});
