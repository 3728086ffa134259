import { Component } from './component';
import type { Point } from './geometry';
import type { Picture } from './picture';

/** The rows of a layer from the top: a character for each tile, a space for none. */
export type TileRows = readonly string[];

export interface Tile {
  column: number;
  row: number;
}

/** A map of tiles that fills its node's rectangle. */
export class TiledMap extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['layers'];

  /** By their names; all of the same size. What stands on "wall" is in the way. */
  layers: Readonly<Record<string, TileRows>> = {};

  get rows(): number {
    return Object.values(this.layers)[0]?.length ?? 0;
  }
  get columns(): number {
    return Math.max(0, ...(Object.values(this.layers)[0] ?? []).map((row) => row.length));
  }

  /** The character of a tile; empty where there is none, also outside of the map. */
  at(layer: string, { column, row }: Tile): string {
    return (this.layers[layer]?.[row]?.[column] ?? '').trim();
  }

  isWall(worldPoint: Point): boolean {
    return this.at('wall', this.tileAt(worldPoint)) !== '';
  }

  tileAt(worldPoint: Point): Tile {
    const { x, y, width, height } = this.node.rectangle;
    const point = this.node.toLocal(worldPoint);
    return {
      column: Math.floor(((point.x - x) / width) * this.columns),
      row: Math.floor((1 - (point.y - y) / height) * this.rows),
    };
  }

  /** The middle of a tile in the world. */
  placeOf({ column, row }: Tile): Point {
    const { x, y, width, height } = this.node.rectangle;
    return this.node.toWorld({
      x: x + ((column + 0.5) / this.columns) * width,
      y: y + (1 - (row + 0.5) / this.rows) * height,
    });
  }
}

/** Tiles reach a little into their neighbours, so that no seam shows. */
const OVERLAP = 1;

/** One picture of a whole layer, from a picture for each character. */
export function mapPicture(name: string, rows: TileRows, tiles: Record<string, Picture>, size = 32): Picture {
  const width = size * Math.max(...rows.map((row) => row.length));
  const height = size * rows.length;
  const kinds = Object.keys(tiles);
  const shapes = kinds.map((kind, index) => `<g id="tile${index}">${tiles[kind].svg}</g>`);
  const placed = rows.flatMap((row, down) =>
    [...row].map((kind, along) => {
      const tile = tiles[kind];
      const place = `translate(${along * size} ${down * size})`;
      const scale = tile && `scale(${(size + OVERLAP) / tile.width} ${(size + OVERLAP) / tile.height})`;
      return tile ? `<use href="#tile${kinds.indexOf(kind)}" transform="${place} ${scale}"/>` : '';
    }),
  );
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
    `<defs>${shapes.join('')}</defs>${placed.join('')}</svg>`;
  return { name, width, height, svg };
}
