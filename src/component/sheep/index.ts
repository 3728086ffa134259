/*
 * Draws a sheep from a few shapes and moves it with clips. Body, head and legs are separate child
 * pictures, and the clips reach them by name, so the names in `sheep` and the keys in the clips
 * have to agree. The node is built in the lying pose, with folded legs. "up" leads from that pose
 * to the standing one in which "walk" begins.
 */
import {
  type Clip,
  clip,
  Figure,
  type NodeData,
  type NodeOptions,
  node,
  type Picture,
  picture,
  use,
} from '../../engine';
import { circle, drawn, groundShadow, line, oval, row } from '../../look';

const WOOL = '#fffaf0';
const FOLD = '#e6dcc9';
const FACE = '#5b4a56';
const LEG = '#4a3b46';

/**
 * The whole shape is drawn twice, first in the fold colour and then in white a little higher, so
 * that a darker rim stays in sight below. The four short curves on top are curls.
 */
const body = drawn(
  'wool',
  240,
  170,
  ...[FOLD, WOOL].flatMap((colour, i) => [
    oval(116, 90 - i * 5, 92, 62, colour),
    row(11, (k) => {
      // Eleven tufts are spread evenly over an ellipse. Tuft 0 has angle 0 and lies at x = 116 +
      // 80 = 196; the radii go 30, 33, 36 and begin again.
      const angle = (k / 11) * 2 * Math.PI;
      return circle(
        116 + Math.round(Math.cos(angle) * 80),
        90 - i * 6 + Math.round(Math.sin(angle) * 48),
        30 + (k % 3) * 3,
        colour,
      );
    }),
  ]),
  ...[
    [70, 74],
    [122, 58],
    [166, 92],
    [98, 112],
  ].map(([x, y]) => line(`M${x - 15} ${y}Q${x} ${y + 16} ${x + 15} ${y}`, FOLD, 6)),
);

/**
 * Later shapes cover earlier ones: the eye lies on the face, and the woolly fringe comes last.
 * Each head has the same size, so a clip can swap the frame without the head jumping.
 */
const head = (name: string, eye: string) =>
  drawn(
    name,
    130,
    130,
    oval(26, 58, 24, 11, '#463843'),
    oval(76, 72, 40, 46, FACE),
    oval(84, 96, 30, 22, '#6f5c69'),
    circle(92, 92, 3, LEG) + circle(104, 91, 3, LEG),
    line('M86 106Q96 112 106 104', LEG, 4),
    eye,
    ...[
      [52, 34, 21],
      [76, 26, 23],
      [98, 36, 17],
    ].map(([x, y, radius]) => circle(x, y, radius, WOOL)),
  );

const heads = {
  /** It would rather stay. */
  stubborn: head(
    'stubborn',
    circle(84, 66, 12, '#ffffff') +
      circle(88, 69, 6, '#2d2430') +
      oval(84, 58, 14, 8, FACE) +
      line('M71 63H97', LEG, 5),
  ),
  asleep: head('asleep', line('M72 62Q84 74 96 62', FOLD, 5)),
  keen: head(
    'keen',
    circle(84, 64, 14, '#ffffff') + circle(89, 64, 8, '#2d2430') + circle(92, 61, 2.6, '#ffffff'),
  ),
};

const leg = drawn('leg', 22, 74, line('M11 11V60', LEG, 20), oval(12, 66, 11, 8, '#2d2430'));
/**
 * Where the legs stand, from left to right. The index gives each leg its name, `leg0` to `leg3`,
 * and its turn in walking.
 */
const LEGS = [-58, -26, 34, 64];
/** How far the body lies below its place on four legs. */
const LYING = -46;

/**
 * Gives each leg its tracks under the name that its picture has in `sheep`.
 */
const legs = (motion: (index: number) => object) =>
  Object.fromEntries(LEGS.map((_, index) => [`leg${index}`, motion(index)]));

/**
 * Idle and asleep differ only in the head. The body rises by 3 and sinks again, and the head dips
 * twice in the second half. First and last values are equal, so a repeat shows no jump. The leg
 * angle is set to 0 because "walk" may have left it turned.
 */
const lying = (name: string, frame: Picture) =>
  clip(
    name,
    1.2,
    {
      wool: { y: { 0: LYING, 0.6: [LYING + 3, 'sineInOut'], 1.2: [LYING, 'sineInOut'] } },
      head: {
        frame: { 0: frame },
        y: {
          0: LYING + 30,
          0.6: LYING + 30,
          0.75: LYING + 25,
          0.9: LYING + 30,
          1.05: LYING + 25,
          1.2: LYING + 30,
        },
      },
      ...legs(() => ({ scaleY: { 0: 0.2 }, angle: { 0: 0 } })),
    },
    0,
  );

/**
 * Poses have to meet where one clip follows another: "beg" begins and ends with the head at -46 +
 * 30 = -16, and "up" ends at body 0 and head 38, just where "walk" starts.
 */
const clips: readonly Clip[] = [
  // It lies and chews.
  lying('idle', heads.stubborn),
  lying('sleep', heads.asleep),
  // Something smells good.
  clip('beg', 1.4, {
    wool: { y: { 0: LYING } },
    head: {
      frame: { 0: heads.keen },
      y: { 0: LYING + 30, 0.2: [LYING + 52, 'quadOut'], 1.2: LYING + 52, 1.4: [LYING + 30, 'quadIn'] },
    },
    ...legs(() => ({ scaleY: { 0: 0.2 }, angle: { 0: 0 } })),
  }),
  clip('up', 0.5, {
    wool: { y: { 0: LYING, 0.35: [10, 'quadOut'], 0.5: 0 } },
    head: { frame: { 0: heads.keen }, y: { 0: LYING + 30, 0.35: [50, 'quadOut'], 0.5: 38 } },
    ...legs(() => ({ scaleY: { 0: 0.2, 0.35: [1, 'quadOut'] } })),
  }),
  clip(
    'walk',
    0.4,
    {
      wool: { y: { 0: 0, 0.1: 6, 0.2: 0, 0.3: 6, 0.4: 0 } },
      head: { frame: { 0: heads.keen }, y: { 0: 38, 0.1: 42, 0.2: 38, 0.3: 42, 0.4: 38 } },
      ...legs((index) => {
        // Neighbouring legs swing against each other: `leg0` goes from -24 to 24 and back while
        // `leg1` does the opposite. The body bobs once for each swing of 0.2 seconds.
        const way = index % 2 ? 24 : -24;
        return { scaleY: { 0: 1 }, angle: { 0: way, 0.2: [-way, 'sineInOut'], 0.4: [way, 'sineInOut'] } };
      }),
    },
    0,
  ),
];

/**
 * A sheep that looks to the right. It lies and chews ("idle") or sleeps ("sleep") until the rules let it get up ("up")
 * and go ("walk").
 * Offered something, it lifts its head ("beg").
 * Its point (0, 0) is the middle of its body when it stands.
 */
export const sheep = (name: string, options: NodeOptions<[]> = {}): NodeData<Figure> =>
  node(name, { width: 240, height: 190, ...options, with: [use(Figure, { clips })] }, [
    picture('shadow', groundShadow(240), { y: -106 }),
    ...LEGS.map((x, index) => picture(`leg${index}`, leg, { x, y: -38, anchorY: 0.9, scaleY: 0.2 })),
    picture('wool', body, { y: LYING }),
    picture('head', heads.stubborn, { x: 104, y: LYING + 30, width: 122 }),
  ]);
