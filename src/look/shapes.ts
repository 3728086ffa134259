import type { Picture } from '../engine/picture';
import { SHADOW } from './colours';

// Shapes are pieces of SVG text. x runs right and y runs down, from the picture's upper left corner.

/** Shadows on the ground, with how far down and how thick they are. */
const SHADOWS = new RegExp(
  `cy="([^"]+)" rx="[^"]+" ry="([^"]+)" fill="${SHADOW.replace(/[()]/g, '\\$&')}"`,
  'g',
);

/** A picture made of shapes, the first one at the back. A shadow that would end beyond its lower edge is flatter. */
export function drawn(name: string, width: number, height: number, ...shapes: string[]): Picture {
  if (!(width > 0 && height > 0))
    throw new Error(`The drawing "${name}" has no size: ${width} by ${height}.`);
  const content = shapes.join('').replace(SHADOWS, (all, y, thickness) => {
    const room = height - Number(y);
    return room > 0 && room < Number(thickness) ? all.replace(`ry="${thickness}"`, `ry="${room}"`) : all;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
  return { name, width, height, svg };
}

/** A rectangle from its upper left corner, with round corners if a radius is given. */
export const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, radiusX: number, radiusY: number, fill: string): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

/** A filled outline: `d` as in an SVG path. */
export const shape = (d: string, fill: string): string => `<path d="${d}" fill="${fill}"/>`;

/** A line with round ends and corners: `d` as in an SVG path. */
export const line = (d: string, colour: string, thickness: number): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${thickness}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Shapes moved by (x, y), and if wanted scaled and turned clockwise round that point. */
export const at = (x: number, y: number, shapes: string, scale: number | string = 1, degrees = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale})">${shapes}</g>`;

/** Shapes mirrored left to right at an upright axis. */
export const mirrored = (axis: number, shapes: string): string => at(2 * axis, 0, shapes, '-1 1');

/** For faces and bodies: draws a left half and its mirror image beyond an axis. */
export const symmetric =
  (axis: number) =>
  (left: string): string =>
    left + mirrored(axis, left);

export const faded = (opacity: number, shapes: string): string => `<g opacity="${opacity}">${shapes}</g>`;

/** Shapes of which only what lies inside an outline shows. Pictures can be put together: a name must always stand for the same outline. */
export const inside = (name: string, outline: string, shapes: string): string =>
  `<clipPath id="${name}">${outline}</clipPath><g clip-path="url(#${name})">${shapes}</g>`;

/** Light on something that shines. */
export const glint = (x: number, y: number, size: number): string =>
  at(x, y, shape('M0 -24Q3 -3 24 0Q3 3 0 24Q-3 3 -24 0Q-3 -3 0 -24Z', '#ffffff'), size);

/** Another picture as a part of this one, its middle at (x, y). */
export const placed = (
  { svg, width, height }: Picture,
  x: number,
  y: number,
  shownWidth = width,
  degrees = 0,
): string => {
  const scale = shownWidth / width;
  return at(x, y, at(-width / 2, -height / 2, svg), scale, degrees);
};

/** A beam of light from above, which fades out on its way: it ends nowhere in a line. */
export const beam = (d: string, colour: string, strength = 0.45): string => {
  const name = `beam${colour.slice(1)}`;
  return `<linearGradient id="${name}" x2="0" y2="1"><stop stop-color="${colour}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient><path d="${d}" fill="url(#${name})" fill-opacity="${strength}"/>`;
};

/** The flat shadow on the ground under a thing. */
export const shadow = (x: number, y: number, radius: number): string =>
  oval(x, y, radius, radius * 0.17, SHADOW);

/** The same as a picture, for things that leave the ground. */
export const groundShadow = (width: number): Picture =>
  drawn(`ground-shadow-${width}`, width, width * 0.17, shadow(width / 2, width * 0.085, width / 2));

/** Shapes made one after another: `row(5, (i) => circle(i * 30, 0, 9, colours.red))`. */
export const row = (count: number, make: (index: number) => string): string =>
  Array.from({ length: count }, (_, i) => make(i)).join('');

/** Always the same scattered numbers from 0 to 1, for leaves, stars and patterns. */
export const scattered = (index: number, salt = 1): number => {
  const wave = Math.sin(index * 127.1 + salt * 311.7) * 43758.5453;
  return Math.round((wave - Math.floor(wave)) * 1000) / 1000;
};

/** The edges of a drawing round its own point (0, 0): `left` and `top` are negative there. */
export interface Reach {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A picture of shapes that are drawn round a point (0, 0) of their own. */
export const drawnRound = (name: string, { left, top, right, bottom }: Reach, ...shapes: string[]): Picture =>
  drawn(name, right - left, bottom - top, at(-left, -top, shapes.join('')));
