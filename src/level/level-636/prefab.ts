/*
 * Sets a flask on a bench in front of a professor. Two invisible areas on the flask tell Level_636
 * which part is held, and the liquids are pictures that take each other's place.
 */
import hot from 'noto:hot-springs';
import curious from 'noto:nerd-face';
import thrilled from 'noto:star-struck';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { classroom, doctor, says } from '../../look';
import { bubble } from '../../sound';
import { Level_636 } from './level';
import { apart, bench, boiledOver, chalk, glass, mixed } from './pictures';
import words from './words';

const BENCH = -370;
const FLASK = { x: -70, y: BENCH + 186 };

/**
 * The neck area reaches down to 35 and the belly area up to 29, so they don't overlap and a touch
 * has one clear meaning.
 */
const bottleMouth = node('mouth', { y: 120, width: 150, height: 170 });
const bottleBody = node('belly', { y: -86, width: 290, height: 230 });
const water0 = picture('apart', apart);
const water2 = picture('mixed', mixed, { active: false });
const bottle = node('flask', FLASK, [water0, water2, picture('glass', glass(hot)), bottleBody, bottleMouth]);
/**
 * Not a child of the flask but a picture in front of it, so the froth covers the glass. It starts
 * at the same point, and Level_636 moves both together.
 */
const water1 = picture('boiled-over', boiledOver, { ...FLASK, active: false });

const warning = says(
  'warning',
  words.hot.zh,
  { x: 40, y: 282, active: false },
  { width: 470, height: 96, tail: 'right' },
);

/**
 * The hops begin at 0.6, just when the mixed liquid appears, as Level_636 starts both at once.
 * They start and end at -110, where the professor stands.
 */
const discovered = clip('discovered', 1, {
  'professor/face': { frame: { 0: curious, 0.6: thrilled } },
  professor: {
    y: {
      0.6: -110,
      0.7: [-76, 'quadOut'],
      0.8: [-110, 'quadIn'],
      0.9: [-86, 'quadOut'],
      1: [-110, 'quadIn'],
    },
  },
});

/**
 * The player sits on the level itself, where Level_636 looks for it; without it the win would
 * still come, but without the hops.
 */
export default level({
  words,
  scene: [
    classroom({ horizon: -270, wall: '#d5e6f2', board: '#35506e' }),
    picture('chalk', chalk, { x: -160, y: 128, width: 210 }),
    doctor(
      'professor',
      { face: curious, hair: 'spiky', hairColour: '#e9e6ee', arms: 'hold' },
      { x: 220, y: -110, scale: 1.3 },
    ),
    picture('bench', bench('#8fa3bb'), { y: BENCH + 150, anchorY: 1 }),
    bottle,
    water1,
    warning,
  ],
  mark: { x: 190, y: -450 },
  rules: [Level_636, { bottleMouth, bottleBody, bottle, water0, water1, water2, warning, fizzSound: bubble }],
  with: [use(ClipPlayer, { clips: [discovered] })],
});
