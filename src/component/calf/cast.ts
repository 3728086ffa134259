/*
 * Builds the calf, the bombs, stones, cannons and monster that threaten it, and the beams that
 * turn. Clips reach child nodes by name, so a key such as "head" or "bang" has to match a node
 * built under the same figure, and the game starts clips by their names too. The tags given here
 * decide what a touch does: the game lets the calf ignore what is harmless and lets a bomb
 * explode. Where a builder returns two nodes, the caller needs both, one of them often just for
 * its component.
 */
import bombPicture from 'noto:bomb';
import puff from 'noto:collision';
import dragon from 'noto:dragon';
import { BoxCollider, CircleCollider, clip, Figure, node, picture, prefab, use } from '../../engine';
import { RevoluteJoint, RigidBody } from '../../engine/physics';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  mirrored,
  oval,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { ball, solid } from '../line-game';
import { PhysicsContact } from '../physics-contact';
import { Tag } from './game';
import type { Corner } from './land';

// ---- The calf ------------------------------------------------------------------------------------------

const HIDE = '#fff6ea';
const PATCH = '#a9683f';

/**
 * Adds the mirror image about x = 0, so an eye at 23 gets its partner at -23. This works only for
 * drawings whose middle is at zero, as the head's is.
 */
const twice = (shapes: string) => shapes + mirrored(0, shapes);

/** The head round its middle: eyes and mouth make its mood. */
const head = (mood: string, eyes: string, mouth: string) =>
  drawnRound(
    `calf-${mood}`,
    { left: -96, top: -76, right: 96, bottom: 70 },
    twice(at(52, -18, oval(14, 0, 27, 15, PATCH) + oval(16, 2, 17, 8, '#ffb3a6'), 1, 14)),
    twice(shape('M22 -44Q26 -66 38 -68Q44 -56 36 -38Z', '#e8cf9f')),
    oval(0, 0, 54, 52, HIDE),
    shape('M6 -50Q52 -46 54 0Q46 24 26 18Q6 4 6 -50Z', PATCH),
    shape('M-18 -48Q-6 -72 2 -56Q12 -70 18 -46Q4 -36 -18 -48Z', shade(PATCH)),
    oval(0, 38, 42, 28, '#ffbcae'),
    twice(oval(15, 28, 5, 7, '#d9857b')),
    eyes,
    mouth,
  );

const scared = head(
  'scared',
  twice(circle(23, -6, 16, colours.white) + circle(21, -3, 6, colours.ink)) +
    twice(line('M12 -30L34 -24', colours.ink, 5)),
  oval(0, 51, 12, 10, '#7d2f3c'),
);
const glad = head(
  'glad',
  twice(line('M12 -2Q23 -18 34 -2', colours.ink, 7)),
  shape('M-20 43H20Q14 62 0 62T-20 43Z', '#7d2f3c') + oval(0, 57, 9, 4, colours.red),
);
/**
 * Only the starting point is absolute, close to the middle of the white eye at 24, -6. To move the
 * swirl along with the eye, change the M alone.
 */
const SWIRL = 'M23 -6q3 -4 6 0t-5 7t-11 -5t7 -13t16 6';
const dazed = head(
  'dazed',
  twice(circle(24, -6, 17, colours.white) + line(SWIRL, colours.ink, 4)),
  line('M-18 50q6 -8 12 0t12 0t12 0', '#7d2f3c', 5),
);

/**
 * Legs and hooves come before the trunk, which covers their upper ends. Each number is the middle
 * of a leg: 30 gives a leg from 21 to 39 and a hoof from 20 to 40.
 */
