/*
 * Draws a woman's face as separate pictures that a make-up level can show, hide and paint on.
 * Shapes are written in the coordinates of one sheet, with x to the right and y downwards from its
 * top left corner. Each piece is cut out of that sheet by a rectangle and put back at the matching
 * place around the face's middle, so pieces cut differently still fit together. `face` returns the
 * pieces without stacking them, and `outlines` makes the dashed hints on the same sheet.
 */
import { type NodeData, type NodeOptions, node, type Picture, picture, use } from '../../engine';
import { at, circle, drawn, faded, line, oval, shade, shape, symmetric, tint } from '../../look';
import { brush, Daub, ovalOutline } from '../daub';

/** Who sits there, and in which colours she leaves. */
export interface Complexion {
  /**
   * Also the base for the shaded closed lids and for the paler rims around the spots.
   */
  skin: string;
  hair: string;
  iris: string;
  /** Her headband and her bathrobe. */
  robe: string;
  /**
   * Used twice, for the painted eye shadow and for the lids of the open eyes, so that the colour
   * stays when she opens them.
   */
  lids: string;
  cheeks: string;
  /**
   * The painted lips only. Before that they have a fixed pale colour, the same for every
   * complexion.
   */
  lips: string;
}

/** All of her is drawn on one sheet of this size; the face's node is its middle. */
export const SHEET = { width: 500, height: 600 };
const MIDDLE = SHEET.width / 2;

/**
 * For a cut this is the top left corner and the size. The ovals given to `painted` use the same
 * four numbers as middle and radii.
 */
type Spot = readonly [x: number, y: number, width: number, height: number];

/**
 * Mirrors shapes at x = 250, so the paired features are written for the left side alone: an eye at
 * 181 has its partner at 319. It has to stand above `SHINE` and `RINGS`, which call it while the
 * module loads.
 */
export const both = symmetric(MIDDLE);

/** A part of the sheet as a picture of its own, drawn smaller by `zoom`. */
const cut = (name: string, [x, y, width, height]: Spot, shapes: string, zoom = 1): Picture =>
  drawn(name, width / zoom, height / zoom, at(-x / zoom, -y / zoom, shapes, 1 / zoom));

/**
 * Turns a cut's corner into its middle as seen from the middle of the sheet, with y upwards. The
 * lids' cut [120, 215, 260, 115] lands at x = 120 + 130 - 250 = 0 and y = 300 - 215 - 57.5 = 27.5.
 */
const placeOf = ([x, y, width, height]: Spot) => ({
  x: x + width / 2 - MIDDLE,
  y: SHEET.height / 2 - y - height / 2,
});

/** A part of her that can be shown and hidden. */
export const part = (name: string, spot: Spot, shapes: string, options: NodeOptions<[]> = {}): NodeData =>
  picture(name, cut(name, spot, shapes), { ...placeOf(spot), ...options });

interface Painting {
  /**
   * The picture is made this many times smaller and its node scaled up again, so the size on the
   * face stays the same.
   */
  zoom?: number;
  /** Shows where nothing is painted yet. */
  under?: NodeData;
  isShown?: boolean;
  /** `wiped` for what has to go. */
  paint?: typeof brush;
}

/**
 * A brush that stands in the middle of the face and paints a part of it. Zoomed, it paints in broader strokes.
 * Several ovals are measured as one outline.
 */
export function painted(
  name: string,
  spot: Spot,
  shapes: string,
  ovals: readonly Spot[],
  { zoom = 1, under, isShown = false, paint = brush }: Painting = {},
) {
  // Brings the ovals from the sheet into the small picture. For the powder, x = 250 becomes (250 -
  // 80) / 1.8, about 94, and the radius 148 about 82. Each oval ends on its first corner again, so
  // it is closed before the next one follows in the list.
  const outline = ovals.flatMap(([x, y, radiusX, radiusY]) => {
    const corners = ovalOutline((x - spot[0]) / zoom, (y - spot[1]) / zoom, radiusX / zoom, radiusY / zoom);
    return [...corners, corners[0]];
  });
  // Just the inner node is kept. The place and scale come from the new node around it, which must
  // undo the zoom.
  const inner = paint(name, cut(name, spot, shapes, zoom), {}, outline).children[0];
  const shown = node(`${name}-place`, { ...placeOf(spot), scale: zoom }, [inner]);
  // What lies under goes first, so the paint comes on top of it. Both hang on this node and are
  // shown and hidden with it.
  return node(name, { active: isShown, with: [use(Daub, { displayNode: inner })] }, [
    ...(under ? [under] : []),
    shown,
  ]);
}

