/*
 * Draws furniture as SVG pictures, with parts stacked from back to front. Many pieces take a width
 * or height, and their parts are placed from both edges: `row(2, ...)` makes a pair, with index 0
 * on the left and 1 on the right. Ground shadows lie 9 above the lower edge, and `drawn` flattens
 * them to that room, so both numbers hold at other sizes too. Parts drawn later often hide the
 * ends of earlier ones, so the order of the arguments matters.
 */
import type { Picture } from '../../engine';
import { colours, shade, tint } from '../colours';
import { box, circle, drawn, line, oval, placed, row, shadow, shape } from '../shapes';

// Furniture from the front. What stands on the floor has its soles at the picture's lower edge.

/** A table: things stand on its picture's upper edge. */
export const table = (width = 420, height = 190, colour: string = colours.wood): Picture =>
  drawn(
    'table',
    width,
    height,
    shadow(width / 2, height - 9, width * 0.46),
    row(2, (i) => box(i ? width - 62 : 36, 26, 26, height - 34, shade(colour), 6)),
    box(26, 20, width - 52, 30, shade(colour), 8),
    box(0, 0, width, 32, colour, 14),
    box(14, 6, width - 28, 7, tint(colour, 0.25), 3.5),
  );

/** A round table on one leg, with a cloth if that has a colour. */
export const roundTable = (width = 300, height = 190, cloth?: string): Picture =>
  drawn(
    'round-table',
    width,
    height,
    shadow(width / 2, height - 9, width * 0.34),
    box(width / 2 - 14, 30, 28, height - 48, shade(colours.wood)),
    box(width / 2 - 64, height - 24, 128, 16, shade(colours.wood), 8),
    cloth
      ? shape(
          `M8 24Q${width / 2} 60 ${width - 8} 24L${width - 2} 92${`q${-(width - 4) / 12} 30 ${-(width - 4) / 6} 0`.repeat(6)}Z`,
          shade(cloth),
        )
      : '',
    oval(width / 2, 28, width / 2, 26, cloth ? shade(cloth) : shade(colours.wood)),
    oval(width / 2, 24, width / 2, 24, cloth ?? colours.wood),
  );

/**
 * The long back posts end at y = 230 and the front legs at 238, so the back ones seem farther
 * away. The backrest and the seat are drawn between the two pairs.
 */
export const chair = (colour: string = colours.warm): Picture =>
  drawn(
    'chair',
    150,
    240,
    row(2, (i) => box(18 + i * 98, 10, 16, 220, shade(colours.wood), 7)),
    box(10, 0, 130, 92, colour, 20),
    box(24, 14, 102, 62, tint(colour, 0.22), 14),
    box(4, 128, 142, 30, shade(colour), 12),
    box(4, 122, 142, 26, colour, 12),
    row(2, (i) => box(12 + i * 108, 156, 18, 82, colours.wood, 7)),
  );

/**
 * The cushions share the width between them. At 440 the back ones are 160 wide and start at 54 and
 * 220, with a gap of 6; the seat ones are 166 wide with a gap of 4. The arms come after them and
 * cover their outer ends. At a width of 120 or less the back cushions would have no width left.
 */
export const sofa = (colour: string = colours.mint, width = 440): Picture =>
  drawn(
    'sofa',
    width,
    220,
    shadow(width / 2, 211, width * 0.47),
    row(2, (i) => box(i ? width - 70 : 44, 186, 26, 26, colours.wood, 5)),
    box(36, 0, width - 72, 150, shade(colour), 38),
    row(2, (i) => box(54 + (i * (width - 108)) / 2, 14, (width - 120) / 2, 110, colour, 26)),
    box(30, 112, width - 60, 82, shade(colour), 18),
    row(2, (i) => box(50 + (i * (width - 100)) / 2, 104, (width - 108) / 2, 56, tint(colour, 0.18), 18)),
    row(2, (i) => box(i ? width - 66 : 0, 66, 66, 132, colour, 28)),
    row(2, (i) => box(i ? width - 54 : 12, 74, 42, 14, tint(colour, 0.3), 7)),
  );

