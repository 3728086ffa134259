/*
 * Draws the bitter melon before and after its operation, and the four faces it can wear. Both
 * bodies come from one function and share size, outline and stalk, so one can take the place of
 * the other on the same node. The faces are separate pictures, which lets them change and swing
 * while the body stays still.
 */
import bandage from 'noto:adhesive-bandage';
import type { Picture } from '../../engine';
import {
  at,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

const [WIDTH, HEIGHT] = [320, 760];
const INK = '#2c4a24';

const OUTLINE =
  'M160 40C236 46 282 130 294 300C308 520 232 690 160 742C88 690 12 520 26 300C38 130 84 46 160 40Z';

/** Ribs of warts, as a bitter melon has them. */
const warts = (colour: string): string =>
  row(5, (rib) => {
    // Counted from the middle rib: -2 and 2 are the outer ones, 0 runs down the centre at x 160.
    const side = rib - 2;
    // Warts follow each other 44 apart, and odd ribs start 20 lower so that neighbours do not line
    // up. The sine runs from 0 at y 40 to 1 at y 390, which spreads the ribs at the belly and
    // draws them together at the ends: at y 390 the outer ribs lie 124 from the middle, at x 36
    // and 284. The warts get narrower by the same measure.
    return row(15, (i) => {
      const down = 84 + i * 44 + (rib % 2) * 20;
      const bulge = Math.sin(((down - 40) / 700) * Math.PI);
      const size = 9 + scattered(i, rib) * 8;
      return oval(160 + side * 62 * bulge, down, size * (0.6 + 0.4 * bulge), size * 1.35, colour);
    });
  });

/**
 * The extra shapes come last and so lie over skin and warts, as the plaster has to.
 */
const melon = (name: string, colour: string, ...more: string[]): Picture =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    line('M160 46Q158 14 188 8', shade(colours.green), 13),
    inside(
      'bitter-melon',
      shape(OUTLINE, colour),
      shape(OUTLINE, colour) +
        shape('M320 0V760H120C226 700 268 540 254 320C244 160 216 70 160 40Z', shade(colour)) +
        warts(tint(colour, 0.28)),
    ),
    ...more,
  );

/** The patient as it came, and as it leaves: ripe, golden, with a plaster. */
export const bitterMelon = melon('bitter-melon', '#7cb950');
export const sweetMelon = melon('sweet-melon', '#ffb545', placed(bandage, 160, 440, 130, 45));

const face = (name: string, ...shapes: string[]): Picture => drawn(name, 220, 170, ...shapes);
/**
 * Takes the features of one side and repeats them mirrored about x 110, the middle of a face 220
 * wide.
 */
const bothSides = symmetric(110);

/** How it feels: as bitter as it tastes, tickled, relieved, and sweet. */
export const faces = {
  bitter: face(
    'bitter',
    bothSides(line('M42 42L76 60L44 76', INK, 10) + line('M36 26Q56 12 78 30', INK, 8)),
    shape('M96 112H128L126 146Q112 162 98 146Z', '#f2808a'),
    line('M112 122V138', '#d75f70', 5),
    line('M60 114Q72 94 86 112T112 112T138 112T160 106', INK, 11),
  ),
  tickled: face(
    'tickled',
    bothSides(line('M36 66Q56 34 76 66', INK, 10)),
    shape('M62 96Q110 108 158 96Q158 152 110 154Q62 152 62 96Z', INK),
    oval(110, 140, 26, 11, '#f2808a'),
  ),
  relieved: face(
    'relieved',
    bothSides(line('M36 54Q56 76 76 54', INK, 10) + circle(30, 92, 15, 'rgba(255,120,90,.35)')),
    line('M86 112Q110 132 134 112', INK, 10),
  ),
  sweet: face(
    'sweet',
    bothSides(
      at(56, 54, shape('M0 26C-40 -2 -22 -30 0 -12C22 -30 40 -2 0 26Z', '#ef4b5f')) +
        circle(24, 96, 16, 'rgba(255,90,70,.35)'),
    ),
    shape('M62 98Q110 110 158 98Q158 154 110 156Q62 154 62 98Z', '#5a2a1c'),
    shape('M68 101Q110 112 152 101L150 114Q110 124 70 114Z', '#ffffff'),
    oval(110, 142, 26, 11, '#f2808a'),
  ),
};
