/*
 * Sets up a level in which three coloured stamps are laid over the cat's prints on a portrait. The
 * steps become target squares for painting, which returns the scene nodes and the kind that the
 * level needs. The signed portrait waits unseen and is given to both painting and the rules.
 */
import cat from 'noto:cat';
import { ColoringLevel, type Pane, painting, rectangle, together, wavy } from '../../component/coloring';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { colours, framedPicture, room } from '../../look';
import { meow } from '../../sound';
import { portrait, REACH, signed, steps, tin, walkedOn } from './portrait';
import words from './words';

/**
 * Lower left corner of the portrait, which is 620 wide and so runs from -310 to 310. Steps are
 * measured from here.
 */
const CORNER = { x: -310, y: -122 };

/** A pane with a perforated edge, like a stamp. */
const stamp = (x: number, y: number, width: number, height: number, colour: string): Pane => ({
  x,
  y,
  width,
  height,
  colour,
  outline: wavy(width, height, 20, 7),
});

const finished = picture('finished', signed, { ...CORNER, anchorX: 0, anchorY: 0, opacity: 0 });
/**
 * The first square starts at 101 - 34 = 67 and 77 - 34 = 43 and is 68 wide. With the spots in
 * answer.ts as centres, the wide stamp covers three squares, the tall one three and the square one
 * two. Changing a size or a step can break that fit.
 */
const { scene, kind } = painting({
  ...CORNER,
  coloured: portrait,
  faded: walkedOn,
  finished,
  area: together(...steps.map(({ x, y }) => rectangle(x - REACH, y - REACH, 2 * REACH, 2 * REACH))),
  panes: [
    stamp(-10, -246, 260, 120, colours.go),
    stamp(258, -330, 120, 260, colours.purple),
    stamp(60, -430, 180, 180, colours.green),
  ],
  rules: { debugDistance: 15, winRatio: 0.95 },
});

export default level({
  words,
  scene: [
    room({
      horizon: -190,
      wall: '#e3d5f0',
      pattern: 'stripes',
      floor: '#a98467',
      window: 'none',
      rug: '#8f6bb0',
    }),
    picture('frame', framedPicture(portrait, '#d9a23b'), { x: 0, y: CORNER.y + portrait.height / 2 - 4 }),
    picture('tin', tin, { x: -190, y: -510, width: 190 }),
    picture('cat', cat, { x: -240, y: -340, width: 220 }),
    ...scene,
  ],
  mark: { x: 60, y: -380 },
  rules: [ColoringLevel, { endWordNode: finished, doneSound: meow, appears: 0.3, shown: 3 }],
  with: [kind],
});
