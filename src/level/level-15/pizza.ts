/*
 * Draws the pizza and the board, and works out the polygon along which the pizza is cut. The
 * picture is built around (0, 0) at radius 236 and then scaled by 0.9, and the polygon uses the
 * same two constants, so that picture and cut shape stay the same size.
 */
import type { Point } from '../../engine';
import { at, circle, colours, drawn, line, oval, row, SHADOW, scattered, shape } from '../../look';

const RADIUS = 236;
/** Drawn smaller, so that a swipe begins and ends on the board. */
const SCALE = 0.9;
/**
 * The side of the square picture: 0.9 * 2 * 236 = 424.8, which leaves no margin around the crust.
 */
const SIZE = SCALE * 2 * RADIUS;

const salami = (x: number, y: number): string =>
  circle(x, y, 33, '#b83c33') +
  circle(x, y - 2, 29, '#d9574a') +
  circle(x - 9, y - 10, 4, '#f0958a') +
  circle(x + 10, y + 6, 3.5, '#f0958a') +
  circle(x - 6, y + 12, 3, '#f0958a');
const olive = (x: number, y: number): string => circle(x, y, 14, '#4b4a56') + circle(x, y, 6, '#ffe07d');
const basil = (x: number, y: number, degrees: number): string =>
  at(x, y, shape('M-24 0Q0 -22 26 0Q0 22 -24 0Z', '#4fa953') + line('M-16 0H16', '#86cf72', 3), 1, degrees);

/** As many slices of salami on one side as on the other. */
const toppings = row(8, (i) => {
  // Eight steps of 45 degrees, turned by 22 so that the upright and level lines through the middle
  // miss the slices. Slice 1 lands at (33, 77): with its radius of 33 it just touches the upright
  // line.
  const angle = ((i * 45 + 22) * Math.PI) / 180;
  // Odd slices lie near the middle, even ones near the rim. Slices i and i + 4 share a distance
  // and lie opposite each other, which keeps the halves alike.
  const far = i % 2 ? 84 : 158;
  return salami(Math.round(Math.cos(angle) * far), Math.round(Math.sin(angle) * far));
});

export const pizza = drawn(
  'pizza',
  SIZE,
  SIZE,
  at(
    SCALE * RADIUS,
    SCALE * RADIUS,
    circle(0, 0, RADIUS, '#c77f35') +
      circle(0, -3, RADIUS - 6, '#e9a850') +
      circle(0, 0, RADIUS - 32, '#d2573c') +
      circle(0, 0, RADIUS - 40, '#ffd768') +
      row(26, (i) =>
        circle(
          (scattered(i) - 0.5) * 270,
          (scattered(i, 5) - 0.5) * 270,
          9 + scattered(i, 9) * 15,
          '#ffe59a',
        ),
      ) +
      toppings +
      olive(0, 18) +
      olive(-118, 128) +
      olive(126, -118) +
      olive(-20, -178) +
      olive(14, 182) +
      olive(-190, 6) +
      basil(-58, -128, 30) +
      basil(130, 46, -50) +
      basil(-100, 60, 80) +
      basil(52, 122, 10) +
      basil(40, -70, 120),
    SCALE,
  ),
);

/** As many corners as make a circle to the eye; its sides touch the pizza. */
const CORNERS = 24;
/**
 * The points lie around (0, 0), the pizza's own middle, not around its place in the scene.
 */
export const outline: readonly Point[] = Array.from({ length: CORNERS }, (_, corner) => {
  // The half step puts the first corner at 7.5 degrees, so that a level or upright cut through the
  // middle meets sides at their middles instead of hitting corners.
  const angle = ((corner + 0.5) * 2 * Math.PI) / CORNERS;
  // Corners must lie a little outside the circle for the sides to touch it: 212.4 / cos(7.5°) is
  // about 214.2.
  const far = (SCALE * RADIUS) / Math.cos(Math.PI / CORNERS);
  return { x: Math.cos(angle) * far, y: Math.sin(angle) * far };
});

/** The board it lies on. */
export const board = drawn(
  'board',
  570,
  580,
  oval(285, 300, 280, 276, SHADOW),
  circle(285, 285, 276, '#a8713f'),
  circle(285, 279, 272, '#cf9a62'),
  circle(285, 279, 250, colours.paper),
);
