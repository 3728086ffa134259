import {
  BoxCollider,
  CircleCollider,
  clip,
  Drawing,
  Figure,
  Label,
  label,
  type NodeData,
  node,
  Particles,
  type Picture,
  PolygonCollider,
  picture,
  type Sprite,
  use,
} from '../../engine';
import { DistanceJoint, RigidBody } from '../../engine/physics';
import type { LevelWords } from '../../language/text';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  features,
  type Hair,
  line,
  oval,
  panel,
  shade,
  shadow,
  shape,
  tint,
  wig,
} from '../../look';
import { groan, pop, sparkle } from '../../sound';
import { type LevelScene, level } from '../level';
import { UiCleaner } from '../ui-cleaner';
import { HairTransplant } from './game';
import { Tag } from './strand';
import './words';

/** The head: its radius and the height of its middle. */
const HEAD = { radius: 170, y: -190 };
/** Where the hand goes to and fro, and how wide it is. */
const HAND = { y: 262, width: 150 };
/** Seeds grow in this many bodies, each so wide and high. */
const HAIR = { segments: 5, width: 7, height: 10 };

const around = (angle: number, radius: number) => {
  const turn = ((90 - angle) * Math.PI) / 180;
  return { x: Math.cos(turn) * radius, y: Math.sin(turn) * radius };
};

/** Somebody who sits on the scalp already and throws off what lands on it. */
export interface Guest {
  frame: Picture;
  /** Degrees from the crown, clockwise. */
  angle: number;
  size?: number;
}

export interface HeadLook {
  words: LevelWords;
  ground: NodeData<Sprite>;
  /** What it is, 340 wide and high. */
  ball: Picture;
  /** What it sits in. */
  pot: Picture;
  /** The hairstyle that comes of it. */
  hair: Hair;
  guests?: readonly Guest[];
  /** Ears, leaves or feathers behind the head. */
  behind?: Picture;
  total: number;
  target: number;
}

/** A round head of one colour, with what is drawn on its skin; its middle is (170, 170). */
export const ballOf = (name: string, colour: string, ...marks: string[]): Picture =>
  drawn(
    name,
    340,
    340,
    circle(170, 170, 170, shade(colour)),
    circle(170, 164, 164, colour),
    ...marks,
    oval(96, 78, 34, 20, tint(colour, 0.35)),
  );

/** A clay pot with a rim. */
export const potOf = (colour: string, ...pattern: string[]): Picture =>
  drawn(
    'pot',
    300,
    210,
    shadow(150, 200, 130),
    shape('M30 30H270L240 200H60Z', colour),
    ...pattern,
    box(14, 0, 272, 48, tint(colour, 0.2), 16),
    box(14, 40, 272, 12, shade(colour), 6),
  );

const mood = (name: string, ...shapes: string[]): Picture =>
  drawn(name, 128, 100, at(0, -20, shapes.join('')));
const moods = {
  idle: mood('idle', features.eyes, features.blush, line('M48 84Q64 96 80 84', '#422b0d', 6)),
  happy: mood('happy', features.joy, features.blush, features.laugh),
  sad: mood('sad', features.squeezed, features.sorry, line('M46 98Q64 82 82 98', '#422b0d', 6)),
};

/** Wide, and clear of what grows on top. */
const faceClips = [
  clip('idle', 2.4, {
    '.': { frame: { 0: moods.idle }, scaleY: { 0: 1, 2.2: 1, 2.28: 0.86, 2.36: 1 } },
  }),
  clip('happy', 0.4, {
    '.': {
      frame: { 0: moods.happy },
      scaleY: { 0: 1 },
      y: { 0: -20, 0.2: [-6, 'sineOut'], 0.4: [-20, 'sineIn'] },
    },
  }),
  clip('sad', 0.4, {
    '.': { frame: { 0: moods.sad }, scaleY: { 0: 1 }, x: { 0: 0, 0.1: -7, 0.3: 7, 0.4: 0 } },
  }),
];

const strand = drawn('hair', HAIR.width, 60, box(0, 0, HAIR.width, 60, '#000000', 3));

/** Two fingers that hold a hair. */
const fingers = drawn(
  'fingers',
  HAND.width,
  140,
  box(18, 0, 114, 66, colours.cool, 20),
  box(18, 46, 114, 14, shade(colours.cool), 7),
  shape(
    'M30 58H120Q128 84 108 100Q98 134 80 134Q70 134 72 116Q60 138 46 132Q36 126 40 108Q22 86 30 58Z',
    '#ffcf9c',
  ),
  line('M74 92Q76 108 72 118', '#e2a06b', 5),
  oval(84, 124, 8, 7, '#ffe6cf') + oval(52, 122, 8, 7, '#ffe6cf'),
);

