/*
 * Draws the pictures of the fairy tale from SVG shapes and ready-made emoji. One builder lays out
 * both endings, so the castle, the people, the lance and the flame keep their places while the
 * sky, the faces, the princess's arms, the dragon and the snack change. The good ending is also
 * set into the bad one through a small mask, which gives the patch that looks rubbed already.
 * Because everything lines up, rubbing seems to change the story and not the picture.
 */
import castlePicture from 'noto:castle';
import savoring from 'noto:face-savoring-food';
import frightened from 'noto:fearful-face';
import glad from 'noto:grinning-face-with-smiling-eyes';
import horse from 'noto:horse';
import crying from 'noto:loudly-crying-face';
import smiling from 'noto:smiling-face';
import { type Picture, picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  flattened,
  inside,
  line,
  oval,
  person,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/**
 * The dragon's main colour. Its larger ovals are drawn twice, first in the darker shade and then a
 * little smaller and shifted, which leaves a dark rim at the lower right.
 */
const GREEN = '#57b46d';
const INK = '#2e2a3c';

/** A dragon that looks to the left. */
const dragon = (eyes: string, mouth: string): Picture =>
  drawn(
    'dragon',
    260,
    280,
    // The far wing, the tail, the body.
    shape('M150 132Q170 40 246 26Q234 60 250 84Q226 92 226 122Q200 122 190 150Z', shade(colours.purple)),
    line('M196 236Q256 244 244 184', shade(GREEN), 24),
    shape('M244 160L262 186L226 188Z', colours.orange),
    oval(156, 200, 66, 74, shade(GREEN)) + oval(154, 196, 64, 72, GREEN),
    oval(132, 206, 36, 52, '#ffe9a8'),
    row(4, (i) => line(`M${104 + Math.abs(i - 1) * 3} ${176 + i * 20}q28 8 54 0`, '#ecd083', 4)),
    ...[122, 184].map((x) => oval(x, 266, 30, 14, shade(GREEN)) + oval(x - 2, 263, 28, 12, GREEN)),
    line('M112 170L76 186', shade(GREEN), 17),
    // The head.
    line('M132 60Q138 34 158 26M160 66Q172 44 190 42', colours.orange, 12),
    oval(126, 100, 58, 50, shade(GREEN)) + oval(124, 96, 57, 48, GREEN),
    oval(76, 114, 44, 30, shade(GREEN)) + oval(74, 110, 43, 28, tint(GREEN, 0.12)),
    circle(52, 100, 4, INK) + circle(68, 97, 4, INK),
    mouth,
    eyes,
  );

/**
 * Only the eyes and the mouth are passed in, so both dragons share their size and outline and can
 * stand in the same spot. This mouth has the same shape as the friendly one, with two white teeth
 * on top.
 */
const angry = dragon(
  circle(106, 80, 15, '#fff3b0') + circle(100, 84, 7, INK) + line('M88 60L122 72', INK, 7),
  shape('M34 122Q66 134 104 126Q84 148 50 140Z', '#7c2f35') +
    shape('M46 126L51 135L57 128ZM72 129L77 138L83 129Z', '#ffffff'),
);
/**
 * A closed, smiling eye is one curve from (92, 84) to (120, 84). It bends upwards because its
 * control point is at y 68, and y grows downwards in SVG. The half-transparent circle is a blush.
 */
const friendly = dragon(
  line('M92 84Q106 68 120 84', INK, 7) + circle(116, 108, 10, 'rgba(255,130,130,.55)'),
  shape('M34 122Q66 134 104 126Q84 148 50 140Z', '#7c2f35'),
);

/** It comes out of a mouth on the right. */
const flame = drawn(
  'flame',
  170,
  80,
  shape('M170 40Q120 0 70 14Q84 22 50 22Q66 32 6 42Q50 48 46 58Q74 56 76 70Q130 78 170 40Z', '#ff8a3c'),
  shape('M168 40Q124 16 92 26Q96 34 60 40Q84 46 92 56Q130 62 168 40Z', '#ffd25e'),
);

/**
 * The snack is SVG in the lance's own coordinates, 220 by 50. It is added last, so it covers the
 * shaft.
 */
const lance = (snack: string): Picture =>
  drawn(
    'lance',
    220,
    50,
    line('M8 30L196 18', shade(colours.wood), 9),
    shape('M188 10L218 17L190 26Z', '#dfe7ee'),
    box(30, 12, 10, 32, colours.yellow, 4),
    snack,
  );
/**
 * The shaft climbs from y 30 at x 8 to y 18 at x 196, about 2 for every 30 of x. So the
 * marshmallows, 30 apart, sit at y 24, 22 and 20 and stay on it.
 */
const marshmallows = [112, 142, 172].map((x, i) =>
  at(x, 24 - i * 2, box(-13, -16, 26, 32, '#e9c79a', 9) + box(-13, -16, 22, 29, '#fff6e6', 9), 1, -4),
);

/**
 * Shared by the lands, both endings and the rubbed patch, which must agree to lie on top of each
 * other. The ground's path in land has 400 and 290 written into it, so a new size has to be
 * entered there too.
 */
const SIZE = { width: 400, height: 290 };

/**
 * What is passed in `over` goes between the sky and the ground, so the hill hides whatever reaches
 * below its edge at about y 200.
 */
const land = (sky: string, ground: string, ...over: string[]): Picture =>
  drawn(
    'land',
    SIZE.width,
    SIZE.height,
    box(0, 0, SIZE.width, SIZE.height, sky),
    ...over,
    shape('M0 204Q120 178 240 198T400 194V290H0Z', ground),
  );

/**
 * The part of his look that stays the same in the endings and in the beginning; the face and the
 * helmet are added where he is used. `as const` keeps values such as 'child' as literal types when
 * the object is spread into the options of person.
 */
const knight = {
  build: 'child',
  shirt: '#aab6c6',
  trousers: '#7d8a9c',
  detail: 'heart',
  arms: ['hang', 'reach'],
} as const;
/**
 * Her crown belongs to the shared look. The arms are left out, because they depend on the ending.
 */
const princess = {
  build: 'child',
  shirt: colours.pink,
  skirt: colours.pink,
  hair: 'long',
  hat: 'crown',
} as const;

/**
 * Parts are listed from back to front, so the dragon comes after the flame and covers its root.
 * The flame is the same in both endings: it threatens the knight in one and toasts what is on his
 * lance in the other. Positions count from the middle of the picture, so x -144 is near the left
 * edge, unlike the coordinates inside drawn, which start at a corner.
 */
const ending = (name: string, isGood: boolean, sky: Picture) =>
  flattened(
    name,
    SIZE.width,
    SIZE.height,
    picture('land', sky),
    picture('castle', castlePicture, { x: 8, y: 44, width: 120 }),
    person(
      'princess',
      { ...princess, face: isGood ? savoring : crying, arms: isGood ? 'up' : 'chin' },
      { x: -50, y: 2, scale: 0.4 },
    ),
    person(
      'knight',
      { ...knight, face: isGood ? glad : frightened, hat: 'helmet', hatColour: '#aab6c6' },
      { x: -144, y: -46, scale: 0.56 },
    ),
    picture('lance', lance(isGood ? marshmallows.join('') : ''), {
      x: -62,
      y: -58,
      width: 190,
      angle: 2,
    }),
    picture('flame', flame, { x: 10, y: -30, width: 122, angle: 28 }),
    picture('dragon', isGood ? friendly : angry, { x: 122, y: -8, width: 220 }),
  );

/**
 * Eight rays, 45 degrees apart, around the sun's centre at (70, 62); the third one, i = 2, is
 * turned by 90. They start 36 from the centre while the sun has a radius of 27, so a gap stays
 * between them.
 */
const rays = row(8, (i) => at(70, 62, line('M0 -36V-46', colours.yellow, 7), 1, i * 45));

/** How it ends as soon as somebody helps. */
export const good = ending(
  'good',
  true,
  land(
    '#a9e2fb',
    colours.grass,
    circle(70, 62, 27, colours.yellow),
    rays,
    oval(300, 34, 44, 13, '#ffffff') + oval(326, 26, 26, 15, '#ffffff'),
  ),
);

/**
 * The sad ending before any rubbing; bad adds the patch to its SVG. The stars stand 44 apart, from
 * x 20 to x 372, and scattered(i) varies just their height. The lightning is passed before the
 * ground is drawn, so it stays behind the hill.
 */
const gloomy = ending(
  'gloomy',
  false,
  land(
    '#4c4674',
    '#3f5a55',
    row(9, (i) => circle(20 + i * 44, 18 + scattered(i) * 60, 2.5, '#d9d3f0')),
    shape('M250 0L228 44H246L232 84L272 34H252L270 0Z', '#ffe27a'),
  ),
);

/** How it ends in the book. Somebody has begun to rub already. */
export const bad = drawn(
  'bad',
  SIZE.width,
  SIZE.height,
  gloomy.svg,
  inside(
    'story-rubbed',
    oval(48, 70, 30, 26, '#000') + oval(76, 56, 34, 28, '#000') + oval(106, 66, 27, 24, '#000'),
    good.svg,
  ),
);

/**
 * The type of `scene` is read from flattened itself: index 3 is the first part after name, width
 * and height. If flattened accepts other parts one day, this follows without a change. The sky is
 * wrapped in a picture of its own because the parts are pictures, not SVG strings.
 */
const small = (name: string, sky: string, ...scene: Parameters<typeof flattened>[3][]): Picture =>
  flattened(
    name,
    190,
    130,
    picture(
      'sky',
      drawn('sky', 190, 130, box(0, 0, 190, 130, sky), shape('M0 104Q90 84 190 104V130H0Z', colours.grass)),
    ),
    ...scene,
  );

/** How it began. */
export const beginnings = [
  small(
    'once',
    '#ffe0b8',
    picture('castle', castlePicture, { x: -38, y: 4, width: 92 }),
    person('princess', { ...princess, face: smiling }, { x: 46, y: -8, scale: 0.3 }),
  ),
  small(
    'then',
    '#c4ecf7',
    picture('horse', horse, { x: 6, y: -18, width: 94, scaleX: -1 }),
    person(
      'knight',
      { ...knight, face: smiling, hat: 'helmet', hatColour: '#aab6c6', legs: 'sit' },
      { x: -4, y: 20, scale: 0.26 },
    ),
  ),
];

/** A page of a picture book, on its book. */
export const page = drawn(
  'page',
  680,
  850,
  box(6, 20, 668, 826, 'rgba(60,30,10,.22)', 30),
  box(0, 4, 672, 834, shade(colours.red), 30),
  box(0, 0, 672, 826, colours.red, 30),
  box(20, 14, 640, 800, '#e9dcc0', 14),
  box(14, 12, 636, 794, '#fffaf0', 14),
  shape('M14 26Q14 12 28 12H60Q34 300 60 806H28Q14 806 14 792Z', 'rgba(120,90,50,.1)'),
);

/** The edge of a picture in a comic. */
export const edge = (width: number, height: number): Picture =>
  drawn(
    'edge',
    width,
    height,
    `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" rx="12" fill="none" stroke="${colours.ink}" stroke-width="8"/>`,
  );
