import dropping from 'noto:pile-of-poo';
import { level } from '../../component/level';
import { Wenzi } from '../../component/wenzi';
import {
  BoxCollider,
  CircleCollider,
  ClipPlayer,
  clip,
  Figure,
  GroupsApart,
  node,
  picture,
  prefab,
  use,
} from '../../engine';
import { circle, drawn, puff } from '../../look';
import { gulp, toot } from '../../sound';
import { Level_166 } from './level';
import { flyBody, frogBody, pond, seat, tongueStrip, tongueTip, wings } from './pond';
import words from './words';

// ---- The flies -----------------------------------------------------------------------------------------

const beating = (seconds: number) =>
  Object.fromEntries(Array.from({ length: seconds * 10 + 1 }, (_, step) => [step / 10, step % 2 ? 0.45 : 1]));

const hover = (index: number) => {
  const [wide, high] = [12 + (index % 3) * 5, 8 + (index % 2) * 6];
  return clip(
    'hover',
    1.6,
    {
      buzz: {
        x: { 0: 0, 0.4: [wide, 'sineInOut'], 1.2: [-wide, 'sineInOut'], 1.6: [0, 'sineInOut'] },
        y: { 0: 0, 0.4: [high, 'sineInOut'], 0.8: [0, 'sineInOut'], 1.2: [high, 'sineInOut'], 1.6: 0 },
      },
      'buzz/wings': { scaleY: beating(1.6) },
    },
    0,
  );
};

/** One sits behind the frog, and only comes out now and then. */
const SHY = { x: 10, y: -415 };
const hides = clip(
  'hides',
  8,
  {
    '.': {
      // Both ways lead round the tongue, which would catch it at rest.
      x: {
        0: SHY.x,
        2.6: SHY.x,
        3.2: [230, 'sineOut'],
        4: [20, 'sineInOut'],
        6.8: 20,
        7.4: [230, 'sineInOut'],
        8: [SHY.x, 'sineIn'],
      },
      y: {
        0: SHY.y,
        2.6: SHY.y,
        3.2: [-260, 'sineInOut'],
        4: [-10, 'sineOut'],
        6.8: -10,
        7.4: [-260, 'sineInOut'],
        8: [SHY.y, 'quadIn'],
      },
    },
    'buzz/wings': { scaleY: beating(8) },
  },
  0,
);

const swarm = [{ x: -285, y: 30 }, { x: -140, y: 125 }, SHY, { x: 165, y: 110 }, { x: 290, y: -20 }].map(
  (place, index) =>
    node(
      `fly${index}`,
      {
        ...place,
        group: 'fly',
        width: 84,
        height: 84,
        with: [
          use(Wenzi),
          use(CircleCollider, { radius: 34 }),
          use(ClipPlayer, { clips: [place === SHY ? hides : hover(index)], playOnLoad: true }),
        ],
      },
      [node('buzz', {}, [picture('wings', wings, { y: 16, anchorY: 0.2 }), picture('body', flyBody)])],
    ),
);
// Flies that touch one another are no meal yet.
const enemyLayer = node('flies', { with: [use(GroupsApart, { pairs: [['fly', 'fly']] })] }, swarm);

// ---- The frog ------------------------------------------------------------------------------------------

const white = drawn('eye', 72, 72, circle(36, 36, 35, '#ffffff'));
const black = drawn('pupil', 40, 40, circle(20, 20, 19, '#2d2430'), circle(26, 13, 6, '#ffffff'));
const eyesBall = [picture('pupil', black, { y: 10 }), picture('pupil', black, { y: 10 })];

const tip = picture('tip', tongueTip, {
  y: 60,
  with: [use(BoxCollider, { size: { width: 50, height: 50 }, swept: true })],
});
const tongue = picture('tongue', tongueStrip, { y: -10, anchorY: 0, width: 40, height: 60 }, [tip]);

const frog = node('frog', { y: -330 }, [
  picture('body', frogBody),
  picture('eye', white, { x: -72, y: 84 }, [eyesBall[0]]),
  picture('eye', white, { x: 72, y: 84 }, [eyesBall[1]]),
  tongue,
]);

// ---- What comes of it ----------------------------------------------------------------------------------

const shi = prefab(picture('dropping', dropping, { width: 64 }));
const shiLayer = node('shiLayer', { x: 165, y: -425 });
const cloud = clip('newAnimation', 0.5, {
  puff: { scale: { 0: 0.2, 0.3: [1, 'quadOut'], 0.5: 1.15 }, opacity: { 0: 255, 0.25: 255, 0.5: 0 } },
});
const dragon = node('dragon', { x: 165, y: -480, active: false, with: [use(Figure, { clips: [cloud] })] }, [
  picture('puff', puff('#e6f5c9'), { width: 130, opacity: 0 }),
]);

export default level({
  words,
  scene: [pond(), picture('seat', seat, { y: -440 }), shiLayer, dragon, enemyLayer, frog],
  rules: [
    Level_166,
    {
      shetou: tongue,
      shetouTopBox: tip,
      enemyLayer,
      eyesBall,
      shi,
      shiLayer,
      dragon: dragon.get(Figure),
      eatSound: gulp,
      shiSound: toot,
      qingwaBody: frog,
    },
  ],
});
