/*
 * Builds two chases with one function: '-682' is a museum with six spots, and another id gives a
 * town with fifteen. A Place supplies the background and the look of spots and lines; boardOf
 * turns that look into the drawn lines and lidRoot. Level_682 then gets lidRoot, the police, the
 * thief and the joy that is shown at the end.
 */
import bank from 'noto:bank';
import buildings from 'noto:classical-building';
import store from 'noto:convenience-store';
import house from 'noto:house';
import houses from 'noto:houses';
import office from 'noto:office-building';
import siren from 'noto:police-car-light';
import school from 'noto:school';
import { type LevelScene, level } from '../../component/level';
import { type BoardLook, boardOf, fifteenSpots, Level_682, SPOT, sixSpots } from '../../component/pursuit';
import { clip, type NodeData, node, picture, playing } from '../../engine';
import {
  at,
  box,
  colours,
  drawn,
  framedPicture,
  hall,
  line,
  meadow,
  officer,
  oval,
  shade,
  thief as thiefPerson,
  tint,
} from '../../look';
import { whistle } from '../../sound';
import wordsOf from './words';

/**
 * What it adds to the look is scenery, which the exported function takes out before the rest goes
 * to boardOf.
 */
interface Place extends BoardLook {
  place: NodeData;
  things: readonly NodeData[];
}

/**
 * The shapes are drawn around 0 0, and only here moved to the place SPOT gives them within the
 * picture.
 */
const spot = (...shapes: string[]) =>
  drawn('spot', SPOT.width, SPOT.height, at(SPOT.x, SPOT.y, shapes.join('')));
const dashes = (d: string, colour: string) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="6" stroke-dasharray="20 24"/>`;

/**
 * Without a fixed tuple type, x and colour both count as string or number, hence String and Number
 * below.
 */
const paintings = [
  [-285, '#8fd3ff'],
  [285, '#f6b0c3'],
].map(([x, colour], index) =>
  picture(
    `painting${index}`,
    framedPicture(
      drawn(
        'painting',
        120,
        90,
        box(0, 0, 120, 90, String(colour)),
        oval(60, 90, 70, 40, colours.fresh),
        oval(34, 28, 14, 14, colours.yellow),
      ),
    ),
    { x: Number(x), y: 235, width: 150 },
  ),
);

/** A museum by night, and a town from above. */
const town: Place = {
  place: meadow({ horizon: 300, grass: '#b5d69a', flowers: false, trees: 'none', sun: 'none' }),
  things: [house, school, bank, store, buildings, office, houses, house].map((frame, index) =>
    picture(`house${index}`, frame, {
      x: [-185, 0, 185][index % 3],
      y: 84 - Math.floor(index / 3) * 220,
      width: 104,
    }),
  ),
  spot: spot(oval(0, 6, 60, 32, '#8d949e'), oval(0, 0, 60, 32, '#c5cbd3'), oval(0, 0, 40, 20, '#d9dee4')),
  // Later strokes cover earlier ones: a darker copy 4 lower makes the edge of the road, then come
  // the road and its dashes.
  lines: (d) => at(0, 4, line(d, '#7d848e', 40)) + line(d, '#98a0ab', 40) + dashes(d, '#ffffff'),
};
const museum: Place = {
  place: hall({ horizon: 160 }),
  things: paintings,
  spot: spot(
    oval(0, 8, 70, 36, shade(colours.red)),
    oval(0, 0, 70, 36, colours.red),
    oval(0, 0, 54, 26, tint(colours.red, 0.3)),
    oval(0, 0, 46, 21, colours.red),
  ),
  // The light stripe is 14 wide on a carpet of 30, which leaves 8 of the darker red on either
  // side.
  lines: (d) => at(0, 5, line(d, shade('#c94b52'), 30)) + line(d, '#c94b52', 30) + line(d, '#e58a83', 14),
};

/** Both stand on their spots with their feet. */
const piece = (name: string, person: NodeData, zIndex: number, others: Parameters<typeof node>[1] = {}) =>
  node(name, { zIndex, ...others }, [person]);

/**
 * It ends at the scale it starts with, so it can go round without a jerk.
 */
const flashing = clip(
  'flashing',
  0.5,
  { '.': { scale: { 0: 1, 0.25: [1.2, 'sineInOut'], 0.5: [1, 'sineInOut'] } } },
  0,
);

export default (id: string): LevelScene => {
  const isFirst = id === '-682';
  // The rest of the object holds just spot and lines, the look that boardOf needs.
  const { place, things, ...look } = isFirst ? museum : town;
  const { lines, lidRoot } = boardOf(isFirst ? sixSpots : fifteenSpots, look);
  const scale = isFirst ? 0.46 : 0.42;
  // The lift shrinks with the person, 68.08 in the museum and 62.16 in the town, so that the feet
  // stay on the spot at either size.
  const height = 148 * scale;
  // A higher zIndex than the thief's keeps the police in front when the two overlap.
  const police = piece('police', officer('officer', { legs: 'run' }, { y: height, scale }), 2);
  const thief = piece('thief', thiefPerson('runner', { legs: 'run' }, { y: height, scale }), 1);
  // The light goes on when he is caught, at their feet: their faces are worth seeing.
  const joy = node('joy', { active: false, zIndex: 3 }, [
    picture('siren', siren, {
      y: -122,
      width: 76,
      with: [playing(flashing)],
    }),
  ]);
  // The id keeps its minus sign as a number, so '-682' becomes -682.
  return level({
    words: wordsOf(id),
    scene: [place, ...things, lines, lidRoot, thief, police, joy],
    rules: [Level_682, { lidRoot, police, thief, joy, levelID: Number(id), caughtSound: whistle }],
  });
};
