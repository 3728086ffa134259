import { level } from '../../component/level';
import { placeOf, sizeOf, TiledmapMaze, WAY, wallTiles } from '../../component/maze';
import { Drawing, node, type Picture, picture, TiledMap, use } from '../../engine';
import { Level_1164 } from './level';
import { mazes } from './mazes';
import { searches } from './searches';
import wordsOf from './words';

/** The room for a maze: its size and the height of its middle. */
const ROOM = { width: 730, height: 890, y: -142 };
/** A thumb takes hold of whoever searches, however small it is drawn. */
const THUMB = 84;
/** The finder's whole figure stays this far from the middle: on the screen, and below the question. */
const ASIDE = { x: 265, up: 330 };
/** The mark stands where the find isn't. */
const MARK = 300;

const within = (value: number, most: number): number => Math.max(-most, Math.min(most, value));

/** Three mazes for each search, one after the other. */
export default (id: string) => {
  const index = -id - 1164;
  const plan = mazes[index];
  const { place, drawMaze, searching, found, sought, decoy, foundSound, line } =
    searches[Math.floor(index / 3)];
  const size = sizeOf(plan);
  const tile = Math.floor(Math.min(ROOM.width / size.width, ROOM.height / size.height));
  const at = (sign: string) => {
    const { x, y } = placeOf(plan, sign);
    return { x: x * tile, y: y * tile };
  };

  const nodePaint = node('paint', {
    with: [use(Drawing, { lineWidth: tile * 0.8, strokeColor: line })],
  });
  const lying = (name: string, thing: Picture, sign: string, share: number) => {
    const scale = (tile * WAY * share) / Math.max(thing.width, thing.height);
    return picture(name, thing, { ...at(sign), width: thing.width * scale });
  };
  const target = lying('target', sought, '*', 0.98);
  const disturbance = lying('disturbance', decoy, '?', 0.84);
  const end = at('*');
  const side = Math.max(THUMB, tile * WAY);
  const player = node('player', { ...at('@'), width: side, height: side, zIndex: 1 }, [
    node('searching', { scale: tile / 46 }, [searching]),
    node('found', { active: false, x: within(end.x, ASIDE.x) - end.x, y: Math.min(0, ASIDE.up - end.y) }, [
      found,
    ]),
  ]);
  const maze = node(
    'maze',
    {
      y: ROOM.y,
      width: size.width * tile,
      height: size.height * tile,
      with: [use(TiledMap, { layers: { wall: wallTiles(plan) } })],
    },
    [picture('ground', drawMaze(plan, tile)), nodePaint, disturbance, target, player],
  );
  const tmMgr = node('tmMgr', {
    with: [
      use(TiledmapMaze, {
        tiledMap: maze.get(TiledMap),
        nodePaint: nodePaint.get(Drawing),
        player,
        range: maze,
        nodeTarget: target,
        nodeDisturbance: disturbance,
      }),
    ],
  });
  return level({
    words: wordsOf(id),
    scene: [place, maze, tmMgr],
    mark: { x: 0, y: ROOM.y + (end.y > 0 ? -MARK : MARK) },
    rules: [Level_1164, { tmMgr: tmMgr.get(TiledmapMaze), player, foundSound }],
  });
};
