/*
 * Draws the stages of an egg, its cup and the hen's nest as strings of vector shapes, where later
 * pieces cover earlier ones. The four eggs share one sheet size and the same shell colours, so
 * Level_634 can change the frame of a sprite from shut to cracked and then to boiled or raw
 * without the egg jumping.
 */
import type { Picture } from '../../engine';
import { circle, colours, drawn, line, mirrored, oval, row, shade, shadow, shape, tint } from '../../look';

const SHELL = '#f6d9b8';
const INK = '#5b3a22';
const YOLK = '#ffb32e';
/** Every egg is drawn on a sheet of this size, so that one can take the place of another. */
const SHEET = [170, 220] as const;

/**
 * The darker shape goes first and reaches 152 on the right; the lighter one stops at 144 and
 * leaves a shaded rim.
 */
const whole =
  shape('M85 8Q146 20 152 122Q152 206 85 212Q18 206 18 122Q24 20 85 8Z', shade(SHELL)) +
  shape('M85 8Q140 18 144 118Q142 196 80 202Q18 200 18 122Q24 20 85 8Z', SHELL) +
  line('M46 64Q54 42 70 34', tint(SHELL, 0.7), 11);
/**
 * 85 is the middle of the 170 wide sheet, so an eye at 62 gets its twin at 108.
 */
const bothEyes = (eye: string) => eye + mirrored(85, eye);

export const shutEgg: Picture = drawn(
  'egg',
  ...SHEET,
  whole,
  bothEyes(circle(62, 112, 8, INK)),
  line('M72 134Q85 144 98 134', INK, 6),
);

/**
 * Shown after the first knock, and the same for all four eggs, so it gives no hint of what is
 * inside.
 */
export const crackedEgg: Picture = drawn(
  'cracked-egg',
  ...SHEET,
  whole,
  line('M24 84L48 70L62 88L86 66L104 86L124 68L146 82', INK, 6),
  bothEyes(circle(62, 116, 13, colours.white) + circle(62, 116, 7, INK)),
  oval(85, 146, 9, 11, INK),
);

/** The shell below a jagged edge. */
const cup =
  shape('M18 104L40 92L58 108L80 90L102 108L124 90L152 106Q158 206 85 212Q14 206 18 104Z', shade(SHELL)) +
  shape('M18 104L40 92L58 108L80 90L102 108L124 90L144 102Q148 196 80 202Q16 200 18 104Z', SHELL);

/**
 * The cup comes after the white and hides its straight lower edge: the white ends at 110, and the
 * notches of the shell go down to 108 at most.
 */
export const boiledEgg: Picture = drawn(
  'boiled-egg',
  ...SHEET,
  shape('M26 110Q24 40 85 36Q146 40 144 110Z', colours.white),
  shape('M46 92Q46 54 85 52Q124 54 124 92Q104 104 85 100Q64 104 46 92Z', YOLK),
  oval(72, 68, 12, 6, tint(YOLK, 0.6)),
  cup,
  bothEyes(line('M52 132Q62 120 72 132', INK, 6)),
  line('M72 150Q85 164 98 150', INK, 6),
);

/**
 * Here the cup comes before the white, the other way round than in the boiled egg, so that the
 * white runs down over the shell.
 */
export const rawEgg: Picture = drawn(
  'raw-egg',
  ...SHEET,
  shadow(85, 212, 60),
  cup,
  shape(
    'M14 104Q30 76 85 78Q142 76 156 104Q164 124 152 150Q146 166 140 150Q138 128 122 124Q108 126 106 150Q98 178 90 150Q90 128 70 126Q52 126 48 142Q42 172 30 144Q30 126 20 122Z',
    'rgba(255,255,255,.88)',
  ),
  oval(88, 96, 42, 22, shade(YOLK)) + oval(88, 92, 42, 20, YOLK),
  shape('M112 98Q130 108 128 138Q126 156 116 140Q114 118 100 108Z', YOLK),
  oval(74, 86, 12, 5, tint(YOLK, 0.6)),
  bothEyes(line('M54 156L66 164L54 172', INK, 6)),
  line('M76 184Q85 176 94 184', INK, 6),
);

export const eggCup = (colour: string): Picture =>
  drawn(
    'egg-cup',
    150,
    120,
    shadow(75, 112, 56),
    shape('M62 64H88L96 104H54Z', shade(colour)),
    oval(75, 104, 44, 11, colour),
    shape('M6 6Q75 28 144 6Q142 74 75 78Q8 74 6 6Z', shade(colour)),
    shape('M6 6Q75 28 134 9Q130 66 72 70Q10 70 6 6Z', colour),
    line('M26 30Q30 46 44 54', tint(colour, 0.5), 8),
  );

/** The hen sits in it, on the cupboard. */
export const nest: Picture = drawn(
  'nest',
  220,
  90,
  shape('M4 14Q110 44 216 14Q214 88 110 88Q6 88 4 14Z', '#b98a4e'),
  row(8, (i) =>
    line(`M${16 + i * 22} ${32 + (i % 3) * 14}l40 ${i % 2 ? 12 : -6}`, i % 2 ? '#8a5a33' : '#d9b06c', 6),
  ),
  line('M2 12Q110 46 218 12', '#d9b06c', 9),
);