// ---- Her shapes --------------------------------------------------------------------------------------------

export const HEAD = 'M90 270C86 130 414 130 410 270C414 400 330 486 250 486S86 400 90 270Z';
export const LID = 'M136 292C138 238 222 238 226 292Q181 318 136 292Z';
/**
 * Its lower edge is the same curve as the upper edge of the lower lip, so no gap opens between the
 * two. Change both together.
 */
const UPPER_LIP = 'M190 392Q228 386 250 398Q272 386 310 392Q250 428 190 392Z';
const LOWER_LIP = 'M190 392Q250 428 310 392Q292 444 250 444T190 392Z';

export const lips = (colour: string): string =>
  shape(LOWER_LIP, colour) +
  shape(UPPER_LIP, shade(colour)) +
  line('M232 428Q250 432 266 427', tint(colour, 0.5), 5);

const lashes = (ink: string): string =>
  line('M136 292Q181 320 226 292', ink, 7) + line('M146 300L134 312M163 307L156 321M181 309V324', ink, 5);

/**
 * One eye, built from back to front: lid, white, iris, pupil, lights, lashes. Another order would
 * bury the smaller circles.
 */
export const openEye = ({ lids, iris }: Complexion, ink: string): string =>
  shape('M126 276C134 222 226 222 230 284Q180 246 126 276Z', lids) +
  oval(181, 285, 40, 32, '#ffffff') +
  circle(184, 285, 29, iris) +
  circle(184, 285, 17, ink) +
  circle(195, 274, 9, '#ffffff') +
  circle(174, 296, 5, '#ffffff') +
  line('M136 286Q150 250 182 250T228 284', ink, 8) +
  line('M138 280L120 268M148 265L133 250M163 255L154 239', ink, 6);

/** What powder covers: a shiny forehead, nose and chin, and the spots of a long week. */
const SHINE = faded(
  0.6,
  at(250, 208, oval(0, 0, 62, 15, '#ffffff'), 1, -4) +
    oval(254, 330, 11, 22, '#ffffff') +
    oval(262, 458, 26, 9, '#ffffff') +
    both(at(140, 336, oval(0, 0, 9, 20, '#ffffff'), 1, 20)),
);
/**
 * Each entry is a middle and a radius. The rim, 5 wider, is drawn first, so a spot of 8 lies on a
 * circle of 13.
 */
const spots = (skin: string): string =>
  [
    [150, 388, 8],
    [186, 368, 6],
    [332, 372, 8],
    [352, 348, 5],
    [300, 212, 7],
    [206, 452, 6],
  ]
    .map(([x, y, size]) => circle(x, y, size + 5, mixed(skin)) + circle(x, y, size, '#d9544a'))
    .join('');
const mixed = (skin: string): string => tint(skin, 0.2);

/** Her head and shoulders, and her hair tied up. */
const bust = ({ skin, hair, robe }: Complexion): string =>
  circle(250, 66, 62, shade(hair)) +
  circle(250, 62, 58, hair) +
  line('M214 56Q246 28 282 50M222 82Q252 58 286 76', tint(hair, 0.25), 6) +
  oval(250, 240, 182, 176, hair) +
  shape('M196 440H304V600H196Z', skin) +
  oval(250, 476, 54, 30, 'rgba(120,50,30,.16)') +
  shape('M30 600Q40 520 190 510L250 560L310 510Q460 520 470 600Z', robe) +
  shape('M182 508L250 566L318 508L338 524L250 600L162 524Z', tint(robe, 0.45)) +
  both(oval(90, 298, 20, 32, skin) + circle(82, 338, 9, '#ffe08a')) +
  shape(HEAD, skin) +
  SHINE +
  spots(skin);

/** The band that keeps the hair out of her face. */
const hairband = ({ hair, robe }: Complexion): string =>
  shape('M70 268C40 90 460 90 430 268C420 190 360 172 250 172S80 190 70 268Z', hair) +
  line('M82 226C120 118 380 118 418 226', shade(robe), 46) +
  line('M82 222C120 114 380 114 418 222', robe, 42) +
  line('M104 186C150 122 350 122 396 186', tint(robe, 0.4), 6) +
  at(
    340,
    124,
    shape('M0 0C-30 -44 -70 -34 -62 0S-30 36 0 0C30 -44 70 -34 62 0S30 36 0 0Z', shade(robe)) +
      shape('M0 -4C-28 -42 -62 -32 -56 -2S-28 26 0 -4C28 -42 62 -32 56 -2S28 26 0 -4Z', tint(robe, 0.2)) +
      circle(0, -4, 14, robe),
    1,
    22,
  );

