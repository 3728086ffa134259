import type { Node } from './node';

/** Where time stands still: a level waits while a page that covers it is read. */
export const stillness = {
  place: null as Node | null,

  holds: (node: Node | null): boolean => Boolean(stillness.place && node?.isInside(stillness.place)),
};
