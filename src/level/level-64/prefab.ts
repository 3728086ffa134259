import eight from 'noto:eight-oclock';
import moon from 'noto:last-quarter-moon-face';
import nine from 'noto:nine-oclock';
import sun from 'noto:sun-with-face';
import sunrise from 'noto:sunrise';
import three from 'noto:three-oclock';
import { level } from '../../component/level';
import { numberTile, sheetOf } from '../../component/sums';
import { node, picture } from '../../engine';
import { bedroom, slot } from '../../look';
import { Level_64 } from './level';
import words from './words';

/** The hours of a day go on after noon. */
const { nodes, place } = sheetOf([
  [sunrise, eight, '8'],
  [moon, nine, '21'],
  [sun, three, ''],
]);
const DIGITS = ['3', '1', '0', '5'];

/** A slot also takes what lies half above or below it. A digit lies a little above the slot's own point. */
const containerNode = [-52, 34].map((x, index) =>
  node(`slot${index}`, { x: place.x + x, y: place.y - 11, width: 86, height: 150 }, [
    picture('frame', slot(82, 92), { y: 11 }),
  ]),
);
const itemRootNode = node(
  'numbers',
  {},
  DIGITS.map((digit, index) => numberTile(digit, digit, index, DIGITS.length, { size: 84, ink: '#1f84fd' })),
);

export default level({
  words,
  scene: [bedroom({ window: false, wall: '#cfe0f5' }), ...nodes, ...containerNode, itemRootNode],
  mark: { x: 0, y: -490 },
  rules: [Level_64, { itemRootNode, containerNode }],
});
