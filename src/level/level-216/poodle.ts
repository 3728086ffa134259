/*
 * Draws the poodle, her legs, paws and pompons, and the picture of how she wants to look. Fur is
 * built up in two stages: `curl` makes one tuft, and `ball` puts tufts together into everything
 * round, from the pompons to her body. The legs come shaggy and smooth at one size on the same
 * wall colour, so one can be uncovered over the other. Both poodles share a frame too, and the
 * shaved one also appears inside the wish, which therefore has to be defined after it.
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
  placed,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

const FUR = '#f09a5e';
const SKIN = '#f9d9bb';
const INK = '#4a2b26';
export const WALL = '#93d2cd';

/** A curl of fur. */
const curl = (x: number, y: number, size: number): string =>
  circle(x, y + 3, size, shade(FUR)) +
  circle(x, y, size, FUR) +
  line(
    `M${x - size * 0.4} ${y + 2}q${size * 0.2} ${-size * 0.6} ${size * 0.6} ${-size * 0.2}`,
    shade(FUR),
    3,
  );

/** A ball of curls. */
const ball = (x: number, y: number, radius: number): string =>
  row(9, (i) => {
    // Nine curls stand in a ring at 0.66 of the radius, each 0.4 of it in size, so a ball reaches
    // slightly past its radius: for 60 it is 39.6 + 24 = 63.6. Leave that much room at the edge of
    // a picture.
    const angle = (i / 9) * 2 * Math.PI;
    return curl(
      Math.round(x + Math.cos(angle) * radius * 0.66),
      Math.round(y + Math.sin(angle) * radius * 0.66),
      radius * 0.4,
    );
  }) +
  circle(x, y, radius * 0.7, FUR) +
  curl(x - radius * 0.25, y - radius * 0.1, radius * 0.34) +
  curl(x + radius * 0.3, y + radius * 0.2, radius * 0.3);

const WIDTH = 260;
const HEIGHT = 290;
const both = symmetric(WIDTH / 2);

/**
 * Goes behind the legs in both pictures. In the smooth one it also paints over the fur that stood
 * out beside them.
 */
const ground = box(0, 0, WIDTH, HEIGHT, WALL);
/**
 * The legs start at y -6, above the picture, so that they run off its top edge. Their middles are
 * at x 70 and, mirrored, 190: 60 to either side of the centre.
 */
const leg = both(line('M72 -6V290', shade(SKIN), 40) + line('M70 -6V290', SKIN, 35));

/** The same legs before and after, on the same wall. */
export const legs = {
  shaggy: drawn(
    'shaggy',
    WIDTH,
    HEIGHT,
    ground,
    leg,
    both(
      row(24, (i) =>
        curl(42 + (i % 3) * 27 + scattered(i) * 6, 8 + Math.floor(i / 3) * 29 + scattered(i, 2) * 7, 20),
      ),
    ),
  ),
  smooth: drawn('smooth', WIDTH, HEIGHT, ground, leg, both(line('M62 20V90M62 112V128', '#ffffff', 6))),
};

/** What there is to shave: two legs. A tuft beside the bows may stay. */
export const SHAGGY: [number, number][] = [
  [28, 0],
  [112, 0],
  [112, 150],
  [148, 150],
  [148, 0],
  [232, 0],
  [232, 156],
  [28, 156],
];

/** Every poodle's pride. */
export const pompon = drawn(
  'pompon',
  140,
  170,
  ball(70, 100, 60),
  shape('M70 32L34 14Q26 32 36 50ZM70 32L106 14Q114 32 104 50Z', colours.purple),
  circle(70, 32, 12, shade(colours.purple)),
);

/**
 * The paws stand 78 to either side of the middle, 160. That is the distance of the legs once they
 * are enlarged: 60 * 1.3 = 78.
 */
export const paws = drawn(
  'paws',
  320,
  70,
  oval(160, 58, 120, 10, 'rgba(30,70,80,.2)'),
  ...[82, 238].map(
    (x) =>
      oval(x, 38, 48, 25, shade(SKIN)) +
      oval(x, 34, 47, 23, SKIN) +
      line(`M${x - 14} 36v16M${x + 14} 36v16`, shade(SKIN), 5),
  ),
);

/**
 * Half of the poodle's width of 360. Eyes and side curls are given for the left only.
 */
const sides = symmetric(180);

/** All of her above the legs. */
const poodle = (name: string, eyes: string, mouth: string): Picture =>
  drawn(
    name,
    360,
    400,
    ball(112, 306, 88),
    ball(248, 306, 88),
    ball(180, 284, 104),
    sides(ball(74, 150, 56) + ball(66, 206, 44)),
    shape('M112 120Q110 62 180 62Q250 62 248 120Q246 214 180 216Q114 214 112 120Z', shade(SKIN)),
    shape('M114 116Q112 62 180 62Q248 62 246 116Q244 206 180 208Q116 206 114 116Z', SKIN),
    ball(180, 56, 54) + sides(curl(132, 78, 20)),
    oval(180, 170, 44, 32, tint(SKIN, 0.45)),
    oval(180, 152, 19, 13, INK) + oval(174, 148, 6, 4, '#8d665f'),
    sides(eyes),
    mouth,
    box(116, 222, 128, 22, colours.purple, 11),
    circle(180, 250, 22, shade(colours.yellow)) + circle(180, 247, 21, colours.yellow),
    at(180, 247, shape('M0 -13L4 -4L13 -4L6 3L8 12L0 7L-8 12L-6 3L-13 -4L-4 -4Z', '#ffffff')),
  );

const open =
  circle(147, 122, 12, INK) +
  circle(143, 118, 4, '#ffffff') +
  line('M136 121L124 119M138 113L128 107', INK, 4);
const shut = line('M134 124Q147 108 160 124', INK, 6) + line('M134 120L125 114', INK, 5);

/**
 * The win swaps `shaggy` for `shaved` on the same node, so both need the same size and the same
 * place for the head.
 */
export const poodles = {
  shaggy: poodle('proud', open, line('M164 180Q180 188 196 180', INK, 5)),
  shaved: poodle('prouder', shut, shape('M162 180Q180 186 198 180Q194 202 180 202Q166 202 162 180Z', INK)),
};

/** How she wants to look, for everybody to see. */
export const wish: Picture = drawn(
  'wish',
  170,
  230,
  box(0, 6, 170, 224, shade(colours.purple), 16) + box(0, 0, 170, 222, colours.purple, 16),
  box(13, 13, 144, 196, '#fff3dc', 8),
  placed(poodles.shaved, 85, 82, 108),
  ...[62, 108].map(
    (x) =>
      line(`M${x} 134V190`, shade(SKIN), 13) +
      line(`M${x} 134V190`, SKIN, 10) +
      ball(x, 176, 17) +
      oval(x, 198, 14, 7, SKIN),
  ),
);