const body = drawn(
  'calf-body',
  150,
  100,
  shadow(75, 92, 66),
  line('M126 34Q150 30 142 58', HIDE, 8),
  circle(142, 60, 8, PATCH),
  [30, 52, 94, 116]
    .map((x) => box(x - 9, 54, 18, 38, shade(HIDE), 6) + box(x - 10, 80, 20, 14, colours.brown, 5))
    .join(''),
  box(14, 14, 116, 62, HIDE, 30),
  shape('M78 14H100Q130 16 130 44Q110 62 92 48Q70 40 78 14Z', PATCH),
);
const star = drawnRound(
  'daze-star',
  { left: -16, top: -16, right: 16, bottom: 16 },
  shape('M0 -15L4.5 -5L15 -4L7 3.5L9.500 14L0 8.500L-9.500 14L-7 3.500L-15 -4L-4.500 -5Z', colours.yellow),
);

/**
 * Where the head rests within the figure. The clips count from here and the head picture starts
 * here, so both stay in step when it changes.
 */
const HEAD = { x: -26, y: 26 };
/**
 * Each mood swaps the head's picture at time 0. Scare and happy end in the pose in which they
 * began, so they can repeat without a jump; die ends in another pose and is played once. There the
 * body is squashed to 0.75 round its middle, which would lift its feet by 11 of its 88 units of
 * height, so it also sinks by 10.
 */
const moods = {
  scare: clip(
    'scare',
    0.4,
    {
      head: {
        frame: { 0: scared },
        x: { 0: HEAD.x - 2, 0.1: HEAD.x + 2, 0.2: HEAD.x - 2, 0.3: HEAD.x + 2, 0.4: HEAD.x - 2 },
      },
      body: { x: { 0: 1, 0.1: -1, 0.2: 1, 0.3: -1, 0.4: 1 } },
    },
    0,
  ),
  happy: clip(
    'happy',
    0.7,
    {
      '.': { y: { 0: 0, 0.3: [34, 'quadOut'], 0.6: [0, 'quadIn'] } },
      head: { frame: { 0: glad }, angle: { 0: -7, 0.35: 7, 0.7: -7 } },
    },
    0,
  ),
  die: clip('die', 0.7, {
    head: {
      frame: { 0: dazed },
      y: { 0: HEAD.y, 0.2: [HEAD.y - 16, 'quadOut'] },
      angle: { 0: 0, 0.5: [16, 'backOut'] },
    },
    body: { scaleY: { 0: 1, 0.2: [0.75, 'quadOut'] }, y: { 0: -32, 0.2: -42 } },
    stars: { active: { 0: true }, scale: { 0: 0, 0.4: [1, 'backOut'] } },
  }),
};

/** The calf stands on a place. It has its figure below it. */
export function calf([x, y]: Corner, looks: 'left' | 'right' = 'left') {
  // Inactive until the die clip switches them on and lets them grow from nothing.
  const stars = node(
    'stars',
    { x: -30, y: 96, active: false },
    [-44, 0, 44].map((at, index) => picture(`star${index}`, star, { x: at, y: index === 1 ? 12 : 0 })),
  );
  // The stars come last, to lie over the head. The children's names are the keys of the moods
  // above.
  const figure = node(
    'skeleton',
    { scale: 1.14, with: [use(Figure, { clips: Object.values(moods), defaultClip: 'scare' })] },
    [picture('body', body, { y: -32, width: 132 }), picture('head', scared, { ...HEAD, width: 122 }), stars],
  );
  // The given point is where the feet are: 74 is half the height of 148, so a calf at y = -300 has
  // its middle at -226. The drawing looks left, and a scale of -1 turns it to the right.
  const role = solid(
    'calf',
    { x, y: y + 74, width: 124, height: 148, scaleX: looks === 'left' ? 1 : -1 },
    { tag: Tag.Calf },
    [figure],
  );
  return { role, figure };
}

// ---- What comes at it ----------------------------------------------------------------------------------

/** What rolls comes to rest after a while. */
const ROLLING = 0.8;
/** How wide a bomb is. */
export const BOMB = 66;
/**
 * The bomb vanishes after 0.08 seconds, behind a puff that is already swelling. The puff fades
 * only from 0.4 seconds on.
 */
