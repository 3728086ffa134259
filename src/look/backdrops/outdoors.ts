/*
 * Draws the outdoor backdrops as lists of SVG shapes, painted from the sky forwards so that nearer
 * things cover farther ones; changing the order changes what is hidden. Except in `space`, the
 * horizon is first turned into `y`, counted down from the picture's top, and most of the scenery
 * is placed relative to it. Stars and snowflakes share a test that leaves the question's place
 * empty. `night` and `space` go through `darkBackdrop`, which makes `inkOn` choose light letters
 * for them.
 */
import type { NodeData, Sprite } from '../../engine';
import { blend, colours, shade, tint } from '../colours';
import { at, box, circle, line, oval, row, scattered, shape } from '../shapes';
import { backdrop, darkBackdrop, down, HEIGHT, QUESTION, WIDTH } from './backdrop';
import { bush, cloud, fir, from, hill, strewn, sun, tuft } from './scenery';

/**
 * A small window with a cross. Its frame runs from y - 33 to y + 27, so its true middle, where the
 * bar lies, is 3 above the given y.
 */
const pane = (x: number, y: number, light: string): string =>
  box(x - 25, y - 33, 50, 60, colours.white, 8) +
  box(x - 18, y - 26, 36, 46, light, 4) +
  line(`M${x} ${y - 26}V${y + 20}M${x - 18} ${y - 3}H${x + 18}`, colours.white, 5);

/** A house that stands on (x, y). */
function house(
  x: number,
  y: number,
  width: number,
  floors: number,
  colour: string,
  light = '#a9dcff',
): string {
  // Each floor takes 108, and 16 more remain under the eaves: two floors make 232.
  const height = floors * 108 + 16;
  // Shaded twice, to stand out from the side strip and the chimney, which are shaded once. The
  // door has this colour too.
  const roof = shade(shade(colour));
  // Drawn around the middle of its foot, so heights are negative. The window loop skips the first
  // two places because the ground floor has a door on the left and its own window on the right; a
  // house of one floor gets nothing from the loop.
  return at(
    x,
    y,
    box(-width / 2, -height, width, height, colour) +
      box(width / 2 - 14, -height, 14, height, shade(colour)) +
      shape(
        `M${-width / 2 - 14} ${-height}L${-width / 2 + 26} ${-height - 74}H${width / 2 - 26}L${width / 2 + 14} ${-height}Z`,
        roof,
      ) +
      box(width / 4 - 12, -height - 98, 26, 60, shade(colour), 3) +
      row(floors * 2, (i) =>
        i < 2 ? '' : pane(i % 2 ? width / 4 - 2 : -width / 4, -52 - Math.floor(i / 2) * 108, light),
      ) +
      shape(`M-${width / 4 + 26} 0V-62q0 -22 26 -22t26 22V0Z`, roof) +
      circle(-width / 4 + 14, -36, 4, colours.yellow) +
      pane(width / 4 - 2, -50, light),
  );
}

interface Street {
  /** The height of the pavement's far edge. The road begins 90 below it. */
  horizon?: number;
  /**
   * Also mixed into the distant blocks behind the houses, which makes them look far off under any
   * sky.
   */
  sky?: string;
  /** Of the lower houses: one keeps the question clear of roofs. */
  storeys?: number;
  /**
   * Wall colours from left to right; their number is the number of houses. Four, 196 apart, fill
   * the width from -7 to 763; a fifth would begin at 777, out of the picture.
   */
  houses?: readonly string[];
  road?: boolean;
}

/** A row of houses, the pavement and a road. */
export function street(options: Street = {}): NodeData<Sprite> {
  const { horizon = -100, sky = colours.sky, road = true } = options;
  const { storeys = 2, houses = ['#ffc98f', '#8fd0c6', '#f5a3a3', '#c9b6ee'] } = options;
  const y = down(horizon);
  const tarmac = '#7d8798';
  // Houses with an even index get one floor more, so two storeys give 3, 2, 3, 2. The ground is
  // laid in bands that start at y, y + 76, y + 92, y + 600 and y + 616: pavement, kerb, road,
  // kerb, pavement. Without a road only the first band stays, and the seams in the pavement go as
  // well.
  return backdrop(
    'street',
    box(0, 0, WIDTH, HEIGHT, sky),
    row(7, (i) => box(-10 + i * 112, y - 330 - (i % 3) * 46, 104, 400, blend(sky, '#7fa7c9', 0.28), 8)),
    houses.map((colour, i) => house(84 + i * 196, y, 182, storeys + ((i + 1) % 2), colour)).join(''),
    bush(182, y + 2, 0.5),
    bush(574, y + 2, 0.5),
    from(y, '#e6dccb'),
    road
      ? row(9, (i) => line(`M${20 + i * 92} ${y + 4}L${-20 + i * 100} ${y + 74}`, '#d3c6b0', 4)) +
          from(y + 76, '#bfb3a0') +
          from(y + 92, tarmac) +
          row(5, (i) => box(10 + i * 164, y + 330, 96, 16, '#f5efe0', 5))
      : '',
    road ? from(y + 600, '#bfb3a0') + from(y + 616, '#e6dccb') : '',
  );
}

