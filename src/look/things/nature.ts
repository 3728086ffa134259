/*
 * Draws plants, weather, a lizard and other pieces of nature, and returns each as a Picture. Every
 * picture goes through drawn, which takes a name, a width, a height and then the SVG pieces from
 * back to front, so shadows and dark edges come first. Tree, fir, bush and cloud place shapes that
 * the backdrops share, while the rest are composed here from paths, ovals and lines.
 */
import type { Picture } from '../../engine';
import * as scenery from '../backdrops/scenery';
import { colours, shade, tint } from '../colours';
import { at, circle, drawn, line, oval, row, shadow, shape } from '../shapes';

// The plants and clouds of the backdrops, as things of their own that rules can move.

export const tree = (colour: string = colours.green): Picture =>
  drawn('tree', 150, 200, scenery.tree(75, 188, 1, colour));

/**
 * Sets no default colour: when it is left out, scenery.fir receives undefined and the choice is
 * made there.
 */
export const fir = (colour?: string): Picture =>
  drawn('fir', 140, 200, shadow(70, 192, 50), scenery.fir(70, 190, 1, colour));

/**
 * The point (69, 74) is half the width and 4 units above the lower edge, so a new size needs a new
 * point.
 */
export const bush = (colour: string = colours.green): Picture =>
  drawn('bush', 138, 78, scenery.bush(69, 74, 1, colour));

export const cloud = (colour: string = colours.white): Picture =>
  drawn('cloud', 210, 90, scenery.cloud(105, 84, 1, colour));

/**
 * The paths are drawn for a width of 170 and scaled as a group. The shadow stands outside that
 * group, so its numbers are multiplied by the width instead: at 340 the group doubles and the
 * shadow's middle lies at (170, 215.9).
 */
export const rock = (colour = '#a9a6a3', width = 170): Picture =>
  drawn(
    'rock',
    width,
    width * 0.7,
    shadow(width / 2, width * 0.635, width * 0.47),
    `<g transform="scale(${width / 170})">${
      shape('M8 96Q6 60 40 34Q64 4 104 12Q146 24 160 72Q170 108 148 110H20Q8 110 8 96Z', shade(colour)) +
      shape('M8 96Q6 60 40 34Q64 4 104 12Q128 20 128 56Q130 96 96 110H20Q8 110 8 96Z', colour) +
      line('M36 56Q52 34 76 28', tint(colour, 0.5), 9)
    }</g>`,
  );

/**
 * Both ovals begin at y 8, but the dark one ends at 76 and the light one at 68, which leaves a rim
 * of 8 units below.
 */
export const puddle = (colour: string = colours.water): Picture =>
  drawn(
    'puddle',
    260,
    80,
    oval(130, 42, 128, 34, shade(colour)),
    oval(130, 38, 122, 30, colour),
    line('M60 34Q92 20 130 20', 'rgba(255,255,255,.7)', 7),
  );

/**
 * One dark line draws both logs crossed. Only the rising one gets a lighter stroke, so it seems to
 * lie on top.
 */
export const firewood = (): Picture =>
  drawn(
    'logs',
    240,
    70,
    line('M24 50L216 22M24 22L216 50', shade(colours.wood), 26),
    line('M24 48L214 20', colours.wood, 18),
  );

/** Three toes at the end of a leg. */
const toes = (x: number, y: number, degrees: number, colour: string): string =>
  at(x, y, line('M0 0L-7 -9M0 0V-12M0 0L7 -9', colour, 4.5), 1, degrees);

/** A lizard that runs up a wall. */
export const lizard = (colour = '#2fae4e'): Picture =>
  drawn(
    'lizard',
    128,
    128,
    line('M40 46L56 42L60 28M34 50L20 60L22 72M76 72L92 66L96 52M66 82L52 90L54 104', shade(colour), 8),
    toes(60, 28, 8, shade(colour)) + toes(96, 52, 8, shade(colour)),
    toes(22, 72, 190, shade(colour)) + toes(54, 104, 190, shade(colour)),
    line('M72 78Q84 94 86 108T104 118Q116 110 106 102', colour, 9),
    line('M66 72Q80 84 84 98', colour, 17),
    line('M30 34Q38 52 54 62T72 80', colour, 25),
    at(25, 22, oval(0, 0, 15, 20, colour), 1, -20),
    line('M36 46Q44 58 56 66T72 82', tint(colour, 0.45), 9),
    row(4, (i) => circle(40 + i * 10, 52 + i * 9, 3, colours.orange)),
    circle(15, 24, 4, '#1d2b22') + circle(35, 17, 4, '#1d2b22'),
  );

/** The rays of a sun, to be turned behind it. */
export const sunRays = (colour: string = colours.yellow): Picture =>
  drawn(
    'sun-rays',
    360,
    360,
    row(12, (i) => at(180, 180, shape('M-14 -96L0 -172L14 -96Z', colour), 1, i * 30)),
  );
