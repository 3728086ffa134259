/*
 * Draws the monsters, the sight and the cannon as SVG fragments, which `drawn` turns into pictures
 * of a given size. `monster` picks an outline from `bodies`, asks `heads` how high that outline
 * reaches, and hands this height to a function from `tops`, so that each headdress fits each body.
 * Arms and headdresses are drawn on the left and mirrored around x = 120, the middle of the 240
 * wide picture. The sooty state swaps colour, arms, eyes and mouth, but keeps the outline.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const INK = '#2d2430';
const SOOT = '#4b4553';

/**
 * The face has fixed coordinates, with eyes at y 128 and the mouth down to y 208, so an outline
 * has to cover that region. A new body also needs its entry in `heads`.
 */
const bodies = {
  blob: 'M22 226C2 130 40 62 120 62C200 62 238 130 218 226Q202 242 186 226Q168 242 152 226Q136 242 120 226Q104 242 88 226Q72 242 54 226Q38 242 22 226Z',
  tall: 'M50 230C34 150 36 34 120 34C204 34 206 150 190 230Q168 240 120 236Q72 240 50 230Z',
  round: 'M120 72C196 72 226 116 222 160C218 212 180 236 120 236C60 236 22 212 18 160C14 116 44 72 120 72Z',
};

/**
 * Each function gets the y of the head's upper edge, where smaller means higher. `monster` paints
 * the result before the body, which hides the lower ends.
 */
const tops = {
  horns: (top: number) => {
    const horn = shape(
      `M64 ${top + 40}Q24 ${top + 20} 30 ${top - 24}Q66 ${top - 18} 92 ${top + 16}Z`,
      '#ffe9b8',
    );
    return horn + mirrored(120, horn);
  },
  ears: (top: number, colour: string) => {
    const ear = circle(58, top + 20, 32, shade(colour)) + circle(58, top + 20, 17, tint(colour, 0.4));
    return ear + mirrored(120, ear);
  },
  // `Math.abs(i - 1) * 12` lowers the outer two spikes: for a blob, whose head is at 62, the tips
  // are at y 44, 32 and 44.
  spikes: (top: number, colour: string) =>
    row(3, (i) =>
      shape(
        `M${74 + i * 32} ${top + 26}L${88 + i * 32} ${top - 30 + Math.abs(i - 1) * 12}L${104 + i * 32} ${top + 26}Z`,
        shade(colour),
      ),
    ),
  antennae: (top: number, colour: string) => {
    const feeler =
      line(`M92 ${top + 20}Q84 ${top - 12} 66 ${top - 18}`, shade(colour), 8) +
      circle(64, top - 20, 12, colours.yellow);
    return feeler + mirrored(120, feeler);
  },
};

/**
 * `colour` has to begin with a "#", because `monster` cuts off the first character when it builds
 * the picture's name.
 */
export interface Monster {
  body: keyof typeof bodies;
  top: keyof typeof tops;
  colour: string;
  eyes: 1 | 2 | 3;
}

/** The height of a monster's head in its picture. */
const heads = { blob: 62, tall: 34, round: 72 };

/**
 * Eye centres by number of eyes, balanced around x = 120.
 */
const places = { 1: [120], 2: [86, 154], 3: [66, 120, 174] };

const staring = (eyes: 1 | 2 | 3): string =>
  places[eyes]
    .map((x, i) => {
      // The more eyes, the smaller they are, or they would overlap: two stand 68 apart with a
      // radius of 24, three stand 54 apart with a radius of 19.
      const size = { 1: 34, 2: 24, 3: 19 }[eyes];
      // The middle one of three eyes sits 14 higher, at y 114.
      return at(
        x,
        128 - (eyes === 3 && i === 1 ? 14 : 0),
        circle(0, 0, size, '#ffffff') +
          circle(0, 5, size * 0.5, INK) +
          circle(size * 0.18, 0, size * 0.16, '#ffffff'),
      );
    })
    .join('') + line('M62 96L104 108M178 96L136 108', INK, 9);

