/*
 * Builds a stage with a sleeping audience and three looks of one artist, of which the first is
 * shown. Taps go to a node of their own, and the rules answer by switching the looks; at the
 * second change they play the audience's clip, which wakes everybody together. The clip finds its
 * targets by node name, so the names in the listeners and in the jumps have to agree.
 */
import bear from 'noto:bear';
import cat from 'noto:cat-face';
import dog from 'noto:dog-face';
import guitar from 'noto:guitar';
import pig from 'noto:pig-face';
import rabbit from 'noto:rabbit-face';
import hands from 'noto:raising-hands';
import calm from 'noto:relieved-face';
import smiling from 'noto:smirking-face';
import violin from 'noto:violin';
import rocking from 'noto:zany-face';
import snoring from 'noto:zzz';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, type PartMotion, picture, use } from '../../engine';
import { colours, grandpa, rays, stage } from '../../look';
import { Level_467 } from './level';
import words from './words';

const HIM = { x: 0, y: -30, scale: 1.2 };
/**
 * The index is the number of taps: the rules show entry 0 at first, then 1, then 2. The order
 * therefore matters, and the last index has to equal CHANGES in the rules. Only the first starts
 * active.
 */
const girl = [
  grandpa(
    'plays',
    {
      face: calm,
      arms: 'carry',
      holds: violin,
      holdsWidth: 120,
      shirt: colours.steel,
      trousers: colours.steel,
      detail: 'bow',
    },
    HIM,
  ),
  grandpa(
    'grins',
    {
      face: smiling,
      arms: 'hold',
      holds: guitar,
      holdsWidth: 190,
      hair: 'curly',
      hairColour: '#b4b3bd',
      shirt: colours.steel,
      trousers: colours.steel,
      detail: 'jacket',
      wears: [],
    },
    { ...HIM, active: false },
  ),
  grandpa(
    'rocks',
    {
      face: rocking,
      arms: ['up', 'hold'],
      holds: guitar,
      holdsWidth: 190,
      hair: 'spiky',
      hairColour: colours.pink,
      shirt: colours.purple,
      trousers: colours.red,
      detail: 'heart',
      wears: [],
      legs: 'run',
    },
    { ...HIM, active: false },
  ),
];
/**
 * Takes the taps in place of the three pictures, each of which is inactive part of the time. It
 * comes last in the scene, over all of them.
 */
const girlTouch = node('artist', { ...HIM, width: 230, height: 380 });

const PLACES = [-290, -145, 0, 145, 290];
/**
 * One animal for each entry of PLACES, matched by index, so both lists need the same length.
 */
const crowd = [dog, bear, cat, pig, rabbit];
/**
 * Seats the odd ones 60 lower, at -490 instead of -430, so that the row zigzags.
 */
const up = (i: number) => -430 - (i % 2) * 60;
/**
 * The hands come before their owner and so lie behind him, hidden until the clip. The last
 * sleeper's snoring would be at 290 + 56 = 346; it is held at 325, where its 58 wide picture ends
 * at 354.
 */
const listeners = PLACES.flatMap((x, i) => [
  picture(`hands${i}`, hands, { x, y: up(i) + 70, width: 130, active: false }),
  picture(`listener${i}`, crowd[i], { x, y: up(i), width: 140, angle: i % 2 ? 24 : -24 }),
  picture(`zzz${i}`, snoring, { x: Math.min(x + 56, 325), y: up(i) + 78, width: 58 }),
]);
/**
 * One entry per node to be moved, under the name it was given above.
 */
const jumps = Object.fromEntries(
  PLACES.flatMap((_, i): [string, PartMotion][] => {
    // Gives starts of 0, 0.1, 0.2, 0 and 0.1 s, so that neighbours don't jump in step.
    const start = (i % 3) * 0.1;
    // Five jumps, one every 0.4 s, each 60 high with its peak 0.2 s after the start. The last key
    // lies at start + 1.8, which is 2.0 s at the latest and within the 2.2 s of the clip.
    const hop = Object.fromEntries(
      [0, 1, 2, 3, 4].flatMap((k): [number, number][] => [
        [start + k * 0.4, up(i)],
        [start + k * 0.4 + 0.2, up(i) + 60],
      ]),
    );
    // On waking, the listener is set upright and his snoring disappears. The hands follow the same
    // curve 70 higher, the distance at which they were placed, so they stay above his head through
    // the jump.
    return [
      [`listener${i}`, { y: hop, angle: { 0: 0 } }],
      [
        `hands${i}`,
        { active: { 0: true }, y: Object.fromEntries(Object.entries(hop).map(([at, y]) => [at, y + 70])) },
      ],
      [`zzz${i}`, { active: { 0: false } }],
    ];
  }),
);
const turns = clip('turns', 2.2, { ...jumps, rays: { active: { 0: true }, angle: { 0: 0, 2.2: 60 } } }, 0);
/**
 * The clip player sits on the parent because the clip addresses the rays and the listeners as its
 * children. The rules fetch the player from this node.
 */
const game = node('audience', { with: [use(ClipPlayer, { clips: [turns] })] }, [
  picture('rays', rays(colours.yellow, 0.4), { width: 2200, active: false }),
  ...listeners,
]);

const background = stage({ curtain: colours.green, wall: '#3f4a6b' });

export default level({
  words,
  scene: [background, game, ...girl, girlTouch],
  base: { bgNode: [background] },
  mark: { x: 245, y: 130 },
  rules: [Level_467, { girl, girlTouch, game }],
});
