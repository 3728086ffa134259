/*
 * Shows a girl with her soup in two states, steaming and blown upon, and lets Level_430 switch
 * between them with each breath. Each state is flattened into one picture, so that a single Sprite
 * shows or hides girl, table, bowl and steam at once.
 */
import wind from 'noto:dashing-away';
import hot from 'noto:hot-face';
import bowl from 'noto:pot-of-food';
import relieved from 'noto:relieved-face';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { colours, drawn, flattened, girl, kitchen, line, row, table } from '../../look';
import { Level_430 } from './level';
import words from './words';

/**
 * Both states share this canvas, and the girl, table and bowl have the same places in it, so
 * nothing but face, steam and wind seems to change.
 */
const [WIDTH, HEIGHT] = [640, 760];
const looks = { arms: 'hold', hair: 'pigtails', shirt: colours.green, skirt: colours.green } as const;
const steam = drawn(
  'steam',
  220,
  170,
  row(3, (i) => line(`M${50 + i * 60} 160q-26 -36 0 -72t0 -72`, 'rgba(255,255,255,.92)', 17)),
);
/**
 * The strokes get shorter downwards: their tails are 110, 90 and 70 long.
 */
const blown = drawn(
  'steam-blown',
  260,
  90,
  row(3, (i) => line(`M20 ${18 + i * 28}q50 -22 100 0t${110 - i * 20} 0`, 'rgba(255,255,255,.92)', 13)),
);

const HER = { y: 60, scale: 1.5 };
const desk = picture('table', table(600, 240, '#d98f6a'), { y: -230 });
const soup = picture('soup', bowl, { y: -45, width: 260 });
/**
 * Takes the taps in both states. That is why the rules switch off its Sprite and leave the node
 * itself active.
 */
const girl0Node = picture(
  'girl',
  flattened(
    'hot-soup',
    WIDTH,
    HEIGHT,
    girl('her', { ...looks, face: hot }, HER),
    desk,
    soup,
    picture('steam', steam, { y: 110, width: 230 }),
  ),
  { y: -80 },
);
const girl1Node = picture(
  'blown',
  flattened(
    'blown-soup',
    WIDTH,
    HEIGHT,
    girl('her', { ...looks, face: relieved }, HER),
    desk,
    soup,
    picture('steam', blown, { x: 190, y: -10, width: 260 }),
    picture('wind', wind, { x: -210, y: 30, width: 150, scaleX: -1 }),
  ),
  { y: -80, sprite: { enabled: false } },
);
/**
 * Inactive until the third breath, which wins.
 */
const aixinNode = hearts('love', { width: 300 }, { y: 40, active: false });

export default level({
  words,
  scene: [
    kitchen({ wall: '#ffe3ea', cupboards: '#9ad0c8', floor: '#e9c7a0' }),
    girl1Node,
    girl0Node,
    aixinNode,
  ],
  mark: { x: 0, y: -480 },
  rules: [Level_430, { girl0Node, girl1Node, aixinNode }],
});
