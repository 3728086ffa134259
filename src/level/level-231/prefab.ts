/*
 * Builds a house door between two red banners, with eight loose characters lying below. Each
 * character is the child of its own place, so the rules need only its local position to see how
 * far it still has to go. A faint trace marks the same place on the paper. When all are placed,
 * `Level_231` hides the traces and fades in the lanterns and firecrackers.
 */
import firecracker from 'noto:firecracker';
import lantern from 'noto:red-paper-lantern';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, colours, drawn, row, shade, street } from '../../look';
import { whoosh } from '../../sound';
import { type Character, written } from './characters';
import { Level_231 } from './level';
import words from './words';

// Read from top to bottom, the right banner first.
const characters: Character[] = ['岁', '安', '家', '好', '意', '和', '财', '旺'];
const [SIZE, STEP, TOP] = [104, 128, 218];
/** Where they lie at first. */
const PILE = [5, 2, 7, 0, 3, 6, 1, 4];

const banner = drawn(
  'banner',
  160,
  560,
  box(0, 8, 160, 552, shade(colours.red), 10),
  box(0, 0, 160, 550, colours.red, 10),
  box(10, 10, 140, 530, '#f6c65b', 6),
  box(16, 16, 128, 518, colours.red, 4),
);
/**
 * Two leaves of 164 start at 16 and 190, which leaves a gap of 10 with a handle on either side.
 */
const door = drawn(
  'door',
  370,
  620,
  box(0, 0, 370, 620, shade(colours.wood), 12),
  row(
    2,
    (i) =>
      box(16 + i * 174, 16, 164, 604, colours.wood, 6) +
      box(36 + i * 174, 60, 124, 210, '#8a552c', 8) +
      box(36 + i * 174, 310, 124, 270, '#8a552c', 8),
  ),
  box(166, 320, 12, 44, '#f6c65b', 6),
  box(194, 320, 12, 44, '#f6c65b', 6),
);

/** The house that door and banners belong to. */
const GROUND = -290;
/**
 * The remainder scatters the bricks the same way each time: 10, 341, 672, 303. The last one ends
 * at 1216, just above the base at 1220.
 */
const wall = drawn(
  'wall',
  750,
  1300,
  box(0, 0, 750, 1300, '#f3dfc0'),
  row(22, (i) => box(((i * 331) % 700) + 10, 60 + i * 54, 76, 22, '#ead2ac', 5)),
  box(0, 1220, 750, 80, '#b9a58f'),
  row(6, (i) => box(i * 130 - 20, 1224, 122, 72, '#c9b7a2', 6)),
);

const glyph = (character: Character, colour: string) =>
  picture('glyph', written(character, colour), { width: SIZE });
/**
 * The first four go down the right banner, the rest down the left. Index 5 lies at -285, 90.
 */
const placeOf = (index: number) => ({ x: index < 4 ? 285 : -285, y: TOP - (index % 4) * STEP });

const places = characters.map((text, index) => {
  const { x, y } = placeOf(index);
  // PILE lists which character lies in each slot, and this looks it up the other way round. Each
  // index must occur there exactly once, or `indexOf` gives -1 or leaves a slot empty.
  const slot = PILE.indexOf(index);
  // The place is taken off because the character is its child. Character 0 has slot 3, at 177,
  // -420; its place is 285, 218, so it starts at -108, -638.
  const start = { x: (slot % 4) * 118 - 177 - x, y: (slot < 4 ? -420 : -535) - y };
  return node(`place${index}`, { x, y, width: SIZE, height: SIZE }, [
    node(`character${index}`, { ...start, width: SIZE, height: SIZE, passThrough: true }, [
      glyph(text, '#2d2320'),
    ]),
  ]);
});
/**
 * At 26 the banners are centred on their characters, which run from 218 down to -166.
 */
const banners = [picture('left', banner, { x: -285, y: 26 }), picture('right', banner, { x: 285, y: 26 })];
const traces = characters.map((text, index) =>
  node(`trace${index}`, { ...placeOf(index), opacity: 70 }, [glyph(text, '#ffd7a0')]),
);
/**
 * One parent for all traces, so that a single opacity hides them together.
 */
const normalNode = node('unfinished', {}, traces);
const finishNode = node('finished', { opacity: 0 }, [
  picture('lantern', lantern, { x: -90, y: 230, width: 130 }),
  picture('lantern2', lantern, { x: 90, y: 230, width: 130 }),
  picture('crackers', firecracker, { x: 0, y: -40, width: 170 }),
]);

export default level({
  words,
  scene: [
    street({ road: false, horizon: GROUND }),
    picture('wall', wall, { y: GROUND, anchorY: 0 }),
    picture('door', door, { y: -10 }),
    ...banners,
    normalNode,
    finishNode,
    ...places,
  ],
  mark: { x: 0, y: -440 },
  rules: [
    Level_231,
    {
      characterNodes: places.map(({ children }) => children[0]),
      normalNode,
      finishNode,
      xiuSound: whoosh,
    },
  ],
});
