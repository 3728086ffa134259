/*
 * Cuts three pieces out of one drawing and marks holes of the same outline in it, so a filled slot
 * completes the picture. Two of the pieces lie in the tray beside a stray one, the third under the
 * cat's cushion. Level_702 pairs tray and slots by their order, and shows the third piece through
 * a second node while it is dragged.
 */
import bananas from 'noto:banana';
import cat from 'noto:cat';
import { confettiBurst } from '../../component/cheer';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  cushion,
  drawn,
  inside,
  line,
  paper,
  placed,
  row,
  shade,
  shape,
} from '../../look';
import { Level_702 } from './level';
import words from './words';

const [WIDE, HIGH] = [540, 350];
/** A lighthouse by the sea. */
const art =
  box(0, 0, WIDE, HIGH, '#bfe6f7') +
  circle(112, 78, 42, colours.yellow) +
  shape('M0 210H540V350H0Z', '#4fa9d3') +
  row(9, (i) => line(`M${20 + ((i * 131) % 480)} ${232 + ((i * 37) % 100)}q16 -9 32 0t32 0`, '#a8dcf0', 5)) +
  shape('M300 262Q330 196 430 200T540 190V350H282Z', '#7cb668') +
  shape('M398 214L410 78H458L470 214Z', colours.white) +
  shape('M402 172L406 128H462L466 172ZM409 90L410 78H458L459 90Z', colours.red) +
  box(414, 44, 40, 34, colours.yellow, 4) +
  shape('M406 46L434 16L462 46Z', colours.red) +
  shape('M130 268H250L226 304H152Z', colours.wood) +
  shape('M186 130V262H112Z', colours.white) +
  shape('M196 150V262H252Z', colours.go);

/** Half the side of a piece, and its outline round the middle: a knob above, one to the right. */
const R = 50;
const OUTLINE =
  'M-50 -50H-16C-24 -74 -14 -84 0 -84S24 -74 16 -50H50V-16C74 -24 84 -14 84 0S74 24 50 16V50H16C24 28 14 18 0 18S-24 28 -16 50H-50Z';
/**
 * The knobs reach 84 from the middle, so 100 on each side leaves room for them and the edge.
 */
const BOX = 4 * R;
const hereIn = (shapes: string) => at(BOX / 2, BOX / 2, shapes);
const SPOTS = [
  { x: 112, y: 92 },
  { x: 196, y: 246 },
  { x: 428, y: 150 },
];
const edge = (colour: string) => `<path d="${OUTLINE}" fill="none" stroke="${colour}" stroke-width="4"/>`;
const pieceOf = (name: string, shapes: string) =>
  drawn(
    name,
    BOX,
    BOX,
    hereIn(inside('jigsaw-piece', `<path d="${OUTLINE}"/>`, shapes) + edge('rgba(74,44,23,.45)')),
  );
/**
 * The art is shifted until the spot lies on the origin, then cut: for the first piece (112, 92)
 * moves to (0, 0).
 */
const pieces = SPOTS.map(({ x, y }, index) => pieceOf(`piece${index}`, at(-x, -y, art)));
const stray = pieceOf('stray', box(-100, -100, 200, 200, '#f2a7bd') + placed(bananas, 0, -4, 104));

const holes = drawn(
  'picture',
  WIDE + 40,
  HIGH + 48,
  box(0, 8, WIDE + 40, HIGH + 40, shade(colours.wood), 16),
  box(0, 0, WIDE + 40, HIGH + 40, colours.wood, 16),
  at(
    20,
    20,
    art +
      SPOTS.map(({ x, y }) => at(x, y, shape(OUTLINE, '#6b4a35') + edge('rgba(255,255,255,.35)'))).join(''),
  ),
);
const Y = 120;
/**
 * The frame has 8 of shade at the bottom, which puts the art's middle 4 above the picture's; hence
 * the + 4. The first slot gets x = 112 - 270 = -158 and y = 120 + 175 - 92 + 4 = 207.
 */
const slots = SPOTS.map(({ x, y }, index) =>
  node(`slot${index}`, { x: x - WIDE / 2, y: Y + HIGH / 2 - y + 4, width: 110, height: 110 }, [
    picture('filled', pieces[index], { active: false }),
  ]),
);
const lying = (name: string, frame: typeof stray, x: number, y: number) =>
  node(name, { x, y, width: 186, height: 186 }, [picture('picture', frame)]);
/**
 * The order counts: Level_702 pairs child 1 with the first slot and child 2 with the second. The
 * stray piece is child 0 and there is no child 3, so nothing in the tray fills the third.
 */
const tray = node('tray', {}, [
  lying('stray', stray, -262, -395),
  lying('piece1', pieces[0], -96, -300),
  lying('piece2', pieces[1], -110, -490),
]);

/** The cat's cushion slides round this place. */
const BED = { x: 150, y: -420 };
/** In the middle, so that it lies open whichever way the cushion goes. */
const found = picture('found', pieces[2], { x: BED.x - 17, y: BED.y - 36 });
/**
 * It comes after cushion and tray in the scene, so the dragged piece is seen above them although
 * found itself lies beneath.
 */
const shown = node('shown', { ...found.values, width: 120, height: 120, opacity: 0, passThrough: true }, [
  picture('picture', pieces[2]),
]);
/**
 * Slid right by 115, its left edge is 15 right of the bed's middle. The piece reaches from -67 to
 * 67 there, so more than half of it is bare.
 */
const sleeper = node('cushion', { width: 200, height: 220 }, [
  picture('soft', cushion(colours.purple), { y: -46, width: 200, height: 150 }),
  picture('cat', cat, { y: 34, width: 164 }),
]);
const stars = confettiBurst('stars', { y: 60, active: false });

export default level({
  words,
  scene: [
    paper({ colour: '#e3b98c', pattern: 'plain' }),
    picture('frame', holes, { y: Y }),
    ...slots,
    found,
    node('bed', BED, [sleeper]),
    tray,
    shown,
    stars,
  ],
  mark: { x: -60, y: -430 },
  rules: [
    Level_702,
    { m1: slots[0], m2: slots[1], m3: slots[2], m4: tray, m5: sleeper, m6: found, m7: shown, star: stars },
  ],
});
