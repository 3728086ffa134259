/*
 * Sets up a loose-thread level in which a mouse unravels the striped sail of a pirate's ship.
 * Mast, parrot and hull are separate pictures, and the pirate exists twice at one spot, with the
 * looking one inactive at first. When the level ends, `starts` gives all of them except the busy
 * pirate the same lurch, each from its own height.
 */
import doubtful from 'noto:face-with-raised-eyebrow';
import startled from 'noto:flushed-face';
import mouse from 'noto:mouse-face';
import parrot from 'noto:parrot';
import peeking from 'noto:relieved-face';
import { looseThread, stitches } from '../../component/loose-thread';
import { picture } from '../../engine';
import { beach, box, circle, colours, drawn, line, pirate, row, shade, shape, spyglass } from '../../look';
import words from './words';

const SHIP = { x: 40, y: -250 };
const hull = drawn(
  'hull',
  640,
  220,
  shape('M10 20H630Q600 200 520 212H120Q40 196 10 20Z', shade(colours.brown)),
  shape('M10 10H630Q600 184 520 196H120Q40 180 10 10Z', colours.brown),
  line('M40 66H602M60 116H584', shade(colours.brown), 7),
  row(4, (i) => circle(170 + i * 100, 92, 21, colours.yellow) + circle(170 + i * 100, 92, 14, '#4b3a4d')),
  box(0, 0, 640, 24, shade(colours.warm), 12),
);
/**
 * The mast spans -250 to 270, so its foot ends within the hull's height and the parrot at 292 sits
 * at its top.
 */
const MAST = { x: -70, y: 10 };
const PARROT = { x: MAST.x + 4, y: 292 };
const mast = drawn(
  'mast',
  250,
  520,
  box(115, 0, 20, 520, shade(colours.wood), 8),
  box(0, 46, 250, 16, colours.wood, 8),
);
const CLOTH = colours.red;
/**
 * Row 0 is the lowest, at y -106, and row 8 the highest, at 182. The widths shrink from 226 to
 * 178, which tapers the sail towards the top.
 */
const rows = Array.from({ length: 9 }, (_, i) => ({
  frame: stitches(i % 2 ? 'sail-white' : 'sail-red', i % 2 ? '#fff6e6' : CLOTH, 220, 40),
  x: MAST.x,
  y: -106 + i * 36,
  width: 226 - i * 6,
}));

/** The ship starts, and all on board with her. */
const starts = (y: number) => ({ y: { 0: y, 0.2: y + 12, 0.5: y - 6, 0.8: y } });

const HER = { x: 170, y: -20, scale: 0.95 };
const looks = { hair: 'long', hairColour: '#b2542f' } as const;

/**
 * The keyframes of `starts` hold absolute heights, so each call needs the y its picture was placed
 * at; the hull goes -250, -238, -256, -250. With another value it would jump at the start.
 */
export default looseThread({
  words,
  place: [
    beach({ horizon: 0, sky: '#cdeee9', palm: false, sunX: 120, cloudX: 640 }),
    picture('mast', mast, MAST),
    picture('parrot', parrot, { ...PARROT, width: 76 }),
    picture('hull', hull, SHIP),
  ],
  busy: pirate(
    'busy',
    { ...looks, face: peeking, arms: ['hips', 'reach'], holds: spyglass, holdsWidth: 130 },
    HER,
  ),
  looking: pirate('looking', { ...looks, face: doubtful, arms: 'hips' }, { ...HER, active: false }),
  alert: { x: HER.x - 10, y: 220 },
  thief: {
    fur: '#b9b3bd',
    belly: '#ece7ea',
    face: mouse,
    book: colours.purple,
    emblem: shape('M128 90L170 90L148 50Z', colours.yellow),
  },
  rows,
  colour: CLOTH,
  seconds: 8,
  end: {
    'looking/face': { frame: { 0: startled } },
    looking: starts(HER.y),
    hull: starts(SHIP.y),
    mast: starts(MAST.y),
    parrot: starts(PARROT.y),
  },
});
