/*
 * Draws the fire demon in his three moods, the lump that is left of him, and the wizard's book.
 * The demon comes as two pictures, flames and rock, on canvases of one size, so the prefab can put
 * the same flames behind any mood and scale or fade them apart from the body. Within a picture,
 * what is listed later is painted over what comes before.
 */
import { at, box, circle, drawn, line, oval, row, shade, shape, tint } from '../../look';

/** The canvas of the demon, so that his pictures can lie over each other. */
export const [WIDTH, HEIGHT] = [400, 400];

const FLAME =
  'M200 6C226 54 262 66 268 112C284 96 286 76 282 58C330 96 348 142 340 184C356 172 364 156 366 140C398 206 396 296 340 348C300 386 250 396 200 396C150 396 100 386 60 348C4 296 2 206 34 140C36 156 44 172 60 184C52 142 70 96 118 58C114 76 116 96 132 112C138 66 174 54 200 6Z';

/**
 * Scales about the foot of the flame: the point (200, 396) is moved to the origin, the shape is
 * scaled, and the point is moved back. So the three flames share their base and differ in height.
 * The tip at y 6 comes to 396 - 390 * 0.88 = 52.8 for the middle one and to 107.4 for the
 * smallest.
 */
const flame = (colour: string, scale: number) =>
  at(200, 396, at(-200, -396, shape(FLAME, colour)), `${scale} ${scale}`);

/** His fire, behind and round him. */
export const flames = drawn(
  'flames',
  WIDTH,
  HEIGHT,
  flame('#f0512d', 1),
  flame('#ff8a35', 0.88),
  flame('#ffc247', 0.74),
);

type Mood = 'angry' | 'pleased' | 'laughing';

const GLOW = '#ffe98a';
/**
 * Adds the mirror image about the middle of the canvas: x becomes 400 - x, so an eye at 158 gets
 * its twin at 242. The 400 is the canvas width and has to change along with WIDTH.
 */
const both = (left: string) => left + at(400, 0, left, '-1 1');

/**
 * Faces in canvas coordinates, without a body. Being a Record, the table must have an entry for
 * each Mood, or it doesn't compile.
 */
const moods: Record<Mood, string> = {
  angry:
    both(shape('M122 216L182 240Q176 262 154 260Q126 254 122 216Z', GLOW) + circle(158, 244, 8, '#3b1d2c')) +
    shape(
      'M134 296L152 284L170 298L186 286L200 300L214 286L230 298L248 284L266 296Q246 330 200 330Q154 330 134 296Z',
      GLOW,
    ),
  pleased:
    both(line('M126 244Q148 218 172 244', GLOW, 12)) +
    both(circle(122, 276, 17, 'rgba(255,120,90,.5)')) +
    oval(200, 300, 26, 22, GLOW) +
    oval(200, 304, 15, 12, '#3b1d2c'),
  laughing:
    both(line('M126 222L170 240L128 258', GLOW, 12)) +
    shape('M132 280Q200 300 268 280Q262 344 200 344Q138 344 132 280Z', GLOW) +
    shape('M156 288L168 306L180 291ZM220 291L232 306L244 288Z', '#3b1d2c'),
};

/** His body of lava rock, with horns. */
export function rock(mood: Mood, stone = '#7b3d46') {
  // The horns come first so that the body hides their roots, and the face comes last. The dark rim
  // below and the light spot above are derived from stone, so another stone colour carries through
  // the whole body, while horns, cracks and face keep their own.
  return drawn(
    `rock-${mood}`,
    WIDTH,
    HEIGHT,
    both(
      shape('M112 196C70 188 56 150 66 112C92 122 128 138 150 172Z', '#f5e3c6') +
        line('M82 152L108 138', '#dcc49e', 7),
    ),
    shape(
      'M200 152C276 152 316 204 314 270C312 344 266 384 200 384C134 384 88 344 86 270C84 204 124 152 200 152Z',
      stone,
    ),
    shape(
      'M88 286C96 350 138 384 200 384C262 384 306 350 312 286C290 340 252 358 200 358C148 358 110 340 88 286Z',
      shade(stone),
    ),
    line('M186 170L196 192L184 206', '#ff9a4a', 7),
    line('M282 300L296 312M112 306L100 322', '#ff9a4a', 7),
    oval(154, 184, 20, 8, tint(stone, 0.22)),
    moods[mood],
  );
}

/** What a storm leaves of a demon: a damp lump with a last little flame. */
export const lump = drawn(
  'lump',
  300,
  260,
  oval(150, 228, 146, 26, '#7cc9f2'),
  oval(128, 222, 70, 9, '#b4e3fa'),
  shape('M150 28C164 46 170 56 168 68C166 82 134 82 132 68C131 56 140 44 150 28Z', '#ffb43a'),
  shape(
    'M150 74C204 74 232 112 230 156C228 206 196 226 150 226C104 226 72 206 70 156C68 112 96 74 150 74Z',
    '#8d93a6',
  ),
  shape(
    'M72 168C78 208 108 226 150 226C192 226 222 208 228 168C210 200 186 208 150 208C114 208 90 200 72 168Z',
    '#6d7288',
  ),
  shape(
    'M92 108C66 104 58 82 62 62C82 66 104 76 114 92ZM208 108C234 104 242 82 238 62C218 66 196 76 186 92Z',
    '#efe3d2',
  ),
  circle(122, 148, 13, '#ffffff') + circle(178, 148, 13, '#ffffff'),
  circle(123, 152, 7, '#3b3145') + circle(177, 152, 7, '#3b3145'),
  line('M106 126L128 120M194 126L172 120', '#3b3145', 6),
  line('M132 186Q150 172 168 186', '#3b3145', 7),
  row(3, (i) => shape(`M${92 + i * 58} ${196 - (i % 2) * 90}q9 16 0 20q-9 -4 0 -20Z`, '#9adcf8')),
);

/** Where the wizard looks things up. */
export const book = drawn(
  'book',
  230,
  130,
  box(0, 14, 230, 112, '#6b3fa0', 12),
  shape('M115 18Q66 -4 12 10V112Q66 100 115 120Z', '#fff7e6'),
  shape('M115 18Q164 -4 218 10V112Q164 100 115 120Z', '#fdeed2'),
  line('M115 20V118', '#d9c6a2', 5),
);
