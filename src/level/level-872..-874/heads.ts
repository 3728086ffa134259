/*
 * Draws the heads, their moods, what grows on them and the tweezers as vector shapes, with y
 * growing downwards. A head is painted in layers: first what stands on top, then the ball over its
 * lower ends, then the marks on the skin. The heads share one frame and the moods another, so one
 * picture can replace another without a shift. growing and thorns each return a pair that fits the
 * straight and bend templates of Level_872.
 */
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  mirrored,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/** Every head is a ball of this radius, whatever grows on top. */
export const RADIUS = 120;
/**
 * The frame around every head, with the middle of the ball at 0, 0. The ball needs 120 each way;
 * the 250 above leaves room for the longest leaves, which start at -104 and are 100 long.
 */
const REACH = { left: -160, top: -250, right: 160, bottom: 130 };
/** The rail on which the heads hang, above their middles. */
export const RAIL = 232;

const INK = '#3b2a22';

/**
 * From the rail to the top of a ball it is 232 - 120 = 112, so a length of 140 leaves 28 for
 * overlapping.
 */
export const string = drawn('string', 12, 140, line('M6 6V134', '#a98a63', 7));
/**
 * The lighter disc is 10 smaller and moved by about 8.6 to the upper left. It still fits inside
 * the dark one, whose rim is then about 1 wide there and almost 19 at the lower right, like a
 * shadow.
 */
const ball = (colour: string) =>
  circle(0, 0, RADIUS, shade(colour)) +
  circle(-5, -7, RADIUS - 10, colour) +
  oval(-52, -66, 26, 15, tint(colour, 0.5));
const head = (name: string, colour: string, above: string, marks = ''): Picture =>
  drawnRound(name, REACH, above, ball(colour), marks);

/**
 * Turned about its root at -104. The root lies within the ball's radius of 120, so the ball,
 * painted later, hides it.
 */
const leaf = (degrees: number, colour: string, length = 92) =>
  at(0, -104, shape(`M0 8Q-30 -${length * 0.5} 0 -${length}Q30 -${length * 0.5} 0 8Z`, colour), 1, degrees);
/**
 * The two outer leaves are darker and come first, so the bright ones lie over them.
 */
const leaves = (colour: string) =>
  leaf(-46, shade(colour)) + leaf(46, shade(colour)) + leaf(-20, colour) + leaf(22, colour);

const thorn = (degrees: number, colour: string) =>
  at(0, 0, shape(`M-12 -112L0 -146L12 -112Z`, colour), 1, degrees);
/** Points round the upper half: nothing to pluck there. */
const crest = (colour: string) => row(11, (index) => thorn(-80 + index * 16, colour));
/**
 * Spots at a distance of 74 to 102 for shares from 0 to 1, which leaves the middle of the face
 * clear. With both shares at 0.5 the spot is half a turn round and 88 out, at -88, 0.
 */
const dots = (colour: string, radius = 5) =>
  row(16, (index) => {
    const [way, far] = [scattered(index) * 2 * Math.PI, 74 + scattered(index, 2) * 28];
    return circle(Math.round(Math.cos(way) * far), Math.round(Math.sin(way) * far), radius, colour);
  });

export const heads = {
  onion: head(
    'onion',
    '#e0a04e',
    leaf(-14, '#8fbf5a', 100) + leaf(14, '#79a84a', 100),
    line('M0 -110Q-74 -60 -66 30M0 -110Q74 -60 66 30', '#c98638', 6),
  ),
  radish: head('radish', '#e8587c', leaves('#6dbb5c')),
  turnip: head(
    'turnip',
    '#f4ead8',
    leaves('#5fae6a'),
    shape('M-108 -12A108 108 0 0 1 98 -12Q60 8 30 -8T-40 -4T-108 -12Z', '#b386cf'),
  ),
  coconut: head(
    'coconut',
    '#8c5e3c',
    leaves('#5cb874'),
    line('M-70 70Q-40 84 -20 72M40 84Q66 78 76 56', '#6f4728', 6),
  ),
  kiwi: head('kiwi', '#a9824d', leaf(0, '#8fcf5a', 50), dots('#8f6a3a', 4)),
  rambutan: head('rambutan', '#e2574c', leaf(30, '#6dbb5c', 80) + crest('#b8d35f')),
  peach: head(
    'peach',
    '#ffab7a',
    leaf(-50, '#6dbb5c') + leaf(40, '#5aa64c'),
    line('M6 -112Q-20 -84 -8 -56', '#ef8a5c', 7),
  ),
  cactus: head(
    'cactus',
    '#6fbf5f',
    at(
      0,
      -124,
      row(5, (index) => at(0, 0, oval(0, -20, 11, 20, colours.pink), 1, index * 45 - 90)) +
        circle(0, -4, 10, colours.yellow),
    ),
    line('M-62 -92Q-92 0 -62 92M62 -92Q92 0 62 92', '#59a64b', 8),
  ),
  burr: head('burr', '#b7c653', leaf(-34, '#6dbb5c') + leaf(30, '#5aa64c'), dots('#98a93c', 6)),
  durian: head(
    'durian',
    '#c9b44a',
    leaf(52, '#8a9a3a', 70) + box(-10, -150, 20, 44, '#7d6a35', 6),
    dots('#a8943a', 7),
  ),
  thistle: head(
    'thistle',
    '#7cae6b',
    row(9, (index) =>
      at(0, -90, shape('M-12 0L0 -84L12 0Z', index % 2 ? '#b07ad6' : '#9a62c4'), 1, -48 + index * 12),
    ),
    line('M-90 -20Q-60 6 -30 -14T30 -14T90 -20', '#649757', 7),
  ),
} satisfies Record<string, Picture>;
/**
 * The names stay exact because heads is checked with satisfies. Declared as a Record<string,
 * Picture>, it would make this plain string.
 */
