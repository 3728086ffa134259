/*
 * Prepares four party guests, each as a bored picture and as a dancer with two alternating frames.
 * `standing` and `dancing` are both mapped from `GUESTS`, so an index means the same guest in
 * either list. The rules depend on this when they hide one and show the other. Dancers start
 * inactive and begin their frames and their swaying by themselves.
 */
import bored from 'noto:expressionless-face';
import laughing from 'noto:grinning-squinting-face';
import celebrating from 'noto:partying-face';
import thrilled from 'noto:star-struck';
import unamused from 'noto:unamused-face';
import yawning from 'noto:yawning-face';
import wild from 'noto:zany-face';
import { clip, FrameAnim, type Picture, picture, playing, use } from '../../engine';
import { colours, flattened, granny, type Looks, man, person, student, woman } from '../../look';

/**
 * Limits a dance move to the limbs. Where a move leaves out `legs`, those from the guest's `looks`
 * remain.
 */
type Pose = Pick<Looks, 'arms' | 'legs'>;

interface Guest {
  looks: Looks;
  /**
   * Laid over `looks` while the guest stands about, so its face and arms win.
   */
  still: Looks;
  glad: Picture;
  /** What the guest does to the beat. */
  moves: readonly [Pose, Pose];
  x: number;
  y: number;
}

/**
 * The order counts: the rules wake index 1 at the first tap and index 0 at the third, so the
 * granny starts and the man follows.
 */
const GUESTS: readonly Guest[] = [
  {
    looks: { ...man.looks, shirt: colours.mint },
    still: { face: unamused, arms: 'crossed' },
    glad: celebrating,
    moves: [
      { arms: ['up', 'hips'], legs: 'walk' },
      { arms: ['hips', 'up'], legs: 'stand' },
    ],
    x: -276,
    y: -128,
  },
  {
    looks: granny.looks,
    still: { face: bored, arms: 'hold' },
    glad: wild,
    moves: [{ arms: ['up', 'out'] }, { arms: ['out', 'up'] }],
    x: -96,
    y: -172,
  },
  {
    looks: student.looks,
    still: { face: yawning, arms: 'hang' },
    glad: laughing,
    moves: [
      { arms: ['point', 'up'], legs: 'run' },
      { arms: ['up', 'point'], legs: 'walk' },
    ],
    x: 94,
    y: -128,
  },
  {
    looks: { ...woman.looks, shirt: colours.warm, skirt: colours.warm },
    still: { face: unamused, arms: ['hips', 'hang'] },
    glad: thrilled,
    moves: [{ arms: 'wave' }, { arms: ['wave', 'hips'] }],
    x: 272,
    y: -172,
  },
];

/** Of one picture of a guest, arms in the air and all. */
const [WIDE, HIGH] = [330, 380];

/**
 * One size for all poses keeps a guest in place when the picture changes.
 */
const shot = (name: string, looks: Looks): Picture => flattened(name, WIDE, HIGH, person('guest', looks));

/** Up and down to the beat, leaning to both sides. */
const sway = clip(
  'sway',
  0.8,
  {
    '.': {
      angle: { 0: -5, 0.4: [5, 'sineInOut'], 0.8: [-5, 'sineInOut'] },
      scaleY: { 0: 1, 0.1: 0.95, 0.3: 1.03, 0.4: 1, 0.5: 0.95, 0.7: 1.03, 0.8: 1 },
    },
  },
  0,
);

export const standing = GUESTS.map(({ looks, still, x, y }, index) =>
  picture(`guest${index}`, shot(`guest${index}`, { ...looks, ...still }), { x, y }),
);

export const dancing = GUESTS.map(({ looks, glad, moves, x, y }, index) => {
  // `face` comes last and replaces one that `looks` may bring along.
  const frames = moves.map((pose, step) => shot(`dancer${index}-${step}`, { ...looks, ...pose, face: glad }));
  // Anchored at the feet, so that squashing and leaning start from the floor. The standing picture
  // is centred, hence the shift by half its height: -128 becomes -318. Two frames of 0.4 s last as
  // long as one round of `sway`, which keeps both on the beat.
  return picture(`dancer${index}`, frames[0], {
    x,
    y: y - HIGH / 2,
    anchorY: 0,
    active: false,
    with: [use(FrameAnim, { frames, interval: 0.4, playOnLoad: true }), playing(sway)],
  });
});
