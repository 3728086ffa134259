/*
 * Draws the pig once as a string of shapes and reuses it: whole, and cut along four outlines into
 * pieces. The pieces keep the full 320 by 280 canvas, so they cover the whole exactly without
 * offsets. The second and third cracks start at points of earlier ones, so they look right only
 * when shown in order.
 */
import type { Picture } from '../../engine';
import { at, box, circle, colours, drawn, inside, line, mirrored, oval, shade, shape } from '../../look';

const GOLD = { light: '#fff0ae', body: colours.yellow, dark: '#f0ad33', deep: shade(colours.warm) };

const ear =
  shape('M66 92C40 62 46 28 62 26C84 26 112 48 118 66Z', GOLD.dark) +
  shape('M72 82C56 62 58 44 66 42C80 44 96 56 102 66Z', '#f59aa8');

const eye = circle(118, 128, 12, colours.ink) + circle(122, 123, 4.5, colours.white);
const cheek = oval(82, 158, 17, 11, 'rgba(240,121,159,.55)');
/**
 * The darker sole covers the lowest 16 units of the foot: both boxes end at 266.
 */
const foot = box(82, 222, 46, 44, GOLD.dark, 16) + box(82, 250, 46, 16, GOLD.deep, 8);

/**
 * Later shapes paint over earlier ones, so the body hides the roots of ears and feet. The dark
 * oval reaches down to 256 and the lighter one to 242, which leaves a shaded rim.
 */
const shapes = [
  mirrored(160, ear) + ear,
  mirrored(160, foot) + foot,
  oval(160, 152, 122, 104, GOLD.dark),
  oval(160, 144, 122, 98, GOLD.body),
  line('M66 108Q86 70 126 58', GOLD.light, 13),
  box(126, 62, 68, 13, GOLD.deep, 6.5),
  mirrored(160, eye + cheek) + eye + cheek,
  oval(160, 166, 44, 33, GOLD.dark),
  oval(160, 161, 44, 31, '#ffdf86'),
  oval(145, 161, 8, 12, GOLD.deep) + oval(175, 161, 8, 12, GOLD.deep),
  line('M136 208Q160 222 184 208', GOLD.deep, 7),
].join('');

/** A piggy bank of gold. */
export const goldenPig = drawn('golden-pig', 320, 280, shapes);

/** Cracks in it, the later ones wider. */
export const cracks: readonly Picture[] = [
  'M214 62L200 96L222 112L206 142',
  'M206 142L232 168L216 196M222 112L256 118',
  'M96 78L112 104L88 122L104 150M216 196L180 232M104 150L92 190L118 214',
].map((d) => drawn('crack', 320, 280, line(d, GOLD.deep, 8), at(2, 2, line(d, GOLD.light, 2.5))));

/** Where it breaks. */
const edges = [
  'M0 0H168L150 70L178 130L0 150Z',
  'M168 0H320V128L178 130L150 70Z',
  'M0 150L178 130L150 196L170 280H0Z',
  'M178 130L320 128V280H170L150 196Z',
];

/** Its pieces, each as large as the whole. */
export const pieces: readonly Picture[] = edges.map((edge, index) =>
  drawn(`piece${index}`, 320, 280, inside(`pig-piece${index}`, shape(edge, colours.white), shapes)),
);