/** Wide open, in a face full of soot. */
const dazed = (eyes: 1 | 2 | 3): string =>
  places[eyes].map((x) => circle(x, 128, 25, '#ffffff') + circle(x, 128, 6, INK)).join('');

/** A monster that wants to look dangerous, or one who is black with soot and doesn't any more. */
export const monster = ({ body, top, colour: own, eyes }: Monster, isSooty = false): Picture => {
  // Soot replaces the colour in arms, body, belly and most headdresses. Horns ignore the colour
  // they are offered and stay pale.
  const colour = isSooty ? SOOT : own;
  // Raised to y 112 as a threat, or hanging down to y 214 when sooty.
  const arm = line(isSooty ? 'M40 170Q16 186 20 214' : 'M44 172Q14 156 18 112', shade(colour), 24);
  // Later arguments are painted over earlier ones: arms and headdress go behind the body, belly
  // and face in front of it.
  return drawn(
    `monster-${isSooty ? 'sooty' : own.slice(1)}`,
    240,
    256,
    shadow(120, 240, 96),
    arm,
    mirrored(120, arm),
    tops[top](heads[body], colour),
    shape(bodies[body], colour),
    oval(120, 204, 50, 22, tint(colour, 0.28)),
    isSooty ? dazed(eyes) : staring(eyes),
    isSooty
      ? oval(120, 182, 12, 10, INK)
      : shape('M74 168Q120 180 166 168Q160 208 120 208Q80 208 74 168Z', INK) +
          shape('M84 171L94 188L104 174ZM136 174L146 188L156 171Z', '#ffffff'),
    isSooty ? line('M96 46Q84 34 98 26T92 8M146 42Q134 30 148 18', '#9a94a3', 7) : '',
  );
};

/** The sight that goes where the finger leads it. */
export const sight = drawn(
  'sight',
  150,
  150,
  `<circle cx="75" cy="75" r="48" fill="rgba(255,255,255,.12)" stroke="#ffffff" stroke-width="13"/><circle cx="75" cy="75" r="48" fill="none" stroke="${colours.go}" stroke-width="7"/>`,
  line('M75 8V46M75 104V142M8 75H46M104 75H142', '#ffffff', 13),
  line('M75 8V46M75 104V142M8 75H46M104 75H142', colours.go, 7),
  circle(75, 75, 7, colours.go),
);

/** The barrel of a cannon, seen from behind: it turns round its lower part. */
export const barrel = drawn(
  'barrel',
  130,
  220,
  shape('M28 16H102L116 170Q116 214 65 214Q14 214 14 170Z', shade('#5d6b82')),
  shape('M28 16H84L92 170Q90 210 60 213Q14 210 14 170Z', '#5d6b82'),
  row(3, (i) => box(22 - i * 5, 56 + i * 52, 86 + i * 10, 13, colours.warm, 6)),
  box(20, 4, 90, 24, colours.warm, 12),
  oval(65, 14, 34, 8, INK),
  line('M36 90L30 170', 'rgba(255,255,255,.35)', 9),
);

/**
 * Four bars through the hub, turned by 0, 45, 90 and 135 degrees, look like eight spokes. They
 * reach 48 from the centre, past the pale disc of 44, and so end on the rim without a gap.
 */
const wheel = (x: number): string =>
  at(
    x,
    66,
    circle(0, 0, 58, shade(colours.wood)) +
      circle(0, 0, 44, '#e9c08d') +
      row(4, (i) => at(0, 0, box(-6, -48, 12, 96, colours.wood), 1, i * 45)) +
      circle(0, 0, 15, colours.warm),
  );

/** What the cannon rolls on. */
export const wheels = drawn(
  'wheels',
  260,
  140,
  shadow(130, 124, 120),
  box(60, 50, 140, 30, shade(colours.wood), 10),
  wheel(60),
  wheel(200),
);
