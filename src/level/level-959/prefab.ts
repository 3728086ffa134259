/*
 * Builds a cat-shaped clock whose tail is the pendulum, with a rocking paw, a dial with a turning
 * needle, and eyes that look about. The level turns only the tail, the arm and the needle, while
 * the eyes follow a clip of their own. Each turning part is therefore drawn or anchored so that
 * its node's origin is its pivot. Tail and arm come before the body in the scene, which hides
 * where they are attached.
 */
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  room,
  row,
  shade,
  shape,
  tint,
} from '../../look';
import { tick, tock } from '../../sound';
import { Level_959 } from './level';
import words from './words';

const FUR = '#4b4f63';
const CREAM = '#fff3dc';

/**
 * Only the left ear is drawn; the body mirrors it about x 220, the middle of its 440 wide picture.
 */
const ear =
  shape('M96 130Q84 20 108 8Q150 20 190 78Z', FUR) +
  shape('M112 108Q104 40 116 32Q140 42 164 78Z', colours.pink);
const body = drawn(
  'cat',
  440,
  600,
  ear,
  mirrored(220, ear),
  oval(220, 410, 168, 180, shade(FUR)),
  oval(220, 402, 168, 180, FUR),
  oval(220, 160, 160, 124, shade(FUR)),
  oval(220, 154, 160, 124, FUR),
  oval(220, 206, 62, 40, CREAM),
  shape('M204 186H236L220 204Z', colours.pink),
  line('M220 204Q220 224 200 222M220 204Q220 224 240 222', FUR, 6),
  row(3, (i) => line(`M96 ${182 + i * 18}L${30} ${176 + i * 24}`, tint(FUR, 0.5), 5)),
  row(3, (i) => line(`M344 ${182 + i * 18}L${410} ${176 + i * 24}`, tint(FUR, 0.5), 5)),
  box(120, 262, 200, 24, colours.red, 12),
);
/**
 * Twelve marks, each turned 30 degrees further. Those whose index divides by 3 are longer, which
 * gives the four quarters.
 */
const dial = drawn(
  'dial',
  240,
  240,
  circle(120, 124, 114, shade(colours.warm)),
  circle(120, 118, 114, colours.warm),
  circle(120, 118, 96, CREAM),
  row(12, (i) => at(120, 118, box(-4, -88, 8, i % 3 ? 12 : 22, colours.ink, 4), 1, i * 30)),
);
/**
 * The pivot at y 80 is the middle of the 160 high picture, about which it turns. The hand reaches
 * 80 to one side and 26 to the other.
 */
const needle = drawn('needle', 20, 160, box(6, 0, 8, 106, colours.red, 4), circle(10, 80, 10, colours.ink));
const tail = drawn(
  'tail',
  120,
  250,
  line('M60 10Q58 120 62 190', FUR, 34),
  circle(62, 196, 46, shade(colours.yellow)),
  circle(62, 190, 46, colours.yellow),
  oval(48, 174, 12, 8, tint(colours.yellow, 0.6)),
);
const paw = drawn(
  'paw',
  110,
  210,
  line('M55 190V60', shade(FUR), 66),
  line('M50 190V56', FUR, 62),
  circle(52, 50, 46, FUR),
  oval(52, 56, 20, 16, colours.pink),
  row(3, (i) => circle(28 + i * 24, 28 - (i % 2) * 8, 9, colours.pink)),
);
const eye = drawn('eye', 84, 84, circle(42, 42, 40, '#f4f7c9'));
const pupil = drawn('pupil', 26, 66, oval(13, 33, 12, 32, colours.ink));

// The eyes look round by themselves, as such clocks do.
const look = { x: { 0: -16, 1.2: [16, 'sineInOut'], 2.4: [-16, 'sineInOut'] } } as const;
/**
 * The pupils go from -16 to 16 and back within 2.4 seconds, so the clip ends where it began,
 * without a jump. They are also placed at -16 to begin with. The clip finds them by the paths
 * left/pupil and right/pupil, so these names must match.
 */
const eyes = node(
  'eyes',
  {
    y: 166,
    with: [use(Figure, { clips: [clip('look', 2.4, { 'left/pupil': look, 'right/pupil': look }, 0)] })],
  },
  (
    [
      ['left', -70],
      ['right', 70],
    ] as const
  ).map(([name, x]) => picture(name, eye, { x }, [picture('pupil', pupil, { x: -16 })])),
);

/**
 * Anchored at its upper end, so that it swings from there like a pendulum.
 */
const clock = picture('tail', tail, { y: -170, anchorY: 1 });
/**
 * The level sets the angle of the arm, so the paw's own slant is kept on the picture inside.
 * Rocking between 7 and 13 degrees shows the paw between -45 and -39.
 */
const hand = node('arm', { x: 130, y: -60 }, [picture('paw', paw, { anchorY: 0.1, angle: -52 })]);
const circleNode = picture('needle', needle);

/**
 * The order of the sounds matters: the level plays the first when a swing ends at -25 degrees and
 * the second at 25.
 */
export default level({
  words,
  scene: [
    room({ wall: '#bfe0d3', window: 'none', horizon: -640 }),
    node('catClock', { y: 10 }, [
      clock,
      hand,
      picture('cat', body),
      eyes,
      picture('dial', dial, { y: -82 }),
      // What turns to the left turns to the right in a mirror: as the hands of clocks do.
      node('clockwise', { y: -82, scaleX: -1 }, [circleNode]),
    ]),
  ],
  severalFingers: true,
  rules: [Level_959, { clock, hand, circle: circleNode, clockSounds: [tick, tock] }],
});
