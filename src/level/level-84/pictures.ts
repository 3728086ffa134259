/*
 * Draws the glasses of level 84, their paper and the bar they stand on. One outline serves for the
 * misted glass and the four clear ones; the clear ones get water up to a given share of the
 * height, then whatever lies in it. Their order matters: Level_84 takes the picture by the number
 * in a glass's name, so the first is glass 0, the right answer. Heights are counted downwards, so
 * a fuller glass has a smaller top.
 */
import fish from 'noto:tropical-fish';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  rock,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const WATER = '#4fb9ee';
/**
 * The outline, the rim and the middle of the water are derived from the width, but the water's RIM
 * and FLOOR are fixed heights within these 250.
 */
const [WIDE, HIGH] = [156, 250];
/** The inside of a glass: its rim, its floor, and how far it narrows towards it. */
const [RIM, FLOOR, SLOPE] = [14, 226, 20];

/**
 * How far the water keeps from the side at a height: 10 at the rim and 30 at the floor. Halfway,
 * at 120, it is 10 + 106 / 212 * 20 = 20.
 */
const inset = (y: number) => 10 + ((y - RIM) / (FLOOR - RIM)) * SLOPE;

/**
 * Paints the shadow and the glass first, then the contents, then the rim and the gleam, so that
 * these two lie over the water.
 */
const tumbler = (name: string, ...inside: string[]) =>
  drawn(
    name,
    WIDE,
    HIGH,
    shadow(WIDE / 2, 238, 60),
    shape(
      `M2 6H${WIDE - 2}L${WIDE - 24} 232Q${WIDE - 26} 242 ${WIDE - 36} 242H36Q26 242 24 232Z`,
      'rgba(225,244,252,.7)',
    ),
    ...inside,
    line(`M3 7H${WIDE - 3}`, 'rgba(255,255,255,.95)', 8),
    line('M24 30L36 170', 'rgba(255,255,255,.75)', 9),
  );

/** Water up to a height, from 0 to 1, and what lies in it. */
const filled = (name: string, level: number, ...things: string[]) => {
  // A level of 0.74 gives 226 - 0.74 * 212 = 69.12, and 0.93 gives 28.84. Level 0 would be the
  // floor and 1 the rim.
  const top = FLOOR - level * (FLOOR - RIM);
  // For a top of 69.12 the upper inset is about 15.2; the lower one is 30 for every glass.
  const [upper, lower] = [inset(top), inset(FLOOR)];
  // The sides run straight between the two insets and are mirrored about the middle. The last 8
  // above the floor are rounded.
  const water = shape(
    `M${upper} ${top}H${WIDE - upper}L${WIDE - lower} ${FLOOR - 8}Q${WIDE - lower - 2} ${FLOOR} ${WIDE - lower - 10} ${FLOOR}H${lower + 10}Q${lower + 2} ${FLOOR} ${lower} ${FLOOR - 8}Z`,
    WATER,
  );
  // The surface is an oval as wide as the water there, 78 - 15.2 = 62.8 to each side in the first
  // glass. It is painted over the water but under the things, so a stone can rise through it.
  return tumbler(name, water, oval(WIDE / 2, top, WIDE / 2 - upper, 8, tint(WATER, 0.45)), ...things);
};

/**
 * Each stone is painted over the ones before it, so a pile is listed in the order in which it
 * overlaps.
 */
const stone = (x: number, y: number, width: number, colour: string) => placed(rock(colour), x, y, width);

/** What the paper hides. By height the first one is only third. */
export const glasses = [
  filled(
    'clear',
    0.74,
    placed(fish, 80, 150, 46),
    circle(58, 120, 4, tint(WATER, 0.6)) + circle(52, 104, 3, tint(WATER, 0.6)),
  ),
  filled(
    'stones',
    0.93,
    stone(78, 196, 100, '#8f8a94'),
    stone(58, 146, 74, '#a9a2a0'),
    stone(104, 144, 68, '#7d7886'),
    stone(80, 92, 104, '#98929c'),
    stone(80, 52, 84, '#aba5a4'),
  ),
  filled(
    'ball',
    0.86,
    circle(78, 152, 57, shade(colours.plum)),
    circle(77, 150, 54, colours.plum),
    circle(88, 122, 7, '#3f1f35') + circle(106, 128, 7, '#3f1f35') + circle(92, 142, 7, '#3f1f35'),
    oval(52, 126, 11, 16, tint(colours.plum, 0.45)),
  ),
  filled('little', 0.42),
];

/** A glass before it is seen clearly: misted all over. */
export const misted = tumbler(
  'misted',
  shape('M10 12H146L127 226Q126 234 118 234H38Q30 234 29 226Z', 'rgba(240,250,253,.95)'),
  row(7, (i) => circle(44 + ((i * 37) % 70), 40 + i * 26, 5, '#cfeaf5')),
);

/** A bag of brown paper over a glass, with a loop to pull it up by. */
export const paper = (index: number) => {
  // The index is the place from the left, not the glass's name, so the colour tells nothing about
  // the contents. There are four colours for the indices 0 to 3.
  const colour = [colours.warm, '#e7a4b8', '#9fcf9a', '#b8a5e0'][index];
  // At 172 by 286 the bag is larger than the glass of 156 by 250 and hides it wholly. The darker
  // shape reaches 6 lower and shows as an edge, and the two chevrons point up, the way to swipe.
  return drawn(
    'paper',
    172,
    286,
    line('M68 34Q62 4 86 4T104 34', shade(colour), 9),
    shape(
      'M6 30L24 22L42 30L60 22L78 30L96 22L114 30L132 22L150 30L166 22V270Q166 280 156 280H16Q6 280 6 270Z',
      shade(colour),
    ),
    shape(
      'M6 30L24 22L42 30L60 22L78 30L96 22L114 30L132 22L150 30L166 22V264Q166 274 156 274H16Q6 274 6 264Z',
      colour,
    ),
    line('M30 44V256M142 44V256', tint(colour, 0.25), 6),
    at(
      86,
      150,
      line('M-30 16L0 -14L30 16', tint(colour, 0.55), 13) +
        line('M-30 50L0 20L30 50', tint(colour, 0.35), 13),
    ),
  );
};

/** A plank on two barrels. */
export const bar = drawn(
  'bar',
  750,
  230,
  row(2, (i) => shadow(130 + i * 490, 212, 92)),
  row(
    2,
    (i) =>
      shape(
        `M${72 + i * 490} 24H${188 + i * 490}Q${212 + i * 490} 118 ${188 + i * 490} 212H${72 + i * 490}Q${48 + i * 490} 118 ${72 + i * 490} 24Z`,
        '#9a6238',
      ) +
      row(3, (k) => line(`M${100 + i * 490 + k * 30} 40V206`, '#855130', 4)) +
      box(60 + i * 490, 70, 140, 13, colours.steel, 4) +
      box(60 + i * 490, 154, 140, 13, colours.steel, 4),
  ),
  box(0, 8, 750, 38, shade(colours.wood), 10),
  box(0, 0, 750, 34, '#c98f57', 10),
  line('M40 16H300M360 20H700', '#b57c46', 4),
);
