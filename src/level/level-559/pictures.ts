/*
 * Draws the dogs, the hedges and the gate as strings of shapes, in which later shapes cover
 * earlier ones. Both poses of a dog use the same `body` and add their own head, so a coat looks
 * alike whether its dog barks or not. The hedges are built from overlapping circles and scattered
 * leaf marks, whose number follows from the size.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const INK = '#33262b';

/**
 * `fur` colours the body and, shaded, the tail and the far legs; `light` is for the chest, the
 * paws and the muzzle.
 */
interface Coat {
  fur: string;
  light: string;
  collar: string;
}
/**
 * `satisfies` checks each coat but keeps the keys, so a misspelt name such as `coats.gray` is a
 * type error.
 */
export const coats = {
  brown: { fur: '#b9733f', light: '#f3d9b4', collar: colours.red },
  grey: { fur: '#8b93a8', light: '#eef1f6', collar: colours.yellow },
} satisfies Record<string, Coat>;

/**
 * Everything but the head, facing right. `isUp` raises the tail of a barking dog; otherwise it
 * hangs. The far legs come before the trunk and the near ones after it, which gives the body
 * depth. The thick line of fur is the neck, ending at (216, 110), where the heads of both poses
 * cover it.
 */
const body = ({ fur, light, collar }: Coat, isUp: boolean): string => {
  const dark = shade(fur);
  return [
    shadow(140, 282, 112),
    line(isUp ? 'M54 168Q16 130 34 84' : 'M54 190Q10 206 14 240', dark, 24),
    ...[84, 196].map((x) => box(x - 15, 196, 30, 84, dark, 14)),
    oval(136, 182, 90, 54, dark) + oval(136, 177, 88, 52, fur),
    ...[62, 176].map((x) => box(x - 15, 196, 32, 86, fur, 14) + box(x - 15, 262, 40, 20, light, 10)),
    shape('M160 140Q196 124 222 146Q232 190 206 222Q168 214 160 140Z', light),
    line('M184 156L216 110', fur, 64),
    line('M166 146Q196 160 232 142', collar, 14),
    circle(206, 162, 10, colours.warm),
  ].join('');
};

/** It barks to the right. */
export const barking = (name: string, coat: Coat): Picture =>
  drawn(
    name,
    330,
    296,
    body(coat, true),
    shape('M250 92L316 76L286 128L240 122Z', '#8c2f3c'),
    shape('M246 104Q272 100 294 108Q284 122 262 122Z', '#f08a9b'),
    shape('M230 34Q300 30 322 62Q326 84 300 86Q262 88 236 100Z', coat.light),
    shape('M232 108Q262 120 296 118Q300 138 276 146Q240 152 214 126Z', coat.light),
    shape('M282 86L289 102L296 84ZM262 89L269 103L276 87ZM272 120L278 106L284 119Z', '#ffffff'),
    circle(216, 82, 50, coat.fur),
    oval(314, 62, 15, 12, INK),
    // Ears back, brows down.
    shape('M190 44Q146 26 128 54Q146 84 186 78Z', shade(coat.fur)),
    circle(236, 66, 15, '#ffffff') + circle(241, 68, 8, INK) + line('M216 44L250 58', INK, 8),
  );

/** It has seen something interesting over there, on the other side. */
export const shy = (name: string, coat: Coat): Picture =>
  drawn(
    name,
    330,
    296,
    body(coat, false),
    circle(222, 84, 52, coat.fur),
    oval(262, 100, 38, 26, coat.light),
    oval(290, 90, 14, 11, INK),
    line('M262 116Q274 122 284 114', INK, 5),
    shape('M196 50Q158 54 156 116Q180 132 202 92Z', shade(coat.fur)),
    circle(236, 72, 15, '#ffffff') + circle(229, 64, 8, INK),
    line('M224 48Q236 40 250 46', INK, 6),
    circle(232, 104, 11, 'rgba(240,110,120,.45)'),
    at(196, 32, shape('M0 -16Q12 4 8 12Q0 20 -8 12Q-12 4 0 -16Z', '#6fc7f5')),
  );

