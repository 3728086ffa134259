import face from 'noto:full-moon-face';
import type { Outline } from '../../component/picture-puzzle';
import type { Point } from '../../engine';
import { circle, drawn, line, placed, row } from '../../look';

/** The moon from rim to rim. */
export const SIZE = 540;
const MIDDLE = SIZE / 2;

export const moon = drawn('moon', SIZE, SIZE, placed(face, MIDDLE, MIDDLE, SIZE * 1.03));

const from = (degrees: number, distance: number): Point => {
  const angle = (degrees * Math.PI) / 180;
  return { x: MIDDLE + Math.cos(angle) * distance, y: MIDDLE + Math.sin(angle) * distance };
};

/** The cracks, from the piece in the middle to the rim: direction, and how far each bends to a side. */
const CRACKS = [
  { at: -82, bend: 9 },
  { at: -22, bend: -8 },
  { at: 34, bend: 10 },
  { at: 96, bend: -9 },
  { at: 152, bend: 8 },
  { at: 212, bend: -10 },
];
const [CORE, RIM] = [[112, 96, 118, 104, 110, 98], MIDDLE];

const crack = (index: number): Point[] => {
  const { at, bend } = CRACKS[index % CRACKS.length];
  const core = CORE[index % CRACKS.length];
  return [from(at, core), from(at + bend, (core + RIM) / 2), from(at, RIM)];
};

/** A little outside of the rim, so that the pieces are as round as the moon. */
const rim = (start: number, end: number): Point[] =>
  [1, 2, 3, 4, 5].map((step) => from(start + ((end - start) * step) / 6, RIM + 2));

/** The piece in the middle, and the six round it. */
export const outlines: Outline[] = [
  CRACKS.map((_, index) => crack(index)[0]),
  ...CRACKS.map(({ at }, index) => {
    const next = index + 1 < CRACKS.length ? CRACKS[index + 1].at : CRACKS[0].at + 360;
    return [...crack(index), ...rim(at, next), ...crack(index + 1).reverse()];
  }),
];

/** The moon's light, once it is whole. */
export const glow = drawn(
  'glow',
  760,
  760,
  '<radialGradient id="moonlight"><stop offset=".62" stop-color="#fff3b0" stop-opacity=".75"/><stop offset="1" stop-color="#fff3b0" stop-opacity="0"/></radialGradient>',
  circle(380, 380, 380, 'url(#moonlight)'),
);

/** Bandages, where the cracks were. */
export const plaster = drawn(
  'plaster',
  130,
  46,
  line('M22 25H108', '#d99a6c', 40),
  line('M22 22H108', '#f6c79a', 40),
  row(6, (i) => circle(54 + (i % 3) * 11, i < 3 ? 16 : 28, 2.6, '#c98a5c')),
);
