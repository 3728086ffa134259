/*
 * Builds a valley with three hidden eggs and two glasses that reveal them. Each egg exists three
 * times at the same place: once in the open valley at opacity 0 with its collider, and once in the
 * layer of each glass, where it can be seen. All copies read their place from eggs, so an egg is
 * moved there and nowhere else.
 */
import sauropod from 'noto:sauropod';
import { level } from '../../component/level';
import { glass, Level_32 } from '../../component/two-glasses';
import { NodeData, PolygonCollider, picture, use } from '../../engine';
import { bush, colours, meadow } from '../../look';
import { boulder, egg, nest, palm, rim, tickPicture, volcano } from './eggs';
import words from './words';

const land = meadow({
  sky: '#ffe3b8',
  grass: '#9dc46a',
  horizon: 20,
  sun: 'none',
  cloud: false,
  trees: 'none',
});

/** What stands in the valley, from the rear to the front. */
const things = [
  picture('volcano', volcano, { x: 140, y: 80, width: 320 }),
  picture('palm', palm, { x: -268, y: -30, height: 460 }),
  picture('boulder', boulder, { x: -60, y: -160, width: 310 }),
  picture('dinosaur', sauropod, { x: 216, y: -92, width: 270 }),
  picture('bush', bush('#5a9f4c'), { x: 252, y: -235, width: 230 }),
];

/** The eggs where they are hidden: two fit a glass, the third one doesn't. */
const eggs = [
  { frame: egg('palm-egg', 84, 106, '#ffd977', '#f2a65e'), x: -262, y: 96 },
  { frame: egg('bush-egg', 92, 114, '#9fd8e8', '#5aa9c7'), x: 248, y: -232 },
  { frame: egg('boulder-egg', 162, 332, '#f6b7c6', '#d9799a'), x: -58, y: -172 },
];
/**
 * The collider's points come from the frame's own size, so an egg of another size needs no further
 * change.
 */
const items = eggs.map(({ frame, x, y }, index) =>
  picture(`egg${index}`, frame, {
    x,
    y,
    opacity: 0,
    zIndex: 2,
    with: [use(PolygonCollider, { points: rim(frame.width, frame.height) })],
  }),
);

/**
 * Makes a new node with its own values, so the thing in the open valley keeps its opacity.
 * Children are dropped.
 */
const pale = ({ name, values, components }: NodeData, opacity: number) =>
  new NodeData(name, { ...values, opacity }, components, []);

/** The valley as a glass shows it: all that stands there lets the light through. */
function seenThrough() {
  const seen = eggs.map(({ frame, x, y }, index) => picture(`seen${index}`, frame, { x, y }));
  // The same land in another colour, so that the view through a glass stands out from the valley
  // around it.
  const ground = new NodeData(land.name, { ...land.values, color: '#8f9fd0' }, land.components, []);
  // The eggs come last and keep their full opacity, in front of the faded things that hide them.
  return { seen, layer: [ground, ...things.map((thing) => pale(thing, 70)), ...seen] };
}
/**
 * Called twice because each glass needs nodes of its own; the rule receives both sets, as seen1
 * and seen2.
 */
const [first, second] = [seenThrough(), seenThrough()];
const one = glass(1, first.layer, { x: 150, y: -440, colour: colours.go });
const two = glass(2, second.layer, { x: -150, y: -440, colour: colours.cool });

/**
 * The slots are 118 wide and stand 140 apart, which leaves gaps of 22. Their ticks start out
 * inactive.
 */
const boxNodes = [-140, 0, 140].map((x, index) =>
  picture(`nest${index}`, nest, { x, y: 268 }, [
    picture('right', tickPicture, { x: 44, y: -42, width: 52, active: false }),
  ]),
);

/**
 * things[3] and items[0] to items[2] are picked by position: a thing put in before the dinosaur
 * would make something else the roleNode. Glass 1 comes after glass 2 in the scene and so lies on
 * top.
 */
export default level({
  words,
  scene: [land, ...things, ...boxNodes, two.scene, one.scene, ...items],
  base: {},
  mark: { x: 0, y: -420 },
  rules: [
    Level_32,
    {
      maskMove2: one.layer,
      roleParentNode1: two.layer,
      glassBox1: one.glassBox,
      glassBox2: two.glassBox,
      glassRealRect1: one.glassRealRect,
      glassRealRect2: two.glassRealRect,
      weapon1: items[0],
      weapon2: items[1],
      weapon3: items[2],
      seen1: first.seen,
      seen2: second.seen,
      boxNodes,
      boxIcons: [
        { x: 0, y: 0, z: 0.82, w: 0 },
        { x: 0, y: 0, z: 0.78, w: 0 },
        { x: 0, y: 0, z: 0.3, w: 0 },
      ],
      roleNode: things[3],
    },
  ],
});
