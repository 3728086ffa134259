/*
 * Sets a sulking boy behind a table with a banana, a broccoli and a cake under a glass dome.
 * Tapping the dome swaps it for the lifted one and makes the cake draggable; the cake let go near
 * the boy's head plays his joy. Level_673 tells the treat from the rest by its place in the list.
 */
import banana from 'noto:banana';
import broccoli from 'noto:broccoli';
import sulking from 'noto:disappointed-face';
import delighted from 'noto:face-savoring-food';
import cake from 'noto:shortcake';
import { level } from '../../component/level';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { clip, Figure, node, picture, use } from '../../engine';
import { box, boy, circle, colours, drawn, kitchen, line, oval, shade, shape } from '../../look';
import { Level_673 } from './level';
import words from './words';

/**
 * The tabletop hangs by its upper edge from 80 above this, at -200, which is also the kitchen's
 * horizon.
 */
const TABLE = -280;
const tabletop = drawn(
  'tabletop',
  750,
  700,
  box(0, 0, 750, 700, colours.wood),
  box(0, 0, 750, 18, '#d9a877'),
  box(0, 200, 750, 12, shade(colours.wood)),
);
const stand = drawn(
  'stand',
  260,
  60,
  oval(130, 44, 60, 12, '#b9c3cd'),
  oval(130, 22, 126, 18, '#cfd8df'),
  oval(130, 16, 126, 16, '#ffffff'),
);
const dome = drawn(
  'dome',
  230,
  220,
  circle(115, 18, 15, colours.steel),
  shape('M8 212Q0 30 115 30Q230 30 222 212Z', 'rgba(190,228,245,.6)'),
  line('M8 212Q0 30 115 30Q230 30 222 212Z', '#ffffff', 7),
  line('M40 180Q34 90 84 60', '#ffffff', 12),
);

/**
 * Played once on winning. The hops end on the ground, and the face changes at the very start.
 */
const joy = clip('b', 0.8, {
  boy: { y: { 0: 0, 0.2: [50, 'quadOut'], 0.4: [0, 'quadIn'], 0.6: [30, 'quadOut'], 0.8: [0, 'quadIn'] } },
  'boy/face': { frame: { 0: delighted } },
});
/**
 * Holds him on the ground as the default clip.
 */
const idle = clip('a', 0.1, { boy: { y: { 0: 0 } } });
/** What is held to him is measured from its top: his chin and his chest are near enough. */
const role = node(
  'role',
  { x: -190, y: -80, width: 220, height: 280, with: [use(Figure, { clips: [idle, joy], defaultClip: 'a' })] },
  [boy('boy', { face: sulking, arms: 'crossed' }, { scale: 1.35 })],
);

/**
 * Dome and stand are placed relative to this, so moving the cake moves all three together.
 */
const CAKE = { x: 170, y: -155 };
/**
 * The order is a rule: the first two can be dragged at once, and the third is the treat that waits
 * for the dome.
 */
const items = [
  picture('banana', banana, { x: -220, y: -400, width: 140 }),
  picture('broccoli', broccoli, { x: 30, y: -420, width: 130 }),
  picture('cake', cake, { ...CAKE, width: 140 }),
];
/**
 * Comes after the cake in the scene, so it lies over it.
 */
const glass = picture('dome', dome, { x: CAKE.x, y: CAKE.y + 20 });
/**
 * The same drawing, smaller and tipped over on the table; hidden until the dome is opened.
 */
const glassOpen = picture('lifted', dome, { x: 265, y: -400, angle: -80, width: 170, active: false });

/**
 * The role's node is 280 high with its middle at -80, so its top is at 60. A cake let go at -190,
 * 130 is 70 away, well within the 180 allowed.
 */
export default level({
  words,
  scene: [
    kitchen({ horizon: -200 }),
    role,
    picture('tabletop', tabletop, { y: TABLE + 80, anchorY: 1 }),
    picture('stand', stand, { x: CAKE.x, y: CAKE.y - 78 }),
    glassOpen,
    ...items,
    glass,
  ],
  mark: { x: 200, y: 190 },
  with: [use(Tessivo3_LevelCommon)],
  rules: [Level_673, { role: role.get(Figure), glass, glassOpen, items }],
});
