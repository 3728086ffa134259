/*
 * Sets up a balloon that rises beside a boy's tree house, with a tree on the left and a roof on
 * the right for a drawn slope to rest on. Roof, balcony and ground are bodies without a picture of
 * their own: the cabin and the meadow show them. The rules get the balloon's contact and body, the
 * thumb and the boy's face, and Level_198 wins when the balloon touches the body with the boy's
 * tag.
 */
import balloonPicture from 'noto:balloon';
import longing from 'noto:face-holding-back-tears';
import beaming from 'noto:star-struck';
import thumb from 'noto:thumbs-up';
import { ball, lineLevel, solid, solidShape } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, Figure, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  line,
  meadow,
  oval,
  partOf,
  row,
  shade,
  shape,
  tint,
} from '../../look';
import { Level_198 } from './level';
import words from './words';

/**
 * The upper edge of the ground: its body is 60 high with its middle 30 lower, at -460.
 */
const GROUND = -430;

/**
 * The negative gravity scale makes it rise, and without friction it slides on along a slanting
 * line.
 */
const balloon = ball(
  'balloon',
  { x: -140, y: -260, width: 96 },
  {
    type: 'dynamic',
    tag: 3,
    gravityScale: -0.85,
    fixedRotation: true,
    density: 0.15,
    friction: 0,
    linearDamping: 0.2,
  },
  [picture('look', balloonPicture, { y: -16, width: 134 })],
);

const trunk = drawn(
  'pole-tree',
  150,
  470,
  oval(75, 458, 64, 11, 'rgba(0,0,0,.1)'),
  shape('M54 462Q66 300 60 60H94Q88 300 102 462Z', colours.wood),
  circle(40, 66, 40, shade(colours.green)) +
    circle(112, 66, 38, shade(colours.green)) +
    circle(76, 52, 50, colours.green),
  box(24, 6, 104, 20, tint(colours.green, 0.15), 10),
);
/**
 * Reaches from GROUND up to 20: the middle is (-430 + 20) / 2 = -205, the height 20 + 430 = 450.
 */
const tree = solid(
  'tree',
  { x: -310, y: (GROUND + 20) / 2, width: 90, height: 20 - GROUND },
  { friction: 1 },
  [picture('look', trunk, { y: 8, width: 150 })],
);

/** A tree house with a balcony and a flat roof. */
const cabin = drawn(
  'cabin',
  230,
  650,
  box(150, 330, 34, 320, colours.wood),
  box(40, 60, 180, 250, '#f2c48d'),
  row(5, (i) => line(`M40 ${100 + i * 46}H220`, shade('#f2c48d'), 4)),
  box(90, 130, 70, 180, '#6b4a35', 8),
  box(0, 306, 230, 24, colours.wood, 6),
  box(16, 34, 214, 28, colours.red, 8),
  box(16, 34, 214, 9, tint(colours.red, 0.3), 5),
);
const roof = solid('roof', { x: 290, y: 172, width: 190, height: 26 }, { friction: 1 });
/**
 * Its upper edge is -108 + 11 = -97, and the boy's lowest corners are at -96, so he starts out
 * standing on it.
 */
const floor = solid('balcony', { x: 305, y: -108, width: 150, height: 22 }, { friction: 1 });

const kid = boy('kid', { face: longing, arms: ['up', 'hang'], shirt: colours.cool }, { scale: 0.92 });
/**
 * The outline is wider at the upper left, -74 against -48 at his feet. The tag has to equal BOY in
 * level.ts, or the balloon's touch is ignored.
 */
const role = solidShape(
  'role',
  { x: 235, y: 0 },
  [
    { x: -74, y: 96 },
    { x: -48, y: -96 },
    { x: 44, y: -96 },
    { x: 44, y: 96 },
  ],
  { tag: 1 },
  [kid],
);

const nod = clip('zan', 0.5, {
  '.': { scale: { 0: 0.3, 0.25: [1.2, 'backOut'], 0.5: 1 }, angle: { 0: -30, 0.3: 8, 0.5: 0 } },
});
/**
 * Stays inactive until Level_198 switches it on at the winning touch.
 */
const zan = picture('zan_ske', thumb, {
  x: 90,
  y: -240,
  width: 150,
  active: false,
  with: [use(Figure, { clips: [nod] })],
});

/**
 * The constant floor is the balcony; the ground is the solid named 'floor' made in this list. The
 * balloon has to be first in lineBreakObjs, since Level_198 puts entry 0 under the line.
 */
export default lineLevel({
  words,
  scene: [
    meadow({ horizon: -118, sky: '#bfeaf2', grass: '#b5d56a', sun: 'none', trees: 'none' }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }),
    picture('cabin', cabin, { x: 275, y: -122, width: 230 }),
    roof,
    floor,
    tree,
    role,
    balloon,
    zan,
  ],
  watch: { x: -318, y: 270 },
  mark: { x: -110, y: -120 },
  rules: [
    Level_198,
    {
      lineBreakObjs: [balloon.get(PhysicsContact)],
      dynamicObjs: [balloon.get(RigidBody)],
      bodyType: 'static',
      zan: zan.get(Figure),
      friction: 1,
      face: partOf(kid),
      glad: beaming,
    },
  ],
});
