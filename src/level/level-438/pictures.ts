/*
 * Draws a flamingo without a head and two heads for her, one suffering in the heat and one at
 * ease. Both heads come from one function with the same size and beak, so one can take the other's
 * place without a jump.
 */
import { circle, colours, drawn, line, oval, shade, shape, tint } from '../../look';

const PINK = '#f58fb0';
/** A flamingo, without her head. Her legs are at x 150 and 206. */
export const flamingo = drawn(
  'flamingo',
  420,
  620,
  oval(180, 606, 110, 12, 'rgba(0,0,0,.14)'),
  line('M150 350V596H110M206 350V596H166', shade(PINK), 15),
  shape('M40 300C30 210 120 170 210 186C300 200 316 290 270 340C220 392 80 390 40 300Z', PINK),
  shape('M50 290C20 270 0 290 2 320C30 340 70 340 100 320Z', shade(PINK)),
  shape('M90 262C140 216 230 226 244 272C220 322 130 326 90 262Z', tint(PINK, 0.3)),
  line('M262 250C360 210 330 130 268 116', PINK, 44),
);
/**
 * The face shapes come last and so lie over head and beak. The beak points to the left.
 */
const head = (name: string, ...face: string[]) =>
  drawn(
    name,
    220,
    170,
    circle(126, 74, 62, PINK),
    shape('M74 76Q20 70 10 122Q14 140 30 132Q44 116 80 112Z', '#fff0e0'),
    shape('M10 122Q14 140 30 132Q36 124 42 118L16 104Z', colours.steel),
    ...face,
  );
/**
 * Slanted brows and two blue drops make her look hot.
 */
export const hot = head(
  'hot',
  line('M92 54L118 66M160 58L136 68', colours.steel, 8),
  shape('M176 20Q194 48 184 58Q172 64 164 54Q162 42 176 20Z', '#4fb9ef'),
  shape('M60 8Q74 30 66 38Q56 44 50 34Q48 26 60 8Z', '#4fb9ef'),
);
/**
 * Arched, closed eyes and faint red cheeks, for the moment when the wool is gone.
 */
export const cool = head(
  'cool',
  line('M88 68Q102 48 116 68M136 68Q150 48 164 68', colours.steel, 8),
  circle(86, 90, 11, 'rgba(255,80,90,.35)') + circle(166, 90, 11, 'rgba(255,80,90,.35)'),
);
