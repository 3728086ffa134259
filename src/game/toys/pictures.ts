/*
 * Supplies the toys' pictures, some imported and some drawn from shapes on a square of 128 units.
 * The order of the exported list is its only link to the toys: a cell takes the picture at its
 * index and the table row at index + 1, so an entry put in the middle shifts the pictures of all
 * toys behind it.
 */
import blossom from 'noto:blossom';
import bubbles from 'noto:bubbles';
import exhaling from 'noto:face-exhaling';
import pendulumClock from 'noto:mantelpiece-clock';
import notes from 'noto:musical-notes';
import nut from 'noto:nut-and-bolt';
import peas from 'noto:pea-pod';
import ball from 'noto:ping-pong';
import glass from 'noto:window';
import type { Picture } from '../../engine';
import { at, blend, box, circle, colours, drawn, lightSwitch, line, row, shade, tint } from '../../look';

const SIZE = 128;
const toy = (name: string, ...shapes: string[]): Picture => drawn(name, SIZE, SIZE, ...shapes);

/**
 * The seven keys stand 13 apart, from x = 25 to x = 103. Their lower ends form an arch: the middle
 * one (i = 3) reaches y = 66, the outer ones 66 - 3 * 8 = 42.
 */
const thumbPiano = toy(
  'thumb-piano',
  box(10, 22, 108, 98, shade(colours.wood), 22),
  box(10, 16, 108, 98, colours.wood, 22),
  circle(64, 84, 15, colours.brown),
  row(7, (i) => line(`M${25 + i * 13} 12V${66 - Math.abs(3 - i) * 8}`, i % 2 ? '#cfd6dd' : colours.white, 8)),
  box(16, 34, 96, 9, colours.steel, 4),
);

/**
 * Returns plain markup, so that several marbles fit into one drawing. The streak is drawn around
 * the origin and then moved to the centre.
 */
const marble = (x: number, y: number, radius: number, colour: string): string =>
  circle(x, y, radius, colour) +
  at(
    x,
    y,
    line(
      `M${-radius * 0.5} ${radius * 0.3}Q0 ${-radius * 0.5} ${radius * 0.55} ${radius * 0.1}`,
      tint(colour, 0.55),
      7,
    ),
  ) +
  circle(x - radius * 0.35, y - radius * 0.4, radius * 0.2, colours.white);
const marbles = toy(
  'marbles',
  marble(40, 84, 32, colours.cool),
  marble(92, 86, 28, colours.go),
  marble(68, 38, 30, colours.fresh),
);

/**
 * The teeth alternate between x = 62 and x = 56, so that they seem to interlock.
 */
const zipper = toy(
  'zipper',
  box(14, 8, 100, 112, colours.blue, 18),
  row(8, (i) => box(i % 2 ? 56 : 62, 14 + i * 13, 12, 8, colours.yellow, 3)),
  box(50, 52, 28, 32, colours.warm, 8),
  line('M64 84V104', shade(colours.warm), 12),
);

const noughts = toy(
  'noughts',
  box(6, 6, 116, 116, colours.white, 20),
  line('M45 18V110M83 18V110M18 45H110M18 83H110', '#d8cbb4', 7),
  line('M20 20L36 36M36 20L20 36M56 56L72 72M72 56L56 72', colours.go, 8),
  `<circle cx="96" cy="28" r="9" fill="none" stroke="${colours.blue}" stroke-width="8"/><circle cx="28" cy="97" r="9" fill="none" stroke="${colours.blue}" stroke-width="8"/>`,
);

/**
 * One arm is drawn upwards from the origin and turned by 0, 120 and 240 degrees. The hub comes
 * last to cover the place where the arms meet.
 */
const spinner = toy(
  'spinner',
  row(3, (i) =>
    at(
      64,
      68,
      line('M0 0V-36', colours.purple, 30) +
        circle(0, -38, 24, colours.purple) +
        circle(0, -38, 12, colours.steel),
      1,
      i * 120,
    ),
  ),
  circle(64, 68, 24, colours.purple) + circle(64, 68, 13, colours.yellow),
);

const popBoard = toy(
  'pop-board',
  box(8, 14, 112, 108, blend(colours.pink, colours.plum, 0.4), 24),
  box(8, 8, 112, 108, colours.pink, 24),
  row(9, (i) => {
    // Each row of three has its own colour.
    const colour = [colours.yellow, colours.mint, colours.cool][Math.floor(i / 3)];
    // i % 4 is 0 for 0, 4 and 8, so the diagonal looks pressed in: i = 4 is the shaded mint one at
    // (64, 62).
    return circle(32 + (i % 3) * 32, 30 + Math.floor(i / 3) * 32, 13, i % 4 ? colour : shade(colour));
  }),
);

/**
 * Four rows of four, with one lit cell in each: cell 10 is in column 2 of row 2, at (66, 66).
 */
const noteGrid = toy(
  'note-grid',
  box(8, 8, 112, 112, colours.steel, 20),
  row(16, (i) =>
    box(
      18 + (i % 4) * 24,
      18 + Math.floor(i / 4) * 24,
      20,
      20,
      [1, 4, 10, 15].includes(i) ? colours.yellow : '#5a6474',
      5,
    ),
  ),
);

/** One picture for each toy, in the order of their table. */
export const toyPictures: readonly Picture[] = [
  peas,
  glass,
  notes,
  thumbPiano,
  lightSwitch(),
  marbles,
  pendulumClock,
  bubbles,
  noteGrid,
  zipper,
  noughts,
  spinner,
  ball,
  nut,
  popBoard,
  exhaling,
  blossom,
];
