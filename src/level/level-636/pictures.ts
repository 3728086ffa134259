import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  line,
  mirrored,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/** All that belongs to the flask is drawn on a sheet of this size. */
export const SHEET = [320, 420] as const;
const MIDDLE = 160;

const OUTLINE = 'M122 34V150L24 352Q14 392 52 396H268Q306 392 296 352L198 150V34Z';

/** The left wall inside the flask, at a height of the sheet. */
const wall = (y: number) => 134 - ((y - 150) / 202) * 98;
const layer = (top: number, bottom: number, colour: string) =>
  shape(`M${wall(top)} ${top}H${320 - wall(top)}L${320 - wall(bottom)} ${bottom}H${wall(bottom)}Z`, colour) +
  oval(MIDDLE, top, MIDDLE - wall(top), 8, tint(colour, 0.35));
const ground = (colour: string) => shape('M38 346H282Q292 382 262 384H58Q28 382 38 346Z', colour);

const bubbles = row(7, (i) =>
  circle(80 + ((i * 53) % 170), 262 + ((i * 37) % 96), 6 + (i % 3) * 4, 'rgba(255,255,255,.5)'),
);

/** Two that keep apart. */
export const apart: Picture = drawn(
  'apart',
  ...SHEET,
  ground(colours.blue),
  layer(292, 348, colours.blue),
  layer(226, 292, colours.yellow),
);
export const mixed: Picture = drawn(
  'mixed',
  ...SHEET,
  ground(colours.fresh),
  layer(226, 348, colours.fresh),
  bubbles,
);

const FOUL = '#a070c4';
const froth = ['#d5b6ea', '#ecdcf7'];
/** It comes out at the top, and it is nothing that one would drink. */
export const boiledOver: Picture = drawn(
  'boiled-over',
  ...SHEET,
  ground(FOUL),
  layer(176, 348, FOUL),
  bubbles,
  line('M108 56Q92 96 100 150T66 232M212 56Q232 100 222 140T244 196', froth[0], 34),
  line('M106 50Q94 96 96 146M214 50Q226 96 222 130', froth[1], 18),
  row(6, (i) => circle(84 + i * 30, 66 + (i % 2) * 8, 28 + (i % 3) * 4, froth[0])),
  row(5, (i) => circle(96 + i * 32, 48 - (i % 2) * 10, 24 + ((i + 1) % 3) * 5, froth[1])),
  row(4, (i) => circle(100 + i * 38, 40 + (i % 2) * 18, 7, colours.white)),
);

/** The glass, with a soft grip round its neck and a warning on its belly. */
export const glass = (warning: Picture): Picture =>
  drawn(
    'flask',
    ...SHEET,
    shadow(MIDDLE, 402, 140),
    shape(OUTLINE, 'rgba(214,240,250,.22)'),
    line(OUTLINE, 'rgba(105,145,178,.6)', 7),
    line('M142 160L60 334', 'rgba(255,255,255,.8)', 11),
    box(104, 18, 112, 22, '#b9dcea', 11),
    box(112, 52, 96, 84, shade(colours.cool), 16) + box(112, 50, 88, 82, colours.cool, 16),
    row(4, (i) => line(`M124 ${64 + i * 18}H188`, tint(colours.cool, 0.45), 6)),
    circle(MIDDLE, 300, 44, colours.white),
    at(MIDDLE - 30, 268, `<g transform="scale(.47)">${warning.svg}</g>`),
  );

/** A bench on which there is room behind and in front of a flask. */
export const bench = (colour: string): Picture =>
  drawn(
    'bench',
    750,
    420,
    box(40, 230, 670, 190, shade(shade(colour))),
    row(
      3,
      (i) => box(64 + i * 214, 262, 194, 130, shade(colour), 10) + box(134 + i * 214, 284, 54, 12, colour, 6),
    ),
    shape('M30 0H720L750 214H0Z', colour),
    shape('M40 10H710L712 22H38Z', tint(colour, 0.25)),
    box(0, 212, 750, 30, shade(colour), 8),
  );

/** On the board: how it is done. */
export const chalk: Picture = drawn(
  'chalk',
  240,
  210,
  faded(
    0.85,
    line(
      'M100 40V90L56 176Q52 192 68 194H172Q188 192 184 176L140 90V40M90 38H150M74 142H166',
      colours.white,
      7,
    ) +
      line('M40 48Q20 66 40 84M40 84L22 82M40 84L42 66', colours.white, 7) +
      mirrored(120, line('M40 48Q20 66 40 84M40 84L22 82M40 84L42 66', colours.white, 7)),
  ),
);