/** Dunes under a hot sky. */
export function desert({ horizon = -20, sky = '#ffe9bd', sand = '#f2cb84' } = {}): NodeData<Sprite> {
  const y = down(horizon);
  // The remainder spreads the ripples over the width in a fixed pattern: the first four start at x
  // = 30, 253, 476 and 59, each 52 lower than the one before. None starts beyond 669, so with its
  // length of 70 each ends inside the picture.
  return backdrop(
    'desert',
    box(0, 0, WIDTH, HEIGHT, sky),
    sun(590, y - 200, 62),
    hill(y - 30, y - 90, y - 10, blend(sky, sand, 0.6)),
    shape(`M0 ${y + 40}Q200 ${y - 60} 430 ${y + 30}T750 ${y - 10}V${HEIGHT}H0Z`, tint(sand, 0.25)),
    shape(`M0 ${y + 130}Q260 ${y + 30} 520 ${y + 110}T750 ${y + 90}V${HEIGHT}H0Z`, sand),
    row(9, (i) => line(`M${30 + ((i * 223) % 640)} ${y + 190 + i * 52}q34 -16 70 0`, shade(sand), 6)),
  );
}

/** Sand and sea, with a palm. */
export function beach({
  horizon = 80,
  sky = colours.sky as string,
  palm = true,
  sunX = 590,
  cloudX = 300,
} = {}): NodeData<Sprite> {
  // With the default horizon y is 920, which puts the sun's centre at 730 and the cloud at 760,
  // both below the question's place.
  const y = down(horizon);
  // A leaf grows from (0, 0) to the right and is turned about that point, so all leaves meet where
  // the crown is placed.
  const leaf = (degrees: number, colour: string): string =>
    at(0, 0, shape('M0 0C40 -46 110 -44 146 6C104 -14 50 -10 0 0Z', colour), 1, degrees);
  // Stands on (0, 0). The crown sits at (44, -266), about the middle of the trunk's upper end, and
  // has to move if the trunk's outline changes. The leaves on the left are drawn like those on the
  // right and mirrored by the scale '-1 1'.
  const tree =
    shape('M-14 0C-4 -110 4 -190 34 -268L54 -262C32 -180 22 -100 20 0Q4 8 -14 0Z', colours.wood) +
    at(
      44,
      -266,
      leaf(-60, shade(colours.green)) +
        leaf(12, shade(colours.green)) +
        leaf(-18, colours.green) +
        at(0, 0, leaf(-20, colours.green) + leaf(24, shade(colours.green)), '-1 1') +
        circle(8, 12, 13, colours.brown) +
        circle(-14, 14, 13, colours.brown),
    );
  // Foam, wet sand and dry sand share one curve, started at y + 190, y + 212 and y + 232. Each
  // covers the one before except for a strip of about 20, so they need this order and equal
  // shapes.
  return backdrop(
    'beach',
    box(0, 0, WIDTH, HEIGHT, sky),
    sun(sunX, y - 190, 50),
    cloud(cloudX, y - 160, 0.8),
    from(y, '#58b7e6'),
    from(y + 70, colours.water),
    row(9, (i) => line(`M${30 + ((i * 211) % 660)} ${y + 26 + (i % 4) * 36}q16 -10 32 0t32 0`, '#c6ecfb', 5)),
    shape(
      `M0 ${y + 190}Q120 ${y + 150} 250 ${y + 190}T520 ${y + 190}T750 ${y + 176}V${HEIGHT}H0Z`,
      '#e4f7fc',
    ),
    shape(
      `M0 ${y + 212}Q120 ${y + 172} 250 ${y + 212}T520 ${y + 212}T750 ${y + 198}V${HEIGHT}H0Z`,
      shade('#fbe7b4'),
    ),
    shape(
      `M0 ${y + 232}Q120 ${y + 192} 250 ${y + 232}T520 ${y + 232}T750 ${y + 218}V${HEIGHT}H0Z`,
      colours.sand,
    ),
    strewn(y + 270, y + 900, 36, (x, y) => oval(x, y, 7, 4, '#ecca85')),
    palm ? at(56, y + 290, oval(10, 0, 60, 9, 'rgba(0,0,0,.1)') + tree, 1.15) : '',
  );
}

