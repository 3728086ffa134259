import crescent from 'noto:crescent-moon';
import sleeping from 'noto:sleeping-face';
import { node, picture } from '../../engine';
import type { LevelWords } from '../../language/text';
import { bedroom, box, circle, colours, drawn, row, shade, tint } from '../../look';
import { level } from '../level';
import { CELL, edge, MARGIN, type Thing, thing } from '../suitcase';
import { FullBed } from './full-bed';

const MIDDLE = { x: 0, y: 30 };
const WALL = 26;

interface Bed {
  words: LevelWords;
  /** How many squares the mattress has. */
  across: number;
  down: number;
  /** Who wants to sleep in it, and where they wait. */
  animals: readonly (readonly [Thing, x: number, y: number])[];
  blanket: string;
}

/** A bed from above, a child on its pillow, and everybody who wants to come in. */
export function fullBed({ words, across, down, animals, blanket }: Bed) {
  const inside = { width: across * CELL + 2 * MARGIN, height: down * CELL + 2 * MARGIN };
  const [width, height] = [inside.width + 2 * WALL, inside.height + 2 * WALL + 90];
  const place = node('opening', inside, [node('grid', { width: across * CELL, height: down * CELL })]);
  const ground = drawn(
    'bed',
    width,
    height,
    box(0, 12, width, height - 12, shade(colours.wood), 34),
    box(0, 0, width, height - 12, colours.wood, 34),
    box(WALL - 10, WALL - 8, width - 2 * WALL + 20, 106, colours.white, 30),
    box(WALL, 90 + WALL, inside.width, inside.height, shade(blanket), 14),
    box(WALL, 98 + WALL, inside.width, inside.height - 8, blanket, 14),
    row(across * down, (i) =>
      circle(
        WALL + MARGIN + ((i % across) + 0.5) * CELL,
        90 + WALL + MARGIN + (Math.floor(i / across) + 0.5) * CELL,
        9,
        tint(blanket, 0.4),
      ),
    ),
  );
  const things = animals.map(([animal, x, y], index) => thing(`animal${index}`, animal, x, y, place));
  const bed = node('bed', MIDDLE, [
    picture('ground', ground, { y: 45 }),
    picture('sleeper', sleeping, { y: inside.height / 2 + 44, width: 104 }),
    edge(-1, inside),
    edge(1, inside),
    place,
  ]);
  const starNightBg = picture('dusk', drawn('dusk', 750, 2000, box(0, 0, 750, 2000, 'rgba(24,28,74,.5)')), {
    opacity: 0,
    zIndex: 30,
  });
  const starNight = node('stars', { opacity: 0, zIndex: 31 }, [
    picture('moon', crescent, { x: -280, y: 270, width: 120 }),
    ...[
      [240, 290],
      [310, 220],
      [-330, -260],
      [290, -330],
      [60, -420],
      [-180, -470],
    ].map(([x, y], index) =>
      picture(`star${index}`, drawn('star', 16, 16, circle(8, 8, 7, '#fff6c9')), { x, y }),
    ),
  ]);
  return level({
    words,
    scene: [
      bedroom({ window: false, horizon: 230 }),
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
    rules: [FullBed, { animalRootNode: things.map(({ item }) => item), starNightBg, starNight }],
  });
}
