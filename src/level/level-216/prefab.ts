/*
 * Sets up the poodle's room for the shared Shaving rules, with her two pompons as obstacles. The
 * razor uncovers the smooth legs over the shaggy ones, while the picture on the wall shows what
 * has to stay. Each pompon's place is used twice, for its picture and for its collider, so the two
 * cannot drift apart. The win puts in the shaved poodle and brings up the trophy.
 */
import trophy from 'noto:trophy';
import { brush, Daub } from '../../component/daub';
import { level } from '../../component/level';
import { BLADE, razor, Shaving } from '../../component/shaving';
import { CircleCollider, clip, picture, use } from '../../engine';
import { box, drawn, room, shade } from '../../look';
import { shaver } from '../../sound';
import { legs, paws, pompon, poodles, SHAGGY, WALL, wish } from './poodle';
import words from './words';

/** The middle of her legs, and how large they stand there. */
const PLACE = { x: -60, y: -148 };
const SIZE = 1.3;

const shaved = brush('fur', legs.smooth, { ...PLACE, scale: SIZE }, SHAGGY);
/** It hangs beside her: the way to her legs is free. */
const tool = razor(250, -150);
const hanger = drawn(
  'hanger',
  110,
  130,
  box(0, 6, 110, 124, shade('#ffffff'), 20),
  box(0, 0, 110, 124, '#ffffff', 20),
);
/**
 * The pompons hang on the middles of the legs, at x -138 and 18, y -280. The anchor of 0.4 puts
 * that point close to the middle of the ball, where the collider of radius 50 is centred too. The
 * ball is drawn with 60, so its outermost curls can be grazed.
 */
const pompons = [-78, 78].map((x) => ({ x: PLACE.x + x, y: PLACE.y - 132 }));
const pomponNodes = pompons.map((place, index) =>
  picture(`pompon${index}`, pompon, { ...place, width: 140, anchorY: 0.4 }),
);

/**
 * Shared by the scene and the hop at the win, so that she starts and lands where she stood.
 */
const POODLE = 146;
/** First prize. */
const wins = clip('wins', 0.9, {
  poodle: {
    frame: { 0: poodles.shaved },
    y: { 0: POODLE, 0.2: [POODLE + 16, 'quadOut'], 0.4: [POODLE, 'quadIn'] },
  },
  trophy: { scale: { 0: 0, 0.5: [1, 'backOut'] }, angle: { 0: -40, 0.5: 0, 0.7: 8, 0.9: 0 } },
});

export default level({
  words,
  scene: [
    room({ horizon: -365, wall: WALL, pattern: 'plain', floor: '#8e7bb5', window: 'none' }),
    picture('wish', wish, { x: 262, y: 150, width: 190 }),
    picture('hanger', hanger, { x: 250, y: -125 }),
    picture('legs', legs.shaggy, { ...PLACE, width: legs.shaggy.width * SIZE }),
    shaved,
    picture('paws', paws, { x: PLACE.x, y: -356 }),
    ...pomponNodes,
    picture('poodle', poodles.shaggy, { x: PLACE.x, y: POODLE, width: 318 }),
    picture('trophy', trophy, { x: 225, y: -395, width: 190, scale: 0 }),
    tool,
  ],
  mark: { x: -60, y: -490 },
  rules: [
    Shaving,
    {
      daubs: [shaved.get(Daub)],
      daubOffset: [BLADE],
      items: [tool],
      cutHairSound: shaver,
      enough: 0.85,
      obstacles: pomponNodes,
    },
  ],
  atTheWin: wins,
  with: pompons.map((offset) => use(CircleCollider, { offset, radius: 50 })),
});
