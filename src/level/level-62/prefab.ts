import cat from 'noto:cat';
import cow from 'noto:cow';
import octopus from 'noto:octopus';
import rooster from 'noto:rooster';
import spider from 'noto:spider';
import { level } from '../../component/level';
import { label, node, type Picture, picture } from '../../engine';
import { colours, meadow, panel, slot, tile } from '../../look';
import { Level_62 } from './level';
import words from './words';

const SUMS: readonly (readonly [Picture, Picture, string])[] = [
  [cat, rooster, '6'],
  [octopus, rooster, '10'],
  [spider, cow, ''],
];
const STEP = 130;

const sign = (text: string, x: number, y: number) =>
  label(text, text, { x, y, size: 76, color: colours.ink, style: { plain: true } });

const rows = SUMS.flatMap(([first, second, result], index) => {
  const y = 210 - index * 140;
  return [
    picture('animal', first, { x: -2 * STEP, y, width: 112 }),
    sign('+', -STEP, y),
    picture('animal', second, { x: 0, y, width: 112 }),
    sign('=', STEP, y),
    ...(result ? [sign(result, 2 * STEP, y)] : []),
  ];
});
const PLACE = { x: 2 * STEP, y: -70 };
const containerNode = picture('place', slot(126, 126), PLACE);
const doubtNode = sign('?', PLACE.x, PLACE.y);

const NUMBERS = ['2', '8', '12', '16'];
const itemRootNode = node(
  'numbers',
  {},
  NUMBERS.map((number, index) =>
    picture(
      number === '12' ? 'rightItem' : number,
      tile(120, colours.warm),
      { x: (index - 1.5) * 160, y: -340 },
      [label('number', number, { y: 6, size: 60, color: colours.ink, style: { plain: true } })],
    ),
  ),
);

export default level({
  words,
  scene: [
    meadow({ horizon: 120, sky: '#ffe1c4', sun: 'none' }),
    picture('sheet', panel(690, 460, colours.paper, 30), { y: 70 }),
    ...rows,
    containerNode,
    doubtNode,
    itemRootNode,
  ],
  mark: { x: 0, y: -490 },
  rules: [Level_62, { itemRootNode, containerNode, doubtNode }],
});