/** A hedge between two gardens that comes towards the viewer, with a gap in its middle. */
const HEDGE = '#4f9e63';
/**
 * Radius of the leaf circles and also the inset of the inner box, so that the rim reaches the full
 * width and height and no further.
 */
const BUMP = 24;
/** A clipped bush seen from above: its rim is all leaves. */
const clipped = (width: number, height: number, colour: string): string => {
  const [across, up] = [width - 2 * BUMP, height - 2 * BUMP];
  // About one circle every 34 units. For the near hedge, 250 by 662 here, the inner box is 202 by
  // 614, which gives 6 columns and 18 rows. Each side must measure at least 65, or a count becomes
  // 0 and the share below 0 / 0.
  const [columns, rows] = [Math.round(across / 34), Math.round(up / 34)];
  // Takes one circle more than `count`, so both corners are included. Every second one has a
  // radius of 20 instead of 24, which makes the edge uneven; at some 34 units apart they still
  // overlap.
  const rim = (count: number, place: (share: number) => [number, number]) =>
    row(count + 1, (i) => circle(...place(i / count), BUMP - (i % 2) * 4, colour));
  return (
    box(BUMP, BUMP, across, up, colour) +
    rim(columns, (share) => [BUMP + share * across, BUMP]) +
    rim(columns, (share) => [BUMP + share * across, BUMP + up]) +
    rim(rows, (share) => [BUMP, BUMP + share * up]) +
    rim(rows, (share) => [BUMP + across, BUMP + share * up])
  );
};
/**
 * The shaded copy lies 14 lower and shows as the thickness of the hedge. Both copies are 14
 * shorter than `height`, so together they fill it exactly. The number of marks follows the area:
 * 250 by 676 gives 65.
 */
const leaves = (width: number, height: number, salt: number): string =>
  at(0, 14, clipped(width, height - 14, shade(HEDGE))) +
  clipped(width, height - 14, HEDGE) +
  row(Math.round((width * height) / 2600), (i) => {
    // For shares from 0 to 1 a mark starts between 30 and `width` - 46. It is 32 wide, so it ends
    // at least 14 short of the right edge.
    const x = 30 + scattered(i, salt) * (width - 76);
    // Uses the next salt, as with the same one x and y would rise together and the marks would lie
    // along a diagonal.
    const y = 34 + scattered(i, salt + 1) * (height - 84);
    // Two marks out of three are lighter than the hedge, the third is darker.
    return line(`M${x} ${y}q8 -12 16 0q8 -12 16 0`, i % 3 ? tint(HEDGE, 0.22) : shade(HEDGE), 5);
  });
/**
 * The salts 3 and 7 also use up 4 and 8, so a new hedge needs a pair of its own to look different.
 */
export const hedges = {
  far: drawn('far', 150, 190, leaves(150, 186, 3)),
  near: drawn('near', 250, 680, leaves(250, 676, 7)),
};

/** As high as a dog. */
export const gate = drawn(
  'gate',
  190,
  330,
  shadow(95, 318, 88),
  ...[96, 236].map((y) => box(4, y + 4, 182, 26, shade('#fff4e2'), 8) + box(4, y, 182, 24, '#f6e7cd', 8)),
  line('M18 246L172 112', '#f0dcb9', 20),
  row(4, (i) => {
    // The pickets are 34 wide with gaps of 10, and the last one ends at 178.
    const x = 12 + i * 44;
    // Half a sine wave makes an arch: the tops lie at 26, 16, 16 and 26, and as y grows downwards
    // the two in the middle are the taller ones.
    const top = 34 - Math.round(Math.sin(((i + 0.5) / 4) * Math.PI) * 20);
    return (
      shape(`M${x} 314V${top + 18}L${x + 17} ${top}L${x + 34} ${top + 18}V314Z`, '#fffaf0') +
      shape(`M${x + 24} 314V${top + 8}L${x + 34} ${top + 18}V314Z`, '#eedfc6')
    );
  }),
  circle(168, 176, 11, colours.warm),
);
