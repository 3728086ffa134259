/*
 * Looks up each level id from the configured orders among the existing rooms, and names those
 * without one together with their order.
 */
import { expect, it } from 'vitest';
import { idsIn, levelOrders } from '../src/config/levelOrders';
import { levelIds } from '../src/level/rooms';

it('every order of play can be played from its first level to its last', () => {
  const rooms = new Set(levelIds());
  const gaps = Object.entries(levelOrders).flatMap(([order, ids]) =>
    idsIn(ids)
      .filter((id) => !rooms.has(id))
      .map((id) => `${order}: ${id}`),
  );
  expect(gaps).toEqual([]);
});
