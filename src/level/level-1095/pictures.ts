/*
 * Draws the snowman before and after his letter, the lady, and the things around them. The figures
 * share a canvas of 320 by 440 with its middle at x 160, and are put together from the same
 * carrot, scarf and hat, which take only a height and perhaps a colour or tilt. Because cold and
 * warm have the same size, one can replace the other without a shift.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  shade,
  shadow,
  shape,
  symmetric,
} from '../../look';

const SNOW = '#ffffff';
/**
 * Lies under SNOW as the shaded rim. In cold the lowest ball has radius 98 and its white one 92,
 * moved 6 left and up: both begin at x 62, and 12 units of shade remain on the right.
 */
const COLD = '#d5e7f5';
const COAL = '#35324a';

/**
 * Mirrors a part about x 160, so one eye drawn at 136 brings its partner at 184.
 */
const both = symmetric(160);
/**
 * Points to the right, from x 152 to a tip at 214, whichever figure wears it. With y at 134 its
 * root reaches from 125 to 145.
 */
const carrot = (y: number): string =>
  shape(`M152 ${y - 9}Q196 ${y - 2} 214 ${y + 6}Q186 ${y + 16} 152 ${y + 11}Z`, '#ff8f3c') +
  line(`M170 ${y - 4}v8M186 ${y}v7`, '#d96f28', 3);
/**
 * The shade is 4 lower and 4 wider than the coloured band, so it shows mostly along the lower
 * edge. One end hangs to y + 74, with three threads of fringe below it.
 */
const scarf = (y: number, colour: string): string =>
  line(`M104 ${y}Q160 ${y + 26} 216 ${y}`, shade(colour), 30) +
  line(`M104 ${y - 4}Q160 ${y + 22} 216 ${y - 4}`, colour, 26) +
  line(`M120 ${y + 12}L112 ${y + 74}`, colour, 26) +
  line(`M100 ${y + 78}l4 10M112 ${y + 80}l2 10M124 ${y + 80}l0 10`, colour, 5);
/**
 * Drawn around an origin in the brim, so the tilt turns the hat where it sits on the head. Without
 * a tilt it stands straight, as in cold; warm leans it by -12.
 */
const topHat = (y: number, tilt = 0): string =>
  at(
    160,
    y,
    box(-66, -12, 132, 18, '#2c2a3f', 9) +
      box(-44, -80, 88, 74, COAL, 8) +
      box(-44, -34, 88, 18, colours.red),
    1,
    tilt,
  );

/** Cold outside, and cold inside. */
export const cold = drawn(
  'cold',
  320,
  440,
  line('M76 226L22 170M36 186L12 190M34 184L36 158', '#8a6244', 11) +
    line('M244 226L300 178M284 192L308 196M286 190L284 162', '#8a6244', 11),
  circle(160, 334, 98, COLD) + circle(154, 328, 92, SNOW),
  circle(160, 222, 74, COLD) + circle(155, 217, 69, SNOW),
  circle(160, 128, 60, COLD) + circle(156, 124, 56, SNOW),
  ...[212, 248, 306, 350].map((y) => circle(160, y, 9, COAL)),
  both(circle(136, 118, 8, COAL)),
  line('M122 98L146 106M198 98L174 106', COAL, 6),
  carrot(134),
  line('M138 164Q160 150 182 164', COAL, 6),
  scarf(178, colours.blue),
  topHat(82),
);

/**
 * Centred on 0, 0, so it has to be moved into place with at. It serves at 1.05 as the eyes of warm
 * and at 0.55 as the lady's buttons; being symmetric, it survives the mirroring.
 */
