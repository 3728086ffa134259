/*
 * Builds a room with a weather map, a window and a desk with a fried egg among other things. Both
 * outcomes are in the scene from the start: the sun on the map, the good weather and the star are
 * inactive until Level_998 finds the egg on the storm. They stand exactly where they are needed,
 * so the level only has to switch nodes on and off.
 */
import laughing from 'noto:beaming-face-with-smiling-eyes';
import umbrella from 'noto:closed-umbrella';
import storm from 'noto:cloud-with-lightning-and-rain';
import coffee from 'noto:hot-beverage';
import glasses from 'noto:sunglasses';
import worried from 'noto:worried-face';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  plate,
  room,
  row,
  shade,
  shape,
  star,
  sunRays,
  table,
  tint,
  woman,
} from '../../look';
import { giggle } from '../../sound';
import { Level_998 } from './level';
import words from './words';

/**
 * Map, storm and sun share this centre. The egg glides to the storm's position, and the sun that
 * takes its place doesn't jump.
 */
const MAP = { x: -160, y: 120 };
/**
 * Both panes hang here, so the weather changes within the same window.
 */
const WINDOW = { x: 240, y: 160 };

const map = drawn(
  'map',
  390,
  330,
  box(0, 0, 390, 330, shade(colours.cool), 26),
  box(0, 0, 390, 320, colours.cool, 26),
  shape('M60 90Q120 30 210 66T330 80Q360 170 300 230T150 268Q40 250 56 180Z', colours.fresh),
  shape('M120 130Q190 100 250 150T200 226Q120 220 120 130Z', tint(colours.fresh, 0.35)),
  line('M60 180Q190 140 330 190', 'rgba(255,255,255,.5)', 6),
);
/**
 * The crossbars are drawn after the shapes, which puts rain and sun behind them.
 */
const pane = (name: string, sky: string, ...shapes: string[]) =>
  drawn(
    name,
    220,
    260,
    box(0, 0, 220, 260, colours.white, 14),
    box(14, 14, 192, 232, sky, 8),
    ...shapes,
    box(103, 10, 14, 240, colours.white),
    box(10, 124, 200, 14, colours.white),
  );
/**
 * The remainders scatter the streaks in the same way each time: i = 3 gives 28 + 159 and 40 + 213
 * % 170, so it starts at 187 83. A start lies within 28 to 192 and 40 to 209, which keeps the
 * streak inside the sky.
 */
const rain = row(14, (i) => line(`M${28 + ((i * 53) % 165)} ${40 + ((i * 71) % 170)}l-8 26`, '#c7dcec', 5));
/**
 * Serves both as the piece on the plate and as the sun on the map.
 */
const egg = drawn(
  'egg',
  150,
  130,
  shape('M14 70Q6 20 60 14Q104 -2 132 34Q158 78 118 104Q76 134 42 112Q16 104 14 70Z', '#e9e2d4'),
  shape('M14 64Q6 16 60 10Q104 -4 132 30Q156 72 118 98Q76 126 42 106Q16 98 14 64Z', '#fffdf6'),
  circle(74, 58, 30, colours.orange),
  circle(74, 55, 28, colours.yellow),
  oval(64, 46, 9, 6, '#fff6cf'),
);

const m1 = picture('egg', egg, { x: 0, y: -372, width: 130 });
const m2 = picture('storm', storm, { ...MAP, width: 170 });
/**
 * Its egg is 130 wide like m1, so only the rays seem to be added. The storm isn't switched off;
 * the sun comes later in the scene and lies over it.
 */
const m3 = node('sun', { ...MAP, active: false }, [
  picture('rays', sunRays(), { width: 190 }),
  picture('friedSun', egg, { width: 130 }),
]);
/**
 * The order matters: judge takes the first child as the bad weather and the second as the good.
 */
const m4 = node('weather', {}, [
  node('bad', {}, [
    picture('rain', pane('rainPane', '#7d93a8', rain), WINDOW),
    woman('worried', { face: worried, arms: ['point', 'hang'] }, { x: 70, y: -130, scale: 1.1 }),
  ]),
  node('good', { active: false }, [
    picture('shine', pane('sunPane', '#bfe9ff', circle(150, 74, 34, colours.yellow)), WINDOW),
    woman('happy', { face: laughing, arms: 'up' }, { x: 70, y: -130, scale: 1.1 }),
  ]),
]);
/**
 * They share a parent because moveResetNode is given the group and not the single things.
 */
const decoys = node('decoys', {}, [
  picture('0', umbrella, { x: -255, y: -360, width: 120 }),
  picture('1', glasses, { x: 165, y: -372, width: 120 }),
  picture('2', coffee, { x: 295, y: -360, width: 100 }),
]);
/**
 * Named shine because star is the imported drawing; the rules pass it on as star.
 */
const shine = picture('star', star, { x: 20, y: 250, width: 80, active: false });

export default level({
  words,
  scene: [
    room({ wall: '#f3d7c1', floor: '#93a3c4', window: 'none' }),
    picture('map', map, MAP),
    m4,
    picture('desk', table(740, 200), { y: -480 }),
    picture('plate', plate(), { x: 0, y: -382, width: 210 }),
    m2,
    m3,
    decoys,
    m1,
    shine,
  ],
  mark: { x: -160, y: -160 },
  base: { moveResetNode: decoys },
  rules: [Level_998, { m1, m2, m3, m4, star: shine, sister_laugh: giggle }],
});
