/*
 * Draws the ice creams before and after the heat, the counter and the sun. All ice creams share
 * one sheet and one cone, so when Level_635 fades one picture out and the other in, the cone stays
 * where it is and only the top seems to change.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const WAFER = '#e3a45a';
/**
 * As a constant tuple it can be spread into the width and height of a drawing.
 */
const SHEET = [140, 250] as const;

const CONE = shape('M32 112H108L76 238Q70 248 64 238Z', WAFER);
/**
 * The crossed lines start above the cone and run past its sides, so they are cut to its outline.
 * The rim comes last and covers the upper edge, where they begin.
 */
const cone =
  CONE +
  inside(
    'ice-cone',
    CONE,
    row(6, (i) => line(`M${20 + i * 22} 100l-50 150M${10 + i * 22} 100l50 150`, shade(WAFER), 4)),
  ) +
  box(26, 102, 88, 20, tint(WAFER, 0.15), 9);

/**
 * Built from the lowest tier up, each one overlapping the tier below. The darker oval lies 5 or 6
 * lower than the light one and shows as its shaded underside.
 */
const swirl = (colour: string) =>
  oval(70, 92, 48, 24, shade(colour)) +
  oval(70, 86, 48, 22, colour) +
  oval(70, 66, 38, 19, shade(colour)) +
  oval(70, 61, 38, 18, colour) +
  oval(70, 43, 27, 16, shade(colour)) +
  oval(70, 38, 26, 15, colour) +
  shape('M54 32Q62 6 80 8Q92 18 86 32Q70 42 54 32Z', colour) +
  line('M44 56Q50 48 62 46', tint(colour, 0.6), 7);

/**
 * The plastic one starts with this picture too, so nothing tells it apart before the sun shines.
 */
export const fresh = (colour: string): Picture => drawn('ice-cream', ...SHEET, cone, swirl(colour));

/** What the sun leaves of a real one. */
export const melted = (colour: string): Picture =>
  drawn(
    'melted-ice',
    ...SHEET,
    oval(70, 240, 64, 9, colour),
    cone,
    line('M36 100V150M58 104V190M84 102V136M104 100V172', shade(colour), 15),
    line('M35 98V146M57 100V186M83 98V132M103 98V168', colour, 13),
    oval(70, 100, 54, 17, colour),
    shape('M36 96Q48 66 74 76Q98 74 106 98Z', colour),
    line('M52 86Q60 80 70 82', tint(colour, 0.6), 6),
  );

/** The plastic one enjoys the sun. */
export const unmoved = (colour: string): Picture =>
  drawn(
    'plastic-ice',
    ...SHEET,
    cone,
    swirl(colour),
    box(24, 56, 40, 28, colours.ink, 11) + box(76, 56, 40, 28, colours.ink, 11),
    line('M60 62H80', colours.ink, 7),
    line('M34 64L42 74M86 64L94 74', 'rgba(255,255,255,.6)', 5),
    line('M56 94Q70 104 84 94', colours.ink, 5),
  );

/** The stand behind and in front of the ice creams. */
export const counter: Picture = drawn(
  'counter',
  730,
  330,
  shadow(365, 318, 350),
  box(24, 30, 682, 286, '#fff4e4', 16),
  row(8, (i) => box(34 + i * 86, 50, 43, 252, i % 2 ? '#ff9fb0' : '#7fd3c4', 6)),
  box(0, 10, 730, 46, shade(colours.wood), 16),
  box(0, 4, 730, 40, colours.wood, 16),
  row(5, (i) => oval(225 + i * 113, 20, 42, 10, shade(shade(colours.wood)))),
);

/**
 * The pale disc is 14 wider in radius than the yellow one and remains as a ring round it.
 */
export const sunBody: Picture = drawn(
  'sun-body',
  170,
  170,
  circle(85, 85, 82, '#ffe59a'),
  circle(85, 85, 68, colours.yellow),
  at(0, 0, circle(62, 78, 8, colours.ink) + circle(108, 78, 8, colours.ink)),
  line('M66 100Q85 116 104 100', colours.ink, 7),
  circle(46, 98, 10, '#ff9d5c88') + circle(124, 98, 10, '#ff9d5c88'),
);
