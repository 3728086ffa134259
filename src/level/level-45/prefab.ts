/*
 * Builds a level in which a drawn line has to keep two falling cherries off a snail. The cherries
 * are dynamic bodies, tied by a joint and joined to the eye by a cord, while floor, mushrooms and
 * snail are solids measured from `GROUND`. The rules get both cherry bodies, the snail's `Man` and
 * the clip player of the bang. `first` has to exist before `second`, whose cord and joint point to
 * it.
 */
import leafPicture from 'noto:leaf-fluttering-in-wind';
import snailPicture from 'noto:snail';
import { ball, bang, Cord, guideHand, lineLevel, solid } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { ClipPlayer, type ComponentData, picture, use } from '../../engine';
import { DistanceJoint, RigidBody } from '../../engine/physics';
import { circle, colours, drawn, forest, line, shade, shadow, shape, tint } from '../../look';
import { hit } from '../../sound';
import { Level_45 } from './level';
import words from './words';

/**
 * The top of the floor: its middle is at -460 and it is 60 high, so it ends at -430.
 */
const GROUND = -430;
const RED = '#d8384c';

/**
 * A darker disc with a slightly smaller one set up and to the left on it, which leaves a shaded
 * rim at the lower right. The light stroke is the gloss.
 */
const cherryPicture = drawn(
  'cherry',
  120,
  120,
  circle(60, 60, 58, shade(RED)),
  circle(56, 56, 52, RED),
  line('M22 52Q26 26 50 20', tint(RED, 0.6), 9),
);
/**
 * The picture is 108 wide and the body 104, so the drawn edges overlap a little where cherries
 * touch something. `also` takes components that only one of the cherries needs.
 */
const cherry = (name: string, x: number, y: number, also: readonly ComponentData[] = []) =>
  ball(
    name,
    { x, y, width: 104 },
    { type: 'dynamic', tag: 1, restitution: 0.1, angularDamping: 1 },
    [picture('look', cherryPicture, { width: 108 })],
    also,
  );
const first = cherry('cherry0', -62, 120);
/** One stem holds both. */
const second = cherry('cherry1', 62, 96, [
  use(Cord, { end: first, from: { x: 0, y: 44 }, to: { x: 0, y: 44 }, bow: 128 }),
  use(DistanceJoint, { connected: first.get(RigidBody), collides: true }),
]);

/**
 * The colour is part of the name, so that caps of different colours don't share one name.
 */
const cap = (colour: string) =>
  drawn(
    `mushroom${colour}`,
    210,
    230,
    shadow(105, 218, 70),
    shape('M70 110Q64 180 56 214Q105 232 154 214Q146 180 140 110Z', '#fff3df'),
    shape('M128 110Q134 180 130 222Q146 220 154 214Q146 180 140 110Z', shade('#fff3df')),
    shape('M4 110Q4 12 105 12T206 110Q206 128 180 128H30Q4 128 4 110Z', colour),
    circle(62, 66, 17, '#ffffff') +
      circle(118, 44, 13, '#ffffff') +
      circle(154, 88, 19, '#ffffff') +
      circle(102, 98, 11, '#ffffff'),
  );
/**
 * The middle is 110 above the ground and the body 196 high, so the top is at GROUND + 208 = -222.
 * A roof has to rest there, above the snail.
 */
const mushroom = (name: string, x: number, colour: string) =>
  solid(name, { x, y: GROUND + 110, width: 150, height: 196 }, { friction: 0.8 }, [
    picture('look', cap(colour), { y: 4, width: 196 }),
  ]);
/**
 * Each is 150 wide, so the inner sides are at -195 and 195. A line has to be longer than the 390
 * between them to lie on both.
 */
const mushrooms = [mushroom('mushroom0', -270, colours.orange), mushroom('mushroom1', 270, colours.purple)];

/**
 * The body is smaller than the picture, which is 168 wide and raised by 12. `Man` is added as a
 * component so that the rules can fetch it below.
 */
const snail = solid(
  'man',
  { x: 0, y: GROUND + 62, width: 130, height: 108 },
  {},
  [picture('snail', snailPicture, { width: 168, y: 12 })],
  Man,
);

/**
 * Runs in from the right edge of its 750 units and thins out into leaves on the left. It is only a
 * picture, without a body, so nothing can rest on it.
 */
const twig = drawn(
  'twig',
  750,
  150,
  line('M750 20Q520 10 375 66T250 96', colours.wood, 20),
  line('M560 22Q500 60 470 100', colours.wood, 12),
  shape('M470 96Q420 110 410 150Q470 150 480 100Z', colours.green),
  shape('M640 18Q600 -10 540 6Q580 50 640 24Z', colours.green),
  shape('M300 84Q260 30 200 40Q220 100 290 96Z', shade(colours.green)),
);

const bombAnim = bang();
/**
 * Goes from one mushroom to the other in a shallow arc, 30 higher in the middle, and so shows the
 * line that spans both.
 */
const guide = guideHand([-230, -140], [0, -110], [230, -140]);

/**
 * Both cherries reach the rules, one as `stone` and one in `others`. Leaving out the second would
 * leave the rules without a body that falls just the same.
 */
export default lineLevel({
  words,
  scene: [
    forest({ horizon: -200, light: '#fdf3c9', ground: '#a9cf5d' }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }),
    picture('twig', twig, { y: 250 }),
    picture('leaf', leafPicture, { x: -250, y: -500, width: 90 }),
    ...mushrooms,
    snail,
    first,
    second,
    bombAnim,
    guide,
  ],
  watch: { x: -318, y: 200 },
  mark: { x: -40, y: 95 },
  rules: [
    Level_45,
    {
      stone: first.get(RigidBody),
      others: [second.get(RigidBody)],
      man: snail.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: hit,
      guide,
    },
  ],
});
