import cow from 'noto:cow';
import laughing from 'noto:grinning-squinting-face';
import hamster from 'noto:hamster';
import puzzled from 'noto:thinking-face';
import { mask, type NodeData, node, picture, use } from '../../engine';
import { at, blend, boy, cloud, colours, drawn, girl, hole, shade } from '../../look';
import { bush, flower, from, hill, sun, tree, tuft } from '../../look/backdrops/scenery';
import { mascot } from '../../look/logo';
import { sunburst } from '../after-win';
import { Stage } from './stageLife';

const WIDTH = 750;
/** The meadow reaches below the lowest phone. */
const HEIGHT = 1200;
const GREEN = blend(colours.meadow, '#2f9a5b', 0.5);

const grass = tuft(0, 0, shade(colours.meadow));
const flowers = [colours.white, colours.pink, colours.yellow].map((colour) => flower(0, 0, colour));

/** What grows where neither people nor buttons stand. */
const plants: readonly (readonly [x: number, y: number, plant: string])[] = [
  [52, 486, grass],
  [96, 520, flowers[1]],
  [690, 500, flowers[0]],
  [652, 470, grass],
  [40, 600, flowers[2]],
  [706, 610, grass],
  [86, 946, grass],
  [140, 962, flowers[0]],
  [598, 958, flowers[1]],
  [660, 940, grass],
  [250, 1040, grass],
  [700, 1070, flowers[2]],
  [470, 1060, grass],
  [60, 1090, flowers[1]],
];

/** Hills without a sky: their picture's upper edge lies 300 above the scene's middle. */
const hills = drawn(
  'start-hills',
  WIDTH,
  HEIGHT,
  hill(150, 60, 170, blend(colours.meadow, colours.sky, 0.38)),
  tree(66, 196, 1.05, GREEN) + tree(146, 178, 0.7, GREEN) + tree(692, 226, 0.95, GREEN),
  hill(190, 240, 200, blend(colours.meadow, '#d6f0a0', 0.3)),
  bush(612, 232, 0.62, GREEN),
  from(420, colours.meadow),
  hill(330, 280, 336, colours.meadow),
  plants.map(([x, y, plant]) => at(x, y, plant, 1.3)).join(''),
);

const drift = (name: string, x: number, y: number, width: number) => picture(name, cloud(), { x, y, width });

const clouds = [
  drift('cloud0', -250, 330, 190),
  drift('cloud1', 120, 250, 130),
  drift('cloud2', 300, 400, 230),
];
const hero = mascot({ y: 82, scale: 1.2 });

/** Somebody looks out of a hole now and then. Only what is above its edge shows. */
const guest = picture('guest', hamster, { y: -92, width: 84 });
const den = node('den', { x: -142, y: -152 }, [
  picture('hole', hole(), { width: 128 }),
  node('opening', { y: 60, width: 110, height: 118, with: [mask()] }, [guest]),
]);

const thinker = boy('thinker', { face: puzzled, arms: 'chin' }, { x: -272, y: -30 });
const laugher = girl('laugher', { face: laughing, arms: 'hips' }, { x: 256, y: -30 });
const grazer = picture('grazer', cow, { x: 236, y: 138, width: 92 });

/** The game's people, who wait for the player. */
export const cast: readonly NodeData[] = [grazer, thinker, laugher, hero, den];

/** The meadow on which they stand, and all that moves there. */
export const scenery = node(
  'scenery',
  { with: [use(Stage, { clouds, hero, guest, thinker, laugher, grazer })] },
  [
    sunburst({ y: 110, color: colours.white }, 0.3),
    picture('sun', drawn('start-sun', 660, 660, sun(330, 330, 215)), { y: 130 }),
    ...clouds,
    picture('hills', hills, { y: 300 - HEIGHT / 2 }),
  ],
);
