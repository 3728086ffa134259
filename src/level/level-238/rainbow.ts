import { type Picture, vec } from '../../engine';
import { circle, drawn, row, scattered } from '../../look';

/** The rainbow's middle and size in the sky. */
export const PLACE = { x: 0, y: 100 };
export const SIZE = 1.5;
/** From the pistol to where the water turns to mist. */
export const SPRAY = vec(-35, 130);

const WIDTH = 430;
const HEIGHT = 222;
const BANDS = ['#f2645a', '#ff9d4d', '#ffd84f', '#7fd06a', '#54b8ee', '#5d79d8', '#9a74dc'];
const BAND = 11;
const OUTER = 208;
const INNER = OUTER - BANDS.length * BAND;

const arc = (radius: number, colour: string, thickness: number): string =>
  `<path d="M${WIDTH / 2 - radius} ${HEIGHT}A${radius} ${radius} 0 0 1 ${WIDTH / 2 + radius} ${HEIGHT}" fill="none" stroke="${colour}" stroke-width="${thickness}"/>`;

const bands = (opacity: number): string =>
  `<g opacity="${opacity}">${BANDS.map((colour, i) => arc(OUTER - BAND * (i + 0.5), colour, BAND + 0.8)).join('')}</g>`;

/** The middle of the rainbow's colours, at an angle in degrees from the right. */
const onArc = (degrees: number, radius: number): [number, number] => {
  const angle = (degrees * Math.PI) / 180;
  return [Math.round(WIDTH / 2 + Math.cos(angle) * radius), Math.round(HEIGHT - Math.sin(angle) * radius)];
};

/** Water in the air, and the light in it. */
export const rainbow: Picture = drawn(
  'rainbow',
  WIDTH,
  HEIGHT,
  bands(0.92),
  row(34, (i) => {
    const [x, y] = onArc(4 + i * 5.2, INNER + scattered(i) * (OUTER - INNER));
    return circle(x, y, 2 + scattered(i, 2) * 2, 'rgba(255,255,255,.8)');
  }),
);

/** Hardly there. */
export const hint: Picture = drawn('hint', WIDTH, HEIGHT, bands(0.16));

/** The rainbow's outline, up one side and down the other. */
export const ARC: [number, number][] = [
  ...Array.from({ length: 19 }, (_, i) => onArc(i * 10, OUTER)),
  ...Array.from({ length: 19 }, (_, i) => onArc(180 - i * 10, INNER)),
];

/** Places along the rainbow, from the middle of its picture, y up. */
export const alongTheArc = [0, 20, 40, 60, 80, 100, 120, 140, 160, 180].map((degrees) => {
  const [x, y] = onArc(degrees, (OUTER + INNER) / 2);
  return { x: x - WIDTH / 2, y: HEIGHT / 2 - y };
});
