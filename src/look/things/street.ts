/*
 * Draws vehicles, road furniture and small animal houses as Pictures, in units that start at the
 * top left with y running down. Pieces are painted in the order they are listed, so later ones
 * cover earlier ones. Car and bus share one wheel helper, and row repeats windows, bars and planks
 * by index. SIGN_FACE depends on the numbers in sign and must change with them: the picture's
 * middle at 115 less the board's middle at 57 gives 58, counted upwards.
 */
import type { Picture } from '../../engine';
import { colours, shade, tint } from '../colours';
import { at, box, circle, drawn, line, row, shadow, shape } from '../shapes';

/**
 * Four discs on one middle, largest first, since each covers part of the one before. It returns
 * bare SVG for use inside drawn, not a Picture. Whoever calls it must leave room for y plus
 * radius: the car's wheels reach 206 + 46 = 252 of 260, the bus's 276 + 42 = 318 of 330.
 */
const wheel = (x: number, y: number, radius = 46): string =>
  circle(x, y, radius, '#2f3440') +
  circle(x, y, radius * 0.58, colours.grey) +
  circle(x, y, radius * 0.42, '#e4e8ec') +
  circle(x, y, radius * 0.14, colours.steel);

/** A car from its side, driving to the right. */
export const car = (colour: string = colours.red, castsShadow = true): Picture =>
  drawn(
    'car',
    520,
    260,
    castsShadow ? shadow(260, 248, 240) : '',
    shape('M120 118C140 40 160 16 210 14H310C352 14 374 56 400 112Z', shade(colour)),
    shape('M146 112C160 56 172 36 210 36H244V112ZM262 36H306C334 36 350 70 368 112H262Z', '#bfe8fb'),
    shape('M176 108L204 40H224L196 108ZM288 108L310 40H320L300 108Z', 'rgba(255,255,255,.5)'),
    shape('M16 140Q18 112 56 108H400C470 112 506 128 508 168V196Q506 212 490 212H34Q14 212 14 192Z', colour),
    shape('M14 180H508V196Q506 212 490 212H34Q14 212 14 192Z', shade(colour)),
    shape('M40 120H396Q430 122 452 130H30Q32 122 40 120Z', tint(colour, 0.3)),
    line('M254 116V206', shade(colour), 5),
    box(272, 136, 34, 10, shade(colour), 5),
    shape('M468 138Q500 146 504 166H474Q462 160 468 138Z', '#fff1b8'),
    box(10, 138, 20, 30, '#ff8f7a', 8),
    wheel(126, 206),
    wheel(400, 206),
  );

/** A bus from its side, driving to the right. */
export const bus = (colour: string = colours.warm): Picture =>
  drawn(
    'bus',
    640,
    330,
    shadow(320, 318, 300),
    box(10, 10, 620, 272, shade(colour), 40),
    box(10, 10, 620, 256, colour, 40),
    row(4, (i) => box(40 + i * 112, 46, 96, 96, '#bfe8fb', 14)),
    row(4, (i) => shape(`M${52 + i * 112} 142l34 -96h18l-34 96Z`, 'rgba(255,255,255,.5)')),
    box(496, 46, 108, 180, '#bfe8fb', 14),
    line('M550 46V226', colour, 10),
    box(10, 176, 476, 16, colours.white),
    wheel(150, 276, 42),
    wheel(440, 276, 42),
  );

/** White bars across a road, as a piece of its own. */
export const zebraCrossing = (width = 300, height = 420): Picture =>
  drawn(
    'zebra-crossing',
    width,
    height,
    row(Math.floor(height / 60), (i) => box(0, i * 60 + 12, width, 34, '#fbf7ec', 5)),
  );

/** The lamp that is lit: 'red', 'yellow', 'green' or none. */
export const trafficLight = (lit: 'red' | 'yellow' | 'green' | 'none' = 'red'): Picture => {
  // The order of the keys is the order of the lamps from top to bottom, and the names must match
  // those that lit can take. The value 'none' has no key here, so it matches no lamp and all three
  // stay grey.
  const lamps = { red: '#ff5a4f', yellow: '#ffd25e', green: '#5fdc6c' };
  // The post starts at y 200, behind the casing that ends at 236, so no gap shows between them.
  // Lamps sit 72 apart, with their middles at 46, 118 and 190. The lit one also gets a small
  // gleam, 9 units up and to the left of its middle.
  return drawn(
    'traffic-light',
    110,
    380,
    box(47, 200, 16, 176, colours.steel, 4),
    box(26, 364, 58, 14, colours.steel, 7),
    box(8, 0, 94, 236, colours.steel, 26),
    Object.entries(lamps)
      .map(
        ([name, colour], i) =>
          circle(55, 46 + i * 72, 28, name === lit ? colour : '#596273') +
          (name === lit ? circle(46, 37 + i * 72, 8, 'rgba(255,255,255,.7)') : ''),
      )
      .join(''),
  );
};

/** A board on a post. Its text is a label at `SIGN_FACE`. */
export const sign = (width = 220, colour: string = colours.wood): Picture =>
  drawn(
    'sign',
    width,
    230,
    shadow(width / 2, 222, 36),
    box(width / 2 - 10, 60, 20, 162, shade(colour), 5),
    box(0, 8, width, 116, shade(colour), 16),
    box(0, 0, width, 114, colour, 16),
    box(14, 12, width - 28, 90, colours.paper, 10),
  );

/** The middle of a sign's board above the middle of its picture. */
export const SIGN_FACE = { y: 58 };

/** A small house: for a dog, a cat or a bird. The round door is dark. */
export const kennel = (colour: string = colours.red, wall = '#e8b878'): Picture =>
  drawn(
    'kennel',
    240,
    240,
    shadow(120, 231, 112),
    shape('M26 104L120 24L214 104V230H26Z', wall),
    row(3, (i) => line(`M30 ${132 + i * 32}H210`, shade(wall), 4)),
    shape('M70 230V160Q70 112 120 112T170 160V230Z', '#54392b'),
    line('M16 106L120 20L224 106', shade(colour), 26),
    line('M16 100L120 14L224 100', colour, 24),
  );

/**
 * The post comes first because its top 20 units hide behind the wall, which ends at y 200. The
 * roof line follows the wall and covers its slanted edges, and the floor board comes last, over
 * the seam between wall and post.
 */
export const birdhouse = (colour: string = colours.cool): Picture =>
  drawn(
    'birdhouse',
    190,
    330,
    box(86, 180, 18, 148, colours.wood, 4),
    shape('M30 90L95 30L160 90V200H30Z', tint(colour, 0.45)),
    circle(95, 116, 30, '#54392b'),
    line('M95 164V178', colours.wood, 10),
    line('M20 92L95 22L170 92', colour, 22),
    at(0, 0, box(30, 190, 130, 14, shade(colour), 5)),
  );
