/*
 * Draws the vehicles that serve as pieces on a board, all facing right. `vehicle` chooses one by
 * length and index and converts cells to units; the drawings share wheels, lamps and the dark
 * colour of the panes. Wheels come first in each, so that the bodywork covers their inner halves.
 */
import type { Picture } from '../../engine';
import { box, drawn, row, shade, shape, tint } from '../../look';

// Cars from above, each 100 units high; they face to the right.

const PAINTS = ['#e8635c', '#5ac8fa', '#7ed36f', '#9b7ede', '#ff9d5c', '#f0799f'];
const PANE = '#34425e';

/**
 * `i % 2` picks the end and `i < 2` the side: at length 200, x is 30 or 138 and y is 7 or 79.
 */
const wheels = (length: number): string =>
  row(4, (i) => box(i % 2 ? length - 62 : 30, i < 2 ? 7 : 79, 32, 14, '#2d3340', 5));

/**
 * White lamps go to the right end, red ones to the left, which sets the direction of travel.
 */
const lamps = (length: number): string =>
  row(
    2,
    (i) => box(length - 18, 22 + i * 42, 9, 14, '#fff3b0', 4) + box(8, 22 + i * 42, 7, 14, '#c9423b', 3),
  );

/**
 * The side panes are length - 152 long, 48 units for two cells; a length below 152 would make them
 * negative.
 */
const car = (length: number, colour: string): Picture =>
  drawn(
    'car',
    length,
    100,
    wheels(length),
    box(8, 15, length - 16, 74, shade(colour), 26),
    box(8, 12, length - 16, 72, colour, 26),
    lamps(length),
    shape(`M${length - 72} 22Q${length - 50} 48 ${length - 72} 74L${length - 92} 68V28Z`, PANE),
    shape('M42 26Q32 48 42 70L56 66V30Z', PANE),
    box(58, 18, length - 152, 7, PANE, 3) + box(58, 71, length - 152, 7, PANE, 3),
    box(56, 28, length - 150, 40, tint(colour, 0.25), 10),
  );

/**
 * The roof panes stand at fixed steps and reach x 218, which fits the three cells it is used for.
 */
const bus = (length: number, colour: string): Picture =>
  drawn(
    'bus',
    length,
    100,
    wheels(length),
    box(6, 13, length - 12, 80, shade(colour), 16),
    box(6, 9, length - 12, 78, colour, 16),
    lamps(length),
    box(length - 40, 18, 16, 60, PANE, 6),
    box(22, 20, length - 76, 56, tint(colour, 0.3), 10),
    row(3, (i) => box(44 + i * 66, 34, 42, 28, tint(colour, 0.62), 7)),
  );

/**
 * The load ends at length - 90, 6 units short of the cab.
 */
const lorry = (length: number, colour: string): Picture =>
  drawn(
    'lorry',
    length,
    100,
    wheels(length),
    box(length - 84, 17, 76, 70, shade(colour), 18),
    box(length - 84, 14, 76, 68, colour, 18),
    lamps(length),
    box(length - 46, 22, 15, 52, PANE, 6),
    box(6, 10, length - 96, 82, '#c3cad3', 10),
    box(6, 6, length - 96, 80, '#f4f6f8', 10),
    row(4, (i) => box(30 + i * 44, 12, 6, 68, '#d5dbe2', 3)),
  );

const taxi = (length: number): Picture => {
  // Only the car's markup is reused; a new picture is made from it under the name 'taxi'.
  const { svg } = car(length, '#ffd25e');
  const sign = row(8, (i) => {
    const [column, line] = [i % 4, Math.floor(i / 4)];
    return box(length / 2 - 32 + column * 12, 36 + line * 12, 12, 12, (column + line) % 2 ? '#ffffff' : PANE);
  });
  return drawn('taxi', length, 100, svg, sign);
};

/** A vehicle of two or three cells. */
export function vehicle(length: number, index: number): Picture {
  const [size, paint] = [length * 100, PAINTS[index % PAINTS.length]];
  // Long pieces alternate: a bus at even indexes, a lorry at odd ones.
  if (length > 2) return index % 2 ? lorry(size, paint) : bus(size, paint);
  // Indexes 3, 7, 11 and so on are taxis, whatever paint was picked.
  return index % 4 === 3 ? taxi(size) : car(size, paint);
}
