/*
 * Draws bathroom things as SVG pictures from fixed coordinates. Each function only builds strings
 * and hands them to `drawn`, which stacks them in the order given, so a darker copy comes first
 * and the lighter face covers most of it. The standing things begin with a ground shadow, which
 * `drawn` flattens to the room left above the lower edge.
 */
import type { Picture } from '../../engine';
import { colours, shade, tint } from '../colours';
import { box, circle, drawn, line, oval, row, shadow, shape } from '../shapes';

/**
 * The bathtub also compares its colour with this string to tell plain china from a coloured tub.
 */
const CHINA = '#fdfdfb';
const CHINA_SHADE = '#d9e3e8';

/** A toilet from the front; the bowl is open unless the lid is down. */
export const toilet = (open = true): Picture =>
  drawn(
    'toilet',
    230,
    320,
    shadow(115, 311, 92),
    box(38, 0, 154, 132, CHINA_SHADE, 18),
    box(38, 0, 154, 118, CHINA, 18),
    circle(115, 26, 12, colours.grey),
    open ? oval(115, 128, 76, 60, CHINA_SHADE) + oval(115, 124, 66, 50, CHINA) : '',
    shape('M30 176H200Q196 248 158 264L164 312H66L72 264Q34 248 30 176Z', CHINA_SHADE),
    shape('M30 172H186Q182 240 142 260L146 306H66L72 260Q34 244 30 172Z', CHINA),
    oval(115, 174, 94, 34, CHINA_SHADE),
    oval(115, 168, 94, 32, CHINA),
    open
      ? oval(115, 170, 68, 20, '#7fc4de') + oval(115, 174, 52, 12, '#a9dff0')
      : line('M52 162Q115 182 178 162', CHINA_SHADE, 6),
  );

/**
 * The feet come before the body, which hides their tops. The shadow would be 190 * 0.17 = 32.3
 * thick, but lies 9 above the lower edge, so `drawn` cuts it to 9.
 */
export const bathtub = (colour = CHINA): Picture =>
  drawn(
    'bathtub',
    460,
    220,
    shadow(230, 211, 190),
    row(2, (i) => box(78 + i * 270, 180, 34, 32, colours.warm, 10)),
    shape('M18 44H442Q436 196 340 196H120Q24 196 18 44Z', colour === CHINA ? CHINA_SHADE : shade(colour)),
    shape('M18 44H424Q414 182 326 186H120Q24 190 18 44Z', colour),
    box(0, 28, 460, 28, tint(colour, 0.3), 14),
    box(0, 46, 460, 10, 'rgba(0,0,0,.08)', 5),
    line('M392 34V16Q392 6 376 8L352 12', colours.grey, 12),
  );

/** Foam for the top of a bathtub, in front of whoever sits in it. */
export const foam = (width = 400): Picture =>
  drawn(
    'foam',
    width,
    90,
    row(Math.floor((width - 68) / 40) + 1, (i) =>
      circle(34 + i * 40, 52 - (i % 3) * 9, 32, i % 2 ? '#ffffff' : '#e6f5fb'),
    ),
    row(Math.floor(width / 70), (i) => circle(50 + i * 70, 34 + (i % 2) * 20, 9, '#cdeaf6')),
  );

/**
 * `T` mirrors the last control point: 224 becomes 16 round x = 120, which makes the bowl's shade
 * even on both sides.
 */
export const basin = (): Picture =>
  drawn(
    'basin',
    240,
    270,
    shadow(120, 261, 60),
    shape('M94 90H146L154 262H86Z', CHINA_SHADE),
    shape('M8 56H232Q224 138 120 138T8 56Z', CHINA_SHADE),
    shape('M8 56H220Q208 128 116 130T8 56Z', CHINA),
    box(0, 42, 240, 24, CHINA, 12),
    box(0, 58, 240, 8, CHINA_SHADE, 4),
    line('M120 44V14Q120 6 132 8L146 12', colours.grey, 12),
  );

/**
 * The glass is 18 narrower and 19 lower than the frame on each side, and that ring is the visible
 * frame.
 */
export const mirror = (frame: string = colours.warm): Picture =>
  drawn(
    'mirror',
    200,
    250,
    oval(100, 130, 98, 120, shade(frame)),
    oval(100, 123, 98, 120, frame),
    oval(100, 123, 80, 101, '#d4f0fa'),
    shape('M52 60L96 30L42 150Q28 110 52 60ZM130 34L148 44L74 212L58 196Z', 'rgba(255,255,255,.55)'),
  );

/** A towel in the hand: it lies loose. */
export const towel = (colour = '#7cc9f2'): Picture =>
  drawn(
    'towel',
    190,
    140,
    shape('M14 26Q60 4 100 20T178 18Q184 66 174 116Q130 134 92 118T16 122Q6 74 14 26Z', shade(colour)),
    shape('M14 22Q60 0 100 16T178 14Q184 58 175 104Q130 122 92 106T16 110Q6 66 14 22Z', colour),
    row(2, (i) =>
      line(`M16 ${42 + i * 40}Q60 ${24 + i * 40} 98 ${38 + i * 40}T176 ${36 + i * 40}`, '#ffffff', 7),
    ),
  );
