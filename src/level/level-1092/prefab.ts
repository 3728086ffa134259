/*
 * Builds a crowd of 15 rows by 7 columns in which one place holds the cake. placeOf gives each
 * place its position and tilt; the loop uses it for everybody, and spot uses it again for the ring
 * and the winning clip. Both must get the same answer for the cake, or the ring would miss it.
 */
import mrsClaus from 'noto:mrs-claus';
import mushroom from 'noto:mushroom';
import santa from 'noto:santa-claus';
import cake from 'noto:shortcake';
import strawberry from 'noto:strawberry';
import { level } from '../../component/level';
import { foundRing } from '../../component/search-glass';
import { clip, type NodeData, node, type Picture, picture } from '../../engine';
import { scattered, snow } from '../../look';
import { Level_1092 } from './level';
import words from './words';

const COLUMNS = 7;
/** On a tall phone there are more of them. */
const ROWS = 15;
const [STEP_X, STEP_Y] = [102, 84];
const TOP = 262;
const SIZE = 128;

/** Where the cake stands in the crowd. */
const CAKE = { row: 6, column: 4 };
/** Others who are red and white, and no Santa either. */
const GUESTS: Readonly<Record<string, Picture>> = { '2,1': mushroom, '4,5': strawberry, '8,1': mushroom };

/** Every second row is moved by half a step, and nobody stands quite straight. */
const placeOf = (row: number, column: number) => {
  // A running number, so that no two places share one; the cake's is 6 * 7 + 4 = 46. Before the
  // scatter the cake stands at x 102 - 26 = 76 and y 262 - 504 = -242.
  const index = row * COLUMNS + column;
  return {
    x:
      (column - (COLUMNS - 1) / 2) * STEP_X +
      (row % 2 ? 26 : -26) +
      Math.round((scattered(index) - 0.5) * 16),
    y: TOP - row * STEP_Y + Math.round((scattered(index, 3) - 0.5) * 16),
    angle: Math.round((scattered(index, 5) - 0.5) * 34),
  };
};

const spot = placeOf(CAKE.row, CAKE.column);
const people: NodeData[] = [];
for (let row = 0; row < ROWS; row++) {
  for (let column = 0; column < COLUMNS; column++) {
    const isCake = row === CAKE.row && column === CAKE.column;
    const guest = GUESTS[`${row},${column}`];
    // The cake comes before a guest, and a guest before the pattern. Row 1, column 1 gives 8 % 4 =
    // 0 and so mrsClaus; any other remainder gives santa.
    const face = isCake ? cake : (guest ?? ((row * 3 + column * 5) % 4 ? santa : mrsClaus));
    const name = isCake ? 'cake' : `guest${row}-${column}`;
    people.push(picture(name, face, { ...placeOf(row, column), width: isCake || guest ? 100 : SIZE }));
  }
}
const crowd = node('crowd', { y: 0, width: 750, height: 1800 }, people);

/**
 * The path needs the names crowd and cake as given above. The turn starts from the cake's own
 * angle, so it straightens without a jump.
 */
const found = clip('found', 0.7, {
  'crowd/cake': { scale: { 0: 1, 0.3: [1.2, 'backOut'] }, angle: { 0: spot.angle, 0.3: 0, 0.5: -8, 0.7: 0 } },
});
const ring = picture('ring', foundRing(66), { x: spot.x, y: spot.y, opacity: 0 });

const background = snow({ horizon: 130 });

export default level({
  words,
  scene: [background, crowd, ring],
  mark: { x: -170, y: -60 },
  rules: [Level_1092],
  base: { bgNode: [background, crowd] },
  clicks: { onBtn: ring },
  atTheWin: found,
});
