/*
 * Builds the bathroom, in which the dog runs on a rail above the toilet, and wires it to Level_92.
 * A tap on the touch area makes the rules take a piece from the prefab and add it to the node
 * below the dog. Physics then lets it fall onto a sensor in the bowl or onto the floor. The piece
 * tells these two apart by node name, so 'closestool' and 'floor' must match the strings it
 * compares with.
 */
import dog from 'noto:dog';
import droplet from 'noto:droplet';
import piece from 'noto:pile-of-poo';
import { level, rightMark } from '../../component/level';
import {
  BoxCollider,
  CircleCollider,
  clip,
  Figure,
  Label,
  label,
  node,
  picture,
  playing,
  prefab,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import { bathroom, box, circle, drawn, line, panel, placed, toilet } from '../../look';
import { click, flush, right } from '../../sound';
import { Level_92 } from './level';
import { Shit } from './piece';
import words from './words';

/**
 * The rules fetch Shit from each piece to reset it and set its callback, so that component has to
 * be on the prefab.
 */
const dropped = prefab(
  picture('piece', piece, {
    width: 62,
    with: [use(Shit), use(RigidBody), use(CircleCollider, { radius: 24 })],
  }),
);

/** The rail of the shower curtain, on which the dog keeps its balance. */
const rail = drawn(
  'rail',
  750,
  40,
  box(0, 14, 750, 14, '#b9c7cf', 7),
  box(0, 14, 750, 6, '#e6eef2', 3),
  circle(6, 21, 18, '#93a5af'),
  circle(744, 21, 18, '#93a5af'),
);

/** It has dressed for the bath. */
const goggle = (x: number, y: number): string =>
  circle(x, y, 13, '#2f6fb5') + circle(x, y, 10, '#bfe9ff') + circle(x + 1, y + 1, 4.5, '#2d2430');
const ring = 'M27 74Q62 104 99 72';
const swimmer = drawn(
  'swimmer',
  128,
  128,
  placed(dog, 64, 64),
  line(ring, '#e8635c', 16),
  `<path d="${ring}" fill="none" stroke="#ffffff" stroke-width="16" stroke-dasharray="11 15" stroke-dashoffset="-10"/>`,
  line('M12 36Q50 44 88 34', '#2f6fb5', 5),
  goggle(35.5, 40.5) + goggle(65, 39),
);

/**
 * The hop moves the inner 'dog' picture, not dogNode, whose x and scaleX the rules set on each
 * update. First and last keys agree, so the cycle repeats without a jerk.
 */
const trot = clip(
  'trot',
  0.3,
  {
    dog: {
      y: { 0: 0, 0.15: [14, 'sineOut'], 0.3: [0, 'sineIn'] },
      angle: { 0: -4, 0.15: 4, 0.3: -4 },
    },
  },
  0,
);
const dogNode = node('dogNode', { y: 148, with: [playing(trot)] }, [picture('dog', swimmer, { width: 170 })]);
/**
 * Starts at the same x as the dog and gets the same steps, so pieces put at its origin appear
 * under the dog.
 */
const shitRootNode = node('shitRootNode', { y: 92 });

// The bowl lies a little below the middle of the picture; what touches the water counts.
const closestoolNode = node('closestool', {
  y: -352,
  with: [
    use(RigidBody, { type: 'static' }),
    use(BoxCollider, { size: { width: 150, height: 20 }, sensor: true }),
  ],
});

/** What misses lies there, for a while. */
const floor = node('floor', {
  y: -480,
  with: [use(RigidBody, { type: 'static' }), use(BoxCollider, { size: { width: 1200, height: 40 } })],
});

const drops = [-60, -32, 0, 32, 60].map((x, index) =>
  picture(`drop${index}`, droplet, { x, width: 30, opacity: 0 }),
);
/**
 * The rules play this clip by its name, and its tracks find the drops by theirs.
 */
const spray = clip(
  'newAnimation',
  0.7,
  Object.fromEntries(
    drops.map(({ name }, index) => {
      const side = (index - 2) * 34;
      // The middle drop rises to 110, its neighbours to 88 and the outer ones to 66. With side
      // -68, the leftmost drifts from -34 to about -122.
      const top = 110 - Math.abs(index - 2) * 22;
      return [
        name,
        {
          x: { 0: side / 2, 0.7: side * 1.8 },
          y: { 0: 0, 0.3: [top, 'sineOut'], 0.7: [-10, 'sineIn'] },
          opacity: { 0: 255, 0.5: 255, 0.7: 0 },
        } as const,
      ];
    }),
  ),
);
const water = node('water', { y: -340, active: false, with: [use(Figure, { clips: [spray] })] }, drops);

/**
 * The text before the first hit; its 5 has to agree with WANTED in the rules, which write the
 * later counts.
 */
const amount = label('amount', '0/5', { size: 54, style: { plain: true } });
const counter = picture('counter', panel(170, 84), { y: -550 }, [amount]);
/**
 * One release here reaches two handlers: the drop in the rules and onClickSound through clicks
 * below.
 */
const touchArea = node('touchArea', { width: 750, height: 2000 });

export default level({
  words,
  scene: [
    bathroom({ window: false }),
    touchArea,
    picture('toilet', toilet(), { y: -340 }),
    closestoolNode,
    floor,
    shitRootNode,
    water,
    picture('rail', rail, { y: 68 }),
    dogNode,
    counter,
  ],
  rules: [
    Level_92,
    {
      imgRight: rightMark,
      rightSound: right,
      clickSound: click,
      waterSound: flush,
      dogNode,
      shitRootNode,
      shitPrefab: dropped,
      touchNode: touchArea,
      amountLabel: amount.get(Label),
      closestoolNode,
      waterDragonBones: water.get(Figure),
    },
  ],
  clicks: { onClickSound: touchArea },
});
