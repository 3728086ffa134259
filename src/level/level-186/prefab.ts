/*
 * Builds the three states of the bank, `whole`, `lifted` and `broken`, as sibling nodes of which
 * just the first starts active. `Level_186` merely switches them by `active`; the movement lies in
 * the clips attached to the second and the third. For the swaps to look like one movement, each
 * state has to begin at the height where the one before it ended. The clips address nodes by name,
 * so a renamed node needs its track renamed too.
 */
import coinPicture from 'noto:coin';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { clip, Figure, label, node, Particles, picture, use } from '../../engine';
import { colours, note, panel, room } from '../../look';
import { shatter } from '../../sound';
import { Level_186 } from './level';
import { desk, frontHalf, hand, pig, rearHalf, savings, shard, toolBoard } from './pictures';
import words from './words';

const TABLE = -210;
/** Its middle on the table, and up in the air. */
const [LYING, LIFTED] = [-205, 96];

/**
 * A function, because the whole pig and the lifted one each need a sticker node of their own.
 */
const sticker = (name: string) =>
  picture(name, panel(190, 66, colours.paper, 10), { x: 56, y: -56, angle: -7 }, [
    label('fragile', words.fragile.zh, { width: 170, height: 54, size: 40, color: colours.red }),
  ]);

const whole = picture('whole', pig('smug', true), { y: LYING, with: [breath(2.4, 0.02)] }, [
  sticker('sticker'),
]);

/**
 * Starts at `LYING`, where `whole` stood, and so hides the swap. It moves `gripped`, and with it
 * both the pig and the hands.
 */
const lift = clip('lift', 0.3, { gripped: { y: { 0: LYING, 0.3: [LIFTED, 'backOut'] } } });
/**
 * Ends on the values it began with, so it can repeat without a jump. It shakes `pig` and not
 * `gripped`: the hands keep still, and `lift` can move the parent meanwhile.
 */
const tremble = clip(
  'tremble',
  0.16,
  { pig: { x: { 0: 0, 0.04: 3, 0.12: -3, 0.16: 0 }, angle: { 0: 0, 0.08: 1, 0.16: 0 } } },
  0,
);
/**
 * The second hand is the same picture, flipped.
 */
const hands = [
  picture('left', hand, { x: -196, y: -500, width: 220 }),
  picture('right', hand, { x: 196, y: -500, width: 220, scaleX: -1 }),
];
const gripped = node('gripped', { y: LIFTED, with: [use(Figure, { clips: [tremble] })] }, [
  picture('pig', pig('scared', false), {}, [sticker('sticker')]),
  ...hands,
]);
const lifted = node('lifted', { active: false, with: [use(Figure, { clips: [lift] })] }, [gripped]);

/**
 * Five pieces from three outlines. The lists of kinds, x and y are read by the same index and must
 * stay equally long.
 */
const shards = [0, 1, 2, 0, 1].map((kind, index) =>
  picture(`shard${index}`, shard(kind), {
    x: [-300, -190, 206, 300, 40][index],
    y: [-330, -428, -440, -336, -470][index],
    angle: index * 70,
  }),
);
/**
 * The fall takes 0.15 seconds. Until then `falling` is seen, and the halves travel down invisibly
 * with the same heights; then it is switched off and they appear in its place, bounce and slide
 * apart. Savings, coins and shards wait for about that moment. The tracks for the shards are made
 * from their names, so a new shard is animated without a change here.
 */
const smash = clip('smash', 0.6, {
  falling: { y: { 0: LIFTED, 0.15: [LYING, 'quadIn'] }, active: { 0: true, 0.15: false } },
  front: {
    opacity: { 0: 0, 0.15: 0, 0.16: 255 },
    x: { 0: -20, 0.15: -20, 0.45: [-118, 'quadOut'] },
    y: { 0: LIFTED, 0.15: [LYING, 'quadIn'], 0.3: LYING + 34, 0.45: LYING - 26 },
    angle: { 0: 0, 0.15: 0, 0.45: [20, 'quadOut'] },
  },
  rear: {
    opacity: { 0: 0, 0.15: 0, 0.16: 255 },
    x: { 0: -20, 0.15: -20, 0.45: [92, 'quadOut'] },
    y: { 0: LIFTED, 0.15: [LYING, 'quadIn'], 0.3: LYING + 30, 0.45: LYING - 30 },
    angle: { 0: 0, 0.15: 0, 0.45: [-24, 'quadOut'] },
  },
  savings: { scale: { 0: 0, 0.14: 0, 0.4: [1, 'backOut'] } },
  coins: { active: { 0: false, 0.15: true } },
  ...Object.fromEntries(
    shards.map(({ name }) => [name, { scale: { 0: 0, 0.15: 0, 0.35: [1, 'backOut'] } } as const]),
  ),
});
/**
 * Inactive until `smash` switches it on at 0.15, so that no coins spray while the pig is still
 * falling.
 */
const coins = node('coins', { y: LYING, active: false }, [
  node('spray', {
    with: [
      use(Particles, {
        frame: coinPicture,
        count: 22,
        size: [34, 52],
        endSize: 1,
        speed: [500, 950],
        direction: 90,
        spread: 100,
        life: [0.8, 1.3],
        gravity: { x: 0, y: -1700 },
      }),
    ],
  }),
]);
/**
 * `falling` comes after the halves and the savings and so covers them on its way down.
 */
const broken = node('broken', { active: false, with: [use(Figure, { clips: [smash] })] }, [
  picture('rear', rearHalf, { y: LYING }),
  picture('front', frontHalf, { y: LYING }),
  picture('savings', savings, { x: 10, y: -356 }),
  picture('falling', pig('scared', false), { y: LIFTED }),
  ...shards,
  coins,
]);

/**
 * `gameStateNode` has to be in the order of play, since `Level_186` steps through it by index. Its
 * two swipes lead through exactly these three nodes.
 */
export default level({
  words,
  scene: [
    room({ wall: '#bfe5d3', pattern: 'stripes', window: 'none', horizon: -260 }),
    picture('tools', toolBoard, { y: 200 }, [
      picture('note', note(220, 84, '#fff3b0', false), { y: -62, angle: 3 }, [
        label('lent', words.lent.zh, { width: 190, height: 60, size: 36 }),
      ]),
    ]),
    picture('desk', desk, { y: TABLE, anchorY: 1 }),
    whole,
    lifted,
    broken,
  ],
  mark: { x: 0, y: -5 },
  rules: [Level_186, { gameStateNode: [whole, lifted, broken], brokenSound: shatter }],
});
