/*
 * Draws the dragon in two moods, the marshmallow, and the sword bare and loaded. Each pair is
 * built from one common base on one canvas size, so the level can exchange the pictures in place
 * without a jump.
 */
import { box, circle, colours, drawn, line, oval, shade, shape } from '../../look';

/**
 * Used for both dragons; the coordinates below are fixed numbers, so changing the size here does
 * not scale the drawing.
 */
const [WIDTH, HEIGHT] = [420, 440];
const SKIN = '#63b98c';
const DARK = shade(SKIN);
/**
 * Paints from back to front: shadow, tail, wing, body, head, and the given face last, so that eyes
 * and mouth lie over the head. The hungry one has its pupils 8 left of the eye centres, 174
 * against 182, and so looks towards the girl. The fed one has a piece in its mouth in the same
 * brown as the toasted sweet.
 */
const dragon = (name: string, ...face: string[]) =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    oval(230, 424, 170, 16, 'rgba(0,0,0,.14)'),
    shape('M330 300C420 330 424 410 350 414C380 380 340 350 300 356Z', DARK),
    shape('M250 210C290 90 380 60 414 84C380 120 404 150 370 176C390 210 350 236 300 250Z', colours.plum),
    oval(240, 320, 118, 106, SKIN),
    oval(226, 336, 78, 80, '#e6efb8'),
    line('M168 306H284M162 340H288M172 374H280', '#c9d68f', 7),
    oval(160, 410, 50, 22, DARK) + oval(300, 410, 50, 22, DARK),
    shape('M170 60L150 6L206 44ZM266 48L304 0L304 66Z', '#f5e3b5'),
    shape(
      'M92 150C90 70 160 34 226 36C300 38 336 92 326 150C318 214 260 236 196 232C130 230 94 210 92 150Z',
      SKIN,
    ),
    oval(120, 166, 74, 50, '#7fcfa3'),
    circle(92, 146, 8, DARK) + circle(132, 142, 8, DARK),
    ...face,
  );
export const hungryDragon = dragon(
  'hungry-dragon',
  circle(182, 96, 24, '#fff') +
    circle(250, 96, 24, '#fff') +
    circle(174, 100, 11, colours.steel) +
    circle(242, 100, 11, colours.steel),
  line('M154 62L204 80M280 62L232 80', DARK, 13),
  shape('M60 178Q120 204 186 178Q180 214 120 214Q70 214 60 178Z', '#7a2f3a'),
  shape('M82 184L92 202L104 188ZM134 190L146 204L158 186Z', '#fff'),
);
export const fedDragon = dragon(
  'fed-dragon',
  line('M162 98Q182 74 202 98M230 98Q250 74 270 98', colours.steel, 10),
  oval(202, 140, 22, 12, 'rgba(255,110,110,.4)') + oval(288, 140, 22, 12, 'rgba(255,110,110,.4)'),
  line('M62 176Q120 214 184 172', '#7a2f3a', 9),
  box(84, 176, 46, 34, '#e2a765', 10),
);
/** A marshmallow. */
export const marshmallow = drawn(
  'marshmallow',
  120,
  100,
  box(8, 14, 104, 80, '#e9d3cf', 26),
  box(8, 6, 104, 78, '#fff6f2', 26),
  line('M30 26H66', '#fff', 9),
);
/**
 * Centred on x 40 of an 80 wide canvas, with the tip at y 14, the guard at 194 and the handle down
 * to 232.
 */
const blade =
  line('M40 190L40 50', '#dfe6ee', 26) +
  shape('M27 52L40 14L53 52Z', '#dfe6ee') +
  line('M40 180V50', '#b9c4d0', 4) +
  line('M12 194H68', colours.yellow, 14) +
  line('M40 200V232', colours.brown, 16);
export const sword = drawn('sword', 80, 244, blade);
/** Toasted: the dragon's fire has been at it. */
const sweet =
  box(4, 56, 72, 54, '#a5652f', 18) +
  box(4, 50, 72, 54, '#e2a765', 18) +
  oval(28, 66, 16, 8, '#bf7d40') +
  oval(54, 86, 14, 9, '#bf7d40') +
  line('M24 44q-8 -10 0 -20t0 -20M56 44q-8 -10 0 -20t0 -20', 'rgba(255,255,255,.75)', 5);
/**
 * The sweet comes after the blade and hides it from y 50 to 110, while the tip still sticks out
 * above. Sharing the sword's 80 by 244 keeps the handle in her hand when the two are exchanged.
 */
export const skewer = drawn('skewer', 80, 244, blade, sweet);
