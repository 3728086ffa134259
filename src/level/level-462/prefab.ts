/*
 * Builds a barber's shop with a poster, a bald customer and loose tools, and passes the parts to
 * Level_462. The hair on the poster is a node of its own outside game, since the player drags it.
 * When it reaches the head, the level hides it and plays the clip on game, which shows a second
 * hairdo on the customer.
 */
import broomPicture from 'noto:broom';
import flushed from 'noto:flushed-face';
import scissorsPicture from 'noto:scissors';
import sad from 'noto:slightly-frowning-face';
import smirking from 'noto:smirking-face';
import starStruck from 'noto:star-struck';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, node, picture, playing, use } from '../../engine';
import { colours, hairDryer, room } from '../../look';
import { scissors as snip } from '../../sound';
import { Level_462 } from './level';
import { barberPole, glitter, gown, hairdo, poster, seat } from './pictures';
import words from './words';

const POSTER = { x: -200, y: 126 };
const MODEL = { x: POSTER.x, y: POSTER.y + 26 };
const HEAD = { x: 150, y: -60 };
/** Hair sits so far above the middle of a face. */
const ABOVE = 62;

/**
 * Its angle must start at 0, because cutOff() lets the hair drop only then; that also keeps a
 * second snip from dropping it further.
 */
const hair = picture('hair', hairdo, { x: MODEL.x, y: MODEL.y + ABOVE * 0.9, width: 196 });
/**
 * An unseen target of 130 by 130 round the customer's face; the hair is taken as soon as it
 * overlaps this.
 */
const head0 = node('head', { ...HEAD, width: 130, height: 130 });

/**
 * Paths start at game. The new hair is a child of the customer, so it tilts along with the head.
 * The model ends at the height where it began.
 */
const proud = clip('proud', 1.2, {
  customer: {
    frame: { 0: starStruck },
    angle: { 0: 0, 0.3: [-10, 'sineInOut'], 0.7: [10, 'sineInOut'], 1: [0, 'sineInOut'] },
  },
  'customer/newHair': { active: { 0: true }, scaleY: { 0: 0.5, 0.25: [1.15, 'quadOut'], 0.4: 1 } },
  model: { frame: { 0: flushed }, y: { 0: MODEL.y, 0.1: [MODEL.y + 12, 'quadOut'], 0.25: MODEL.y } },
});
const game = node('game', { with: [use(ClipPlayer, { clips: [proud] })] }, [
  picture('poster', poster, POSTER),
  picture('model', smirking, { ...MODEL, width: 132 }),
  label('caption', words.poster.zh, { x: POSTER.x, y: POSTER.y - 140, width: 252, height: 56, size: 34 }),
  picture('pole', barberPole, { x: 320, y: 170 }),
  picture('seat', seat, { x: HEAD.x, y: -210 }),
  picture('gown', gown, { x: HEAD.x, y: -226 }),
  picture('customer', sad, { ...HEAD, width: 146 }, [
    picture('newHair', hairdo, { y: 84, width: 216, active: false }),
  ]),
]);

/**
 * The first and last keys are equal, so a repeat shows no jump. The '.' means the node that plays
 * the clip.
 */
const twinkle = clip(
  'twinkle',
  0.8,
  { '.': { opacity: { 0: 120, 0.4: 255, 0.8: 120 }, scale: { 0: 0.94, 0.4: 1.06, 0.8: 0.94 } } },
  0,
);
const star = picture('star', glitter, {
  x: HEAD.x,
  y: HEAD.y + 40,
  active: false,
  with: [playing(twinkle)],
});

const scissors = picture('scissors', scissorsPicture, { x: -255, y: -330, width: 120 });
const tools = node('tools', {}, [
  picture('1', hairDryer(colours.orange), { x: -110, y: -480, width: 170 }),
  picture('2', broomPicture, { x: -290, y: -510, width: 140 }),
]);

const salon = room({ horizon: -230, wall: '#f6e7a9', pattern: 'stripes', floor: '#7d6a8a', window: 'none' });

/**
 * Hair and scissors come last, so they lie over the poster and the customer while dragged.
 */
export default level({
  words,
  scene: [salon, game, head0, star, tools, hair, scissors],
  mark: { x: 140, y: -470 },
  rules: [Level_462, { game, hair, head0, star, scissors, snip }],
  base: { bgNode: [salon], moveResetNode: tools },
});
