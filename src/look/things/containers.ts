/*
 * Draws things that hold something, as SVG pictures whose parts are stacked from back to front.
 * Where a thing can be shut or open, both states share one picture size, so one can replace the
 * other without moving anything. Most shapes have fixed coordinates; the cage and the plate follow
 * their size arguments, and the glass follows its level. Ground shadows are flattened by `drawn`
 * when they would pass the lower edge.
 */
import type { Picture } from '../../engine';
import { colours, shade, tint } from '../colours';
import { at, box, circle, drawn, line, oval, row, shadow, shape } from '../shapes';

/** A wrapped present. */
export const gift = (colour: string = colours.red, ribbon: string = colours.yellow): Picture =>
  drawn(
    'gift',
    180,
    190,
    shadow(90, 181, 80),
    box(14, 76, 152, 106, shade(colour), 10),
    box(14, 76, 138, 106, colour, 10),
    box(4, 52, 172, 38, tint(colour, 0.12), 10),
    box(4, 80, 172, 10, 'rgba(0,0,0,.1)'),
    box(76, 52, 28, 130, ribbon),
    line('M88 48C30 50 32 4 62 12C80 16 88 34 90 48C92 34 100 16 118 12C148 4 150 50 92 48', ribbon, 13),
    box(76, 40, 28, 18, shade(ribbon), 7),
  );

/** A cardboard box, shut or open. */
export const carton = (open = false, colour = '#d9a765'): Picture =>
  drawn(
    'carton',
    230,
    200,
    shadow(115, 191, 106),
    open ? box(20, 40, 190, 40, shade(shade(colour))) : '',
    open ? shape('M20 56L0 16L52 8L66 56ZM210 56L230 16L178 8L164 56Z', tint(colour, 0.2)) : '',
    box(16, 54, 198, 138, shade(colour), 6),
    box(16, 54, 184, 138, colour, 6),
    open ? '' : box(10, 38, 210, 28, tint(colour, 0.16), 6) + box(92, 38, 46, 62, '#f4dcae'),
    line('M40 168V140M32 150L40 140L48 150M64 168V140M56 150L64 140L72 150', shade(colour), 5),
  );

/** A cage in front of its guest, or with its door open, when that has left. */
export const cage = (width = 240, height = 280, colour: string = colours.warm, isOpen = false): Picture => {
  // The x of upright bar `i`, from 0 to 4 with bar 2 in the middle. At width 240 they stand 52.8
  // apart, from 14.4 to 225.6.
  const bar = (i: number) => width / 2 + (i - 2) * (width * 0.22);
  // The dome's curves turn into upright bars at `top`. The bars end at `bottom`, 12 below the
  // upper edge of the base, which is drawn later and hides their ends.
  const [top, bottom] = [height * 0.42, height - 30];
  /** Its edge comes towards the player. */
  const [hinge, edge] = [bar(3), width - 6];
  // The door hangs on bar 3, at 172.8 for width 240, and swings out to 234. Its free side starts
  // and ends lower than the hinge side, which gives the slant. The outline has no filling, so what
  // is behind it shows.
  const door =
    line(
      `M${hinge} ${top + 16}L${edge} ${top + 34}V${bottom + 14}L${hinge} ${bottom - 10}Z`,
      shade(colour),
      9,
    ) + line(`M${(hinge + edge) / 2} ${top + 26}V${bottom + 2}`, colour, 8);
  // When open, bars 1 to 3 stop at `top`, which leaves the doorway free; the hoop drawn over them
  // covers the cut ends. The door comes last because its free corner hangs in front of the base.
  return drawn(
    'cage',
    width,
    height,
    line(`M${width / 2} 10V30`, shade(colour), 9),
    `<circle cx="${width / 2}" cy="14" r="10" fill="none" stroke="${shade(colour)}" stroke-width="7"/>`,
    row(5, (i) =>
      line(
        `M${width / 2 + (i - 2) * 16} 44Q${bar(i)} 58 ${bar(i)} ${top}V${isOpen && i > 0 && i < 4 ? top : bottom}`,
        colour,
        9,
      ),
    ),
    box(8, top, width - 16, 12, shade(colour), 6),
    box(0, height - 38, width, 34, shade(colour), 12),
    box(0, height - 42, width, 28, colour, 12),
    isOpen ? door : '',
  );
};

/** A safe, shut or open. The keypad has its place on the right of the door. */
export const safe = (open = false, colour = '#6f7f95'): Picture =>
  drawn(
    'safe',
    420,
    400,
    shadow(210, 391, 200),
    row(2, (i) => box(46 + i * 268, 366, 60, 26, colours.steel, 6)),
    box(0, 0, 420, 376, shade(colour), 34),
    box(0, 0, 420, 364, colour, 34),
    box(34, 32, 352, 300, shade(shade(colour)), 20),
    open
      ? box(44, 42, 332, 280, '#2e3442', 16) +
          box(44, 182, 332, 14, shade(colour)) +
          shape('M44 42L-0 60V344L44 322Z', tint(colour, 0.2))
      : box(42, 38, 336, 284, tint(colour, 0.1), 16) +
          circle(110, 180, 50, shade(colour)) +
          circle(110, 176, 50, colours.grey) +
          at(
            110,
            176,
            row(3, (i) => at(0, 0, line('M0 -38V38', colours.white, 11), 1, i * 60)),
          ) +
          circle(110, 176, 16, colours.steel),
  );