export type Head = keyof typeof heads;

const mood = (name: string, ...shapes: string[]) => drawn(name, 170, 130, ...shapes);
/**
 * Adds the mirror image about 85, the middle of the 170 wide frame: a cheek at 24 gets its partner
 * at 146.
 */
const both = (shapes: string) => shapes + mirrored(85, shapes);
const cheeks = both(oval(24, 76, 15, 9, 'rgba(232,88,90,.45)'));
const openEyes = both(oval(50, 44, 12, 17, INK) + circle(46, 37, 5, '#ffffff'));

/** What a head feels: waiting, pulled at, hurt, and glad. */
export const moods = {
  idle: mood('idle', cheeks, openEyes, line('M64 84Q85 98 106 84', INK, 7)),
  pulled: mood(
    'pulled',
    cheeks,
    both(line('M38 32L60 46L38 60', INK, 8)),
    oval(85, 94, 17, 20, INK),
    oval(85, 104, 10, 8, '#e8635c'),
  ),
  hurt: mood(
    'hurt',
    both(line('M36 46Q50 30 64 46', INK, 7) + shape('M44 54Q28 88 40 98Q56 98 52 58Z', '#7cc9f2')),
    shape('M60 106Q85 70 110 106Q85 96 60 106Z', INK),
  ),
  glad: mood(
    'glad',
    cheeks,
    both(line('M36 50Q50 28 64 50', INK, 8)),
    shape('M52 76H118Q116 118 85 118Q54 118 52 76Z', INK),
    shape('M64 104Q85 90 106 104Q98 116 85 116Q72 116 64 104Z', '#e8635c'),
  ),
};

/** What grows: to the right from its root, as a straight thing and as a curled one. */
export const growing = (colour: string, thickness: number): [straight: Picture, bend: Picture] => {
  // Hides the outer both within this function. It draws one path twice, dark and then brighter at
  // 0.55 of the width, which leaves a dark edge: a thickness of 20 gets a core of 11 and 4.5 on
  // either side.
  const both = (d: string) => line(d, shade(colour), thickness) + line(d, colour, thickness * 0.55);
  return [
    drawn('straight', 190, 90, both('M14 45H172')),
    drawn('bend', 190, 90, both('M14 45Q44 4 74 40T128 48T172 30')),
  ];
};
/** Pointed like a thorn. */
export const thorns = (colour: string): [straight: Picture, bend: Picture] => [
  drawn('thorn', 190, 90, shape('M4 10L186 45L4 80Z', shade(colour)), shape('M4 18L176 43L4 56Z', colour)),
  drawn(
    'hook',
    190,
    90,
    shape('M4 12Q110 6 186 62Q100 62 4 82Z', shade(colour)),
    shape('M4 20Q106 16 170 54Q96 46 4 58Z', colour),
  ),
];
/**
 * The colour of INK at low opacity, so it darkens a head without covering its colour.
 */
export const rootRing = drawn(
  'root',
  26,
  26,
  circle(13, 13, 12, 'rgba(59,42,34,.15)'),
  circle(13, 13, 6, 'rgba(59,42,34,.3)'),
);

/** One arm of the tweezers, which point to the right; the other one is its mirror image. */
export const prong = drawn(
  'prong',
  130,
  40,
  line('M10 34Q50 2 92 18L122 33', shade('#8fa3b5'), 13),
  line('M10 32Q50 0 92 16L120 31', '#c3d0dc', 7),
);
/** Holds them from behind. */
export const mitt = drawn(
  'mitt',
  110,
  100,
  line('M14 50H40', shade(colours.go), 58),
  line('M12 50H34', colours.go, 50),
  oval(62, 50, 34, 36, shade(colours.skin)),
  oval(60, 48, 30, 32, colours.skin),
  line('M58 28Q80 18 96 26M58 72Q80 82 96 74', shade(colours.skin), 20),
  line('M58 27Q80 17 95 25M58 71Q80 81 95 73', colours.skin, 14),
);
