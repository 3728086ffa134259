/*
 * Builds a snowy scene in which a rabbit with the stolen carrot sits behind a heap of snow that
 * can be rubbed away. Two pairs of nodes stand for before and after: the hidden and the visible
 * thief, the snowman without and with his nose. Level_717 hides the later ones on loading and
 * swaps the pairs when the rubbing succeeds.
 */
import carrot from 'noto:carrot';
import dog from 'noto:dog';
import penguin from 'noto:penguin';
import rabbit from 'noto:rabbit';
import rabbitFace from 'noto:rabbit-face';
import { level } from '../../component/level';
import { Mask, node, picture, use } from '../../engine';
import { box, circle, colours, drawn, faded, line, oval, placed, row, scattered, snow } from '../../look';
import { giggle } from '../../sound';
import { Level_717 } from './level';
import words from './words';

const SNOW = '#fbfdff';
/**
 * Both snowmen share this body, and the face strokes are drawn last, on top of it. Swapping one
 * for the other therefore changes nothing but the face.
 */
const snowman = (name: string, ...face: string[]) =>
  drawn(
    name,
    340,
    500,
    oval(170, 486, 130, 14, 'rgba(60,90,130,.16)'),
    line('M66 262L6 214M274 262L334 214', '#8a5a33', 11),
    circle(170, 374, 112, '#d3e3ef') + circle(170, 366, 112, SNOW),
    circle(170, 196, 86, '#d3e3ef') + circle(170, 188, 86, SNOW),
    circle(170, 330, 9, colours.steel) + circle(170, 374, 9, colours.steel),
    box(76, 92, 188, 22, colours.steel, 8) +
      box(104, 14, 132, 90, colours.steel, 10) +
      box(104, 72, 132, 22, colours.red),
    line('M98 268Q170 306 242 268', colours.red, 28),
    circle(140, 166, 10, colours.steel) + circle(202, 166, 10, colours.steel),
    ...face,
  );
const robbed = snowman(
  'robbed',
  circle(171, 194, 11, '#c3d5e2') + circle(171, 196, 7, '#a9bfcf'),
  line('M136 236Q170 214 204 236', colours.steel, 8),
  line('M122 146L152 136M220 146L190 136', colours.steel, 7),
);
const mended = snowman(
  'mended',
  placed(carrot, 196, 206, 84, 40),
  line('M130 224Q170 258 212 228', colours.steel, 8),
);

const HEAP = { x: 180, y: -250 };
const [WIDTH, HEIGHT] = [320, 240];
const heap = drawn(
  'heap',
  WIDTH,
  HEIGHT,
  oval(160, 226, 156, 13, 'rgba(60,90,130,.16)'),
  `<path d="M6 226C0 120 70 20 164 14C262 18 324 130 314 226Z" fill="#d3e3ef"/>`,
  `<path d="M14 216C10 116 76 20 162 16C250 20 310 122 304 216Z" fill="${SNOW}"/>`,
  row(7, (i) => faded(0.7, oval(60 + scattered(i) * 200, 80 + scattered(i, 2) * 120, 26, 9, '#dbe9f3'))),
);
/**
 * The face is centred at y -186, while the snow peaks at about -146, so with a width of 230 the
 * ears stick out above it. The carrot, at (120, -310), is well inside the heap and stays covered.
 */
const m3 = node('hidden', {}, [
  picture('thief', rabbitFace, { x: HEAP.x, y: HEAP.y + 64, width: 230 }),
  picture('carrot', carrot, { x: HEAP.x - 60, y: HEAP.y - 60, width: 100, angle: 30 }),
]);
const m7 = picture('thief', rabbit, { x: HEAP.x, y: HEAP.y + 10, width: 240 });
/**
 * One placement for both, or the snowman would jump when his nose comes back.
 */
const SNOWMAN = { x: -180, y: -70, width: 300 };
const m5 = picture('robbed', robbed, SNOWMAN);
const m6 = picture('mended', mended, SNOWMAN);
/** Reaches a little beyond the snow, for a finger that begins beside it. */
const m1 = node('heap', { ...HEAP, width: WIDTH + 50, height: HEIGHT + 60 }, [
  node('covered', { with: [use(Mask, { kind: 'drawn', inverted: true })] }, [picture('snow', heap)]),
]);
/**
 * Spread over the whole heap, unlike a cluster round one target, so that rubbing a single place
 * doesn't reach them all. The offsets are added to HEAP: [80, -50] becomes (260, -300).
 */
const spots = [
  [0, 70],
  [-60, 20],
  [0, 10],
  [64, 20],
  [-80, -50],
  [0, -50],
  [80, -50],
].map(([x, y]) => node('spot', { x: HEAP.x + x, y: HEAP.y + y }));
const m1node = node('spots', {}, spots);
const others = [
  picture('dog', dog, { x: 270, y: 10, width: 150 }),
  picture('penguin', penguin, { x: -40, y: -440, width: 150 }),
];

const ground = snow({ horizon: 60, sky: '#cfd8f5' });

/**
 * The snow follows the hidden thief in the scene, which is what covers him.
 */
export default level({
  words,
  scene: [ground, ...others, m5, m6, m3, m7, m1, m1node],
  base: { bgNode: [ground, ...others] },
  mark: { x: 180, y: 190 },
  rules: [Level_717, { m1, m1node, m3, m5, m6, m7, sister_laugh: giggle }],
});
