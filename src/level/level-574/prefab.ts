/*
 * Builds a fishing scene in which rod, line, hook and fish hang from one another, so that
 * Level_574 can move them all by turning the rod. The hook waits behind the reeds and shows above
 * them only when the rod is up. The worm lies behind a closed apple, which is hidden at a touch
 * and leaves an empty double in its place. Much depends on the order of the scene, since later
 * nodes cover earlier ones. The class gets its nodes, the mask and the three faces by field name.
 */
import confused from 'noto:confused-face';
import fish from 'noto:fish';
import grinning from 'noto:grinning-face-with-big-eyes';
import bored from 'noto:neutral-face';
import apple from 'noto:red-apple';
import worm from 'noto:worm';
import { level } from '../../component/level';
import { clip, Mask, mask, node, picture, playing } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  grandpa,
  line,
  meadow,
  oval,
  partOf,
  row,
  shade,
  shape,
  star as starPicture,
} from '../../look';
import { Level_574 } from './level';
import words from './words';

const [ROD, LINE] = [280, 215];
/** From the end of the rod to his hand. */
const GRIP = 74;
/**
 * The angler, the rod, the place for the worm, the reeds and the star all take their position from
 * here, at least in part, so they move along when he is moved.
 */
const HIM = { x: 225, y: 60 };

const rodPicture = drawn(
  'rod',
  ROD,
  30,
  line(`M8 10L${ROD - 8} 18`, shade(colours.wood), 9),
  line(`M8 9L${ROD - 8} 16`, colours.wood, 6),
  line(`M${ROD - 70} 16L${ROD - 10} 18`, colours.steel, 15),
  circle(ROD - 84, 22, 8, colours.grey),
);
const linePicture = drawn('line', 10, LINE, line(`M5 2V${LINE}`, '#6b7684', 3));
const hookPicture = drawn(
  'hook',
  40,
  54,
  line('M20 4V32Q20 46 10 46Q2 46 2 34', '#5d6776', 6),
  circle(20, 6, 5, '#5d6776'),
);

/**
 * It hangs from the hook and starts inactive. Level_574 activates it before the rod rises, while
 * the mask around it still leaves no more than 2 by 2 units to see, and turns the mask off 0.6
 * seconds later.
 */
const fishNode = picture('fish', fish, { x: 0, y: -46, width: 150, angle: -70, active: false });
// Nothing shows through it until the fish is out of the water.
const curtain = node('curtain', { width: 2, height: 2, with: [mask()] }, [fishNode]);
/**
 * The line ends 215 below the tip. The hook's centre is 20 lower, which brings the ring at its
 * top, 21 above the centre, to the end of the line.
 */
const hookNode = picture('hook', hookPicture, { x: 0, y: -LINE - 20 }, [curtain]);
/**
 * The rod's right end is at GRIP, so its left end is at 74 - 280 = -206, and the tip, drawn 8
 * further in, at -198. Hanging the line from that very point lets Level_574 turn it against the
 * rod without it leaving the tip.
 */
const thread = node('thread', { x: GRIP - ROD + 8, y: 4 }, [
  picture('thread', linePicture, { anchorY: 1 }),
  hookNode,
]);
// It turns in his hand.
const fishingRod = node('rod', {}, [picture('stick', rodPicture, { x: GRIP, anchorX: 1 }), thread]);
const angler = grandpa('angler', { face: bored, arms: ['reach', 'hips'], hat: 'straw' }, HIM);

const pier = drawn(
  'pier',
  330,
  230,
  row(3, (i) => box(36 + i * 112, 30, 26, 196, shade(shade(colours.wood)), 8)),
  box(0, 8, 330, 40, shade(colours.wood), 10),
  box(0, 0, 330, 34, colours.wood, 10),
  row(4, (i) => line(`M${66 + i * 66} 4V30`, shade(colours.wood), 5)),
);
/** The line is lost in them: whoever wants the hook has to wait until it is up. */
const reeds = drawn(
  'reeds',
  230,
  190,
  oval(115, 168, 112, 20, '#bfe6f7'),
  row(21, (i) => {
    // Feet are 8 apart and tips 10.3, so the blades fan out: the first leans from 35 to 12, the
    // middle one stands upright at 115, and the last leans from 195 to 218.
    const [foot, tip] = [35 + i * 8, 12 + i * 10.3];
    // A fixed formula in place of chance, so the reeds look the same each time. The tops lie
    // between 26 and 69, and no two of the 21 blades share a height.
    const top = 26 + ((i * 37) % 44);
    return shape(
      `M${foot - 9} 172Q${foot - 4} 100 ${tip} ${top}Q${foot + 10} 100 ${foot + 9} 172Z`,
      i % 2 ? '#4f9a5c' : '#6fb868',
    );
  }),
  row(3, (i) => line(`M${62 + i * 52} 160V${34 - (i % 2) * 14}`, '#4f9a5c', 6)),
  row(3, (i) => line(`M${62 + i * 52} ${62 - (i % 2) * 14}V${34 - (i % 2) * 14}`, '#855c52', 18)),
);
/**
 * The remainder scatters the ripples without chance. Each is 72 wide and starts at 663 at the
 * most, so it ends within the 750 of the lake.
 */
