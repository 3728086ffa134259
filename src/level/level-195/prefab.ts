/*
 * Builds the road, the traffic and the buttons of level 195 and hands them to `Level_195`, which
 * does all the moving. The own car keeps its height on the screen while road, light and other cars
 * come down towards it. Names such as `car`, `other0` and `stop` are also how the answer finds its
 * targets, so they can't be changed here alone.
 */
import hand from 'noto:backhand-index-pointing-up';
import briefcase from 'noto:briefcase';
import clap from 'noto:clapping-hands';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { arrowIcon, backdrop, box, buttonOf, colours, drawn, panel, placed, tile } from '../../look';
import { brake, crash } from '../../sound';
import { Level_195 } from './level';
import { carFrom, road, stopLine, truck } from './road';
import words from './words';

const bgNode = backdrop('country', box(0, 0, 750, 2000, '#9ccf73'));
/**
 * The rules take exactly these two children and send a tile back up after 955, so the spacing here
 * must stay equal to their TILE.
 */
const mapNode = node(
  'road',
  {},
  // Each tile shows the road as often as the tallest phone needs.
  [0, 955].map((y, index) =>
    node(
      `tile${index}`,
      { y },
      [-955, 0, 955].map((above) => picture('stretch', road, { y: above })),
    ),
  ),
);
/**
 * The answer reads the lane from the sign of x. The first car is in the player's own lane, so
 * nobody gets by without steering.
 */
const LANE = 88;
const carNode = picture('car', carFrom('own-car', colours.red, placed(briefcase, 55, 112, 44)), {
  x: -79,
  y: -250,
  width: 96,
});
const otherCarNode = [
  { x: -LANE, y: 620, frame: carFrom('green-car', colours.fresh), width: 100 },
  { x: LANE, y: 1260, frame: truck, width: 110 },
  { x: -LANE, y: 1880, frame: truck, width: 110 },
  { x: LANE, y: 2440, frame: carFrom('blue-car', colours.blue), width: 100 },
].map(({ frame, ...place }, index) => picture(`other${index}`, frame, place));
/**
 * The last car is level with the player after (2440 + 250) * 1.2 = 3228 of road. The light is then
 * still 1322 away, which is the room left for braking.
 */
const trafficLightNode = picture('light', stopLine, { y: 4300 });

const side = (name: string, x: number, turn: number) =>
  buttonOf(name, tile(120, colours.warm), { icon: arrowIcon(turn) }, { x, y: -450 });
const [leftBtnNode, rightBtnNode] = [side('left', -290, 0), side('right', 290, 180)];
const stopIcon = drawn('stop', 60, 60, box(8, 8, 44, 44, colours.white, 8));
/**
 * Hidden until the rules find all the others level with the own car or behind it.
 */
const stopBtnNode = buttonOf(
  'stop',
  tile(130, colours.red),
  { icon: stopIcon },
  { x: 0, y: -460, active: false },
);
/**
 * Points at the right button, the way out of the first car's lane.
 */
const handNode = picture('hand', hand, { x: 290, y: -525, width: 110 });

const applause = clip(
  'applause',
  0.4,
  { '.': { scale: { 0: 1, 0.2: [1.2, 'sineOut'], 0.4: [1, 'sineIn'] } } },
  0,
);
/**
 * The rules move it sideways to the car before they show it.
 */
const praise = picture('praise', clap, {
  y: -60,
  width: 120,
  active: false,
  with: [playing(applause)],
});

export default level({
  words,
  scene: [
    bgNode,
    mapNode,
    trafficLightNode,
    ...otherCarNode,
    carNode,
    picture('sign', panel(640, 110, '#3b7d57', 24), { y: 400, opacity: 170 }),
    leftBtnNode,
    rightBtnNode,
    stopBtnNode,
    handNode,
    praise,
  ],
  prompt: { color: colours.white },
  mark: { x: 0, y: 120 },
  rules: [
    Level_195,
    {
      bgNode,
      carNode,
      otherCarNode,
      mapNode,
      trafficLightNode,
      leftBtnNode,
      rightBtnNode,
      stopBtnNode,
      handNode,
      praiseDragonBones: praise,
      brakeSound: brake,
      crashSound: crash,
    },
  ],
});
