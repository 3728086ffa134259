import type { Picture } from '../engine/picture';
import { colours, SHADOW, shade } from './colours';
import { box, drawn, shape } from './shapes';

/** How far buttons and cards stand above their own shade. */
export const RISE = 8;

/** A flat area with round corners: a field, a caption's ground, a slot. */
export const panel = (width: number, height: number, colour: string = colours.paper, radius = 28): Picture =>
  drawn('panel', width, height, box(0, 0, width, height, colour, radius));

/** A thick card that stands above its own shade; pressed, it lies on it. */
export const card = (
  width: number,
  height: number,
  colour: string = colours.paper,
  radius = 36,
  pressed = false,
): Picture =>
  drawn(
    'card',
    width,
    height + RISE,
    box(0, RISE, width, height, shade(colour), radius),
    box(0, pressed ? RISE - 2 : 0, width, height, colour, radius),
  );

/** An empty place where something belongs: a sunk area with a dashed edge. */
export const slot = (width: number, height: number, colour: string = colours.locked, radius = 22): Picture =>
  drawn(
    'slot',
    width,
    height,
    box(0, 0, width, height, colour, radius),
    `<rect x="6" y="6" width="${width - 12}" height="${height - 12}" rx="${radius - 5}" fill="none" stroke="${shade(shade(colour))}" stroke-width="5" stroke-dasharray="14 12" stroke-linecap="round"/>`,
  );

export type Tail = 'left' | 'right' | 'middle' | 'none';

/** The height of a bubble's tail, below its width and height. */
export const TAIL = 34;

/** A speech bubble. The tail hangs below its lower edge, on the given side. */
export function bubble(
  width: number,
  height: number,
  tail: Tail = 'left',
  colour: string = colours.white,
): Picture {
  const radius = Math.min(44, height / 2);
  const tip = { left: -1, middle: 0, right: 1, none: 0 }[tail];
  const x = width / 2 + tip * (width / 2 - radius - 26);
  const hook = shape(
    `M${x - 20} ${height - 8}H${x + 20}Q${x + 10 + tip * 12} ${height + 14} ${x + tip * 26} ${height + TAIL - 6}Q${x - 14 + tip * 8} ${height + 16} ${x - 20} ${height - 8}Z`,
    colour,
  );
  const body = box(0, 0, width, height, colour, radius);
  const cast = `<g transform="translate(0 6)" opacity=".13">${(tail === 'none' ? body : hook + body).replaceAll(colour, '#000000')}</g>`;
  return drawn('bubble', width, height + TAIL, cast, tail === 'none' ? '' : hook, body);
}

/** A thought bubble: a cloud with small puffs that lead to the thinker. */
export function thought(
  width: number,
  height: number,
  tail: Tail = 'left',
  colour: string = colours.white,
): Picture {
  const side = tail === 'right' ? 1 : -1;
  const puff = (share: number, down: number, radius: number): string =>
    `<circle cx="${width / 2 + side * width * share}" cy="${height + down}" r="${radius}" fill="${colour}"/>`;
  const cloud = cloudOutline(width, height);
  const whole = shape(cloud, colour) + (tail === 'none' ? '' : puff(0.24, 8, 15) + puff(0.33, 30, 9));
  return drawn(
    'thought',
    width,
    height + 46,
    `<g transform="translate(0 6)" opacity=".13">${whole.replaceAll(colour, '#000000')}</g>`,
    whole,
  );
}

/** A closed row of bulges round an area. */
function cloudOutline(width: number, height: number): string {
  const count = Math.max(8, Math.round((width + height) / 62));
  const inset = 38;
  const points = Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    // Between an ellipse and a rectangle, so that a text has room.
    const bend = (value: number) => Math.sign(value) * Math.abs(value) ** 0.7;
    return [
      width / 2 + bend(Math.cos(angle)) * (width / 2 - inset),
      height / 2 + bend(Math.sin(angle)) * (height / 2 - inset),
    ];
  });
  const [first] = points;
  const arcs = points.map((from, i) => {
    const to = points[(i + 1) % count];
    const radius = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.56;
    return `A${radius.toFixed(1)} ${radius.toFixed(1)} 0 0 1 ${to[0].toFixed(1)} ${to[1].toFixed(1)}`;
  });
  return `M${first[0].toFixed(1)} ${first[1].toFixed(1)}${arcs.join('')}Z`;
}

/** The ground of a progress bar, and its filling: a filled sprite of the same size over it. */
export const barGround = (width: number, height = 34): Picture =>
  drawn(
    'bar-ground',
    width,
    height,
    box(0, 0, width, height, '#ecd9b0', height / 2),
    box(height / 2 - 4, 3, width - height + 8, 5, SHADOW, 2.5),
  );
export const barFilling = (width: number, height = 34, colour: string = colours.fresh): Picture =>
  drawn(
    'bar-filling',
    width,
    height,
    box(0, 0, width, height, shade(colour), height / 2),
    box(0, 0, width, height - 5, colour, height / 2 - 2),
    box(height / 2, 6, width - height, 7, 'rgba(255,255,255,.4)', 3.5),
  );

/** A dark veil behind dialogs. */
export const veil = (): Picture => drawn('veil', 750, 2000, box(0, 0, 750, 2000, 'rgba(40,22,10,.62)'));
