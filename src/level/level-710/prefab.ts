/*
 * Builds the scene of the broken window and hands its nodes to Level_710. House, tree and leaves
 * are drawn here from shapes, while people, animals and ball come from ready pictures. The boy is
 * there twice in one place, and the rules swap one for the other once the ball is down. Ball, tree
 * and leaves are siblings in the scene, so the ball can fall on its own while the tree shakes.
 */
import cat from 'noto:cat';
import whistling from 'noto:kissing-face';
import caught from 'noto:loudly-crying-face';
import innocent from 'noto:smiling-face-with-smiling-eyes';
import ball from 'noto:soccer-ball';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  girl,
  line,
  meadow,
  oval,
  row,
  says,
  shade,
  shape,
  tint,
} from '../../look';
import { sob } from '../../sound';
import { Level_710 } from './level';
import words from './words';

const WALL = '#f3c98b';
/**
 * Every second row of bricks is set 30 to the right: i = 4 gives x 170 and y 440. The white window
 * frame comes last because it has to cover the outer edges of the broken glass.
 */
const house = drawn(
  'house',
  420,
  560,
  box(0, 110, 360, 440, WALL),
  row(12, (i) =>
    box(
      20 + (i % 3) * 120 + (Math.floor(i / 3) % 2) * 30,
      400 + Math.floor(i / 3) * 40,
      56,
      20,
      shade(WALL),
      5,
    ),
  ),
  shape('M-20 126L180 0L420 126Z', colours.red),
  shape('M-20 126L420 126L400 140H0Z', shade(colours.red)),
  box(70, 180, 210, 180, '#ffffff', 8),
  box(86, 196, 178, 148, '#33407a', 4),
  shape('M86 196H150L132 230L160 250L118 262L128 300L86 286Z', '#bfe6f5'),
  shape('M264 196H196L214 226L190 240L230 262L214 296L244 344H264Z', '#bfe6f5'),
  shape('M86 344V318L120 330L140 306L158 344Z', '#bfe6f5'),
  line('M86 196H264V344H86Z', '#ffffff', 12),
);
/**
 * The dark circle comes first and 10 lower, so only its lower rim shows, as shade.
 */
const crown = (x: number, y: number, radius: number) =>
  circle(x, y + 10, radius, shade(colours.green)) + circle(x, y, radius, colours.green);
const treePicture = drawn(
  'tall-tree',
  420,
  560,
  oval(210, 546, 110, 12, 'rgba(0,0,0,.13)'),
  shape('M176 260H246L262 546H160Z', colours.brown),
  line('M210 330L280 250M204 360L140 280', colours.brown, 20),
  crown(110, 190, 100),
  crown(310, 190, 100),
  crown(210, 120, 118),
  crown(214, 230, 92),
  oval(170, 90, 50, 22, tint(colours.green, 0.25)) + oval(300, 160, 44, 20, tint(colours.green, 0.25)),
);

const TREE = { x: 130, y: 10 };
const tree = picture('tree', treePicture, TREE);
const m3 = picture('ball', ball, { x: 74, y: 110, width: 84 });
/** Leaves before the ball: only a part of it shows. */
const leaves = drawn(
  'leaves',
  130,
  70,
  circle(30, 40, 28, colours.green) + circle(66, 36, 30, colours.green) + circle(102, 42, 26, colours.green),
);
/**
 * Both boys take this place, so the swap makes no jump. Level_710 lets the ball fall to x 80, y
 * -322, into his hands; whoever moves him has to change that too.
 */
const BOY = { x: 80, y: -270, scale: 1.15 };
const m1 = boy('boy', { face: whistling, arms: 'back', shirt: colours.cool }, BOY);
const m2 = boy('guilty', { face: caught, arms: 'hold', shirt: colours.cool }, BOY);
/**
 * Hidden at first. Level_710 brings it up when a touch on m1 ends while its state is still 0.
 */
const challenge = says(
  'challenge',
  words.challenge.zh,
  { x: 190, y: -30, active: false },
  { width: 300, height: 104, tail: 'left', size: 42 },
);
const sister = girl('sister', { face: innocent, arms: 'hips' }, { x: -80, y: -290, scale: 1.1 });
const tabby = picture('cat', cat, { x: -250, y: -370, width: 170 });

const ground = meadow({ horizon: -130, trees: 'none', sun: 'none', sky: '#d5edf7', grass: '#b5d96f' });

/**
 * The twig comes last so that its leaves lie over the lower part of the ball. The keys in the
 * rules have to be the field names of Level_710.
 */
export default level({
  words,
  scene: [
    ground,
    picture('house', house, { x: -190, y: 20, width: 400 }),
    tree,
    sister,
    tabby,
    m1,
    m2,
    m3,
    challenge,
    node('twig', { x: 76, y: 82 }, [picture('leaves', leaves, { width: 110 })]),
  ],
  base: { bgNode: [ground, sister, tabby] },
  mark: { x: 235, y: -500 },
  rules: [Level_710, { m1, m2, m3, nanhaiku: sob, tree, challenge }],
});
