/*
 * Paints an underwater concert as one picture, cuts four squares out of it and offers them as
 * windows to be moved to their holes. JigsawPicture makes both the board with the gaps and the
 * windows from the same list, so that they fit each other. The uncut picture lies invisible over
 * the board for the ending, and a seal looks on.
 */
import crab from 'noto:crab';
import drum from 'noto:drum';
import guitar from 'noto:guitar';
import octopus from 'noto:octopus';
import seal from 'noto:seal';
import fish from 'noto:tropical-fish';
import trumpet from 'noto:trumpet';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { JigsawPicture } from '../../component/peephole';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  box,
  card,
  circle,
  colours,
  drawn,
  flattened,
  line,
  paper,
  row,
  scattered,
  shade,
  shape,
} from '../../look';
import { Level_17 } from './level';
import words from './words';

const SIDE = 124;
/**
 * Whole multiples of SIDE, 620 by 496, so the picture divides into 5 by 4 squares.
 */
const [WIDTH, HEIGHT] = [5 * SIDE, 4 * SIDE];
/**
 * Shared by the board, the windows and the ending: moving only one of them would put the pieces
 * beside their gaps.
 */
const MIDDLE = { x: 0, y: 62 };

const seabed = drawn(
  'seabed',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#4fb0dd'),
  shape(`M120 0L40 ${HEIGHT}H220L230 0ZM400 0L430 ${HEIGHT}H600L500 0Z`, 'rgba(255,255,255,.14)'),
  row(16, (i) => circle(30 + i * 38, 40 + scattered(i) * 300, 5 + (i % 3) * 3, 'rgba(255,255,255,.55)')),
  shape(`M0 400Q150 350 320 396T${WIDTH} 380V${HEIGHT}H0Z`, '#f2d59a'),
  row(4, (i) => line(`M${50 + i * 170} 420q-22 -40 0 -80t0 -70`, i % 2 ? '#3f9f7f' : '#57b98f', 13)),
);
/**
 * Later ones lie in front: the guitar has to follow the octopus that holds it.
 */
const band = [
  picture('octopus', octopus, { x: -180, y: -40, width: 210 }),
  picture('guitar', guitar, { x: -112, y: -78, width: 120 }),
  picture('fish', fish, { x: 20, y: 90, width: 150 }),
  picture('trumpet', trumpet, { x: -66, y: 92, width: 100, scaleX: -1 }),
  picture('drum', drum, { x: 150, y: -150, width: 130 }),
  picture('crab', crab, { x: 160, y: -50, width: 170 }),
];
/**
 * One picture instead of seven, so that the jigsaw can cut straight through the animals and the
 * ground.
 */
const concert = flattened('concert', WIDTH, HEIGHT, picture('seabed', seabed), ...band);

/**
 * Columns and rows count from 0. The order numbers the holes: hole0 is column 1, row 2, and the
 * answers rely on these numbers.
 */
const MISSING = [
  { column: 1, row: 2 },
  { column: 2, row: 1 },
  { column: 3, row: 2 },
  { column: 0, row: 1 },
];
const jigsaw = new JigsawPicture(concert, SIDE);
const start = { x: 80, y: -440 };
/**
 * homes only places the hole nodes in the scene; the rest goes to the level as it is.
 */
const { homes, ...windows } = jigsaw.windows(
  MISSING,
  MIDDLE,
  MISSING.map(() => start),
);
const endNode = picture('ending', concert, { ...MIDDLE, opacity: 0 });

/**
 * Used for the node and for its clip, because the clip sets y itself and the seal would otherwise
 * jump to another height when it cheers.
 */
const WAITING = -440;
const listener = picture('listener', seal, {
  x: -220,
  y: WAITING,
  width: 190,
  with: [use(Figure, { clips: [clip('cheer', 0.6, { '.': { y: hops(WAITING, 30) } })] })],
});

export default level({
  words,
  scene: [
    paper({ colour: '#bfe3ea', pattern: 'waves' }),
    picture('tray', card(666, 542, shade(colours.cool), 26), { ...MIDDLE, y: MIDDLE.y - 4 }),
    picture('board', jigsaw.board(MISSING), MIDDLE),
    ...homes.map((home, index) => node(`hole${index}`, { ...home, width: SIDE, height: SIDE })),
    ...windows.thingReplaceNode,
    endNode,
    listener,
    ...windows.maskNode,
  ],
  mark: { x: 210, y: -430 },
  rules: [Level_17, { endNode, onlooker: listener.get(Figure), ...windows }],
});
