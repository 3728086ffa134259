/*
 * Pitches four tents at night, puts belongings before them as clues, and lays out four labels to
 * drag below. Tents, colours, belongings and slots share one index, which the answers in Level1045
 * follow, while the labels go by the order of its states. Nobody is drawn but a dog, so the tents
 * themselves are what the rules get as humans.
 */
import bone from 'noto:bone';
import bouquet from 'noto:bouquet';
import dog from 'noto:dog-face';
import flatShoe from 'noto:flat-shoe';
import glasses from 'noto:glasses';
import heel from 'noto:high-heeled-shoe';
import shoe from 'noto:mans-shoe';
import trainer from 'noto:running-shoe';
import teddy from 'noto:teddy-bear';
import slipper from 'noto:thong-sandal';
import yarn from 'noto:yarn';
import { level } from '../../component/level';
import { type NodeData, node, type Picture, picture } from '../../engine';
import { colours, drawn, line, night, oval, shade, shape, tint, wordCard } from '../../look';
import { Level1045 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [310, 210];
const AT = [
  { x: -182, y: 190 },
  { x: 182, y: 190 },
  { x: -182, y: -105 },
  { x: 182, y: -105 },
];

/** A ridge tent with a light inside. */
const tentOf = (colour: string): Picture =>
  drawn(
    'tent',
    WIDTH,
    HEIGHT,
    oval(155, 196, 150, 13, 'rgba(0,0,0,.2)'),
    line('M155 14L4 192M155 14L306 192', shade(colour), 6),
    shape('M155 10L288 194H22Z', colour),
    shape('M155 10L288 194H210Z', shade(colour)),
    shape('M155 62L206 194H104Z', '#ffe9a8'),
    shape('M155 62L104 194H84Z', tint(colour, 0.4)),
    shape('M155 62L206 194H226Z', tint(colour, 0.4)),
  );

/** Things before a tent: picture, place, width. */
type Things = readonly (readonly [frame: Picture, x: number, width: number])[];
/**
 * Indexed like the tents, with x counted from the tent's middle. The clues are in the number and
 * size of shoes: two large and two small for the family, a pair for the newlyweds, and none but a
 * bone at tent 1.
 */
const before: Things[] = [
  [
    [shoe, -112, 84],
    [heel, -34, 70],
    [trainer, 32, 52],
    [trainer, 84, 40],
    [teddy, 130, 62],
  ],
  [[bone, 96, 80]],
  [
    [shoe, -70, 84],
    [heel, 10, 76],
    [bouquet, 102, 86],
  ],
  [
    [slipper, -104, 66],
    [flatShoe, -30, 72],
    [glasses, 46, 70],
    [yarn, 118, 66],
  ],
];
const paints = [colours.go, colours.cool, colours.pink, colours.green];
/**
 * Tent 1 alone gets a dog. It is added after the tent, so it shows in the lit opening, and the
 * belongings come after both and lie in front.
 */
const tents: NodeData[] = AT.map((place, index) =>
  node(`tent${index}`, { ...place, width: WIDTH, height: HEIGHT }, [
    picture('tent', tentOf(paints[index])),
    ...(index === 1 ? [picture('dog', dog, { y: -48, width: 88 })] : []),
    ...before[index].map(([frame, x, width], which) => picture(`thing${which}`, frame, { x, y: -92, width })),
  ]),
);

/** A label may be dropped anywhere on a tent, and hangs at its top then. */
const REACH = { width: 180, height: 210 };
const TOP = 74;
/**
 * The origin is where the label hangs, 74 above the tent's middle, and the anchor shifts the area
 * back down. With 0.5 + 74 / 210 it covers 105 above and below that middle, the tent's whole
 * height.
 */
const slots = AT.map(({ x, y }, index) =>
  node(`slot${index}`, { x, y: y + TOP, ...REACH, anchorY: 0.5 + TOP / REACH.height }),
);
const LABEL = { size: 40, width: 270 };
/**
 * A name serves as node name for the drags and as key into the words; without as const it would be
 * a plain string and the lookup wouldn't pass the type check. Two go in each row: family, index 2,
 * lies at x -160 and y -460.
 */
const marks = (['single', 'newlyweds', 'family', 'old'] as const).map((name, index) =>
  wordCard(name, words[name].zh, { x: index % 2 ? 160 : -160, y: index < 2 ? -345 : -460 }, LABEL),
);

const humanRoot = node('humans', {}, tents);

/**
 * Labels come last, so they lie over the tents when dropped.
 */
export default level({
  words,
  scene: [night({ horizon: 110, moon: false, ground: '#3c7a63' }), humanRoot, ...slots, ...marks],
  rules: [Level1045, { humanRoot, markRoots: slots, marks }],
});
