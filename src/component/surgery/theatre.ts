/*
 * Draws the scenery of an operation and builds the nodes that `Surgery` moves. The level adds its
 * patient, what is inside and its tools through `scene`, which fixes what covers what. `scene` and
 * `rules` share the same nodes, so both have to come from one call of `operation`. The places all
 * follow from `TOP` and `OPENING`: cut, guide line and edge lie over each other only as long as
 * they are derived from these two.
 */
import pointing from 'noto:backhand-index-pointing-up';
import knifePicture from 'noto:kitchen-knife';
import heartPicture from 'noto:red-heart';
import { clip, Figure, mask, type NodeData, node, picture, use } from '../../engine';
import { at, box, circle, colours, drawn, line, mirrored, paper, row, shape } from '../../look';
import { zip } from '../../sound';

/** The upper end of every cut. */
export const TOP = -25;

/** The cut, all open: nobody knew that a melon has a zip. */
export const OPENING = { width: 210, height: 320 };
/**
 * An almond shape, `inset` units smaller at each side. The control points lie outside the picture,
 * but the curve reaches only 0.75 * 1.3 = 0.975 of `side`: with no inset about 102 of 105 units,
 * so nothing is cut off.
 */
const lens = (inset: number, colour: string): string => {
  const { width, height } = OPENING;
  const side = width / 2 - inset;
  const [middle, top, bottom] = [width / 2, inset * 1.2, height - inset * 1.2];
  return shape(
    `M${middle} ${top}C${middle + side * 1.3} ${height * 0.3} ${middle + side * 1.3} ${height * 0.7} ${middle} ${bottom}` +
      `C${middle - side * 1.3} ${height * 0.7} ${middle - side * 1.3} ${height * 0.3} ${middle} ${top}Z`,
    colour,
  );
};
/**
 * Relies on `shape` writing exactly fill="none". If that text changed, `replace` would find
 * nothing, and the teeth would vanish without an error.
 */
const teeth = (inset: number): string =>
  lens(inset, 'none').replace(
    'fill="none"',
    'fill="none" stroke="#f2c14e" stroke-width="13" stroke-dasharray="9 8"',
  );
/**
 * From the largest to the smallest: each layer covers the middle of those before it and leaves a
 * rim of them.
 */
const opening = drawn(
  'opening',
  OPENING.width,
  OPENING.height,
  lens(0, '#3f7a4a'),
  teeth(9),
  lens(15, '#fff0c9'),
  lens(25, '#f6b8a4'),
);

/** The same, closed. */
const seam = drawn(
  'seam',
  30,
  OPENING.height,
  box(3, 0, 24, OPENING.height, '#3f7a4a', 10),
  row(19, (i) => box(7, 4 + i * 16.6, 16, 9, '#f2c14e', 3)),
);

/** The zip's own handle. */
const zipHandle = drawn(
  'zip-handle',
  100,
  130,
  shape('M30 6H70Q80 30 66 52H34Q20 30 30 6Z', '#d99a2b'),
  shape('M34 4H66Q74 26 62 44H38Q26 26 34 4Z', '#f2c14e'),
  `<rect x="34" y="44" width="32" height="76" rx="14" fill="#ffd977" stroke="#d99a2b" stroke-width="8"/>`,
  circle(50, 102, 8, '#d99a2b'),
);

/** Where the cut begins. */
const startMark = drawn('start', 100, 130, circle(50, 65, 22, '#ffffff'), circle(50, 65, 14, colours.go));

/** Dashes and arrows that run down the guide line; they repeat every 110 units. */
const LONG = 480;
const dashes = drawn(
  'dashes',
  20,
  LONG,
  row(9, (i) => line(`M10 ${i * 55 + 8}v26`, '#ffffff', 9)),
);
const arrows = drawn(
  'arrows',
  60,
  LONG,
  row(5, (i) => line(`M14 ${i * 110 + 40}L30 ${i * 110 + 56}L46 ${i * 110 + 40}`, colours.go, 10)),
);

/**
 * The left arm only; `tongs` mirrors it at 65, the middle of its 130 units, and the joint covers
 * where the two meet.
 */
const arm =
  shape('M52 250Q6 170 22 84Q28 46 44 22L58 30Q44 66 44 100Q44 170 68 240Z', '#9fb1bb') +
  shape('M52 246Q12 168 26 84Q31 48 44 24L50 28Q38 62 38 98Q38 170 62 240Z', '#dfe9ee') +
  line('M44 24L54 12', '#f0605a', 16);
/** They point upwards. */
export const tongs = drawn(
  'tongs',
  130,
  270,
  arm + mirrored(65, arm),
  circle(65, 246, 20, '#7f99a5') + circle(65, 242, 20, '#bccdd6'),
);

