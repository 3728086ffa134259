/*
 * Draws the parts of a kangaroo from colours that are passed in, so the same shapes serve for her,
 * for him and for the joey. The heads differ by mood but share one size and outline, which lets a
 * clip swap them as frames. The pouch comes in layers, with the opening, the front, the zip and
 * its tab as separate pictures, so that they can be stacked around the joey and moved or faded one
 * by one.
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

const INK = '#4a2c26';

/** A kangaroo's body from the front, with one arm on its hip and the other one raised. */
export const body = (name: string, fur: string, belly: string): Picture => {
  const dark = shade(fur);
  // Drawn once for the left side and mirrored about x 170, the middle of the 340 wide picture: the
  // thigh at x 94 appears again at x 246.
  const leg =
    oval(94, 366, 58, 74, dark) +
    oval(80, 444, 62, 25, fur) +
    row(2, (i) => line(`M${40 + i * 22} 440V456`, dark, 5));
  // The order makes the depth. The tail, the legs and both arms come before the trunk, which
  // covers their inner ends. The paw on the hip is added last, so that it rests on the body.
  return drawn(
    name,
    340,
    480,
    shadow(170, 462, 150),
    line('M250 380Q316 440 314 330', dark, 44),
    leg,
    mirrored(170, leg),
    line('M92 150Q26 214 84 262', dark, 34),
    line('M248 150Q318 130 300 62', dark, 34),
    circle(300, 56, 22, fur),
    shape(
      'M124 40Q170 12 216 40C246 96 284 226 280 300C276 396 236 436 170 436S64 396 60 300C56 226 94 96 124 40Z',
      fur,
    ),
    shape(
      'M170 116C214 130 244 230 240 300C236 378 214 408 170 408S104 378 100 300C96 230 126 130 170 116Z',
      belly,
    ),
    circle(88, 264, 22, fur),
  );
};

/**
 * The record of moods below is typed with these names, so a new one doesn't compile until it has a
 * face.
 */
type Mood = 'angry' | 'shocked' | 'sorry' | 'glad' | 'sleepy';

/**
 * Takes the left eye and adds its mirror image about x 100, the middle of the 200 wide head. An
 * eye at x 68 gets its partner at x 132.
 */
const eyes = (open: string): string => open + mirrored(100, open);
/**
 * The pupil is at x 71 in a white at x 68, so it sits 3 closer to the nose. Mirrored, the other
 * eye does the same, and both look slightly inwards.
 */
const ball = circle(68, 128, 15, colours.white) + circle(71, 130, 9, INK) + circle(74, 126, 3, colours.white);
/**
 * Angry and sorry share their eyeballs, and the brow tells them apart: towards the nose it drops
 * from y 100 to 116 in one and rises from 106 to 94 in the other. The tear stands outside eyes(),
 * or it would be mirrored and run on both sides.
 */
const moods: Record<Mood, string> = {
  angry:
    eyes(ball + line('M46 100L86 116', INK, 9)) +
    shape('M78 200Q100 176 122 200Q118 220 100 220T78 200Z', INK) +
    oval(100, 213, 12, 6, colours.red),
  shocked:
    eyes(circle(68, 126, 20, colours.white) + circle(68, 128, 8, INK) + line('M50 92Q66 82 82 90', INK, 7)) +
    oval(100, 207, 12, 15, INK),
  sorry:
    eyes(ball + line('M48 106L84 94', INK, 8)) +
    line('M80 208Q90 198 100 206T120 204', INK, 7) +
    shape('M160 84Q178 112 160 120T160 84Z', colours.cool),
  glad:
    eyes(line('M52 130Q68 110 84 130', INK, 8)) +
    shape('M74 192Q100 204 126 192Q122 224 100 224T74 192Z', INK) +
    oval(100, 216, 13, 7, colours.red),
  sleepy: eyes(line('M52 124Q68 138 84 124', INK, 8)) + line('M90 208H110', INK, 7),
};

/** A head with long ears; its neck is at the lower edge. */
export const head = (fur: string, muzzle: string, mood: Mood): Picture => {
  // Drawn around its own origin, so that the tilt of -16 turns it about its middle before it is
  // placed at (56, 56).
  const ear = at(56, 56, oval(0, 0, 25, 56, shade(fur)) + oval(2, 6, 13, 40, colours.pink), 1, -16);
  // The ears come before the skull, which hides their lower ends. The mood is added last, on top
  // of the muzzle.
  return drawn(
    `kangaroo-${mood}`,
    200,
    250,
    ear,
    mirrored(100, ear),
    shape('M100 70C148 70 168 104 160 140C154 176 148 240 100 240S46 176 40 140C32 104 52 70 100 70Z', fur),
    oval(100, 194, 44, 42, muzzle),
    oval(100, 166, 20, 14, INK),
    circle(94, 161, 5, tint(INK, 0.5)),
    moods[mood],
  );
};

/**
 * The front, the zip and the opening share this width, so they line up when centred on the same x.
 * Their paths take 95 as the middle, so they would have to change along with it.
 */
const POUCH = 190;
/** The front of her pouch: it hides who sits in it. */
export const pouch = (fur: string): Picture =>
  drawn(
    'pouch',
    POUCH,
    150,
    shape('M8 14Q95 34 182 14C190 100 150 146 95 146S0 100 8 14Z', shade(fur)),
    shape('M12 22Q95 42 178 22C182 98 146 138 95 138S8 98 12 22Z', fur),
  );

/** Its upper edge with the two rows of a zip. */
export const zip = drawn(
  'zip',
  POUCH,
  44,
  line('M12 12Q95 32 178 12', '#8d95a3', 17),
  row(13, (i) => {
    // Thirteen teeth, 13.2 apart, from x 16 to x 174.4.
    const x = 16 + i * 13.2;
    // The parabola makes the teeth follow the sagging band. At x 95 the square is 0 and a tooth
    // starts at y 15; at x 16 the square is about 0.91 and it starts near y 6.
    return box(x - 3, 5 + 20 * (1 - ((x - 95) / 83) ** 2) * 0.5, 6, 15, '#dfe4ec', 2);
  }),
);
/**
 * Apart from the zip, because it slides along it on its own.
 */
export const tab = drawn(
  'tab',
  50,
  64,
  box(12, 0, 26, 24, colours.warm, 7),
  box(17, 18, 16, 40, shade(colours.warm), 8),
  box(17, 18, 12, 37, colours.yellow, 6),
);
/** The dark inside of the open pouch. */
export const opening = drawn('opening', POUCH, 50, oval(95, 25, 84, 21, '#5b3a33'));

/**
 * The white brim is added after the cloth and the stripes and covers the cloth's lower edge.
 */
export const nightcap = drawn(
  'nightcap',
  150,
  110,
  shape('M26 86Q30 24 78 14Q128 8 138 74Q112 50 112 90Z', colours.cool),
  line('M52 36L88 70M82 18L106 46', tint(colours.cool, 0.6), 9),
  box(18, 76, 104, 24, colours.white, 12),
  circle(136, 82, 13, colours.white),
);