/** A bed from its side, the pillow on the left. `asleep` may be put between bed and blanket. */
export const bed = (blanket: string = colours.cool, width = 480): Picture =>
  drawn(
    'bed',
    width,
    230,
    shadow(width / 2, 221, width * 0.48),
    box(0, 0, 30, 222, colours.wood, 12),
    box(width - 28, 70, 28, 152, colours.wood, 12),
    box(14, 140, width - 28, 50, shade(colours.wood), 8),
    box(26, 98, width - 52, 60, colours.white, 18),
    box(38, 62, 128, 56, '#e8eef6', 26),
    box(42, 58, 120, 50, colours.white, 24),
    shape(`M180 84Q${width / 2 + 60} 62 ${width - 28} 88V174H172Q158 130 180 84Z`, blanket),
    shape(
      `M180 84Q${width / 2 + 60} 62 ${width - 28} 88V108Q${width / 2 + 60} 84 174 106Z`,
      tint(blanket, 0.45),
    ),
  );

/**
 * At width 280 the doors run from 14 to 134 and from 146 to 266, which leaves 14 at the sides and
 * 12 between them. Changing one of the constants 16 and 40 alone makes the margins uneven. The
 * body hides the upper 10 of the feet, so 14 show below it.
 */
export const wardrobe = (colour: string = colours.wood, width = 280, height = 440): Picture =>
  drawn(
    'wardrobe',
    width,
    height,
    shadow(width / 2, height - 9, width * 0.52),
    row(2, (i) => box(i ? width - 46 : 20, height - 28, 26, 24, shade(shade(colour)), 4)),
    box(0, 0, width, height - 18, shade(colour), 18),
    row(2, (i) => box(14 + (i * (width - 16)) / 2, 16, (width - 40) / 2, height - 50, colour, 10)),
    row(2, (i) =>
      box(30 + (i * (width - 16)) / 2, 34, (width - 104) / 2, height - 86, tint(colour, 0.14), 10),
    ),
    row(2, (i) => circle(width / 2 - 18 + i * 36, height / 2, 8, colours.yellow)),
  );

/** A shelf with boards at equal distances, each `step` high. */
export const shelf = (width = 320, boards = 3, step = 140, colour: string = colours.wood): Picture => {
  // The 20 extra units make room for the lowest board, which is 18 thick. Three compartments of
  // 140 give 440.
  const height = boards * step + 20;
  // There is one board more than compartments, so both top and bottom are closed. By default the
  // boards' upper edges lie at 0, 140, 280 and 420. Each dark back starts 2 above its board's
  // lower edge, so no gap shows, and a strip 14 high shades it there. The side walls come last and
  // cover the boards' ends. `step` must be more than 18, or the backs have no height.
  return drawn(
    'shelf',
    width,
    height,
    box(0, 0, width, height, shade(colour), 10),
    row(boards, (i) => box(16, 16 + i * step, width - 32, step - 18, shade(shade(colour)), 4)),
    row(boards, (i) => box(16, 16 + i * step, width - 32, 14, 'rgba(0,0,0,.14)')),
    row(boards + 1, (i) => box(0, i * step, width, 18, colour, 6)),
    row(2, (i) => box(i ? width - 16 : 0, 0, 16, height, colour, 6)),
  );
};

/** A board on the wall; things stand on its picture's upper edge. */
export const wallShelf = (width = 300, colour: string = colours.wood): Picture =>
  drawn(
    'wall-shelf',
    width,
    66,
    row(2, (i) => shape(`M${i ? width - 70 : 50} 16h20v44q-20 -12 -20 -44Z`, shade(colour))),
    box(0, 16, width, 8, 'rgba(0,0,0,.12)', 4),
    box(0, 0, width, 20, colour, 8),
  );

/** A television; its screen may show a picture. */
export const tv = (shows?: Picture, screen = '#8fd3ff'): Picture =>
  drawn(
    'tv',
    370,
    330,
    shape('M140 250H230L250 318H120Z', '#2b3140'),
    box(92, 310, 186, 18, colours.steel, 9),
    box(0, 0, 370, 262, colours.steel, 28),
    box(22, 22, 326, 206, screen, 14),
    shows ? placed(shows, 185, 125, 150) : '',
    shape('M46 22H140L60 228H22V80Z', 'rgba(255,255,255,.16)'),
    circle(185, 245, 6, colours.fresh),
  );

