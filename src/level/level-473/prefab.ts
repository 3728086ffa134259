/*
 * Sets out three bins, a window above each, and three pieces of rubbish to drag, with a cleaner
 * looking on. Bins, windows and pieces are parallel lists: Level_473 uses one index for all three,
 * so the piece at index 1 belongs into bin 1 and falls through window 1. The cleaner's face is
 * puzzled until the last piece is in, when the rules change its picture.
 */
import banana from 'noto:banana';
import battery from 'noto:battery';
import delighted from 'noto:beaming-face-with-smiling-eyes';
import puzzled from 'noto:confused-face';
import leaf from 'noto:leafy-green';
import { DragItem } from '../../component/drag-item';
import { level } from '../../component/level';
import { mask, node, type Picture, picture, use } from '../../engine';
import {
  at,
  box,
  colours,
  drawn,
  line,
  oval,
  partOf,
  placed,
  row,
  shade,
  shadow,
  shape,
  street,
  tint,
  woman,
} from '../../look';
import { whoosh } from '../../sound';
import { Level_473 } from './level';
import words from './words';

/**
 * The bins stand at x -235, 0 and 235. Being 200 wide, they and their windows leave 35 between
 * them.
 */
const BINS = { y: -270, apart: 235 };
/** A bin's front edge, above its middle. */
const RIM = 84;

const bin = (colour: string, sign: string): Picture =>
  drawn(
    'open-bin',
    200,
    240,
    shadow(100, 230, 84),
    shape('M8 36H192L174 216Q172 230 158 230H42Q28 230 26 216Z', shade(colour)),
    shape('M8 36H180L164 214Q162 224 150 224H42Q30 224 28 214Z', colour),
    oval(100, 36, 96, 24, tint(colour, 0.3)),
    oval(100, 37, 82, 17, '#2f2430'),
    sign,
  );
const bolt = shape('M108 84L68 144H96L86 192L132 126H104Z', colours.white);
/**
 * One bent arrow, drawn three times around the same centre at 0, 120 and 240 degrees.
 */
const arrows = row(3, (i) =>
  at(
    100,
    140,
    line('M-22 -38Q0 -62 22 -38', colours.white, 13) + shape('M10 -22L40 -24L32 -54Z', colours.white),
    1,
    i * 120,
  ),
);
const bins = [
  bin(colours.red, bolt),
  bin(colours.green, placed(leaf, 100, 138, 100)),
  bin(colours.blue, arrows),
].map((frame, index) => picture(`bin${index}`, frame, { x: (index - 1) * BINS.apart, y: BINS.y }));
/**
 * Each window has its lower edge on the rim, at y -270 + 84 = -186, and reaches 330 up. A piece
 * starts 200 above the bin's middle, at -70, where it is seen, and ends at -270, below the edge,
 * where the mask hides it. So it seems to drop inside.
 */
const maskLayers = bins.map((_, index) =>
  node(`layer${index}`, {
    x: (index - 1) * BINS.apart,
    y: BINS.y + RIM,
    width: 200,
    height: 330,
    anchorY: 0,
    with: [mask()],
  }),
);

const tray = drawn(
  'tray',
  220,
  150,
  box(0, 8, 220, 142, '#9db8c6', 30),
  box(0, 0, 220, 140, '#dcebf2', 30),
  box(18, 16, 184, 106, '#c3d8e3', 20),
  box(30, 26, 60, 10, colours.white, 5),
);
/**
 * The order is fixed by Level_473, which takes index 1 for the leftover and 2 for the box.
 */
const pieces = [
  picture('battery', battery, { x: -220, y: -500, width: 120 }),
  picture('leftover', banana, { x: 128, y: -486, width: 120 }),
  picture('tray', tray, { x: 130, y: -498, width: 210 }),
];
/**
 * The children are listed in another order than the items: the tray comes before the leftover, so
 * that the banana lies on top of it and can be taken first. The indices of the rules come from
 * items and are not touched by this.
 */
const dragged = node('pieces', { with: [use(DragItem, { items: pieces })] }, [
  pieces[0],
  pieces[2],
  pieces[1],
]);
const cleaner = woman(
  'cleaner',
  {
    face: puzzled,
    hat: 'cap',
    hatColour: colours.orange,
    shirt: colours.orange,
    skirt: undefined,
    trousers: colours.navy,
    detail: 'stripes',
    detailColour: '#ffe9a8',
    hair: 'ponytail',
    arms: 'hips',
  },
  { x: 0, y: 45, scale: 1.15 },
);

const place = street({ horizon: -60, road: false, storeys: 1 });

export default level({
  words,
  scene: [place, cleaner, ...bins, ...maskLayers, dragged],
  mark: { x: 230, y: 130 },
  base: { bgNode: [place], needClickAudioNode: bins },
  rules: [
    Level_473,
    {
      dragItemCom: dragged.get(DragItem),
      bins,
      maskLayers,
      role: partOf(cleaner),
      roleSpFrame: delighted,
      xiuSound: whoosh,
    },
  ],
});