const burst = clip('baozha', 0.7, {
  bomb: { active: { 0: true, 0.08: false } },
  bang: {
    active: { 0: true },
    scale: { 0: 0.2, 0.15: [1.5, 'backOut'], 0.7: 1.7 },
    opacity: { 0: 255, 0.4: 255, 0.7: 0 },
  },
});
const wait = clip(
  'wait',
  0.6,
  { bomb: { scale: { 0: 1, 0.3: [1.06, 'sineInOut'], 0.6: [1, 'sineInOut'] } } },
  0,
);

/**
 * The picture is wider than the body, 88 against 66, so its edges stick out beyond what collides.
 * The bang stays hidden until the burst clip shows it.
 */
export const bomb = (name: string, [x, y]: Corner, density: number) =>
  ball(
    name,
    { x, y, width: BOMB },
    { type: 'dynamic', tag: Tag.Bomb, density, friction: 0.4, angularDamping: ROLLING },
    [
      picture('bomb', bombPicture, { x: 5, y: 6, width: 88 }),
      picture('bang', puff, { width: 150, active: false }),
    ],
    [use(Figure, { clips: [wait, burst], defaultClip: 'wait' })],
  );

/**
 * The lighter disc lies a little up and to the left, which leaves a dark rim at the lower right.
 * The colour is part of the name, to tell the pictures apart.
 */
const boulder = (colour: string) =>
  drawn(
    `boulder-${colour}`,
    100,
    100,
    circle(50, 50, 50, shade(colour)),
    circle(47, 46, 44, colour),
    shape('M22 30Q34 10 58 12Q44 22 40 34Q30 40 22 30Z', tint(colour, 0.4)),
    oval(66, 60, 10, 7, shade(colour)),
    oval(34, 68, 7, 5, shade(colour)),
    oval(62, 32, 5, 4, shade(colour)),
  );

/**
 * One size serves both body and picture, so a stone collides where its edge is seen.
 */
export const stone = (name: string, [x, y]: Corner, size: number, colour: string, density: number) =>
  ball(name, { x, y, width: size }, { type: 'dynamic', density, friction: 0.4, angularDamping: ROLLING }, [
    picture('look', boulder(colour), { width: size }),
  ]);

const barrel = drawn(
  'cannon-barrel',
  150,
  70,
  box(4, 9, 126, 52, shade(colours.steel), 24),
  box(4, 9, 126, 42, colours.steel, 20),
  box(112, 2, 30, 66, shade(colours.steel), 9),
  box(112, 2, 30, 54, tint(colours.steel, 0.16), 9),
  box(24, 17, 78, 7, tint(colours.steel, 0.35), 3),
);
const carriage = drawn(
  'cannon-carriage',
  130,
  84,
  shape('M10 60L40 8H92L120 60Z', colours.wood),
  circle(66, 48, 35, shade(colours.wood)),
  circle(66, 48, 27, tint(colours.wood, 0.35)),
  line('M66 20V76M38 48H94M46 28L86 68M86 28L46 68', shade(colours.wood), 6),
  circle(66, 48, 9, colours.steel),
);
/**
 * The barrel jumps back 26 units in 0.06 seconds and takes the rest of the time to return.
 */
const shot = clip('animation', 0.6, {
  barrel: { x: { 0: 0, 0.06: [-26, 'quadOut'], 0.6: [0, 'quadInOut'] } },
  puff: {
    active: { 0: true, 0.5: false },
    scale: { 0: 0.3, 0.2: [1, 'quadOut'], 0.5: 1.3 },
    opacity: { 0: 255, 0.5: 0 },
  },
});

