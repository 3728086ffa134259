/*
 * Paints the same kind of maze plan in five settings, seen from above. Each style hands its
 * drawing to one helper, which turns the plan's size in tiles into units, and then strokes the
 * paths that `linesOf` gives for walls or ways several times over. Later strokes cover earlier
 * ones, so the order runs from floor to shadow, side, top and details. Nearly all measures are
 * shares of `tile`, which keeps the look alike at any maze size.
 */
import { linesOf, type Plan, sizeOf, WAY } from '../../component/maze';
import type { Picture } from '../../engine';
import { at, box, colours, drawn, faded, line, row, scattered, shade, tint } from '../../look';

/** Draws a maze from above, a tile being so many units wide. */
export type DrawMaze = (plan: Plan, tile: number) => Picture;

/** A line in pieces: `dashes` as in SVG, with round ends if asked for. */
const dashed = (d: string, colour: string, width: number, dashes: string, cap: 'butt' | 'round' = 'butt') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${dashes}" stroke-linecap="${cap}"/>`;

/**
 * Sizes reach the callback already multiplied by the tile, so the styles need no conversion of
 * their own.
 */
const ground = (plan: Plan, tile: number, draw: (width: number, height: number) => string): Picture => {
  const { width, height } = sizeOf(plan);
  return drawn('maze', width * tile, height * tile, draw(width * tile, height * tile));
};

/** Floor tiles between low walls of plaster. */
export const house: DrawMaze = (plan, tile) =>
  ground(plan, tile, (width, height) => {
    const walls = linesOf(plan, 'walls', tile);
    // A chequer is two tiles wide; columns and rows are rounded up so that a remainder at the edge
    // is covered too.
    const step = tile * 2;
    const columns = Math.ceil(width / step);
    // Counts squares row by row and tints those with an odd sum. With 10 columns, i = 12 is x 2, y
    // 1 and gets a tint, while i = 13 is x 3, y 1 and stays blank.
    const chequers = row(columns * Math.ceil(height / step), (i) => {
      const [x, y] = [i % columns, Math.floor(i / columns)];
      return (x + y) % 2 ? box(x * step, y * step, step, step, '#cfeaf0') : '';
    });
    // One path is moved down for shadow and side, and up for top and gleam, which gives the walls
    // their height.
    return (
      box(0, 0, width, height, '#e9f7f8', tile / 2) +
      `<g clip-path="inset(0 round ${tile / 2}px)">${chequers}</g>` +
      faded(0.16, at(0, tile * 0.55, line(walls, '#1d4a5c', tile))) +
      at(0, tile * 0.18, line(walls, '#d9694f', tile * 0.96)) +
      at(0, -tile * 0.08, line(walls, '#ff9c7a', tile * 0.8)) +
      at(0, -tile * 0.2, line(walls, '#ffb89c', tile * 0.2))
    );
  });

/**
 * The dash sums in `shop` count on exactly five colours.
 */
const GOODS = ['#e8635c', '#ffd25e', '#5ac8fa', '#7ed36f', '#f0799f'];

/** The shelves of a shop, full of tins and boxes. */
export const shop: DrawMaze = (plan, tile) =>
  ground(plan, tile, (width, height) => {
    const shelves = linesOf(plan, 'walls', tile);
    // The distance from the start of one item to the start of the next along a shelf.
    const gap = tile * 0.8;
    // Every colour's dashes add up to five gaps: i + 0.72 + (4.28 - i). With a tile of 20 the gap
    // is 16, so each colour returns after 80 and the second one starts 16 along. A sixth colour
    // would make the last dash negative, which SVG doesn't allow.
    return (
      box(0, 0, width, height, '#fff3d6', tile / 2) +
      row(Math.floor(width / (tile * 4)), (i) => box((i * 4 + 2.2) * tile, 0, 4, height, '#f3e0b5')) +
      row(Math.floor(height / (tile * 4)), (i) => box(0, (i * 4 + 2.2) * tile, width, 4, '#f3e0b5')) +
      faded(0.14, at(0, tile * 0.55, line(shelves, '#5a3010', tile))) +
      at(0, tile * 0.16, line(shelves, shade(colours.wood), tile)) +
      line(shelves, '#c98d55', tile * 0.9) +
      GOODS.map((colour, i) =>
        // Each kind stands at every fifth place.
        dashed(shelves, colour, tile * 0.56, `0 ${gap * i} ${gap * 0.72} ${gap * (4.28 - i)}`),
      ).join('')
    );
  });

