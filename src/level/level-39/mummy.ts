/*
 * Draws the mummy with two faces, the pyjamas under the bandages, and the case both closed and
 * open. The mummy and the pyjamas come from one pose at one scale, so they coincide when one shows
 * in place of the other. The bandages are strokes masked to the figure's outline, and the head is
 * painted over them with folds of its own. The two cases share a size and an outline for the same
 * reason.
 */
import alarm from 'noto:alarm-clock';
import mosquito from 'noto:mosquito';
import teddy from 'noto:teddy-bear';
import sleepy from 'noto:tired-face';
import type { NodeData, Picture } from '../../engine';
import {
  at,
  circle,
  colours,
  drawn,
  flattened,
  inside,
  type Looks,
  line,
  oval,
  person,
  placed,
  row,
  shape,
  silhouette,
} from '../../look';

const LINEN = '#f3ead2';
const FOLD = '#d9c9a3';
const [WIDTH, HEIGHT, SCALE] = [560, 700, 2];

/**
 * Shared by the bandaged and the undressed figure. A change here moves both, but BITE and the
 * mosquito are fixed numbers and would have to follow by hand.
 */
const pose: Looks = { arms: ['reach', 'up'], legs: 'walk' };
/**
 * What the caller gives comes last and so wins over the pose.
 */
const posed = (looks: Looks): NodeData => person('one', { ...pose, ...looks }, { scale: SCALE, y: 6 });
const plain = (looks: Looks): Picture => flattened('figure', WIDTH, HEIGHT, posed(looks));

/**
 * Skin, clothes and shoes in one colour leave a blank figure, which is both the ground for the
 * strips and the shape of their mask. The strips run 330 to either side of the middle, past the
 * picture's edge, and the mask cuts them.
 */
const wrapped = plain({ shirt: LINEN, trousers: LINEN, skin: LINEN, shoes: LINEN });
/** Strips go round it in all directions. */
const strips = row(30, (i) =>
  at(
    WIDTH / 2,
    i * 26 - 20,
    line(`M-330 ${(i % 3) * 9}Q0 ${26 - (i % 4) * 14} 330 ${(i % 5) * 7}`, FOLD, 5),
    1,
    [-9, 6, -3, 11][i % 4],
  ),
);

/** A mask shows what lies under white: the strips stay on the figure. */
const clipped = (name: string, figure: Picture, shapes: string): string =>
  `<mask id="${name}" x="0" y="0" width="${WIDTH}" height="${HEIGHT}" maskUnits="userSpaceOnUse">${silhouette(figure, '#ffffff').svg}</mask><g mask="url(#${name})">${shapes}</g>`;

/** The middle of the face, down in the picture. */
const FACE = 175;
/**
 * The sight is drawn round (0, 0), the middle of the face. Each fold is a chord of a circle of
 * 130, inside the disc of 139: for i = 0 the height is -104 and the ends are at ±√(16900 - 10816)
 * = ±78. A seventh fold, at 148, would have the root of a negative number and give NaN. The dark
 * slit covers the folds, and the loose end of bandage goes on last.
 */
const face = (sight: string): string =>
  circle(WIDTH / 2, FACE, 139, LINEN) +
  at(
    WIDTH / 2,
    FACE,
    row(6, (i) =>
      line(
        `M${-Math.sqrt(130 ** 2 - (i * 42 - 104) ** 2)} ${i * 42 - 104}Q0 ${i * 42 - 80 - (i % 2) * 46} ${Math.sqrt(130 ** 2 - (i * 42 - 104) ** 2)} ${i * 42 - 104}`,
        FOLD,
        6,
      ),
    ),
  ) +
  at(WIDTH / 2, FACE, oval(0, -12, 100, 37, '#4b3a3f') + sight) +
  at(WIDTH / 2, FACE, shape('M112 64L190 92L176 118L100 92Z', LINEN) + line('M118 80L180 104', FOLD, 5));

const eyes = (y: number) => circle(-42, y, 21, colours.white) + circle(42, y, 21, colours.white);
/**
 * The face follows the strips, so none of them crosses the eyes.
 */
const mummy = (name: string, sight: string): Picture =>
  drawn(name, WIDTH, HEIGHT, wrapped.svg, clipped('linen', wrapped, strips), face(sight));

/**
 * The brows rise towards the middle, from -42 to -56, which makes him look worried.
 */
export const sadMummy = mummy(
  'sad-mummy',
  eyes(-12) +
    circle(-38, -6, 10, colours.ink) +
    circle(38, -6, 10, colours.ink) +
    line('M-76 -42L-26 -56M76 -42L26 -56', '#4b3a3f', 9),
);
export const gladMummy = mummy(
  'glad-mummy',
  line('M-64 -4Q-42 -34 -20 -4M20 -4Q42 -34 64 -4', colours.white, 10),
);

/** What he wears under his bandages. */
export const pyjamas = drawn(
  'pyjamas',
  WIDTH,
  HEIGHT,
  plain({
    face: sleepy,
    hair: 'tuft',
    shirt: colours.cool,
    detail: 'buttons',
    detailColour: colours.white,
    trousers: '#74d0ff',
    shoes: colours.skin,
  }).svg,
  placed(mosquito, 92, 284, 66, -20),
);
/** Where the mosquito was, from the middle of the picture (y up). */
export const BITE = { x: -150, y: 24 };

/** His case stands open, or lets itself be looked into. */
const CASE =
  'M95 6C150 6 168 50 162 110C186 150 190 200 180 260L150 500H40L10 260C0 200 4 150 28 110C22 50 40 6 95 6Z';
/**
 * The stripes are 16 high and 36 apart, and wider than the picture; the outline of the case cuts
 * them to shape.
 */
export const sarcophagus = drawn(
  'sarcophagus',
  190,
  516,
  oval(95, 504, 74, 10, 'rgba(0,0,0,.13)'),
  shape(CASE, '#e0a93a'),
  inside(
    'case',
    shape(CASE, ''),
    row(11, (i) => shape(`M-10 ${150 + i * 36}H200V${166 + i * 36}H-10Z`, i % 2 ? '#3d7fb8' : '#2f5f94')),
  ),
  oval(95, 84, 46, 54, '#f7cf6b'),
  circle(78, 78, 8, colours.ink) + circle(112, 78, 8, colours.ink),
  line('M80 108Q95 118 110 108', colours.ink, 6),
  line('M95 138V170', '#2f5f94', 14),
  line('M48 232L142 274M142 232L48 274', '#f7cf6b', 16),
);
/**
 * Shrinking to 0.86 works from the path's corner, so the copy needs a shift of 95 - 95 * 0.86 ≈ 13
 * and 258 - 258 * 0.86 ≈ 36 to sit in the middle. The replacement depends on the exact text that
 * at() writes: if that changes, nothing matches and the lining slips without an error.
 */
export const bedroom = drawn(
  'case-inside',
  190,
  516,
  shape(CASE, '#6b4b2a'),
  at(95, 258, shape(CASE, '#8a6338'), 0.86).replace('translate(95 258)', 'translate(13 36)'),
  placed(alarm, 95, 130, 76),
  placed(teddy, 95, 380, 108),
);
