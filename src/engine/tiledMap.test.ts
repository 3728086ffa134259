/*
 * Checks that places and tiles of a turned, scaled map lead to each other, and that a layer is
 * drawn as one picture with a shape for each filled tile.
 */
import { expect, it } from 'vitest';
import { Node } from './index';
import { mapPicture, TiledMap } from './tiledMap';

const wall = ['####', '#  #', '## #'];

it('a map finds tiles and walls through the place, turn and scale of its node', () => {
  const node = new Node('maze');
  node.put({ width: 400, height: 300, x: 100, y: 50, angle: 90, scale: 0.5 });
  const map = node.addComponent(TiledMap, { layers: { wall } });
  const corridor = { column: 2, row: 2 };
  const place = map.placeOf(corridor);
  // Tiles are 100 units wide and high, so this one's middle is at (50, -100) from the node. The
  // turn makes that (100, 50), the scale (50, 25), and the node's place (150, 75).
  expect([place.x, place.y]).toEqual([expect.closeTo(150), expect.closeTo(75)]);
  expect(map.tileAt(place)).toEqual(corridor);
  expect(map.isWall(place)).toBe(false);
  expect(map.isWall(map.placeOf({ column: 1, row: 2 }))).toBe(true);
  expect(map.isWall({ x: 1000, y: 0 })).toBe(false);
});

it('a layer becomes one picture', () => {
  const stone = { name: 'stone', width: 64, height: 64, svg: '<svg><rect/></svg>' };
  const { width, height, svg } = mapPicture('maze', wall, { '#': stone }, 40);
  expect([width, height, svg.split('<use').length - 1]).toEqual([160, 120, 9]);
  expect(svg).toContain('translate(120 80) scale(');
});