/** She sits before the mirror. */
export function face(look: Complexion) {
  const { skin, hair } = look;
  const ink = '#3d2a2e';
  const head: Spot = [80, 150, 340, 345];
  // Kept apart from the head, so that brows and nose can lie above the powder, which fills the
  // whole shape of the head.
  const features =
    both(line('M142 226Q178 206 218 222', hair, 10)) + line('M238 352Q250 364 263 352', '#c9805f', 7);
  // Shared by the eye shadow and the closed eyes, which therefore cover each other exactly.
  const lidSpot: Spot = [120, 215, 260, 115];
  const lipSpot: Spot = [188, 378, 124, 70];
  const cheekSpot: Spot = [96, 318, 308, 86];
  // Serves twice: under the lipstick, and as a part of its own, because the lipstick's node starts
  // hidden together with what lies under it.
  const pale = faded(0.5, lips('#c4524f'));
  const sheet: Spot = [0, 0, SHEET.width, SHEET.height];

  const powder = painted(
    'powder',
    head,
    shape(HEAD, skin) + faded(0.22, oval(250, 214, 70, 16, '#ffffff')),
    [[250, 325, 148, 140]],
    { zoom: 1.8, isShown: true },
  );
  // The lashes are in this picture too, else the painted colour would cover those of the closed
  // eyes.
  const shadow = painted('eye-shadow', lidSpot, both(shape(LID, look.lids) + lashes(ink)), [
    [181, 276, 38, 24],
    [319, 276, 38, 24],
  ]);
  // The measured ovals, 32 by 24, are smaller than the 46 by 36 of the soft outer colour, so its
  // rim needn't be filled.
  const blush = painted(
    'blush',
    cheekSpot,
    both(faded(0.35, oval(146, 361, 46, 36, look.cheeks)) + faded(0.6, oval(146, 361, 35, 26, look.cheeks))),
    [
      [146, 361, 32, 24],
      [354, 361, 32, 24],
    ],
    { zoom: 1.2 },
  );
  const lipstick = painted('lips', lipSpot, lips(look.lips), [[250, 413, 46, 22]], {
    under: part('bare-lips', lipSpot, pale),
  });
  const closedEyes = part('closed-eyes', lidSpot, both(faded(0.4, shape(LID, shade(skin))) + lashes(ink)));
  // Cut wider than the closed eyes: the outer lashes reach x = 120 and are 6 thick, so a cut that
  // began at 120 would clip them.
  const openEyes = part('open-eyes', [110, 215, 280, 115], both(openEye(look, ink)), { active: false });
  const paleLips = part('pale-lips', lipSpot, pale);
  return {
    behind: part('head', sheet, bust(look)),
    features: part('features', sheet, features),
    band: part('band', sheet, hairband(look)),
    powder,
    shadow,
    blush,
    lipstick,
    closedEyes,
    openEyes,
    paleLips,
  };
}

/**
 * Round ends add 3 on either side of a dash, so what is seen is about 20 of line and 4 of gap.
 */
const dashed = (d: string): string =>
  `<path d="${d}" fill="none" stroke="#ffffff" stroke-width="6" stroke-dasharray="14 10" stroke-linecap="round"/>`;
/**
 * Two half turns, since an SVG arc that ends where it starts draws nothing. For the lips it runs
 * from x = 178 by 144 to the right, and back.
 */
const around = (x: number, y: number, radiusX: number, radiusY: number): string =>
  dashed(
    `M${x - radiusX} ${y}a${radiusX} ${radiusY} 0 1 0 ${2 * radiusX} 0a${radiusX} ${radiusY} 0 1 0 ${-2 * radiusX} 0`,
  );

/**
 * The order here doesn't matter. `outlines` numbers its children by the order it is given, and
 * `FourStrokes` looks them up by step, so that order has to match the brushes.
 */
const RINGS = {
  powder: around(250, 330, 146, 140),
  shadow: both(around(181, 280, 56, 42)),
  blush: both(around(146, 361, 50, 38)),
  lipstick: around(250, 413, 72, 40),
};

/** Where each tool goes. */
export const outlines = (order: readonly (keyof typeof RINGS)[], isFirstShown: boolean): NodeData =>
  node(
    'outlines',
    {},
    order.map((stroke, index) =>
      part(`outline${index}`, [0, 0, SHEET.width, SHEET.height], RINGS[stroke], {
        active: isFirstShown && index === 0,
      }),
    ),
  );
