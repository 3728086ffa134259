/*
 * Draws the cat in layers that the prefab stacks: the shorn body, the coat that hides it, and the
 * face on top. Fur comes from one helper that sets round curls along an oval, used large for the
 * coat and small for mane, boots and tuft. Coat and shorn body share a canvas of 500 by 520, so
 * they fit over each other at the same place and scale. The clipper is drawn apart from them.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

const FUR = '#f7f2fb';
const SHADE = '#d5c9e3';
const SKIN = '#f2c4bb';
const INK = '#4a3a55';
/**
 * The middle of the cat's 500 wide pictures. Paired pieces are written for the left half and
 * mirrored about it, so x = 196 comes back at x = 304.
 */
const AXIS = 250;

const pair = symmetric(AXIS);

/** Curls of fur along an oval. */
const fluff = (
  x: number,
  y: number,
  radiusX: number,
  radiusY: number,
  count: number,
  size: number,
): string => {
  // The coat's 20 curls stand 18 degrees apart: the first at (440, 290), the sixth at (250, 470).
  const places = Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    return [Math.round(x + Math.cos(angle) * radiusX), Math.round(y + Math.sin(angle) * radiusY)];
  });
  // The order makes the shading. Dark curls come first, 7 units lower, then the oval covers their
  // inner parts, then white curls cover the rest but for a thin edge below. With the oval last,
  // the white curls would lose their inner halves.
  return (
    places.map(([cx, cy]) => circle(cx, cy + 7, size, SHADE)).join('') +
    oval(x, y, radiusX, radiusY, FUR) +
    places.map(([cx, cy]) => circle(cx, cy, size, FUR)).join('')
  );
};

const curl = (x: number, y: number): string => at(x, y, line('M-15 0Q-8 16 8 12T14 -6', SHADE, 7));

/** All that fur, without the face. */
export const coat = drawn(
  'coat',
  500,
  520,
  fluff(250, 290, 190, 180, 20, 42),
  row(26, (i) => {
    // Each curl is turned 2.4 radians, about 137.5 degrees, from the one before, so they don't
    // line up in rays.
    const angle = i * 2.4;
    // The root keeps the curls about equally dense: the distance grows from 36 to 196, fast at
    // first and ever more slowly.
    const radius = 36 + Math.sqrt(i) * 32;
    return curl(250 + Math.cos(angle) * radius, 300 + Math.sin(angle) * radius * 0.96);
  }),
);

/**
 * The area to be shorn, around the coat's own middle. The curls reach 190 + 42 = 232 sideways and
 * 180 + 42 = 222 up and down; this oval stops 17 short of both, within the fringe.
 */
export const COAT = { x: 250, y: 290, radiusX: 215, radiusY: 205 };

/** What was under it, as the barber leaves it: boots, a mane and a tuft. */
export const shorn = drawn(
  'shorn',
  500,
  520,
  shadow(250, 494, 130),
  line('M318 420Q420 420 424 330Q424 290 404 262', shade(SKIN), 26),
  line('M318 416Q414 416 418 330Q418 292 400 264', SKIN, 20),
  fluff(400, 236, 24, 26, 9, 17),
  shape('M196 260Q180 380 188 440Q196 480 250 480T312 440Q320 380 304 260Z', shade(SKIN)),
  shape('M198 256Q184 376 192 434Q198 470 246 470T304 434Q312 376 300 256Z', SKIN),
  row(3, (i) => line(`M${236 - i * 3} ${356 + i * 26}h${28 + i * 6}`, shade(SKIN), 5)),
  pair(box(196, 380, 36, 92, tint(SKIN, 0.2), 18)),
  pair(fluff(212, 474, 24, 13, 9, 15)),
  fluff(250, 236, 96, 56, 16, 27),
);

/**
 * Left side only; `face` mirrors it, and likewise the whiskers.
 */
const ear =
  shape('M150 96Q136 26 156 18Q200 34 220 76Z', SHADE) + shape('M162 86Q152 44 164 36Q190 46 204 76Z', SKIN);
const whiskers = line('M128 176l-46 -9M126 194l-46 8', SHADE, 5);

const face = (name: string, eyes: string, mouth: string) =>
  drawn(
    name,
    500,
    280,
    pair(ear),
    fluff(250, 158, 104, 84, 18, 20),
    pair(whiskers),
    eyes,
    shape('M236 176H264Q262 192 250 194Q238 192 236 176Z', '#ef8fa0'),
    mouth,
  );

/**
 * Both moods share canvas, ears and fur, so the win can swap one for the other in place.
 */
export const faces = {
  content: face(
    'content',
    pair(line('M186 150Q204 134 222 150', INK, 7)),
    line('M228 206Q240 214 250 200Q260 214 272 206', INK, 6),
  ),
  offended: face(
    'offended',
    pair(
      oval(204, 148, 20, 17, '#c8e06a') +
        oval(208, 148, 6, 14, INK) +
        shape('M178 122L230 136V146Q204 130 180 136Z', SHADE) +
        line('M180 128L228 142', INK, 8),
    ),
    line('M226 218Q250 196 274 218', INK, 7),
  ),
};

/** Its blade is at the top. */
export const clipper = drawn(
  'clipper',
  120,
  260,
  row(7, (i) => box(24 + i * 11, 2, 7, 26, '#8b97a8', 3)),
  box(18, 20, 84, 26, '#b9c4d2', 6),
  shape('M16 46H104Q112 60 104 100V214Q104 254 60 254T16 214V100Q8 60 16 46Z', shade(colours.purple)),
  shape('M16 46H100Q106 60 98 100V206Q98 244 57 244T16 206V100Q8 60 16 46Z', colours.purple),
  line('M30 66V190', tint(colours.purple, 0.45), 9),
  box(48, 96, 26, 52, colours.paper, 13),
  circle(61, 112, 10, colours.fresh),
);
