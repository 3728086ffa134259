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
import slippers from 'noto:thong-sandal';
import fruitJuice from 'noto:tropical-drink';
import hat from 'noto:womans-hat';
import { level } from '../../component/level';
import { Level_67 } from '../../component/sorting';
import { clip, Figure, label, type Picture, picture, use } from '../../engine';
import { colours, room } from '../../look';
import { month, sandcastle } from './pictures';
import words from './words';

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
const placeOf = (index: number) => {
  if (index < 5) return { x: -292 + index * 146, y: -240 };
  return { x: -292 + ((index - 5) % 4) * 146 + (index < 9 ? 20 : 0), y: index < 9 ? -366 : -492 };
};
const items = LYING.map(([name, frame], index) => picture(name, frame, { ...placeOf(index), width: 108 }));
const [frameArr1, frameArr2] = [false, true].map((isSummer) =>
  items.filter((_, index) => LYING[index][2] === isSummer),
);

/** July is too warm for him. */
const sweat = clip(
  'sweat',
  0.8,
  { '.': { angle: { 0: -4, 0.4: [4, 'sineInOut'], 0.8: [-4, 'sineInOut'] } } },
  0,
);
const cheer = clip('cheer', 0.6, { '.': { angle: { 0: 0, 0.15: 14, 0.45: -14, 0.6: 0 } } });
const guest = picture('penguin', penguin, {
  x: 300,
  y: -440,
  width: 140,
  with: [use(Figure, { clips: [sweat, cheer] })],
});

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
