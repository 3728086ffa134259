/*
 * Draws the birds of the level and the feathers of the tail as vector pictures. Each bird has one
 * function for its body, and the variants differ just in the pieces handed in, such as eyes and
 * beak. Those pieces are finished strings of shapes, already mirrored where they come in pairs. A
 * feather carries the picture it is given inside its golden ring, or an ordinary eye when it gets
 * none.
 */
import type { Picture } from '../../engine';
import {
  at,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

/**
 * Shared by the crests, eyes and brows of both birds.
 */
const INK = '#2b2740';
/**
 * Bodies are laid down twice: first in the shaded colour, then a little smaller in the plain one.
 * What still shows of the first is the darker rim, so both have to change together.
 */
const BLUE = '#2f7fd0';
const GREEN = '#3fae7a';
const BROWN = '#b98a6a';

/** A feather of the tail, standing on its quill. Some have more to show than an eye. */
export const feather = (face?: Picture): Picture =>
  drawn(
    'feather',
    120,
    350,
    line('M60 345V110', '#d8c46a', 7),
    shape('M60 330Q34 240 14 130Q0 20 60 6Q120 20 106 130Q86 240 60 330Z', shade(GREEN)),
    shape('M60 316Q38 236 20 128Q8 26 60 12Q112 26 100 128Q82 236 60 316Z', GREEN),
    row(6, (i) =>
      line(
        `M60 ${166 + i * 24}L${28 + i * 4} ${140 + i * 24}M60 ${166 + i * 24}L${92 - i * 4} ${140 + i * 24}`,
        tint(GREEN, 0.22),
        4,
      ),
    ),
    line('M60 310V130', '#d8c46a', 5),
    circle(60, 66, 43, '#e9c94f') + circle(60, 66, 37, '#2aa7a8'),
    face ? placed(face, 60, 66, 76) : circle(60, 70, 25, '#2d4fa3') + circle(52, 62, 8, '#8fd0ff'),
  );

/**
 * 120 is the middle of the birds' 240 wide pictures. A piece is written for the left side, and its
 * twin comes from mirroring: an eye at x = 100 gets its partner at x = 140. A bird with another
 * width would need another axis.
 */
const both = symmetric(120);

/** He does what he can. */
const peacock = (name: string, eyes: string): Picture =>
  drawn(
    name,
    240,
    330,
    shadow(120, 318, 82),
    both(line('M96 270V306M96 306L76 314M96 306L98 316M96 306L114 312', '#c98b3c', 9)),
    shape('M120 92Q168 100 186 190Q198 284 120 288Q42 284 54 190Q72 100 120 92Z', shade(BLUE)),
    shape('M120 92Q164 100 181 188Q190 276 120 280Q50 276 59 188Q76 100 120 92Z', BLUE),
    both(shape('M64 176Q40 220 62 262Q88 240 84 196Z', shade(GREEN))),
    row(5, (i) => line(`M${96 + (i % 2) * 26} ${186 + i * 16}q11 12 22 0`, tint(BLUE, 0.35), 5)),
    // The crest.
    row(
      3,
      (i) =>
        line(`M120 34L${98 + i * 22} ${6 + Math.abs(i - 1) * 5}`, INK, 4) +
        circle(98 + i * 22, 8 + Math.abs(i - 1) * 5, 8, '#3bc2b2'),
    ),
    circle(120, 80, 49, shade(BLUE)) + circle(120, 77, 48, BLUE),
    both(oval(100, 72, 19, 20, '#ffffff')),
    eyes,
    shape('M104 92Q120 82 136 92Q130 116 120 118Q110 116 104 92Z', '#f2a43a') +
      line('M106 98Q120 106 134 98', '#c9781d', 4),
  );

/**
 * Both have the same size and body, so a clip can swap the nervous one for the proud one without a
 * jump; only the eyes change.
 */
export const peacocks = {
  nervous: peacock(
    'nervous',
    both(circle(104, 76, 9, INK) + circle(101, 72, 3, '#ffffff') + line('M84 46L104 40', INK, 5)),
  ),
  proud: peacock('proud', both(line('M88 76Q100 60 112 76', INK, 6))),
};

/** She has seen many tails. */
const peahen = (name: string, eyes: string, beak: string, more = ''): Picture =>
  drawn(
    name,
    240,
    300,
    shadow(120, 288, 84),
    both(line('M98 250V280M98 280L80 288M98 280L114 287', '#c98b3c', 9)),
    shape('M190 190Q232 196 236 236Q204 248 170 236Z', shade(BROWN)),
    shape('M120 96Q182 106 194 188Q198 264 120 268Q42 264 46 188Q58 106 120 96Z', shade(BROWN)),
    shape('M120 96Q178 106 189 186Q192 256 120 260Q48 256 51 186Q62 106 120 96Z', BROWN),
    shape('M120 120Q152 132 156 188Q150 246 120 248Q90 246 84 188Q88 132 120 120Z', '#f4e3c8'),
    both(shape('M60 160Q36 206 60 246Q86 226 80 180Z', shade(BROWN))),
    row(
      3,
      (i) =>
        line(`M120 32L${102 + i * 18} ${8 + Math.abs(i - 1) * 4}`, INK, 4) +
        circle(102 + i * 18, 9 + Math.abs(i - 1) * 4, 6, colours.pink),
    ),
    circle(120, 78, 50, shade(BROWN)) + circle(120, 75, 49, BROWN),
    both(oval(99, 72, 20, 20, '#ffffff')),
    eyes,
    both(circle(82, 98, 10, 'rgba(240,110,130,.45)')),
    beak,
    more,
  );

/**
 * Already mirrored, so the bored face adds them outside its own call of `both`; inside it they
 * would be drawn twice.
 */
const lashes = both(line('M80 64L68 58M82 56L73 47', INK, 4));
/**
 * Lies across the middle line and is drawn whole, without mirroring.
 */
const shutBeak =
  shape('M106 94Q120 86 134 94Q130 112 120 114Q110 112 106 94Z', '#f2a43a') +
  line('M108 101H132', '#c9781d', 4);

/**
 * Here, too, the size stays the same for a swap of frames. The laughing one has an open beak with
 * a tongue, and brings tears as the last argument, which are drawn last and so lie over the
 * cheeks.
 */
export const peahens = {
  bored: peahen(
    'bored',
    both(
      circle(104, 78, 9, INK) +
        shape('M78 72Q78 50 99 50Q120 50 120 72Z', shade(BROWN)) +
        line('M79 72H119', INK, 5),
    ) + lashes,
    shutBeak,
  ),
  laughing: peahen(
    'laughing',
    both(line('M84 62L104 73L84 84', INK, 6)),
    shape('M102 92Q120 82 138 92L132 104H108Z', '#f2a43a') +
      shape('M106 104H134Q134 134 120 136Q106 134 106 104Z', '#8c2f3c') +
      oval(120, 126, 9, 7, '#f0799f') +
      shape('M108 132Q120 146 132 132Q128 142 120 144Q112 142 108 132Z', '#f2a43a'),
    both(at(66, 96, shape('M0 -14Q11 2 8 10Q0 18 -8 10Q-11 2 0 -14Z', '#5cc3f5'), 1, 30)),
  ),
};
