/*
 * Lays out thirteen things below two calendar sheets, July and January, for the shared sorting
 * rules. One table holds name, picture and season, and both the pictures and the two groups are
 * made from it, so a new thing needs a single entry. A penguin looks on, with one clip for
 * sweating and one for cheering.
 */
import tree from 'noto:christmas-tree';
import gloves from 'noto:gloves';
import tea from 'noto:hot-beverage';
import iceSkates from 'noto:ice-skate';
import penguin from 'noto:penguin';
import snow from 'noto:snowflake';
import snowman from 'noto:snowman-without-snow';
import iceCream from 'noto:soft-ice-cream';
import sun from 'noto:sun-with-face';
import glasses from 'noto:sunglasses';
import drops from 'noto:sweat-droplets';
import slippers from 'noto:thong-sandal';
import fruitJuice from 'noto:tropical-drink';
import hat from 'noto:womans-hat';
import { level } from '../../component/level';
import { Level_67 } from '../../component/sorting';
import { clip, Figure, label, node, type Picture, picture, use } from '../../engine';
import { colours, groundShadow, room } from '../../look';
import { month, sandcastle } from './pictures';
import words from './words';

/**
 * Index 0 goes to the left and 1 to the right. The names month0 and month1 are what the played
 * answers aim at.
 */
const sheet = (index: number, number: string, colour: string) =>
  picture(`month${index}`, month(colour), { x: index ? 184 : -184, y: 92 }, [
    label('number', number, { y: 156, size: 76, color: colours.white, style: { plain: true, bold: true } }),
  ]);
const [frame1, frame2] = [sheet(0, '7', colours.orange), sheet(1, '1', colours.blue)];

/** Thirteen things in three rows, summer and winter mixed. */
const LYING: readonly (readonly [name: string, frame: Picture, isSummer: boolean])[] = [
  ['fruitJuice', fruitJuice, true],
  ['gloves', gloves, false],
  ['iceCream', iceCream, true],
  ['snowman', snowman, false],
  ['glasses', glasses, true],
  ['tea', tea, false],
  ['castle', sandcastle, true],
  ['snow', snow, false],
  ['hat', hat, true],
  ['slippers', slippers, true],
  ['tree', tree, false],
  ['sun', sun, true],
  ['iceSkates', iceSkates, false],
];
/**
 * Five to a row, 146 apart and centred on 0. Index 12 comes to x 0, y -476, so the last row ends
 * in the middle and leaves the right side to the penguin.
 */
const placeOf = (index: number) => ({ x: -292 + (index % 5) * 146, y: -232 - Math.floor(index / 5) * 122 });
/**
 * Keeps the order of the table, which the grouping below relies on when it looks up the season by
 * index.
 */
const items = LYING.map(([name, frame], index) => picture(name, frame, { ...placeOf(index), width: 108 }));
const [frameArr1, frameArr2] = [false, true].map((isSummer) =>
  items.filter((_, index) => LYING[index][2] === isSummer),
);

/** It is too warm for him here. */
const pant = clip(
  'pant',
  0.8,
  {
    body: { angle: { 0: -4, 0.4: [4, 'sineInOut'], 0.8: [-4, 'sineInOut'] } },
    sweat: { opacity: { 0: 255, 0.4: 110, 0.8: 255 } },
  },
  0,
);
/**
 * The sweat is gone from the first moment. The body starts and ends upright.
 */
const cheer = clip('cheer', 0.6, {
  body: { angle: { 0: 0, 0.15: 14, 0.45: -14, 0.6: 0 } },
  sweat: { opacity: { 0: 0 } },
});
/**
 * The clips find body and sweat by name beneath this node, so these names have to stay. The drops
 * are mirrored to fly off to the left.
 */
const guest = node('penguin', { x: 250, y: -494, with: [use(Figure, { clips: [pant, cheer] })] }, [
  picture('shadow', groundShadow(116), { y: -84 }),
  picture('body', penguin, { width: 184 }),
  picture('sweat', drops, { x: -86, y: 44, width: 60, scaleX: -1 }),
]);

/**
 * The things come after the sheets and the penguin, so they are drawn in front of both wherever
 * they are dragged.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f6d3d8', pattern: 'plain', floor: '#e9b9a0', window: 'none', horizon: -170 }),
    frame1,
    frame2,
    guest,
    ...items,
  ],
  mark: { x: 0, y: -420 },
  rules: [Level_67, { frame1, frame2, frameArr1, frameArr2, fan: guest.get(Figure) }],
});