/**
 * Only the glow depends on `lit`; the lampshade keeps its colour. The glow is drawn first, behind
 * everything, and its last two hex digits make it see-through. With radius 94 it just fits the
 * width of 190.
 */
export const floorLamp = (colour: string = colours.warm, lit = true): Picture =>
  drawn(
    'floor-lamp',
    190,
    400,
    lit ? circle(95, 94, 94, '#fff1b877') : '',
    shadow(95, 391, 52),
    line('M95 110V384', colours.steel, 9),
    box(56, 376, 78, 14, colours.steel, 7),
    shape('M58 28H132L164 122Q95 140 26 122Z', colour),
    shape('M58 28H84L66 130Q44 128 26 122Z', tint(colour, 0.3)),
  );

/** A door in its frame: shut, or open onto the dark or onto `beyond`. */
export const door = (colour: string = colours.go, open = false, beyond = '#4b3a4d'): Picture =>
  drawn(
    'door',
    230,
    400,
    box(0, 0, 230, 400, colours.white, 14),
    box(0, 0, 230, 400, 'rgba(160,120,60,.25)', 14),
    box(18, 18, 194, 382, open ? beyond : shade(colour), 6),
    open
      ? shape('M18 18L84 44V400H18Z', colour) +
          shape('M30 56L72 70V190L30 186ZM30 220L72 222V356L30 372Z', tint(colour, 0.18)) +
          circle(74, 222, 7, colours.yellow)
      : box(24, 24, 182, 376, colour, 6) +
          row(2, (i) => box(46, 48 + i * 172, 138, 142, tint(colour, 0.16), 10)) +
          circle(186, 214, 12, shade(colours.warm)) +
          circle(186, 211, 11, colours.yellow),
  );

/**
 * The front is 12 narrower than the body, which leaves a dark side on the right. The line at y =
 * 140 parts the two doors, and each has its own handle. The body ends at 412, so only the last 8
 * units of the shadow show.
 */
export const fridge = (colour: string = colours.cool): Picture =>
  drawn(
    'fridge',
    220,
    420,
    shadow(110, 411, 112),
    box(0, 0, 220, 412, shade(colour), 28),
    box(0, 0, 208, 412, colour, 28),
    box(0, 140, 208, 8, shade(colour)),
    line('M26 60V112M26 176V270', colours.white, 12),
    box(60, 22, 120, 14, tint(colour, 0.4), 7),
  );

/** Planks between two posts. */
export const fence = (width = 420, colour = '#f7ead2'): Picture =>
  drawn(
    'fence',
    width,
    130,
    row(2, (i) => box(0, 44 + i * 40, width, 15, shade(colour), 6)),
    row(Math.floor(width / 46), (i) =>
      shape(`M${8 + i * 46} 128V28l15 -22l15 22V128Z`, i % 2 ? colour : tint(colour, 0.5)),
    ),
  );

/**
 * One rung for each full 56 of height: 420 gives 7, the last at y = 362. The lowest rung therefore
 * ends at least 16 above the foot, and below a height of 56 there are none. The rails cover 6 of
 * each rung at both ends.
 */
export const ladder = (height = 420, colour: string = colours.warm): Picture =>
  drawn(
    'ladder',
    110,
    height,
    row(Math.floor(height / 56), (i) => box(12, 26 + i * 56, 86, 14, shade(colour), 5)),
    row(2, (i) => box(i * 92, 0, 18, height, colour, 8)),
  );

/** A block on which a statue or a prize stands. */
export const pedestal = (width = 180, height = 120, colour = '#d9d4cc'): Picture =>
  drawn(
    'pedestal',
    width,
    height,
    shadow(width / 2, height - 9, width * 0.5),
    box(14, 14, width - 28, height - 30, colour),
    box(width - 40, 14, 26, height - 30, shade(colour)),
    box(0, 0, width, 24, tint(colour, 0.35), 7),
    box(0, height - 28, width, 20, shade(colour), 7),
  );
