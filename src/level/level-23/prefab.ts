/*
 * Builds a painting with two dark shapes in it and the windows that show what belongs there.
 * Everything about an animal starts from its entry in `parts`: the shape, the masked window with
 * the animal inside, and the finished picture that is inactive at first. These lists therefore
 * share one index, and `Silhouette` receives three of them as its rule. The moves of the solution
 * find the nodes by the names `window0` and `shape0`.
 */
import astonished from 'noto:astonished-face';
import duck from 'noto:duck';
import rex from 'noto:t-rex';
import { cheering } from '../../component/cheer';
import { level } from '../../component/level';
import { Silhouette } from '../../component/peephole';
import { Figure, mask, type Picture, picture } from '../../engine';
import {
  bathtub,
  box,
  card,
  circle,
  colours,
  drawn,
  foam,
  hall,
  line,
  row,
  silhouette,
  student,
  tint,
} from '../../look';
import words from './words';

/**
 * Shared by the card and the tiles: 640 by 480 round 600 by 440 leaves a rim of 20 on each side.
 */
const BOARD = { x: 0, y: 70 };
/** Where each window appears. */
const START = { x: 130, y: -400 };

/** The painting as the painter left it: a bath, and two shapes nobody has dared to fill in. */
const wallTiles = drawn(
  'tiles',
  600,
  440,
  box(0, 0, 600, 440, '#bfe8ee', 10),
  row(5, (i) => line(`M0 ${i * 88 + 44}H600`, '#a8dbe3', 5)),
  row(7, (i) => line(`M${i * 92 + 24} 0V440`, '#a8dbe3', 5)),
);
const drops = drawn(
  'drops',
  90,
  90,
  circle(20, 30, 9, '#7cc9f2'),
  circle(54, 12, 7, '#7cc9f2'),
  circle(70, 52, 11, '#7cc9f2'),
);

interface Part {
  frame: Picture;
  width: number;
  x: number;
  y: number;
  window: number;
}
const parts: Part[] = [
  { frame: rex, width: 290, x: -60, y: 152, window: 300 },
  { frame: duck, width: 140, x: 132, y: 106, window: 170 },
];

const pane = (size: number) => drawn('pane', size, size, box(0, 0, size, size, 'rgba(255,255,255,.35)', 16));
/**
 * The stroke is centred 2 outside the pane and is 10 thick, so it covers the pane's edge. For 300
 * the drawing is 320 wide, the pane fills 10 to 310, and the left stroke runs from 3 to 13.
 */
const frameOf = (size: number) =>
  drawn(
    'frame',
    size + 20,
    size + 20,
    `<rect x="8" y="8" width="${size + 4}" height="${size + 4}" rx="18" fill="none" stroke="${colours.go}" stroke-width="10"/>`,
    line(`M34 ${size * 0.34}L${size * 0.34} 34`, 'rgba(255,255,255,.8)', 9),
  );

/**
 * A child's place counts from its window, so START is taken off. The rex sits at -190, 552 in a
 * window at 130, -400, which puts it at -60, 152, right on its shape.
 */
const thingNode = parts.map(({ frame, width, x, y }) =>
  picture('part', frame, { x: x - START.x, y: y - START.y, width }),
);
/**
 * Both windows start at the same spot, so only the first is active.
 */
const maskNode = parts.map(({ window }, index) =>
  picture(`window${index}`, pane(window), { ...START, active: index === 0, with: [mask()] }, [
    thingNode[index],
    picture('frame', frameOf(window)),
  ]),
);
/**
 * Same picture, place and width as in `thingReplaceNode`, so the finished animal covers its shape
 * exactly.
 */
const shapes = parts.map(({ frame, ...place }, index) =>
  picture(`shape${index}`, silhouette(frame, '#4b5f73'), { x: place.x, y: place.y, width: place.width }),
);
const thingReplaceNode = parts.map(({ frame, width, x, y }) =>
  picture('found', frame, { x, y, width, active: false }),
);
const visitor = student(
  'visitor',
  { arms: 'chin' },
  { x: -225, y: -380, with: [cheering(-380, astonished)] },
);

export default level({
  words,
  scene: [
    hall(),
    picture('board', card(640, 480, colours.wood, 18), BOARD),
    picture('tiles', wallTiles, BOARD),
    ...shapes,
    ...thingReplaceNode,
    picture('bathtub', bathtub(tint(colours.pink, 0.5)), { x: 0, y: -18, width: 540 }),
    picture('foam', foam(), { x: -20, y: 58, width: 420 }),
    picture('drops', drops, { x: 210, y: 190 }),
    visitor,
    ...maskNode,
  ],
  mark: { x: 130, y: -400 },
  rules: [Silhouette, { maskNode, thingNode, thingReplaceNode, onlooker: visitor.get(Figure) }],
});