const HEART = 'M0 14Q-22 -2 -18 -14Q-10 -24 0 -12Q10 -24 18 -14Q22 -2 0 14Z';
/** He isn't what he was. */
export const warm = drawn(
  'warm',
  320,
  440,
  line('M72 290Q40 320 26 356', '#8a6244', 11) + line('M250 290Q284 318 296 356', '#8a6244', 11),
  shape('M20 420Q24 330 90 318H230Q296 330 302 420Q160 448 20 420Z', COLD) +
    shape('M26 412Q32 326 92 314H226Q284 326 292 410Q160 436 26 412Z', SNOW),
  oval(160, 300, 86, 56, COLD) + oval(156, 295, 81, 51, SNOW),
  oval(160, 214, 72, 56, COLD) + oval(156, 210, 68, 52, SNOW),
  ...[320, 366].map((y, i) => circle(156 + i * 8, y, 9, COAL)),
  both(at(134, 202, shape(HEART, '#ef4f6b'), 1.05)),
  both(circle(112, 228, 14, 'rgba(255,120,150,.5)')),
  carrot(220),
  line('M134 240Q160 262 186 240', COAL, 6),
  scarf(264, colours.blue),
  topHat(172, -12),
  row(4, (i) =>
    at(70 + i * 62, 392 + (i % 2) * 14, shape('M0 -14Q9 2 7 9Q0 17 -7 9Q-9 2 0 -14Z', '#7cc9f2')),
  ),
);

/** She has written it herself. */
export const lady = drawn(
  'lady',
  320,
  440,
  shadow(160, 424, 96),
  line('M82 230L40 262', '#8a6244', 11) +
    line('M238 226L286 168M272 186L296 186M272 184L270 160', '#8a6244', 11),
  circle(160, 334, 92, COLD) + circle(155, 328, 87, SNOW),
  circle(160, 226, 68, COLD) + circle(156, 222, 64, SNOW),
  circle(160, 132, 60, COLD) + circle(156, 128, 56, SNOW),
  ...[222, 252, 310].map((y) => at(158, y, shape(HEART, colours.pink), 0.55)),
  both(line('M126 122Q136 110 146 122M124 116L114 108', COAL, 6)),
  both(circle(112, 142, 12, 'rgba(255,120,150,.5)')),
  carrot(138),
  line('M142 158Q160 172 178 158', '#e0527a', 7),
  scarf(182, colours.pink),
  // A bow of ribbon.
  shape('M160 76L108 48V104ZM160 76L212 48V104Z', shade(colours.pink)) +
    shape('M160 76L114 54V98ZM160 76L206 54V98Z', colours.pink) +
    circle(160, 76, 13, shade(colours.pink)),
);

/** What he stands on, before and after. */
export const heap = drawn(
  'heap',
  380,
  110,
  shadow(190, 90, 180),
  shape('M10 84Q60 20 190 22Q320 20 370 84Q190 112 10 84Z', '#eef7fd'),
);
/**
 * Wider than the heap by 80, so the water spreads beyond the place where the snow lay.
 */
export const pool = drawn(
  'pool',
  460,
  130,
  oval(230, 70, 224, 56, '#6fbde8') + oval(230, 64, 220, 52, '#8fd2f5'),
  oval(150, 52, 70, 10, 'rgba(255,255,255,.6)'),
);

/** The cable ends here. */
export const cable = drawn(
  'cable',
  170,
  90,
  line('M8 10Q24 70 70 56T116 50', COAL, 8),
  box(112, 36, 34, 30, COAL, 8) + line('M146 44H162M146 58H162', colours.grey, 6),
);

/**
 * The light strip is 34 of the body's 46 wide, which leaves 12 of shade on the right. The smoke
 * starts at y 46, clear of the wick's tip at 56.
 */
export const candle = drawn(
  'candle',
  130,
  200,
  shadow(65, 186, 54),
  oval(65, 178, 54, 14, '#d99a2b') + oval(65, 173, 54, 14, '#ffc247'),
  box(42, 72, 46, 104, '#f3e3c3', 10) + box(42, 72, 34, 104, '#fff6e4', 10),
  shape('M42 80Q36 110 46 112Q54 106 54 84Z', '#fff6e4'),
  line('M65 72V56', COAL, 6),
  // It has just gone out.
  line('M65 46Q52 34 66 24T64 4', 'rgba(120,120,150,.55)', 8),
);
