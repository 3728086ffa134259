/*
 * Layers a farm view, a coat of dust and a window frame, with a squeegee to wipe the dust.
 * DaubGame gets the layer's Daub and the tool, while Level_413 gets the picture inside the tool.
 */
import hen from 'noto:chicken';
import cow from 'noto:cow-face';
import pig from 'noto:pig-face';
import { Daub, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { node, picture, use } from '../../engine';
import { at, box, circle, colours, drawn, line, oval, placed, room, row, shade, shape } from '../../look';
import { Level_413 } from './level';
import words from './words';

/**
 * View and dust share size and place, so the dust covers the view exactly.
 */
const [WIDTH, HEIGHT, PLACE] = [540, 440, { x: 0, y: 40 }];
/** They have waited to be seen. */
const view = drawn(
  'view',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#bfe6fb'),
  circle(440, 80, 44, colours.yellow),
  shape(`M0 250Q140 170 290 240T540 220V${HEIGHT}H0Z`, colours.fresh),
  placed(cow, 130, 300, 190) + placed(pig, 300, 340, 160) + placed(hen, 450, 330, 150),
);
/**
 * The remainders scatter the blots without chance: for i = 3, x is 40 + 519 % 470 = 89.
 */
const dust = drawn(
  'dust',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#b9ab8f'),
  row(14, (i) => oval(40 + ((i * 173) % 470), 40 + ((i * 97) % 370), 58, 32, i % 2 ? '#c4b79d' : '#ad9e80')),
  line('M60 60Q120 30 160 70T240 60', '#d8cdb6', 7),
);
/**
 * The stroke leaves an opening 528 wide, so the 540-wide view reaches 6 units under each side.
 */
const frame = drawn(
  'frame',
  600,
  510,
  line('M18 18H582V470H18Z', '#fffdf8', 36),
  box(0, 472, 600, 34, shade('#fffdf8'), 8),
);
/**
 * This slant and the 45 degrees added in Level_413 belong together; change one and the blade isn't
 * square to the pull.
 */
const squeegee = drawn(
  'squeegee',
  240,
  240,
  at(
    120,
    120,
    `<g transform="rotate(-45)">${box(-11, -4, 22, 112, colours.warm, 11)}${box(-84, -26, 168, 24, colours.steel, 8)}${box(-84, -34, 168, 12, '#2f3a47', 5)}</g>`,
  ),
);

const layer = wiped('dust', dust, PLACE, [], 1);
/**
 * A child of its own, so it can turn while its parent is dragged.
 */
const brushNode = picture('look', squeegee);
const tool = node('squeegee', { x: 180, y: -420, width: 180, height: 180 }, [brushNode]);

const ground = room({ wall: '#e9dcc6', floor: '#b98a64', window: 'none', horizon: -300 });

export default level({
  words,
  scene: [ground, picture('view', view, PLACE), layer, picture('frame', frame, { y: 23 }), tool],
  rules: [Level_413, { bgNode: [ground], brushNode }],
  with: [use(DaubGame, { daubs: [layer.get(Daub)], items: [tool] })],
  mark: { x: -200, y: -430 },
});
