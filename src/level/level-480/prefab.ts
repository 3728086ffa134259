/*
 * Builds a wheat field with three tools below it, of which the tractor is the one that cuts. The
 * wheat is a layer to be wiped, with stubble of the same size lying under it. Level_480 gets the
 * layer's Daub, the DragItem and two layers for the tools. It lifts the tractor into the second
 * layer for the drive and puts it back afterwards.
 */
import worried from 'noto:anxious-face-with-sweat';
import delighted from 'noto:grinning-face-with-big-eyes';
import scissors from 'noto:scissors';
import sheaf from 'noto:sheaf-of-rice';
import tractor from 'noto:tractor';
import { hops } from '../../component/cheer';
import { Daub, wiped } from '../../component/daub';
import { DragItem } from '../../component/drag-item';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { box, colours, drawn, farmer, line, meadow, oval, placed, row, scattered, shade } from '../../look';
import { Level_480 } from './level';
import words from './words';

/**
 * Wheat and stubble share size and place, so a cut shows the ground right below it.
 */
const [WIDTH, HEIGHT] = [620, 460];
const FIELD = { x: 0, y: -110 };

/** An ear of wheat on its stalk. */
const stalk = (x: number, y: number, lean: number) =>
  line(`M${x} ${y}Q${x} ${y - 40} ${x + lean} ${y - 74}`, '#d9a63a', 5) +
  row(
    3,
    (i) =>
      oval(x + lean - 6, y - 66 - i * 13, 6, 10, '#f2c14e') +
      oval(x + lean + 6, y - 70 - i * 13, 6, 10, '#e5ae3c'),
  ) +
  oval(x + lean, y - 112, 6, 11, '#f2c14e');
/**
 * Ten rows of twenty, drawn from the back so that nearer stalks cover those behind. Stalk 4 in row
 * 3 stands at x 18 + 122 + 8 = 148, y 114 + 111 = 225. The number i + line * 20 differs for all
 * 200, and a scattered value of 0.5 means no lean.
 */
const wheat = drawn(
  'wheat',
  WIDTH,
  HEIGHT,
  box(0, 40, WIDTH, HEIGHT - 40, '#d8a23a', 26),
  row(10, (line) =>
    row(20, (i) =>
      stalk(
        18 + i * 30.5 + (line % 2) * 8,
        114 + line * 37,
        Math.round((scattered(i + line * 20) - 0.5) * 18),
      ),
    ),
  ),
);
/**
 * The sheaves alternate between y 150 and 300: number 3 lies at x 90 + 336 = 426, y 300.
 */
const stubble = drawn(
  'stubble',
  WIDTH,
  HEIGHT,
  box(0, 40, WIDTH, HEIGHT - 40, '#b98a4e', 26),
  row(7, (i) => line(`M24 ${88 + i * 56}H${WIDTH - 24}`, '#a67a42', 8)),
  row(60, (i) => box(30 + (i % 12) * 48, 74 + Math.floor(i / 12) * 78, 6, 16, '#e0bb6c', 3)),
  row(5, (i) => placed(sheaf, 90 + i * 112, 150 + (i % 2) * 150, 110)),
);
const field = wiped('wheat', wheat, FIELD);

/** A pair of shears for the lawn, and a kitchen's scissors. */
const rake = drawn(
  'rake',
  120,
  190,
  line('M60 60V184', shade(colours.wood), 14),
  line('M58 60V182', colours.wood, 10),
  line('M14 52H106', colours.steel, 12),
  row(5, (i) => line(`M${18 + i * 21} 50V16`, colours.steel, 7)),
);
/**
 * The order counts: the rules know the harvester as item 2. The answers find the tools by their
 * names.
 */
const tools = [
  picture('scissors', scissors, { x: -250, y: -480, width: 100 }),
  picture('rake', rake, { x: -60, y: -480, height: 150 }),
  picture('harvester', tractor, { x: 190, y: -470, width: 190 }),
];
/**
 * The same array serves as children and as items, so an index in the DragItem's callbacks fits
 * this list.
 */
const handLayer = node('tools', { with: [use(DragItem, { items: tools })] }, tools);
/**
 * Empty until the harvester is taken. It comes last in the scene, so the tractor drives above the
 * wheat and the other tools.
 */
const clickItemLayer = node('driving', {});

/**
 * Used for his place and for the hops, so that they start from where he stands.
 */
const FARMER = 125;
const harvested = clip('harvested', 0.6, {
  farmer: { y: hops(FARMER) },
  'farmer/face': { frame: { 0: delighted } },
});

/**
 * The farmer comes after the stubble and before the wheat, so he stands behind the crop.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 130, sky: '#cdeefb', grass: '#a9cf62', flowers: false, sun: 'left' }),
    picture('stubble', stubble, FIELD),
    farmer('farmer', { face: worried, arms: 'hips' }, { x: 200, y: FARMER, scale: 0.85 }),
    field,
    handLayer,
    clickItemLayer,
  ],
  mark: { x: 245, y: -240 },
  rules: [
    Level_480,
    { daub: field.get(Daub), dragItemCom: handLayer.get(DragItem), handLayer, clickItemLayer },
  ],
  atTheWin: harvested,
});