/** A hair lies ready in pieces that hang together; the last one is its root. */
function hairTemplate(): NodeData {
  const segments: NodeData[] = [];
  for (let i = HAIR.segments - 1; i >= 0; i--) {
    const below = segments[0];
    const y = (HAIR.segments / 2 - 0.5 - i) * HAIR.height;
    const tag = below ? Tag.Segment : Tag.Root;
    segments.unshift(
      node(`segment${i}`, {
        y,
        width: HAIR.width,
        height: HAIR.height,
        with: [
          use(RigidBody, { angularDamping: 2, linearDamping: 0.2 }),
          use(BoxCollider, { tag, density: 1, friction: 0.6 }),
          ...(below ? [use(DistanceJoint, { connected: below.get(RigidBody) })] : []),
        ],
      }),
    );
  }
  return node('hairPrefab', { with: [use(Drawing)] }, segments);
}

/** The head is solid: on top it takes hairs, elsewhere it doesn't, and guests throw them off. */
function headOf({ ball, guests = [] }: HeadLook) {
  const { radius } = HEAD;
  const scalp = Array.from({ length: 15 }, (_, index) => around(-62 + (index * 124) / 14, radius));
  const solid = [
    use(RigidBody, { type: 'static' }),
    use(PolygonCollider, { points: scalp, tag: Tag.Scalp, friction: 1 }),
    use(CircleCollider, { radius: radius - 8 }),
    ...guests.map(({ angle, size = 62 }) =>
      use(CircleCollider, { radius: size / 2, offset: around(angle, radius + size * 0.3), tag: Tag.Hazard }),
    ),
  ];
  const face = picture('face', moods.idle, { y: -20, width: 210, with: [use(Figure, { clips: faceClips })] });
  const sitters = guests.map(({ frame, angle, size = 62 }, index) =>
    picture(`guest${index}`, frame, { ...around(angle, radius + size * 0.3), width: size, angle: -angle }),
  );
  const head = node('head', { y: HEAD.y, with: solid }, [
    picture('ball', ball, { width: 2 * radius }),
    face,
    ...sitters,
  ]);
  return { head, face, sitters };
}

/** How high hair stands over the middle of the head: some of it stands up. */
const heightOf = (hair: Hair): number => (['curly', 'afro', 'spiky'].includes(hair) ? 240 : 196);

/** What grows in the end. Whoever sat on the head sits on the hair. */
function hairdo({ hair, guests = [] }: HeadLook): NodeData {
  return node('winHair', { y: HEAD.y }, [
    node('grown', { scale: HEAD.radius / 66 }, [wig('style', hair, '#2f2a2c')]),
    ...guests.map(({ frame, angle, size = 62 }, index) =>
      picture(`guest${index}`, frame, {
        ...around(angle, heightOf(hair) + size * 0.3),
        width: size,
        angle: -angle,
      }),
    ),
  ]);
}

const counter = (name: string, x: number) => {
  const text = label(name, '', {
    size: 36,
    width: 200,
    height: 56,
    style: { plain: true, overflow: 'shrink' },
  });
  return { text: text.get(Label), board: picture(`${name}Board`, panel(230, 70), { x, y: -612 }, [text]) };
};

/** A hand sweeps over a bald head; each tap drops a hair, and the target number of them has to take hold. */
export function hairLevel(look: HeadLook): LevelScene {
  const { words, ground, pot, behind, total, target } = look;
  const { head, face, sitters } = headOf(look);
  const hairPrefab = hairTemplate();
  const handHair = picture('handHair', strand, { y: -92 });
  const hand = node('hand', { x: -(750 - HAND.width / 2) / 2, y: HAND.y, width: HAND.width, height: 140 }, [
    handHair,
    picture('fingers', fingers),
  ]);
  const behindHair = behind && picture('behindHair', behind, { y: HEAD.y });
  const winHair = hairdo(look);
  const particles = use(Particles, {
    count: 40,
    area: { width: 380, height: 200 },
    speed: [40, 160],
    gravity: { x: 0, y: -60 },
    size: [10, 26],
    startColor: '#fff2a8',
    endColor: '#ffd25e',
  });
  const sparkles = node('sparkles', { y: HEAD.y + 120, active: false, with: [particles] });
  const triggerNode = node('trigger', { width: 750, height: 1700 });
  const [remaining, completed] = [counter('remaining', -150), counter('completed', 150)];
  return level({
    words,
    scene: [
      ground,
      node('templates', { active: false }, [hairPrefab]),
      ...(behindHair ? [behindHair] : []),
      picture('pot', pot, { y: -435 }),
      head,
      hand,
      winHair,
      sparkles,
      remaining.board,
      completed.board,
      triggerNode,
      node('uiCleaner', { with: [use(UiCleaner)] }),
    ],
    mark: { x: 0, y: 215 },
    rules: [
      HairTransplant,
      {
        triggerNode,
        dragon: face.get(Figure),
        remainingLbl: remaining.text,
        completedLbl: completed.text,
        hairPrefab,
        hand,
        handHair,
        head,
        behindHair: behindHair ?? null,
        winHair,
        guests: sitters,
        shiningParticle: sparkles.get(Particles),
        starSound: sparkle,
        happySound: pop,
        sadSound: groan,
        totalCount: total,
        targetCount: target,
      },
    ],
  });
}
