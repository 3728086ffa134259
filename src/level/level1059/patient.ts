import bandage from 'noto:adhesive-bandage';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  mirrored,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const [WIDTH, HEIGHT] = [320, 760];
const INK = '#2c4a24';

const OUTLINE =
  'M160 40C236 46 282 130 294 300C308 520 232 690 160 742C88 690 12 520 26 300C38 130 84 46 160 40Z';

/** Ribs of warts, as a bitter melon has them. */
const warts = (colour: string): string =>
  row(5, (rib) => {
    const side = rib - 2;
    return row(15, (i) => {
      const down = 84 + i * 44 + (rib % 2) * 20;
      const bulge = Math.sin(((down - 40) / 700) * Math.PI);
      const size = 9 + scattered(i, rib) * 8;
      return oval(160 + side * 62 * bulge, down, size * (0.6 + 0.4 * bulge), size * 1.35, colour);
    });
  });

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
const bothSides = (left: string): string => left + mirrored(110, left);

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

/** The cut, all open: nobody knew that a melon has a zip. */
export const OPENING = { width: 210, height: 320 };
const lens = (inset: number, colour: string): string => {
  const { width, height } = OPENING;
  const side = width / 2 - inset;
  const [middle, top, bottom] = [width / 2, inset * 1.2, height - inset * 1.2];
  return shape(
    `M${middle} ${top}C${middle + side * 1.3} ${height * 0.3} ${middle + side * 1.3} ${height * 0.7} ${middle} ${bottom}` +
      `C${middle - side * 1.3} ${height * 0.7} ${middle - side * 1.3} ${height * 0.3} ${middle} ${top}Z`,
    colour,
  );
};
const teeth = (inset: number): string =>
  lens(inset, 'none').replace(
    'fill="none"',
    'fill="none" stroke="#f2c14e" stroke-width="13" stroke-dasharray="9 8"',
  );
export const opening = drawn(
  'opening',
  OPENING.width,
  OPENING.height,
  lens(0, '#3f7a4a'),
  teeth(9),
  lens(15, '#fff0c9'),
  lens(25, '#f6b8a4'),
);

/** The same, closed. */
export const seam = drawn(
  'seam',
  30,
  OPENING.height,
  box(3, 0, 24, OPENING.height, '#3f7a4a', 10),
  row(19, (i) => box(7, 4 + i * 16.6, 16, 9, '#f2c14e', 3)),
);

/** The zip's own handle. */
export const zipHandle = drawn(
  'zip-handle',
  100,
  130,
  shape('M30 6H70Q80 30 66 52H34Q20 30 30 6Z', '#d99a2b'),
  shape('M34 4H66Q74 26 62 44H38Q26 26 34 4Z', '#f2c14e'),
  `<rect x="34" y="44" width="32" height="76" rx="14" fill="#ffd977" stroke="#d99a2b" stroke-width="8"/>`,
  circle(50, 102, 8, '#d99a2b'),
);

/** Where the cut begins. */
export const startMark = drawn(
  'start',
  100,
  130,
  circle(50, 65, 22, '#ffffff'),
  circle(50, 65, 14, colours.go),
);

/** Dashes and arrows that run down the guide line; they repeat every 110 units. */
const LONG = 480;
export const dashes = drawn(
  'dashes',
  20,
  LONG,
  row(9, (i) => line(`M10 ${i * 55 + 8}v26`, '#ffffff', 9)),
);
export const arrows = drawn(
  'arrows',
  60,
  LONG,
  row(5, (i) => line(`M14 ${i * 110 + 40}L30 ${i * 110 + 56}L46 ${i * 110 + 40}`, colours.go, 10)),
);

const arm =
  shape('M52 250Q6 170 22 84Q28 46 44 22L58 30Q44 66 44 100Q44 170 68 240Z', '#9fb1bb') +
  shape('M52 246Q12 168 26 84Q31 48 44 24L50 28Q38 62 38 98Q38 170 62 240Z', '#dfe9ee') +
  line('M44 24L54 12', '#f0605a', 16);
/** They point upwards. */
export const tongs = drawn(
  'tongs',
  130,
  270,
  arm + mirrored(65, arm),
  circle(65, 246, 20, '#7f99a5') + circle(65, 242, 20, '#bccdd6'),
);
