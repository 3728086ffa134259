/** The middle of the way through the hedge. */
export const WAY = [
  { x: -250, y: -420 },
  { x: 250, y: -420 },
  { x: 250, y: -160 },
  { x: -250, y: -160 },
  { x: -250, y: 100 },
  { x: 200, y: 100 },
];
/** Where the hedge begins, right and left of it. */
export const HALF = 52;
