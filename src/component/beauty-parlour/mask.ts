/*
 * Builds the face for a spa visit as a stack of layers, together with the soap bubble. `spaFace`
 * takes the common parts from `face` and adds soot, water drops, cream, a faint sheet, a finished
 * mask and a glow. It returns the stack in drawing order as `who`, and the same nodes again by
 * name, so that a level can switch them without searching. Sheet, finished mask and glow start
 * inactive.
 */
import { node, picture } from '../../engine';
import { at, circle, drawn, faded, line, oval, row, scattered, shape, tint } from '../../look';
import { wiped } from '../daub';
import { both, type Complexion, face, HEAD, lips, openEye, painted, part } from './face';

/**
 * Left, top, width and height in the face drawing: 80 + 340 / 2 = 250, the middle line of the
 * face.
 */
const HEAD_SPOT = [80, 150, 340, 345] as const;
const AREA = [[250, 325, 148, 140]] as const;

/** Cream all over, but not on the eyes and the mouth. */
const CREAM =
  'M104 270C102 160 398 160 396 270C398 392 326 470 250 470S102 392 104 270Z' +
  'M132 286a49 34 0 1 0 98 0a49 34 0 1 0 -98 0Z' +
  'M270 286a49 34 0 1 0 98 0a49 34 0 1 0 -98 0Z' +
  'M176 412a74 38 0 1 0 148 0a74 38 0 1 0 -148 0Z';
/**
 * The even-odd rule turns the three inner ovals of `CREAM` into holes; with the default rule they
 * could be filled as well. The eye holes centre on x 181 and 319 at y 286, the mouth on 250, 412.
 */
const cream = (colour: string): string =>
  `<path d="${CREAM}" fill="${colour}" fill-rule="evenodd"/>` +
  both(line('M122 340Q136 390 168 424M196 204Q226 192 244 192', tint(colour, 0.45), 9));

/**
 * The height is fixed at 286, the middle of the eye holes in `CREAM`, so only x is passed. Eight
 * seeds at 45 degrees make the full turn.
 */
const cucumber = (x: number): string =>
  at(
    x,
    286,
    circle(0, 3, 49, 'rgba(60,90,40,.3)') +
      circle(0, 0, 48, '#5aa84f') +
      circle(0, 0, 41, '#d9f2b4') +
      row(8, (i) => at(0, 0, oval(0, -21, 4, 9, '#a9d67e'), 1, i * 45)),
  );

/** She has been at the chimney. */
const SOOT = faded(
  0.5,
  line('M128 350Q150 366 192 362M132 372Q158 388 186 382', '#4a3f3c', 13) +
    line('M300 372Q338 366 366 340', '#4a3f3c', 15) +
    line('M214 196Q262 214 312 198M236 214Q258 222 280 216', '#4a3f3c', 12) +
    line('M272 462Q296 458 312 444', '#4a3f3c', 11) +
    oval(252, 336, 15, 12, '#4a3f3c'),
);

/** A face that is washed, dried, and creamed. */
export function spaFace(look: Complexion, maskColour: string) {
  const her = face(look);
  const clean = part('clean', HEAD_SPOT, shape(HEAD, look.skin));
  const dusty = part('dusty', HEAD_SPOT, shape(HEAD, look.skin) + SOOT);
  const drops = painted(
    'drops',
    HEAD_SPOT,
    row(34, (i) => {
      // For scattered values from 0 to 1, x runs from 122 to 378 and y from 200 to 430, which
      // keeps the drops on the face.
      const [x, y] = [122 + scattered(i) * 256, 200 + scattered(i, 7) * 230];
      const size = 0.7 + scattered(i, 3) * 0.7;
      return at(
        x,
        y,
        shape('M0 -15Q13 4 9 10A11 11 0 0 1 -9 10Q-13 4 0 -15Z', '#7cc9f2') + circle(-3, 7, 3, '#ffffff'),
        size,
      );
    }),
    AREA,
    { zoom: 1.8, paint: wiped },
  );
  const mask = painted('mask', HEAD_SPOT, cream(maskColour), AREA, { zoom: 1.8 });
  // Inactive and at opacity 0 as well, so it needs both changed before it can be seen.
  const sheet = part('mask-sheet', HEAD_SPOT, faded(0.35, cream('#ffffff')), { active: false, opacity: 0 });
  // Has the same cream as `mask`, so it can take its place unnoticed but for the slices over the
  // eyes.
  const done = part('mask-done', HEAD_SPOT, cream(maskColour) + cucumber(181) + cucumber(319), {
    active: false,
  });
  const glow = node('glow', { active: false }, [
    part('glow-eyes', [110, 215, 280, 115], both(openEye(look, '#3d2a2e'))),
    part('glow-cheeks', [96, 318, 308, 86], both(faded(0.5, oval(146, 361, 42, 32, look.cheeks)))),
    part('glow-lips', [188, 378, 124, 70], lips(look.lips)),
  ]);
  // Has a size but no picture: it marks out the face and draws nothing.
  const area = node('face-area', { y: -25, width: 350, height: 380 });
  // Small bubbles find room beside each other, also where a hurried finger leaves out much of its way.
  const foam = node('foam', { scale: 0.65 });
  // Later nodes lie over earlier ones: soot covers the clean skin, cream covers the features, and
  // the band stays on top of it all.
  return {
    who: [
      her.behind,
      clean,
      dusty,
      her.powder,
      her.features,
      her.closedEyes,
      her.paleLips,
      glow,
      area,
      foam,
      drops,
      sheet,
      mask,
      done,
      her.band,
    ],
    wash: her.powder,
    closedEyes: her.closedEyes,
    dusty,
    drops,
    mask,
    sheet,
    done,
    glow,
    area,
    foam,
  };
}

/**
 * The ring reaches 45 + 2.5 = 47.5 from the middle, just inside the filling's 48.
 */
const sphere = drawn(
  'sphere',
  100,
  100,
  circle(50, 50, 48, 'rgba(255,255,255,.55)'),
  `<circle cx="50" cy="50" r="45" fill="none" stroke="#a8dcf5" stroke-width="5"/>`,
  oval(33, 30, 13, 9, '#ffffff'),
  line('M74 66Q68 78 56 80', '#f7c5e2', 6),
);
/** A soap bubble, to be copied. */
export const sphereNode = picture('bubble', sphere, { active: false });
