/*
 * Builds a neon sign of a sleeping cat, dark on its board, with a gap where its tail belongs and
 * the loose tail tube below. The cat is drawn twice, unlit and as a glowing group over it, so the
 * whole sign is lit by the opacity of that one group. The nodes, the lamp's Figure and a sound are
 * handed to Level_182 by name.
 */
import finger from 'noto:backhand-index-pointing-up';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { box, colours, drawn, line, night, oval, row } from '../../look';
import { zap } from '../../sound';
import { Level_182 } from './level';
import words from './words';

const SIGN = { x: 0, y: 40 };

/** A sleeping cat of light, its tail apart: from the sign's upper left corner. */
const CAT =
  'M396 156H214Q150 160 150 228Q150 300 214 300H424Q476 298 488 244M404 170V88L444 118H494L534 88V170Q534 240 469 240Q404 240 404 170Z';
const EYES = 'M432 172Q443 184 454 172M484 172Q495 184 506 172M462 196L469 203L476 196';
const TAIL = 'M20 10Q10 92 92 100';
/** The same with room for its light. */
const LIT_TAIL = 'M60 50Q50 132 132 140';

const tube = (name: string, width: number, height: number, d: string, colour: string): Picture =>
  drawn(
    name,
    width,
    height,
    line(d, '#38405c', 20),
    line(d, colour, 11),
    line(d, 'rgba(255,255,255,.25)', 4),
  );
/**
 * Four strokes of 52, 43, 34 and 25 at an opacity of .16 add up towards the middle, so the halo
 * fades outwards. The widest reaches 26 to each side of the path, which needs that much room or
 * its light is cut off.
 */
const glowing = (name: string, width: number, height: number, d: string, colour: string): Picture =>
  drawn(
    name,
    width,
    height,
    row(4, (i) => `<g opacity=".16">${line(d, colour, 52 - i * 9)}</g>`),
    line(d, colour, 14),
    line(d, '#ffffff', 5),
  );

const [WIDTH, HEIGHT] = [600, 380];
const OFF = '#6f7690';
const board = drawn(
  'board',
  WIDTH + 60,
  HEIGHT + 60,
  box(0, 0, WIDTH + 60, HEIGHT + 60, '#1e2440', 40),
  box(12, 12, WIDTH + 36, HEIGHT + 36, '#2a3153', 30),
);

/** It stands in the meadow on two legs. */
const legs = drawn(
  'legs',
  620,
  180,
  row(2, (i) => oval(45 + i * 530, 166, 44, 10, 'rgba(0,0,0,.2)')),
  row(2, (i) => box(34 + i * 530, 0, 22, 168, '#1e2440', 6)),
);

/**
 * Counted from the middle of the sign. The lit tail, inside the lamp, takes it as it is; the bare
 * ends add SIGN and stand at (-182, 50). Both drawings match there because path and canvas middle
 * shift alike: x 20 of 120 and x 60 of 200 both lie 40 left of the middle.
 */
const PLACE = { x: -182, y: 10 };
const flicker = { 0: 0, 0.1: 255, 0.16: 0, 0.4: 200, 0.46: 40, 0.7: 255, 0.78: 90, 0.9: 255 };
/**
 * Clip b ends at 255, and c begins and ends there, so b can pass into c, and c into itself,
 * without a jump.
 */
const lamp = node(
  'lamp',
  {
    ...SIGN,
    with: [
      use(Figure, {
        clips: [
          clip('a', 1, { lit: { opacity: { 0: 0 } } }),
          clip('b', 0.9, { lit: { opacity: flicker } }),
          clip('c', 2, { lit: { opacity: { 0: 255, 1: [205, 'sineInOut'], 2: [255, 'sineInOut'] } } }),
        ],
      }),
    ],
  },
  [
    picture('cat', tube('cat', WIDTH, HEIGHT, CAT, OFF)),
    picture('eyes', tube('eyes', WIDTH, HEIGHT, EYES, OFF)),
    node('lit', { opacity: 0 }, [
      picture('cat', glowing('lit-cat', WIDTH, HEIGHT, CAT, colours.pink)),
      picture('eyes', glowing('lit-eyes', WIDTH, HEIGHT, EYES, colours.yellow)),
      picture('tail', glowing('lit-tail', 200, 200, LIT_TAIL, colours.cool), PLACE),
    ]),
  ],
);
/** Two bare ends where a tube is missing. */
const meBottomNode = picture(
  'place',
  drawn(
    'place',
    120,
    120,
    `<path d="${TAIL}" fill="none" stroke="#4c5578" stroke-width="8" stroke-dasharray="3 16" stroke-linecap="round"/>`,
  ),
  { x: SIGN.x + PLACE.x, y: SIGN.y + PLACE.y },
);
const moveNode = picture('tube', tube('tail', 120, 120, TAIL, '#8fd9f5'), {
  x: -125,
  y: -270,
  angle: 20,
  width: 130,
});

/**
 * With anchorY 1 the upper edge, where the fingertip is, lies on the point where the node is
 * placed.
 */
const fingerNode = picture('finger', finger, { width: 96, active: false, anchorY: 1 });

export default level({
  words,
  scene: [
    night({ moon: false }),
    picture('legs', legs, { y: -250 }),
    picture('board', board, SIGN),
    lamp,
    meBottomNode,
    moveNode,
    fingerNode,
  ],
  mark: { x: 150, y: -380 },
  rules: [
    Level_182,
    { moveNode, meBottomNode, lampDragonBones: lamp.get(Figure), fingerNode, sparkSound: zap },
  ],
});
