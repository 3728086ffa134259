/*
 * Draws what makes the false wolf, a pot with the look of a head and the grass in front of it, and
 * the hood for the girl. Shapes are painted in order, so details such as the eyes come after the
 * body they lie on. Each picture has one base colour, from which shade and tint make most of its
 * darker and lighter parts.
 */
import { at, box, circle, colours, drawn, line, oval, row, scattered, shade, shape, tint } from '../../look';

/**
 * The ears, the brows, the rim and the gleam are shades and tints of this, so they follow when it
 * changes.
 */
const IRON = '#3a3550';

/**
 * An old pot, upside down. Its handles could be ears, its rivets eyes, and its broken rim teeth:
 * in the dark, behind grass, one wouldn't ask.
 */
export const pot = drawn(
  'pot',
  260,
  230,
  shape('M40 96L28 8Q30 2 38 8L100 56Z', shade(IRON)) +
    shape('M220 96L232 8Q230 2 222 8L160 56Z', shade(IRON)),
  shape('M48 78L42 30L78 58Z', '#5b4a6b') + shape('M212 78L218 30L182 58Z', '#5b4a6b'),
  shape('M26 176Q22 40 130 36Q238 40 234 176Z', IRON),
  line('M56 100Q70 64 104 54', tint(IRON, 0.28), 9),
  box(14, 168, 232, 22, tint(IRON, 0.14), 9),
  row(8, (i) => shape(`M${22 + i * 27} 186h27l-13.5 ${i % 2 ? 24 : 34}Z`, '#d9d4e6')),
  ...[84, 176].map(
    (x) =>
      circle(x, 112, 28, 'rgba(255,214,90,.22)') +
      circle(x, 114, 18, '#ffd25e') +
      circle(x, 116, 6, '#2b2038'),
  ),
  shape('M54 84L112 110L108 96L60 76Z', shade(IRON)) + shape('M206 84L148 110L152 96L200 76Z', shade(IRON)),
  oval(130, 150, 19, 12, '#1d1829') + oval(124, 146, 6, 3, '#6c6386'),
);

const GRASS = '#5d9a4d';

/** Grass as high as a wolf. */
export const grass = drawn(
  'grass',
  400,
  270,
  oval(200, 254, 184, 15, 'rgba(30,40,20,.18)'),
  row(27, (i) => {
    // Steps of 73, wrapped at 350, spread the blades without a visible order: 26, 99, 172, 245,
    // 318, then 41. As 73 and 350 share no factor, none of the 27 blades gets the place of
    // another.
    const x = 26 + ((i * 73) % 350);
    // For a share between 0 and 1 this gives 130 to 240. From the foot at 256 the tallest tip then
    // reaches 16, just inside the canvas.
    const tall = 130 + scattered(i) * 110;
    // The first part bends a blade up to 40 to either side by chance. The second fans the tuft
    // outwards from its middle at 200: a blade at x = 300 leans 12 further right, one at 100 as
    // much to the left.
    const lean = (scattered(i, 3) - 0.5) * 80 + (x - 200) * 0.12;
    const colour = [shade(GRASS), GRASS, tint(GRASS, 0.18)][i % 3];
    // Two curves rise from a foot 34 wide and meet in a point, moved sideways by lean.
    return shape(
      `M${x - 17} 256Q${x - 8} ${256 - tall * 0.6} ${x + lean} ${256 - tall}Q${x + 14} ${256 - tall * 0.5} ${x + 17} 256Z`,
      colour,
    );
  }),
);

/**
 * The prefab gives the girl's cape the same value as a literal, so both have to change together
 * for hood and cape to match.
 */
const RED = '#d8433f';

/** A red hood round a face: its middle is the face's. */
export const hood = drawn(
  'hood',
  210,
  240,
  `<path fill-rule="evenodd" d="M105 6C122 6 132 18 140 30C178 44 198 84 194 126C192 170 170 200 105 204C40 200 18 170 16 126C12 84 32 44 70 30C78 18 88 6 105 6ZM105 64C70 64 46 90 46 124C46 158 70 182 105 182C140 182 164 158 164 124C164 90 140 64 105 64Z" fill="${RED}"/>`,
  `<path d="M105 64C70 64 46 90 46 124C46 158 70 182 105 182C140 182 164 158 164 124C164 90 140 64 105 64Z" fill="none" stroke="${shade(RED)}" stroke-width="9"/>`,
  line('M44 74Q58 50 84 42', tint(RED, 0.4), 8),
  at(
    105,
    200,
    shape('M0 0L-30 -12Q-36 8 -28 22ZM0 0L30 -12Q36 8 28 22Z', colours.white) + circle(0, 2, 9, '#e8e2f0'),
  ),
);