/** Where the patient lies. */
const bed = drawn(
  'bed',
  500,
  1100,
  box(0, 12, 500, 1088, '#8fb4c9', 60),
  box(0, 0, 500, 1088, '#ffffff', 60),
  box(60, 40, 380, 210, '#dbeaf3', 60),
  box(60, 32, 380, 204, '#eef6fb', 60),
);
const blanket = drawn(
  'blanket',
  500,
  420,
  box(0, 0, 500, 420, '#f59a8c', 36),
  row(6, (i) => box(0, 104 + i * 56, 500, 26, '#f8ada0')),
  box(0, 0, 500, 74, '#ffd9cf', 36),
);
/** A kidney dish, for tools that have done their work. */
const BEAN = 'M52 10Q95 30 138 10Q190 4 186 58Q180 112 95 114Q10 112 4 58Q0 4 52 10Z';
const dish = drawn(
  'dish',
  190,
  126,
  at(0, 8, shape(BEAN, '#7f99a5')),
  shape(BEAN, '#e3edf1'),
  at(95, 60, at(-95, -60, shape(BEAN, '#bccdd6')), 0.82),
);

const wobble = (length: number, more: number) =>
  ({
    '.': { scaleX: { 0: 1, [length / 2]: [1 + more, 'sineInOut'], [length]: [1, 'sineInOut'] } },
  }) as const;

/** What an operation needs besides the patient, what is inside, and the tool for that. */
export function operation() {
  const bottom = TOP - OPENING.height;
  // Hung by its upper edge, so that it grows downwards from the start of the cut when `Surgery`
  // scales it.
  const cutOpen = picture('opening', opening, { anchorY: 1 });
  // `Surgery` plays these by name. The last one also shows the seam, which lies behind the opening
  // and comes into view as that shrinks.
  const clips = [
    clip('1', 1, wobble(1, 0.08), 0),
    clip('2', 0.6, wobble(0.6, 0.12)),
    clip('3', 1, wobble(1, 0.06)),
    clip('5', 2.4, { ...wobble(2.4, 0.06), seam: { active: { 0: true } } }),
  ];
  const belly = node('belly', { y: TOP, with: [use(Figure, { clips })] }, [
    picture('seam', seam, { anchorY: 1, active: false }),
    cutOpen,
  ]);
  // `tip` has to stay the first child: `Surgery` takes that one to find what the knife touches.
  const knife = node('knife', { x: 262, y: -60, width: 200, height: 200 }, [
    // All of it: some look at the point, others at their finger.
    node('tip', { width: 200, height: 200 }),
    picture('blade', knifePicture, { width: 210, scaleX: -1 }),
  ]);
  // Starts at -25, while the edge runs from -55 to -315. For the first 30 units the opening
  // therefore stays at scale 0, and the cut counts as done 30 units before the line ends.
  const cursor = picture('cursor', startMark, { y: TOP });
  // Shorter than its line: whoever ends a little early has cut it, too.
  const edge = node('edge', { y: TOP - OPENING.height / 2, width: 130, height: OPENING.height - 60 });
  // The patterns' middle, 215 above the line's lower end. Being 480 long they cover -25 to 455,
  // and after scrolling down by 110 still -135 to 345, so the 320 units of the line never show a
  // gap.
  const guide = { y: OPENING.height / 2 + 55 };
  // Anchored at its lower end: as the cut takes away from its height, the upper end follows the
  // cursor down.
  const guideLine = node(
    'line',
    { y: bottom, width: 60, height: OPENING.height, anchorY: 0, with: [mask()] },
    [picture('dashes', dashes, guide), picture('arrows', arrows, guide)],
  );
  const trail = drawn('trail', 60, 60, circle(30, 30, 28, 'rgba(255,255,255,.7)'));
  // `Surgery` expects the trail first and the finger second. The trail's -10 makes up for the
  // hand's 10 and puts it right on the cut.
  const hand = node('hand', { x: 10, y: bottom, active: false }, [
    picture('trail', trail, { x: -10, y: -30 }),
    picture('finger', pointing, { x: 14, y: -110, width: 110 }),
  ]);
  const heartBox = node('heartBox', { y: -60 });
  const heart = picture('heart', heartPicture, { width: 80, active: false });
  return {
    knife,
    cursor,
    edge,
    /** The scene, from the rear to the front. */
    scene: (colour: string, patient: NodeData, inside: readonly NodeData[], tools: readonly NodeData[]) => [
      paper({ colour, pattern: 'crosses' }),
      picture('bed', bed, { y: -260 }),
      picture('dish', dish, { x: -272, y: 258 }),
      picture('dish', dish, { x: 272, y: 258 }),
      patient,
      belly,
      edge,
      ...inside,
      guideLine,
      picture('blanket', blanket, { y: -600 }),
      cursor,
      ...tools,
      knife,
      hand,
      heartBox,
      heart,
    ],
    /** What the rules work with. */
    rules: {
      tummyAnim: belly.get(Figure),
      opening: cutOpen,
      heartBox,
      heart,
      hand,
      line: guideLine,
      handle: zipHandle,
      closed: zip,
    },
  };
}
