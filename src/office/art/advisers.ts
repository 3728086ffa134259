/*
 * Draws the ten advisers from one table of looks: whole, cut off at the belt, or as a plain shape.
 * adviser() hands a row of the table to person(), bust() flattens that figure into a picture, and
 * bustShadow() turns the bust into a silhouette, so a change to a row shows in all three. Advisers
 * are numbered from 1 and the rows from 0, which makes the order of the table part of its meaning.
 */
import palette from 'noto:artist-palette';
import ballot from 'noto:ballot-box-with-ballot';
import kissing from 'noto:face-blowing-a-kiss';
import dizzy from 'noto:face-with-spiral-eyes';
import steaming from 'noto:face-with-steam-from-nose';
import singing from 'noto:grinning-squinting-face';
import bulb from 'noto:light-bulb';
import microphone from 'noto:microphone';
import money from 'noto:money-mouth-face';
import nerd from 'noto:nerd-face';
import party from 'noto:partying-face';
import pig from 'noto:pig-face';
import loving from 'noto:smiling-face-with-hearts';
import starry from 'noto:star-struck';
import teddy from 'noto:teddy-bear';
import tube from 'noto:test-tube';
import thinking from 'noto:thinking-face';
import type { NodeData, NodeValues, Picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  flattened,
  line,
  person,
  row,
  shade,
  shape,
  silhouette,
} from '../../look';

/**
 * Later shapes cover earlier ones, so the can hides the lower end of its neck. The label spans 14
 * to 46 across and 44 to 74 down, and the cross is centred on it at 30, 59.
 */
const spray = drawn(
  'spray',
  60,
  100,
  box(20, 0, 20, 18, colours.steel, 6),
  box(12, 16, 36, 12, shade(colours.pink), 6),
  box(6, 26, 48, 74, colours.pink, 12),
  box(14, 44, 32, 30, colours.white, 8),
  line('M22 59H38M30 51V67', colours.pink, 6),
);
/**
 * The lighter shape lies about 6 inside the darker one, which leaves a rim all round. The dots
 * stand at 42, 65 and 88, so the middle one is halfway across the 130, and it sits 10 lower than
 * its neighbours.
 */
const pillow = drawn(
  'pillow',
  130,
  100,
  shape('M6 6Q65 22 124 6Q112 50 124 94Q65 78 6 94Q18 50 6 6Z', shade(colours.cool)),
  shape('M12 10Q65 26 118 10Q106 48 118 84Q65 70 12 84Q24 48 12 10Z', '#cdeffd'),
  row(3, (i) => circle(42 + i * 23, 46 + (i % 2) * 10, 7, colours.white)),
);

/**
 * Taken from the second parameter of person(), so the table is checked against whatever person()
 * accepts. NonNullable removes the undefined that an optional parameter brings along.
 */
type Looks = NonNullable<Parameters<typeof person>[1]>;

/** The advisers as they look, by their number. */
const looks: Looks[] = [
  {
    face: nerd,
    shirt: '#2f9e8f',
    trousers: '#2f9e8f',
    detail: 'jacket',
    detailColour: colours.yellow,
    hair: 'side',
    hairColour: '#3d2a22',
    arms: ['hips', 'carry'],
    holds: bulb,
    holdsWidth: 92,
  },
  {
    face: kissing,
    shirt: colours.pink,
    skirt: colours.pink,
    detail: 'collar',
    hair: 'afro',
    hairColour: '#f2c46b',
    hat: 'bow',
    arms: ['hips', 'carry'],
    holds: spray,
    holdsWidth: 54,
  },
  {
    face: singing,
    shirt: colours.steel,
    trousers: colours.steel,
    detail: 'jacket',
    detailColour: colours.white,
    hair: 'curly',
    hairColour: '#d5d2d6',
    arms: ['up', 'hold'],
    holds: microphone,
  },
  {
    face: party,
    shirt: colours.orange,
    trousers: colours.navy,
    detail: 'stripes',
    detailColour: colours.yellow,
    arms: 'up',
  },
  {
    face: loving,
    shirt: '#fdfdfb',
    skirt: '#fdfdfb',
    detail: 'buttons',
    detailColour: colours.red,
    hair: 'bob',
    hairColour: '#8a4a2e',
    hat: 'nurse',
    arms: ['hips', 'carry'],
    holds: teddy,
    holdsWidth: 100,
  },
  {
    face: starry,
    shirt: colours.purple,
    skirt: colours.purple,
    detail: 'apron',
    detailColour: colours.white,
    hair: 'bun',
    hairColour: '#c0503f',
    hat: 'beret',
    arms: ['up', 'carry'],
    holds: palette,
    holdsWidth: 104,
  },
  {
    face: dizzy,
    shirt: '#fdfdfb',
    trousers: colours.cool,
    detail: 'jacket',
    detailColour: colours.mint,
    hair: 'spiky',
    hairColour: '#b4b3bd',
    arms: ['hips', 'carry'],
    holds: tube,
    holdsWidth: 84,
  },
  {
    face: steaming,
    shirt: '#6d8b4e',
    trousers: '#6d8b4e',
    detail: 'badge',
    detailColour: colours.yellow,
    hat: 'police',
    hatColour: '#55703a',
    arms: ['hips', 'carry'],
    holds: pillow,
    holdsWidth: 118,
  },
  {
    face: money,
    shirt: colours.navy,
    trousers: colours.navy,
    detail: 'jacket',
    detailColour: colours.pink,
    hat: 'top',
    arms: ['hips', 'carry'],
    holds: pig,
    holdsWidth: 96,
  },
  {
    face: thinking,
    shirt: colours.red,
    trousers: colours.steel,
    detail: 'tie',
    detailColour: colours.yellow,
    hair: 'side',
    hairColour: '#b4b3bd',
    arms: ['wave', 'carry'],
    holds: ballot,
    holdsWidth: 104,
  },
];

/** An adviser as a person. */
export const adviser = (id: number, values: NodeValues = {}): NodeData =>
  person(`adviser${id}`, { shadow: false, ...looks[id - 1] }, values);

/**
 * The proportion is that of the portraits on the adviser page, 270 by 288 and 150 by 160. The
 * picture reaches 160 below its centre. bust() moves the figure to 76 - 160 = -84, where the belt,
 * another 76 down, falls on -160, the lower edge; everything below it is cut off.
 */
const BUST = { width: 300, height: 320 };
/** The belt of a grown person, below the middle of the figure. */
const BELT = 76;

/** An adviser down to the belt: behind a desk, or in a frame. */
export const bust = (id: string): Picture | undefined =>
  looks[Number(id) - 1] &&
  flattened(`bust${id}`, BUST.width, BUST.height, adviser(Number(id), { y: BELT - BUST.height / 2 }));

/** The shape of an adviser who is still to be won. */
export const bustShadow = (id: string): Picture | undefined => {
  // Working from the finished bust gives the shape the same size and outline as the picture it
  // stands in for. An id without a row, such as '0' or '11', yields undefined in bust() and is
  // passed on here, whereas adviser() would still draw a person without a look.
  const whole = bust(id);
  return whole && silhouette(whole, '#cdb48c');
};