/** In the question's place there are no dots: beside a letter they read as full stops. */
const isBehindWords = (y: number): boolean => y > down(QUESTION.top) && y < down(QUESTION.bottom);

/** Stars down to a height. */
const stars = (count: number, lowest: number): string =>
  row(count, (i) => {
    // The height takes a second argument that x does without. With one value for both, x and y
    // would grow together and the stars would lie on a slanting line.
    const y = Math.round(scattered(i, 7) * lowest);
    // A star here is left out, not moved, so fewer than `count` may appear. The place runs from
    // 530 to 670: a star at 600 goes, one at exactly 530 stays.
    if (isBehindWords(y)) return '';
    // Radii go round from 2 to 5; every third star, from the first on, is yellow, and the others
    // are translucent white.
    return circle(Math.round(scattered(i) * WIDTH), y, 2 + (i % 4), i % 3 ? '#ffffff90' : '#ffe9a3');
  });

/** Dark hills under the moon and many stars. */
export function night({
  horizon = -60,
  sky = colours.night as string,
  ground = '#2f6b62',
  moon = true,
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  // Darker than the hills, also where the ground has the colour of the sky.
  const trees = blend(shade(ground), sky, 0.25);
  // The sky brightens in bands towards the horizon: with the default, new ones start at 440, 720
  // and 900. The moon follows the stars so that its disc hides those behind it, while its faint
  // halo lets them shine through.
  return darkBackdrop(
    'night',
    box(0, 0, WIDTH, HEIGHT, blend(sky, '#10153a', 0.35)),
    from(y - 620, blend(sky, '#10153a', 0.15)),
    from(y - 340, sky),
    from(y - 160, tint(sky, 0.1)),
    stars(70, y - 120),
    moon
      ? circle(590, y - 320, 80, '#ffe9a322') +
          circle(590, y - 320, 56, '#ffe9a3') +
          circle(570, y - 334, 12, '#f2d382') +
          circle(606, y - 304, 15, '#f2d382') +
          circle(612, y - 348, 7, '#f2d382')
      : '',
    hill(y - 20, y - 90, y - 10, blend(ground, sky, 0.6)),
    fir(96, y + 10, 0.9, trees, shade(trees)),
    fir(676, y + 16, 0.7, trees, shade(trees)),
    hill(y + 30, y - 4, y + 40, ground),
    strewn(y + 90, y + 800, 22, (x, y) => tuft(x, y, shade(ground))),
  );
}

/** Tall trees on both sides of a clearing. */
export function forest({ horizon = 0, light = '#d8f2c0', ground = '#86bd5a' } = {}): NodeData<Sprite> {
  const y = down(horizon);
  // Runs from the picture's top down to `foot`, where the roots spread to twice the width: a trunk
  // of 44 ends 88 wide.
  const trunk = (x: number, width: number, colour: string, foot: number): string =>
    shape(
      `M${x - width / 2} 0H${x + width / 2}L${x + width * 0.56} ${foot - 20}Q${x + width * 0.7} ${foot} ${x + width} ${foot + 8}H${x - width}Q${x - width * 0.7} ${foot} ${x - width * 0.56} ${foot - 20}Z`,
      colour,
    );
  // A solid band with a fringe of eight circles, every second one 26 lower. At the greatest height
  // used, 400, the lowest circles reach 400 - 8 + 26 + 84 = 502, above the question's place, which
  // begins at 530.
  const leaves = (height: number, colour: string, size: number): string =>
    box(0, 0, WIDTH, height, colour) +
    row(8, (i) => circle(10 + i * 104, height - 8 + (i % 2) * 26, size, colour));
  // Three rows of trunks, thicker and less mixed with the light the nearer they are. The hills
  // come between the rows to cover the feet of the trunks behind them.
  return backdrop(
    'forest',
    box(0, 0, WIDTH, HEIGHT, light),
    row(7, (i) => trunk(60 + i * 106, 26, blend('#9c8b5c', light, 0.72), y + 10)),
    hill(y + 8, y - 26, y + 4, blend(ground, light, 0.45)),
    row(4, (i) => trunk([30, 190, 580, 716][i], 44, blend('#8a6a48', light, 0.54), y + 56)),
    hill(y + 60, y + 24, y + 66, ground),
    trunk(-8, 96, '#8a6242', y + 170),
    trunk(758, 104, '#8a6242', y + 200),
    // However low the ground, they hang above the question.
    leaves(Math.min(y, 1000) - 600, '#6fb268', 84),
    leaves(Math.min(y, 1000) - 680, '#4f9a5c', 84),
    bush(90, y + 190, 0.9, '#5aa35e'),
    bush(680, y + 222, 1.1, '#5aa35e'),
    strewn(y + 130, y + 800, 24, (x, y) => tuft(x, y, shade(ground))),
  );
}

/** A winter's day: white hills, firs, falling flakes. */
export function snow({ horizon = 60, sky = '#bfe3f5' } = {}): NodeData<Sprite> {
  const y = down(horizon);
  // The hills grow whiter towards the front, which keeps their edges visible against each other.
  // The pale ovals give the nearest, pure white one some texture.
  return backdrop(
    'snow',
    box(0, 0, WIDTH, HEIGHT, sky),
    hill(y - 40, y - 130, y - 30, '#dcf0fa'),
    fir(90, y - 4, 1, '#5fa596'),
    fir(170, y + 4, 0.7, '#5fa596'),
    fir(664, y + 6, 0.9, '#5fa596'),
    hill(y + 20, y - 30, y + 16, '#edf8fd'),
    hill(y + 130, y + 80, y + 140, '#ffffff'),
    strewn(y + 190, y + 900, 14, (x, y) => oval(x, y, 40, 6, '#e2f1f9')),
    row(46, (i) => {
      // Scaled by y, not by the whole height, so the flakes stay above the horizon, where white
      // shows against the sky.
      const height = Math.round(scattered(i, 9) * y);
      if (isBehindWords(height)) return '';
      return circle(Math.round(scattered(i) * WIDTH), height, 4 + (i % 4) * 1.5, '#ffffffcc');
    }),
  );
}

/** Under water: light from above, plants and sand below. */
export function sea({ horizon = -430, water = '#49b5e4' } = {}): NodeData<Sprite> {
  // Here the horizon is the sea bed: the default of -430 gives y = 1430, far down the picture.
  const y = down(horizon);
  // Rooted at y + 60 and exactly `height` tall. The first half bends to the left, and `t` mirrors
  // that bend to the right for the second half.
  const weed = (x: number, height: number, colour: string): string =>
    line(`M${x} ${y + 60}q-26 -${height / 4} 0 -${height / 2}t0 -${height / 2}`, colour, 17);
  // Four sheets of water start at 360, 620, 880 and 1140, each mixed with more dark blue than the
  // last, so it darkens with depth. The beams widen from 70 at the top to 130 at the sea bed and
  // slant to the left. The sand comes last and stands in front of the weeds.
  return backdrop(
    'sea',
    box(0, 0, WIDTH, HEIGHT, tint(water, 0.35)),
    row(4, (i) =>
      shape(
        `M0 ${360 + i * 260}q94 -34 188 0t188 0t188 0t188 0V${HEIGHT}H0Z`,
        blend(tint(water, 0.26 - i * 0.09), '#1d6fa8', i * 0.07),
      ),
    ),
    row(3, (i) => shape(`M${90 + i * 220} 0h70L${i * 260 - 40} ${y}h-130Z`, 'rgba(255,255,255,.08)')),
    row(16, (i) =>
      circle(
        Math.round(40 + scattered(i) * 670),
        Math.round(420 + scattered(i, 4) * 900),
        6 + (i % 4) * 3,
        'rgba(255,255,255,.25)',
      ),
    ),
    weed(56, 230, '#3d9c7c'),
    weed(96, 150, '#57b98c'),
    weed(690, 260, '#3d9c7c'),
    weed(646, 140, '#57b98c'),
    hill(y + 40, y - 6, y + 30, shade(colours.sand)),
    hill(y + 70, y + 40, y + 80, colours.sand),
  );
}

/** Stars and planets. */
export function space({ sky = '#2b2a5c', planet = colours.orange as string } = {}): NodeData<Sprite> {
  // The stars spread over the full height, and the planets come after them to hide those behind.
  // The ring is painted over its planet and reaches 38 beyond it on both sides. Letters are light
  // here even if a pale `sky` is passed.
  return darkBackdrop(
    'space',
    box(0, 0, WIDTH, HEIGHT, sky),
    oval(180, 800, 420, 210, tint(sky, 0.06)),
    oval(620, 1250, 400, 230, tint(sky, 0.06)),
    stars(120, HEIGHT),
    circle(610, 770, 66, planet) + at(610, 770, line('M-104 16Q0 44 104 -16', tint(planet, 0.5), 13), 1, -8),
    circle(110, 1420, 46, colours.mint) +
      circle(96, 1408, 10, shade(colours.mint)) +
      circle(124, 1434, 14, shade(colours.mint)),
  );
}
