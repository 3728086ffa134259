import newspaper from 'noto:newspaper';
import type { Picture } from '../../engine';
import { box, circle, colours, drawn, line, placed, shade, shape, tint } from '../../look';

const DARK = '#3b4352';
const FRAME = 'M52 130L78 72L94 134ZM78 72L136 66L94 134';

/** Seen from the front: two lenses and a bridge. */
const spectaclesIn = (name: string, colour: string, lens: string): Picture =>
  drawn(
    name,
    216,
    96,
    `<g fill="${lens}" stroke="${colour}" stroke-width="10"><circle cx="60" cy="50" r="36"/><circle cx="156" cy="50" r="36"/></g>`,
    line('M95 42Q108 32 121 42M25 40L12 34M191 40L204 34', colour, 10),
  );

export const spectacles = spectaclesIn('spectacles', DARK, 'rgba(205,238,255,.45)');
export const spectaclesShadow = spectaclesIn('spectacles-shadow', 'rgba(60,30,20,.16)', 'none');

/** A bicycle without wheels, on a nail. Its hubs are 96 apart, 20 above its lower edge. */
export const bicycle = drawn(
  'bicycle',
  200,
  150,
  circle(94, 13, 12, shade(colours.wood)),
  circle(94, 10, 9, colours.warm),
  line('M94 14L78 60M94 14L122 58', '#c9a57a', 4),
  line(`${FRAME}M148 130L132 46`, shade(colours.red), 12),
  line(`${FRAME}M148 130L132 46`, colours.red, 8),
  // Saddle, handlebar, pedals and hubs.
  line('M74 62L70 50', DARK, 7),
  line('M56 48H84', DARK, 11),
  line('M132 48L129 36H148Q158 38 154 50', DARK, 8),
  line('M94 134L106 148', DARK, 6),
  circle(94, 134, 11, colours.yellow),
  circle(52, 130, 7, DARK),
  circle(148, 130, 7, DARK),
);

/** Held the wrong way round by someone who can't see it. */
export const upright = drawn('upright', 128, 128, placed(newspaper, 64, 64));
export const upsideDown = drawn('upside-down', 128, 128, placed(newspaper, 64, 64, 128, 180));

/** An open case with nothing in it. */
export const emptyCase = drawn(
  'empty-case',
  190,
  120,
  shape('M14 62Q6 10 46 8H144Q184 10 176 62Z', shade(colours.plum)),
  shape('M26 60Q22 22 50 20H140Q168 22 164 60Z', tint(colours.plum, 0.45)),
  box(8, 58, 174, 54, shade(colours.plum), 24),
  box(8, 54, 174, 50, colours.plum, 22),
  box(24, 56, 142, 20, shade(shade(colours.plum)), 10),
  line('M34 92H150', tint(colours.plum, 0.3), 5),
);
