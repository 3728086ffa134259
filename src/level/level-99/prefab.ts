import cake from 'noto:birthday-cake';
import cold from 'noto:cold-face';
import scream from 'noto:face-screaming-in-fear';
import hot from 'noto:hot-face';
import crying from 'noto:loudly-crying-face';
import onion from 'noto:onion';
import partying from 'noto:partying-face';
import sleeping from 'noto:sleeping-face';
import snowflake from 'noto:snowflake';
import spider from 'noto:spider';
import sun from 'noto:sun-with-face';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { card, paper, slot } from '../../look';
import { Level_99 } from './level';
import words from './words';

const pairs: readonly (readonly [cause: Picture, face: Picture])[] = [
  [onion, crying],
  [spider, scream],
  [cake, partying],
  [snowflake, cold],
  [teddy, sleeping],
  [sun, hot],
];
const placeOf = (index: number) => ({ x: ((index % 3) - 1) * 225, y: index < 3 ? 190 : -70 });
/** Not one face lies below its cause. */
const ORDER = [3, 5, 4, 0, 2, 1];

const cards = pairs.map(([cause], index) => {
  const { x, y } = placeOf(index);
  return picture(`card${index}`, card(208, 240), { x, y }, [picture('cause', cause, { y: 56, height: 96 })]);
});
const containerRootNode = node(
  'places',
  {},
  pairs.map((_, index) => {
    const { x, y } = placeOf(index);
    return picture(String(index), slot(112, 112, '#f1e6d2', 56), { x, y: y - 52 });
  }),
);
const goodsRootNode = node(
  'faces',
  {},
  ORDER.map((index, place) =>
    picture(String(index), pairs[index][1], {
      x: ((place % 3) - 1) * 190,
      y: place < 3 ? -285 : -420,
      width: 116,
    }),
  ),
);

export default level({
  words,
  scene: [paper({ colour: '#ffe1d1' }), ...cards, containerRootNode, goodsRootNode],
  mark: { x: 0, y: -360 },
  rules: [Level_99, { containerRootNode, goodsRootNode }],
});
