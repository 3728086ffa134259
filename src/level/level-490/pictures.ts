/*
 * Draws the night camp's backdrop and its loose pictures: the ring, the clouds, the pot and the
 * star. camp paints from back to front, so hills cover the sky, the meadow covers the hills, and
 * the lake lies on the meadow. Clouds come from a function because each needs its own name and
 * colour, while ring, pot and star are made once, when the module loads.
 */
import {
  blend,
  box,
  circle,
  colours,
  darkBackdrop,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const SKY = '#34467c';
const GRASS = '#3f7d6a';

/** A clearing by a lake, under a sky without a single star. */
export function camp() {
  return darkBackdrop(
    'camp',
    box(0, 0, 750, 2000, SKY),
    shape('M0 1060Q120 900 250 1010T520 960T750 1040V1300H0Z', blend(SKY, '#7fa0c8', 0.24)),
    shape('M0 1130Q190 1040 380 1110T750 1090V2000H0Z', blend(GRASS, SKY, 0.55)),
    shape('M0 1200Q230 1140 430 1190T750 1170V2000H0Z', GRASS),
    oval(210, 1560, 300, 92, shade(GRASS)) + oval(210, 1552, 290, 84, '#4f7fb5'),
    row(14, (i) => {
      // Foot of a tuft, from which its three blades fan out. A scattered value of 0.5 for both
      // would give x 370 and y 1345.
      const [x, y] = [Math.round(20 + scattered(i, 4) * 700), Math.round(1250 + scattered(i, 9) * 190)];
      return line(`M${x} ${y}l-8 -15M${x} ${y}v-20M${x} ${y}l8 -15`, shade(GRASS), 5);
    }),
  );
}

/** A ring on the water. */
export const ring = drawn(
  'ring',
  200,
  60,
  `<ellipse cx="100" cy="30" rx="94" ry="25" fill="none" stroke="${tint('#4f7fb5', 0.45)}" stroke-width="6"/>`,
);

/**
 * The dark shapes come first and sit 8 to 12 units lower than the coloured ones, so a shaded
 * underside stays visible; painted last, they would cover the colour.
 */
export const nightCloud = (name: string, colour: string) =>
  drawn(
    name,
    260,
    150,
    circle(64, 96, 44, shade(colour)) +
      circle(196, 98, 42, shade(colour)) +
      box(40, 80, 180, 62, shade(colour), 31),
    circle(64, 86, 44, colour) + circle(126, 62, 56, colour) + circle(192, 86, 44, colour),
    box(36, 72, 188, 58, colour, 29),
    line('M94 38Q112 22 134 24', tint(colour, 0.5), 8),
  );

const STEEL = '#b9c4cf';
/** A saucepan worn as a helmet; its rim sits over the eyes. */
export const pot = drawn(
  'pot',
  280,
  130,
  box(186, 76, 92, 20, '#5a3b2a', 10),
  circle(264, 86, 5, '#8a6a50'),
  shape('M24 104V36Q24 8 54 8H158Q188 8 188 36V104Z', STEEL),
  shape('M158 8Q188 8 188 36V104H160Q170 60 150 8Z', shade(STEEL)),
  box(12, 94, 188, 22, shade(STEEL), 11) + box(12, 92, 188, 16, tint(STEEL, 0.4), 8),
  line('M48 34V74', '#ffffff', 9),
  line('M98 30l10 12l14 -4l-4 14', shade(STEEL), 5),
);

export const star = drawn(
  'round-star',
  90,
  90,
  shape('M45 5L57 32L86 35L64 54L71 83L45 68L19 83L26 54L4 35L33 32Z', colours.yellow),
  shape('M45 16L53 37L45 44Z', '#fff3c4'),
);
