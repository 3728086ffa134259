import { type StationLook, station, subwayPrefab } from '../../component/crowd-subway';
import { level } from '../../component/level';
import { Cfg } from '../../config';
import { colours } from '../../look';
import { Level_608 } from './level';
import { stations } from './stations';
import wordsOf from './words';

Cfg.CrowdSubway.initByMap(stations);

/** The trains of both lines. */
const TRAINS = [colours.red, colours.green];
/** Tiles and platform: the next station has the next pair. */
const WALLS = [
  ['#cfe6f5', '#c9d3dc'],
  ['#ffe0b8', '#d8c8b4'],
  ['#d9efcf', '#cdd6c4'],
  ['#fbd3d9', '#dccbd0'],
  ['#ded6f5', '#cfcbdd'],
] as const;

export default (id: string) => {
  const index = -id - 607;
  const [wall, floor] = WALLS[index % WALLS.length];
  const look: StationLook = { wall, floor, train: TRAINS[index % 2] };
  return level({
    words: wordsOf(id),
    scene: [station(look)],
    // On the platform, which is empty by then.
    mark: { x: 0, y: -475 },
    rules: [Level_608, { subwayPrefab: subwayPrefab(look), levelID: Number(id) }],
  });
};
