/*
 * Builds the room in which the glasses pass for the wheels of a bicycle, and gives Level_172 the
 * nodes it works with. The same spectacles exist twice: one pair hangs on the wall and is dragged,
 * the other is on his face from the start with opacity 0 and is shown at the win.
 */
import cat from 'noto:cat';
import squinting from 'noto:expressionless-face';
import happy from 'noto:grinning-face-with-big-eyes';
import teapot from 'noto:teapot';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { button, clip, node, picture } from '../../engine';
import { clock, colours, grandpa, partOf, room, sofa, table } from '../../look';
import { Level_172 } from './level';
import { bicycle, emptyCase, spectacles, spectaclesShadow, upright, upsideDown } from './things';
import words from './words';

const FLOOR = -230;
/** How large he stands in the room; his glasses fit his face at this size. */
const SIZE = 1.6;
/**
 * The clip at the win sets absolute heights, so it reckons from here as well. The eyes are at -250
 * + 85 * 1.6 = -114.
 */
const HIS_PLACE = { x: 130, y: -250 };
/** The height of his eyes above his middle. */
const EYES = 85;

// ---- He and his glasses --------------------------------------------------------------------------------

const worn = picture('worn', spectacles, { y: EYES, width: spectacles.width / SIZE, opacity: 0 });
const eyes = node('eyes', { y: EYES, width: 120, height: 60 });
const him = grandpa(
  'grandpa',
  { face: squinting, arms: ['hips', 'carry'], wears: [], holds: upsideDown, holdsWidth: 96 },
  { ...HIS_PLACE, scale: SIZE },
  [worn, eyes],
);

const hubs = { x: -205, y: 110 };
const hooked = node('hubs', hubs);
const glasses = picture('glasses', spectacles, hubs);
/**
 * Level_172 measures the way from the glasses to this place once, at the start, and keeps the
 * shadow at that distance.
 */
const shadow = picture('shadow', spectaclesShadow, { x: hubs.x + 5, y: hubs.y - 9 });
/**
 * The anchor is the nail, 94 from the left and 10.5 from the top of the picture. The hubs' middle
 * is 6 further right and 119.5 lower, hence -6 and +120: so both hubs lie on the lenses.
 */
const frame = picture('bicycle', bicycle, { x: hubs.x - 6, y: hubs.y + 120, anchorX: 0.47, anchorY: 0.93 });

// ---- The room ------------------------------------------------------------------------------------------

const press = [button({ pressScale: 1.08 })];
/**
 * The cat has to stay first: the scene puts it behind the table, and the others on top.
 */
const decoys = [
  picture('cat', cat, { x: -255, y: -190, width: 150, with: press }),
  picture('case', emptyCase, { x: -255, y: -415, width: 150, with: press }),
  picture('teapot', teapot, { x: -90, y: -410, width: 125, with: press }),
];

/** The bicycle swings round its nail, and he sees the world. */
const seen = clip('seen', 0.9, {
  bicycle: { angle: { 0: 0, 0.2: -14, 0.45: 10, 0.7: -5, 0.9: 0 } },
  grandpa: { y: hops(HIS_PLACE.y) },
  glasses: { y: hops(HIS_PLACE.y + EYES * SIZE) },
});

export default level({
  words,
  scene: [
    room({
      horizon: FLOOR,
      wall: '#cfe6d4',
      pattern: 'stripes',
      floor: '#c99a6b',
      window: 'none',
      plant: true,
    }),
    hooked,
    picture('clock', clock(10, 10), { x: 215, y: 195, width: 130 }),
    picture('sofa', sofa(colours.plum, 400), { x: -190, y: -230 }),
    decoys[0],
    picture('table', table(380, 170), { x: -180, y: -545 }),
    ...decoys.slice(1),
    him,
    shadow,
    glasses,
    frame,
  ],
  rules: [
    Level_172,
    {
      startPosNode: hooked,
      endPosNode: eyes,
      eyeGlass: [glasses, shadow],
      bicycle: frame,
      glassNode: worn,
      roleGlass: partOf(him),
      roleGlassFrame: happy,
      roleGlass2: partOf(him, 'item'),
      roleGlassFrame2: upright,
    },
  ],
  clicks: { onClickSound: decoys },
  atTheWin: seen,
});
