/*
 * Puts three sleeping cats on shelves and a feather wand below them, and gives Level673 the
 * pictures for when they stretch. The visible plume belongs to the wand, while a separate node
 * without a picture marks where the feather touches. The rules move both by the same amount, so
 * they have to start in line.
 */
import featherPicture from 'noto:feather';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { box, circle, colours, drawn, line, room, shade, tint } from '../../look';
import { meow, squeak } from '../../sound';
import { type Fur, rolledUp, stretched } from './cats';
import { Level673 } from './level';
import words from './words';

const GINGER: Fur = { name: 'ginger', colour: '#f7a650', dark: '#d9772b' };
const GREY: Fur = { name: 'grey', colour: '#a9b4c6', dark: '#74819a' };
const WHITE: Fur = { name: 'cream', colour: '#fbe7cc', dark: '#d8a878' };

/** How wide each cat is asleep, and how long awake. */
const CATS = [
  { fur: GINGER, width: 214, length: 330 },
  { fur: GREY, width: 138, length: 716 },
  { fur: WHITE, width: 180, length: 430 },
];
const SHELVES = [165, -30, -225];

const shelfBoard = drawn(
  'shelf',
  750,
  46,
  box(60, 18, 22, 28, shade(colours.wood), 5),
  box(668, 18, 22, 28, shade(colours.wood), 5),
  box(8, 0, 734, 24, colours.wood, 10),
  box(8, 0, 734, 10, tint(colours.wood, 0.25), 5),
);
/**
 * The board is 46 high, so 23 lower puts its top edge at the shelf's height.
 */
const shelves = SHELVES.map((y) => picture('shelf', shelfBoard, { y: y - 23 }));

/** A cat stands on its shelf, however high it is. */
const cats = CATS.map(({ fur, width }, index) => {
  const asleep: Picture = rolledUp(fur, width);
  // The body hangs from its lower edge at -height / 2, so a taller picture shown later grows
  // upwards and the feet stay on the shelf.
  const { height } = asleep;
  return node(`cat${index}`, { y: SHELVES[index] + height / 2, width, height }, [
    picture('body', asleep, { y: -height / 2, anchorY: 0 }),
  ]);
});

const stick = drawn(
  'stick',
  190,
  230,
  line('M40 34L150 190', '#8a5a33', 11),
  line('M118 145L152 193', colours.pink, 20),
  circle(40, 34, 9, colours.yellow),
);
const WAND = { x: 150, y: -385 };
/**
 * Used for both the feather node and the plume picture. With the wand at (150, -385) the feather
 * lands at (84, -315), right on the plume.
 */
const PLUME = { x: -66, y: 70 };
/** Where the feather tickles. It is seen as a part of the wand, and taken with it. */
const feather = node('feather', { x: WAND.x + PLUME.x, y: WAND.y + PLUME.y, width: 92, height: 92 });
const wand = node('wand', { ...WAND, width: 240, height: 270 }, [
  picture('plume', featherPicture, { ...PLUME, width: 92, angle: 40 }),
  picture('stick', stick),
]);

/**
 * Level673 goes by place in bagArray: 0 is the wand, 1 the feather, and the cats follow from 2, so
 * the grey one at 3 wins. The stretched pictures must keep the order of CATS.
 */
export default level({
  words,
  scene: [
    room({
      window: 'none',
      wall: '#cdebdc',
      pattern: 'stripes',
      floor: '#c99a6b',
      horizon: -330,
      rug: '#f2a7b5',
    }),
    ...shelves,
    ...cats,
    feather,
    wand,
  ],
  rules: [
    Level673,
    {
      bagArray: [wand, feather, ...cats],
      bagArraySpriteFrame: CATS.map(({ fur, length }) => stretched(fur, length)),
      proud: stretched(GREY, CATS[1].length, 'proud'),
      btnAudio: squeak,
      purr: meow,
    },
  ],
});
