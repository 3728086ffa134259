import cheese from 'noto:cheese-wedge';
import flag from 'noto:chequered-flag';
import { Figure, mask, type NodeData, node, type Picture, picture, use } from '../../engine';
import { drawn, oval, placed, SHADOW, shape } from '../../look';
import { catFrames } from './cats';
import { HideAndSeek } from './hide-and-seek';
import { itemFrames } from './items';
import { runner } from './mouse';

/** Behind this line the cat hides. */
const WALL = 40;
/** Where the mouse runs, and the things before it stand. */
const [PATH, FRONT] = [-372, -425];

const beam = drawn(
  'beam',
  420,
  534,
  shape('M180 0H240L400 500Q210 560 20 500Z', 'rgba(255,240,150,.42)'),
  shape('M194 0H226L330 506Q210 540 90 506Z', 'rgba(255,246,190,.4)'),
);

const finish = drawn(
  'finish',
  190,
  220,
  oval(95, 208, 84, 10, SHADOW),
  placed(flag, 118, 74, 124),
  placed(cheese, 88, 156, 128),
);

interface Chase {
  backdrop: NodeData;
  /** What the cat hides behind, as wide as the screen; its upper edge is at `WALL`. */
  cover: Picture;
  /** The ground that runs past: its left and right edge fit each other. */
  ground: Picture;
}

/** The scene of a run, and the kit that moves it. */
export function chase({ backdrop, cover, ground }: Chase) {
  const bgs = [0, 750].map((x, index) =>
    picture(`ground${index}`, ground, { x, y: -130, anchorY: 1, width: 751 }),
  );
  const cat = picture('cat', catFrames[0], { y: 92, width: 180 });
  const light = node(
    'light',
    { y: WALL + 8, width: 420, height: 0, anchorY: 1, active: false, with: [mask()] },
    [picture('beam', beam, { anchorY: 1 })],
  );
  const itemCloneNode = picture('item', itemFrames[0], {
    x: 900,
    y: FRONT,
    anchorY: 0,
    active: false,
    sprite: { followsFrame: true },
  });
  const mouse = runner(PATH);
  const endNode = picture('finish', finish, { x: 500, y: FRONT + 20, anchorY: 0 });
  const values = { bgs, cat, catFrames, light, itemFrames, itemCloneNode, mouse: mouse.get(Figure), endNode };
  const playArea = node('playArea', { width: 750, height: 2000, with: [use(HideAndSeek, values)] }, [
    // The cat's own hole in the world: below its edge nothing shows.
    node('lookout', { y: WALL, width: 300, height: 300, anchorY: 0, with: [mask()] }, [cat]),
    picture('cover', cover, { y: WALL + 12, anchorY: 1 }),
    ...bgs,
    endNode,
    mouse,
    light,
    itemCloneNode,
  ]);
  return { scene: [backdrop, playArea], kit: playArea.get(HideAndSeek) };
}
