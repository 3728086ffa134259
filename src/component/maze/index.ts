export { answer, wayTo } from './find-way';
export { linesOf, type Plan, placeOf, sizeOf, WAY, wallTiles } from './plan';
export { TiledmapMaze } from './tiledmap-maze';