/** A treasure chest, shut or open. */
export const chest = (open = false): Picture =>
  drawn(
    'chest',
    260,
    230,
    shadow(130, 221, 120),
    open
      ? shape('M12 96Q6 12 60 10H200Q254 12 248 96Z', shade(shade(colours.wood))) +
          oval(130, 106, 108, 36, colours.yellow) +
          row(6, (i) => circle(50 + i * 32, 92 - (i % 2) * 14, 17, i % 2 ? colours.warm : colours.yellow))
      : shape('M10 112Q6 34 64 32H196Q254 34 250 112Z', colours.wood) +
          row(2, (i) => box(44 + i * 146, 34, 26, 80, colours.warm)),
    box(10, 106, 240, 112, shade(colours.wood), 12),
    box(10, 106, 240, 98, colours.wood, 12),
    row(2, (i) => box(44 + i * 146, 106, 26, 112, colours.warm)),
    box(6, 100, 248, 18, colours.warm, 6),
    box(108, 96, 44, 52, colours.yellow, 10),
    circle(130, 116, 7, colours.ink),
    line('M130 118V130', colours.ink, 6),
  );

/** A drinking glass; `level` from 0 to 1 is how full it is. */
export const glass = (level = 0.6, drink: string = colours.cool): Picture => {
  // The y of the surface: 18 when full, 73.2 at 0.6 and 156 when empty. Nothing clamps `level`, so
  // a caller has to keep it from 0 to 1.
  const top = 156 - level * 138;
  // How far the drink's edge lies from the picture's side at height `y`, since the glass narrows
  // downwards. At y = 73.2 it is about 16, so the surface is about 88 wide, and the oval on it
  // uses the same inset to meet both corners.
  const inset = (y: number) => 10 + (y / 170) * 14;
  return drawn(
    'glass',
    120,
    180,
    shadow(60, 172, 44),
    shape('M4 6H116L98 162Q97 170 88 170H32Q23 170 22 162Z', 'rgba(190,228,242,.55)'),
    level > 0
      ? shape(`M${inset(top)} ${top}H${120 - inset(top)}L92 156Q91 162 84 162H36Q29 162 28 156Z`, drink) +
          oval(60, top, 60 - inset(top), 7, tint(drink, 0.4))
      : '',
    line('M22 24L30 120', 'rgba(255,255,255,.75)', 8),
  );
};

/**
 * All measures are shares of the width. The lower oval ends at 0.2 + 0.16 = 0.36 of it, exactly
 * the picture's height, so these numbers must change together.
 */
export const plate = (width = 200, colour: string = colours.white): Picture =>
  drawn(
    'plate',
    width,
    width * 0.36,
    oval(width / 2, width * 0.2, width / 2, width * 0.16, shade(colour)),
    oval(width / 2, width * 0.165, width / 2, width * 0.155, colour),
    oval(width / 2, width * 0.17, width * 0.33, width * 0.09, tint(shade(colour), 0.55)),
  );

/**
 * The handle comes first so that the rim hides its ends. The weave narrows with the sides: each
 * lower band is 12 shorter, and the uprights stand 32 apart at the top but 26 at the foot.
 */
export const basket = (colour = '#d29a55'): Picture =>
  drawn(
    'basket',
    240,
    190,
    shadow(120, 181, 92),
    line('M40 84C40 -20 200 -20 200 84', shade(colour), 13),
    shape('M14 80H226L200 170Q198 180 188 180H52Q42 180 40 170Z', colour),
    row(3, (i) => line(`M${28 + i * 6} ${108 + i * 24}H${212 - i * 6}`, shade(colour), 7)),
    row(6, (i) => line(`M${40 + i * 32} 88L${54 + i * 26} 174`, shade(colour), 6)),
    box(6, 70, 228, 22, tint(colour, 0.2), 11),
  );

/** A bin with a lid. */
export const bin = (colour: string = colours.fresh): Picture =>
  drawn(
    'bin',
    160,
    210,
    shadow(80, 201, 66),
    shape('M14 52H146L132 192Q131 202 121 202H39Q29 202 28 192Z', shade(colour)),
    shape('M14 52H132L120 192Q118 202 110 202H39Q29 202 28 192Z', colour),
    line('M52 80L58 172M80 80V172M108 80L102 172', shade(colour), 9),
    box(54, 8, 52, 24, shade(colour), 9),
    box(2, 24, 156, 32, tint(colour, 0.2), 14),
  );
