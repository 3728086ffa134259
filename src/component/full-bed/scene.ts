/*
 * Lays out a bed level from the size of its mattress and hands it to the `FullBed` rules. The
 * measures grow outwards from the grid: squares of `CELL`, a `MARGIN` round them, a `WALL` of
 * wood, and the `PILLOW` on top. The night is already in the scene at opacity 0, and the rules
 * only fade it in. Waiting animals and their sleeping pictures come from the same list, which
 * keeps their indexes equal.
 */
import crescent from 'noto:crescent-moon';
import { clip, type NodeData, node, type Picture, picture, playing } from '../../engine';
import type { LevelWords } from '../../language/text';
import { asleep, at, backdrop, box, circle, drawn, line, oval, row, shade, tint } from '../../look';
import { level } from '../level';
import { CELL, edge, MARGIN, thing } from '../suitcase';
import type { Pet } from './animals';
import { FullBed } from './full-bed';

/**
 * Where the middle of the mattress lies, not that of the whole bed.
 */
const MIDDLE = { x: 0, y: 26 };
const WALL = 26;
/** The pillow's part of the bed. */
const PILLOW = 92;

interface Bed {
  words: LevelWords;
  /** How many squares the mattress has. */
  across: number;
  down: number;
  /** Who wants to sleep in it, and where they wait. */
  animals: readonly (readonly [Pet, x: number, y: number])[];
  /** Whose bed it is: what lies on the sleeping face. */
  owner: readonly NodeData[];
  colours: { wall: string; floor: string; rug: string; wood: string; blanket: string };
}

/** A room from above: the wall behind the pillow, the floor, and a rug for whoever waits. */
const room = ({ wall, floor, rug }: Bed['colours']) =>
  backdrop(
    'bedside',
    box(0, 0, 750, 800, wall),
    row(12, (i) => box(i * 68, 0, 30, 770, tint(wall, 0.22))),
    box(0, 770, 750, 1230, floor),
    box(0, 762, 750, 14, tint(floor, 0.6)),
    row(7, (i) => line(`M0 ${860 + i * 120}H750`, shade(floor), 4)),
    oval(375, 1396, 384, 232, shade(rug)),
    oval(375, 1390, 372, 220, rug),
    oval(375, 1390, 330, 184, tint(rug, 0.3)),
  );

const zed = drawn('zed', 50, 50, line('M10 10H40L10 40H40', '#ffffff', 9));
/**
 * Opacity is 0 at both ends, so a leap from (36, 92) back to the start is not seen.
 */
const rises = clip(
  'rises',
  2,
  {
    zed: {
      x: { 0: 0, 2: 36 },
      y: { 0: 0, 2: 92 },
      scale: { 0: 0.4, 2: 1 },
      opacity: { 0: 0, 0.4: 255, 1.4: 255, 2: 0 },
    },
  },
  0,
);
/**
 * The outer node keeps the place, because the clip writes x and y of the child `zed` and would
 * overwrite a place given there.
 */
const snore = (name: string, x: number, y: number) =>
  node(name, { x, y, with: [playing(rises)] }, [picture('zed', zed)]);

const star = drawn('star', 16, 16, circle(8, 8, 7, '#fff6c9'));
const STARS = [
  [-344, 300],
  [330, 290],
  [345, 110],
  [-330, -260],
  [290, -330],
  [60, -450],
  [-180, -520],
];

/** Half of the piping round the mattress, which turns red where somebody lies over the edge. */
const piping = (side: 1 | -1, { width, height }: { width: number; height: number }): Picture => {
  const half = line(
    `M${width / 2} 5H16Q5 5 5 16V${height - 16}Q5 ${height - 5} 16 ${height - 5}H${width / 2}`,
    '#ffffff',
    8,
  );
  // The right half is the same line mirrored: x = 5 becomes width - 5.
  return drawn(`piping${side}`, width, height, side < 0 ? half : at(width, 0, half, '-1 1'));
};

/** A bed from above, somebody on its pillow, and everybody who wants to come in. */
export function fullBed({ words, across, down, animals, owner, colours }: Bed) {
  const { wood, blanket } = colours;
  const inside = { width: across * CELL + 2 * MARGIN, height: down * CELL + 2 * MARGIN };
  const [width, height] = [inside.width + 2 * WALL, inside.height + 2 * WALL + PILLOW];
  const place = node('opening', inside, [node('grid', { width: across * CELL, height: down * CELL })]);
  // Drawn from the top left corner downwards. A dot marks each square, counted row by row: with 4
  // across, i = 6 gives column 2 and row 1.
  const ground: Picture = drawn(
    'bed',
    width,
    height,
    box(0, 12, width, height - 12, shade(wood), 34),
    box(0, 0, width, height - 12, wood, 34),
    box(WALL - 10, WALL - 8, width - 2 * WALL + 20, PILLOW + 16, '#ffffff', 30),
    box(WALL + 40, WALL - 2, width - 2 * WALL - 80, PILLOW - 4, tint(blanket, 0.5), 40),
    box(WALL, PILLOW + WALL, inside.width, inside.height, shade(blanket), 14),
    box(WALL, PILLOW + 8 + WALL, inside.width, inside.height - 8, blanket, 14),
    row(across * down, (i) =>
      circle(
        WALL + MARGIN + ((i % across) + 0.5) * CELL,
        PILLOW + WALL + MARGIN + (Math.floor(i / across) + 0.5) * CELL,
        9,
        tint(blanket, 0.4),
      ),
    ),
  );
  const things = animals.map(([animal, x, y], index) => thing(`animal${index}`, animal, x, y, place));
  // The ground is taller by the pillow at the top only, so raising it by PILLOW / 2 brings the
  // mattress to the node's middle, where the grid is.
  const bed = node('bed', MIDDLE, [
    picture('ground', ground, { y: PILLOW / 2 }),
    picture('sleeper', asleep, { y: inside.height / 2 + 44, width: 104 }, owner),
    node('rim', {}, [
      edge(-1, inside),
      picture('pipingLeft', piping(-1, inside)),
      picture('pipingRight', piping(1, inside)),
      edge(1, inside),
    ]),
    place,
  ]);
  // Covers the whole backdrop. The paint itself is only .4 opaque, so the bed still shows when the
  // rules bring the node to 255.
  const dusk = drawn('dusk', 750, 2000, box(0, 0, 750, 2000, 'rgba(52,56,140,.4)'));
  const starNightBg = picture('dusk', dusk, { opacity: 0 });
  const starNight = node('stars', { opacity: 0 }, [
    picture('moon', crescent, { x: -322, y: 300, width: 84 }),
    ...STARS.map(([x, y], index) => picture(`star${index}`, star, { x, y })),
    snore('snore0', -150, 60),
    snore('snore1', 110, -20),
    snore('snore2', -20, -90),
  ]);
  return level({
    words,
    scene: [
      room(colours),
      bed,
      node(
        'things',
        {},
        things.map(({ holder }) => holder),
      ),
      starNightBg,
      starNight,
    ],
    mark: { x: 0, y: -390 },
    rules: [
      FullBed,
      {
        animalRootNode: things.map(({ item }) => item),
        asleep: animals.map(([{ asleep }]) => asleep),
        starNightBg,
        starNight,
      },
    ],
  });
}