/** Paths of sand between hedges. */
export const park: DrawMaze = (plan, tile) =>
  ground(plan, tile, (width, height) => {
    const hedges = linesOf(plan, 'walls', tile);
    // Dashes of almost no length with round ends become dots as wide as the stroke, which gives
    // the hedge its bumpy edge.
    const leaves = (colour: string, size: number, gap: number) =>
      dashed(hedges, colour, size, `0.1 ${gap}`, 'round');
    const blossoms = row(40, (i) => {
      const [x, y] = [scattered(i, 5), scattered(i, 8)];
      const { along, down } = {
        along: Math.round((x * width) / tile / 4),
        down: Math.round((y * height) / tile / 4),
      };
      // One plan cell spans two tiles, so along 3 and down 2 looks at row 4, column 7, and the
      // blossom goes to 14.5 and 8.35 tiles. The optional access covers a rounded row past the end
      // of the plan, which then counts as no hedge.
      const isHedge = plan[down * 2]?.[along * 2 + 1] === '#';
      return isHedge
        ? `<circle cx="${(along * 4 + 2.5) * tile}" cy="${(down * 4 + 0.35) * tile}" r="${tile * 0.17}" fill="${i % 2 ? '#ffffff' : '#ffc2d8'}"/>`
        : '';
    });
    return (
      box(0, 0, width, height, '#f4e3b8', tile) +
      faded(0.15, at(0, tile * 0.5, line(hedges, '#27481c', tile))) +
      at(0, tile * 0.16, line(hedges, '#3f8f4f', tile * 0.9) + leaves('#3f8f4f', tile * 1.12, tile)) +
      line(hedges, colours.green, tile * 0.74) +
      leaves(colours.green, tile * 0.94, tile) +
      at(0, -tile * 0.14, leaves(tint(colours.green, 0.28), tile * 0.36, tile)) +
      blossoms
    );
  });

/** Planks over water. */
export const jetty: DrawMaze = (plan, tile) =>
  ground(plan, tile, (width, height) => {
    // Follows the ways instead of the walls: what is left unpainted is water.
    const planks = linesOf(plan, 'ways', tile);
    const wide = tile * WAY;
    // Square ends reach half a stroke further, so the planks fill the ends of a way.
    const flat = (d: string, colour: string, size: number) =>
      `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${size}" stroke-linecap="square"/>`;
    // The dashes cut a seam 3 units long once per tile, which needs a tile wider than 3.
    return (
      box(0, 0, width, height, '#3f9fd0', tile) +
      row(60, (i) =>
        line(`M${scattered(i) * (width - 40) + 8} ${scattered(i, 6) * height}q6 -5 12 0t12 0`, '#a5dcf3', 3),
      ) +
      at(0, tile * 0.32, flat(planks, '#2c6f96', wide)) +
      flat(planks, '#d9a562', wide) +
      dashed(planks, '#b98246', wide, `3 ${tile - 3}`) +
      flat(planks, 'rgba(255,255,255,0.08)', wide * 0.5)
    );
  });

/** Streets between houses with lit windows. */
export const town: DrawMaze = (plan, tile) =>
  ground(plan, tile, (width, height) => {
    const [streets, houses] = [linesOf(plan, 'ways', tile), linesOf(plan, 'walls', tile)];
    // Windows are as long as they are wide, 0.36 of a tile, and repeat every 1.34 tiles along the
    // houses.
    return (
      box(0, 0, width, height, '#59648f', tile / 2) +
      dashed(streets, '#8a94bd', tile * 0.14, `${tile * 0.7} ${tile * 0.8}`) +
      faded(0.3, at(0, tile * 0.5, line(houses, '#141936', tile))) +
      at(0, tile * 0.14, line(houses, '#8e4a5c', tile * 0.98)) +
      line(houses, '#c96f72', tile * 0.84) +
      dashed(houses, '#ffe18a', tile * 0.36, `${tile * 0.36} ${tile * 0.98}`)
    );
  });
