/*
 * Builds the golden pig and the fountain of coins as figures with clips. Clips reach pictures by
 * name, so node names and clip keys must match. To break the pig, the view plays 'sui' on it and,
 * 0.4 seconds later, 'up' on the coins.
 */
import { clip, Figure, type NodeData, node, type PartMotion, picture, use } from '../../engine';
import { coin } from '../../look';
import { cracks, goldenPig, pieces } from './goldenPig';

// ---- The pig ---------------------------------------------------------------------------------------------

/** It rocks, and now and then gives a start. */
const idle = clip(
  'shan',
  2.4,
  {
    whole: {
      angle: { 0: 0, 0.3: [4, 'sineInOut'], 0.9: [-4, 'sineInOut'], 1.2: [0, 'sineInOut'], 2.4: 0 },
      y: { 0: 0, 1.6: 0, 1.75: [16, 'quadOut'], 1.9: [0, 'quadIn'] },
    },
  },
  0,
);

/** Each piece flies off its own way and drops. */
const flights = [
  { x: -130, y: 90, angle: 50 },
  { x: 130, y: 110, angle: -60 },
  { x: -110, y: -20, angle: 24 },
  { x: 120, y: -10, angle: -28 },
];
/**
 * Appears at 0.12, the moment the whole pig is hidden. Height runs in two legs: a y of 90 is
 * reached at 0.4, then the piece drops to -80 by 0.75.
 */
const flying = ({ x, y, angle }: (typeof flights)[number]): PartMotion => ({
  active: { 0: false, 0.12: true },
  x: { 0.12: 0, 0.75: [x, 'quadOut'] },
  y: { 0.12: 0, 0.4: [y, 'quadOut'], 0.75: [y - 170, 'quadIn'] },
  angle: { 0.12: 0, 0.75: angle },
  scale: { 0.12: 1, 0.75: 0.8 },
});

/**
 * Each flight index drives the picture of the same number, so `flights` and `pieces` must stay
 * equally long.
 */
const breaks = clip('sui', 0.8, {
  whole: {
    x: { 0: 0, 0.03: 10, 0.06: -10, 0.09: 10, 0.12: 0 },
    active: { 0: true, 0.12: false },
  },
  ...Object.fromEntries(flights.map((flight, index) => [`piece${index}`, flying(flight)])),
});

/**
 * The cracks are children of the whole, so they shake and vanish with it.
 */
export const pig = (y: number): NodeData =>
  node('pigSpine', { y, width: 320, height: 280, with: [use(Figure, { clips: [idle, breaks] })] }, [
    ...pieces.map((piece, index) => picture(`piece${index}`, piece, { active: false })),
    picture(
      'whole',
      goldenPig,
      {},
      cracks.map((crack, index) => picture(`crack${index}`, crack, { active: false })),
    ),
  ]);

// ---- The coins -------------------------------------------------------------------------------------------

const COINS = 11;

/** Coins rise like a fountain, one after the other. */
const rising = (index: number): PartMotion => {
  // 7 and 11 share no factor, so each coin gets its own slot from -0.5 to 0.5: index 0 gives -0.5,
  // index 1 gives 0.2.
  const side = ((index * 7) % COINS) / (COINS - 1) - 0.5;
  const start = 0.02 * index;
  // Peaks lie between 230 and 370; index 1 rises to 300 and ends at 100.
  const top = 230 + ((index * 5) % COINS) * 14;
  return {
    opacity: { 0: 0, [start]: 0, [start + 0.05]: 255 },
    x: { [start]: 0, [start + 0.8]: [side * 520, 'sineOut'] },
    y: { [start]: 0, [start + 0.4]: [top, 'quadOut'], [start + 0.8]: [top - 200, 'quadIn'] },
    angle: { [start]: 0, [start + 0.8]: -side * 300 },
  };
};

const names = Array.from({ length: COINS }, (_, index) => `coin${index}`);
const rest = clip('rest', 1, {}, 0);
/**
 * The last coin starts at 0.2 and lands at 1.0, inside the 1.05 seconds; a 14th would land at
 * 1.06.
 */
const up = clip('up', 1.05, Object.fromEntries(names.map((name, index) => [name, rising(index)])));

export const coins = (y: number): NodeData =>
  node(
    'coinSpine',
    { y, with: [use(Figure, { clips: [rest, up] })] },
    names.map((name) => picture(name, coin, { width: 74, opacity: 0 })),
  );