const lake = drawn(
  'lake',
  750,
  460,
  shape('M0 44Q190 4 400 30T750 40V460H0Z', '#6cc0e4'),
  row(12, (i) =>
    line(`M${24 + ((i * 233) % 640)} ${86 + i * 27}q18 -10 36 0t36 0`, 'rgba(255,255,255,.4)', 5),
  ),
);
/**
 * The same outline twice, the second 16 lower, which leaves a rim of the shaded colour along the
 * top.
 */
const bank = drawn(
  'bank',
  760,
  760,
  shape('M0 60Q160 0 360 40T760 50V760H0Z', shade('#a9d46a')),
  shape('M0 76Q160 16 360 56T760 66V760H0Z', '#a9d46a'),
  row(9, (i) => line(`M${50 + i * 82} ${150 + (i % 3) * 70}v-18m10 18l8 -12`, shade('#a9d46a'), 6)),
);
const pail = drawn(
  'pail',
  120,
  120,
  line('M14 34C14 -6 106 -6 106 34', colours.grey, 7),
  shape('M8 34H112L98 112H22Z', shade(colours.cool)),
  shape('M8 34H104L90 110H22Z', colours.cool),
  oval(60, 34, 52, 12, shade(shade(colours.cool))),
);

const APPLE = { x: -190, y: -470, width: 150 };
const hole = picture(
  'hole',
  drawn('hole', 40, 36, oval(20, 18, 19, 16, '#7d2b24'), oval(21, 20, 13, 11, '#4f1a16')),
  { x: 22, y: -14 },
);
/**
 * It comes last of the two apples and the worm, and so covers both. When it is hidden, its painted
 * guest goes with it and the real worm crawls out from almost the same spot.
 */
const appleHideNode = picture('apple', apple, APPLE, [
  hole,
  picture('guest', worm, { x: 40, y: 0, width: 72 }),
]);
/**
 * Same place, size and hole as the closed apple, so nothing seems to jump when that one is hidden.
 */
const leftApple = picture('leftApple', apple, APPLE, [hole]);
// Behind the apple, and out of reach until its guest comes out.
const insectNode = picture('worm', worm, { x: -160, y: -475, width: 104 });
/**
 * The centre is at x -97 and y -131, so the worm counts from -222 to 28 across and from -266 to 4
 * in height. The raised hook hangs at about -92, -101, well inside. The area is the same while the
 * hook is down; then Level_574 refuses the worm by its flag.
 */
const checkRightNode = node('reach', {
  x: HIM.x - 56 - 266,
  y: HIM.y + 44 - LINE - 20,
  width: 250,
  height: 270,
});
/**
 * They reach from -320 up to -130. The waiting hook, at about -177, is behind them, and the raised
 * one, at about -101, hangs clear above.
 */
const surface = picture('surface', reeds, { x: checkRightNode.values.x! - 8, y: -225 });
/** A twinkle, and gone: the catch itself is to be seen. */
const twinkle = clip('twinkle', 0.9, {
  '.': { scale: { 0: 0, 0.3: [1, 'backOut'], 0.6: 1, 0.9: [0, 'quadIn'] } },
});
/**
 * Inactive until the catch: Level_574 activates it 0.2 seconds before the rod is fully up.
 */
const starNode = picture('star', starPicture, {
  x: checkRightNode.values.x,
  y: 130,
  width: 90,
  active: false,
  with: [playing(twinkle)],
});
const ground = [
  meadow({ horizon: 60, grass: '#a9d46a', flowers: false, trees: 'firs', sun: 'left' }),
  picture('lake', lake, { y: -200 }),
];
/**
 * Drawn over the lake, whose lower edge at -430 it hides.
 */
const shore = picture('bank', bank, { y: -670 });
const bucket = picture('bucket', pail, { x: 130, y: -470 });

/**
 * The reeds come after the hands here and so cover the hook. At the catch Level_574 moves them to
 * sibling index 2, ahead of the hands, and the fish is drawn in front of them. The faces are read
 * by index: 0 while he waits, 1 when the hook comes up empty, 2 for the catch.
 */
export default level({
  words,
  scene: [
    ...ground,
    picture('pier', pier, { x: 240, y: -186 }),
    angler,
    node('hands', { ...HIM, x: HIM.x - GRIP }, [fishingRod]),
    surface,
    checkRightNode,
    shore,
    bucket,
    leftApple,
    insectNode,
    appleHideNode,
    starNode,
  ],
  mark: { x: -275, y: -205 },
  base: { bgNode: [...ground, shore, bucket], needClickAudioNode: [appleHideNode, insectNode] },
  rules: [
    Level_574,
    {
      appleHideNode,
      insectNode,
      fishingRod,
      lineNode: thread,
      hookNode,
      checkRightNode,
      fishNode,
      surface,
      maskNode: curtain.get(Mask),
      starNode,
      imgFace: partOf(angler),
      faceSpriteFrames: [bored, confused, grinning],
    },
  ],
});