/** A cannon on its wheels, with its muzzle to the right or to the left, and the ball in it. */
export function cannon(name: string, [x, y]: Corner, isLeftwards: boolean) {
  // Mirroring the figure turns its children and the recoil with it. The ball is no child of it, so
  // its place needs the sign: a cannon at x = 200 that fires to the left has its ball at 166.
  const side = isLeftwards ? -1 : 1;
  const figure = node(
    name,
    { x, y, scaleX: side, with: [use(Figure, { clips: [clip('still', 1), shot], defaultClip: 'still' })] },
    [
      picture('puff', puff, { x: 96, y: 12, width: 96, active: false }),
      picture('barrel', barrel, { y: 8, width: 136, angle: 8 }),
      picture('carriage', carriage, { x: -12, y: -30, width: 96 }),
    ],
  );
  // A node of its own, so that it can fly off while the cannon stays. The game sets its speed when
  // the first line is drawn.
  const bullet = ball(
    `${name}-bullet`,
    { x: x + side * 34, y: y + 12, width: 44 },
    { type: 'dynamic', density: 1.2, friction: 0.4, angularDamping: ROLLING },
    [picture('look', boulder('#566074'), { width: 46 })],
  );
  return { figure, bullet };
}

/**
 * Sways the inner node and leaves the monster itself alone, because the game moves and turns that
 * one and drops things from its position.
 */
const wings = clip(
  'fly',
  1,
  {
    '.': {},
    look: {
      y: { 0: -8, 0.5: [8, 'sineInOut'], 1: [-8, 'sineInOut'] },
      angle: { 0: -3, 0.5: [3, 'sineInOut'], 1: [-3, 'sineInOut'] },
    },
  },
  0,
);

/** It looks to the right until it turns round. */
export const monster = ([x, y]: Corner) =>
  node('monster', { x, y, zIndex: 5, with: [use(Figure, { clips: [wings] })] }, [
    node('look', {}, [picture('dragon', dragon, { width: 150, scaleX: -1 })]),
  ]);

const ember = drawn(
  'ember',
  60,
  60,
  circle(30, 30, 29, colours.go),
  circle(30, 32, 21, colours.warm),
  circle(30, 35, 12, '#fff0a8'),
);
/** What the monster drops. */
export const bullet = prefab(
  node(
    'bullet',
    {
      width: 34,
      height: 34,
      with: [
        use(PhysicsContact),
        use(RigidBody, { angularDamping: ROLLING }),
        use(CircleCollider, { radius: 17, density: 0.5, friction: 0.3 }),
      ],
    },
    [picture('look', ember, { width: 38 })],
  ),
);

/** How far a beam may turn: not all the way round. */
const limits = [-70, 70] as const;

/** A beam that turns round a bolt in its middle. */
export function bar(
  name: string,
  { x, y, length, angle = 0 }: { x: number; y: number; length: number; angle?: number },
) {
  const wood = drawn(
    `beam-${length}`,
    length,
    26,
    box(0, 0, length, 26, shade(colours.wood), 8),
    box(0, 0, length, 18, colours.wood, 8),
    box(12, 6, length - 24, 3, tint(colours.wood, 0.3), 1),
  );
  const bolt = drawn('bolt', 34, 34, circle(17, 17, 17, colours.steel), circle(17, 17, 8, colours.grey));
  // A sensor, so the bolt doesn't push against the beam that covers it. It has to exist before the
  // beam, whose joint is tied to its body.
  const pivot = solid(`${name}-pivot`, { x, y, width: 10, height: 10 }, { sensor: true, tag: Tag.Harmless }, [
    picture('bolt', bolt),
  ]);
  // Harmless, so a beam may swing against the calf without ending the game.
  const beam = node(
    name,
    {
      x,
      y,
      angle,
      width: length,
      height: 24,
      with: [
        use(PhysicsContact),
        use(RigidBody),
        use(BoxCollider, { tag: Tag.Harmless, density: 1, friction: 0.4 }),
        use(RevoluteJoint, { connected: pivot.get(RigidBody), limits }),
      ],
    },
    [picture('look', wood)],
  );
  return { pivot, beam };
}
