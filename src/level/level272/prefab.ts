/*
 * Cuts a night scene out of paper, each cutting with its own shadow, and passes the nodes on to
 * Level272. When sun and cloud meet, the cloud's sprite takes the picture of the egg white and the
 * sun serves as the yolk. The face has four spoken replies, inactive at first, which the level
 * picks by their place in the list.
 */
import hungry from 'noto:drooling-face';
import tasting from 'noto:face-savoring-food';
import { level } from '../../component/level';
import { type Picture, picture, Sprite } from '../../engine';
import { box, circle, colours, drawn, oval, paper, row, says, scattered, shade, shape } from '../../look';
import { eat, sizzle } from '../../sound';
import { Level272 } from './level';
import words from './words';

/** A shape cut from paper, with its shadow on what it lies on. */
const cutting = (name: string, width: number, height: number, draw: (shadow?: string) => string): Picture =>
  drawn(
    name,
    width + 10,
    height + 12,
    `<g transform="translate(6 10)">${draw('rgba(40,25,10,.18)')}</g>`,
    draw(),
  );

const SKY = '#3b4a8c';
/**
 * The drawing function runs twice, first with the shadow colour and then with none. The specks are
 * left out of the shadow run, since they have a colour of their own and would show up in it.
 */
const sky = cutting(
  'night',
  660,
  400,
  (colour) =>
    shape('M6 14L180 4L420 12L654 2L650 200L656 392L380 398L190 390L4 396L10 210Z', colour ?? SKY) +
    (colour
      ? ''
      : row(22, (i) =>
          circle(30 + scattered(i) * 600, 24 + scattered(i, 2) * 350, 2.5 + scattered(i, 3) * 2, '#7f8cc9'),
        )),
);
const star = cutting('star', 92, 92, (colour) =>
  shape('M46 2L59 33L92 35L66 56L75 90L46 71L17 90L26 56L0 35L33 33Z', colour ?? '#ffe38a'),
);
const moon = cutting('moon', 120, 130, (colour) =>
  shape(
    'M70 2C20 2 0 40 4 72C8 108 44 134 84 124C48 112 34 84 38 58C42 30 58 14 92 8Q82 2 70 2Z',
    colour ?? '#ffe9a8',
  ),
);
const sun = cutting(
  'sun',
  118,
  118,
  (colour) =>
    circle(59, 59, 58, colour ?? '#ffb52e') +
    (colour ? '' : circle(59, 59, 46, '#ffc64a') + oval(42, 38, 13, 8, '#ffe3a0')),
);
const PUFFS =
  'M40 150C-6 148 -8 92 36 86C34 36 92 14 122 44C152 -6 232 10 232 70C290 66 302 140 248 150C220 168 90 170 40 150Z';
const cloud = cutting('cloud', 290, 166, (colour) => shape(PUFFS, colour ?? '#ffffff'));
/**
 * Made from the cloud's outline and in its full size: `cutting` adds 10 and 12 to 290 by 166,
 * which gives the same 300 by 178. So the swap of frames keeps the shape in place. The smaller
 * white on top leaves a brown crust showing.
 */
const eggWhite = drawn(
  'egg-white',
  300,
  178,
  shape(PUFFS, '#d99b3c'),
  `<g transform="translate(7 4) scale(.955)">${shape(PUFFS, '#ffffff')}</g>`,
);
const house = cutting('house', 170, 180, (colour) =>
  colour
    ? shape('M85 0L170 74H150V180H20V74H0Z', colour)
    : box(20, 70, 130, 110, '#f2a65e') +
      shape('M85 0L170 74H0Z', colours.red) +
      box(64, 112, 42, 68, shade(colours.red)),
);

/**
 * The keys have to match the field names of Level272, as the object is spread into its rules.
 * Their order is also the order in the scene, so the night comes first and the rest lies on it.
 * Sun and cloud start about 314 apart, well beyond the 150 that makes an egg.
 */
const nodes = {
  night: picture('night', sky, { x: -5, y: 115 }),
  face: picture('face', hungry, { x: 20, y: -370, width: 210 }),
  star1: picture('star1', star, { x: -250, y: 230, angle: 10 }),
  star2: picture('star2', star, { x: 10, y: 40, angle: -14, scale: 0.95 }),
  star3: picture('star3', star, { x: 95, y: 245, angle: 24, scale: 0.95 }),
  moon: picture('moon', moon, { x: 250, y: 190 }),
  cloud: picture('cloud', cloud, { x: -165, y: 70 }),
  house: picture('house', house, { x: 245, y: -170 }),
  sun: picture('sun', sun, { x: -240, y: -235 }),
};
const reply = (name: 'sun' | 'moon' | 'cloud' | 'other') =>
  says(
    `${name}Says`,
    words[name].zh,
    { x: 20, y: -195, active: false },
    { width: 360, height: 104, tail: 'middle', size: 42 },
  );

/**
 * The order must follow the list in `taste`, with `other` last. A star isn't found there, so its
 * index is -1, and `at(-1)` takes the last reply.
 */
const replies = (['moon', 'sun', 'cloud', 'other'] as const).map(reply);

export default level({
  words,
  scene: [paper({ colour: '#f4d9b8', pattern: 'dots' }), ...Object.values(nodes), ...replies],
  rules: [
    Level272,
    {
      ...nodes,
      replies,
      faceSprite: nodes.face.get(Sprite),
      tasting,
      cloudSprite: nodes.cloud.get(Sprite),
      eggWhite,
      sizzle,
      bite: eat,
    },
  ],
});
