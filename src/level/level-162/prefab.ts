/*
 * Builds the car wash: three stacked pictures of the car, each with a brush that lays free the
 * next state, three tools, the water jet, the progress card and the dove of the ending. The
 * picture that one layer reveals is the one the next layer starts from, so changing layers goes
 * unnoticed. Level_162 receives the parts at the end and matches layers, brushes and tools by
 * index alone.
 */
import dove from 'noto:dove';
import { Daub, progressCard } from '../../component/daub';
import { level } from '../../component/level';
import { clip, Figure, label, node, type Picture, picture, use } from '../../engine';
import { colours, groundShadow, splat, street, towel, waterGun } from '../../look';
import { drop, sparkle } from '../../sound';
import { cars, spurt, tin } from './cars';
import { Level_162, PLOP } from './level';
import words from './words';

const CAR_WIDTH = 660;

/** A layer: the car as it is, over which the brush lays free what the tool makes of it. */
function layer(name: string, before: Picture, after: Picture) {
  // Has the same width as the picture it lies in, so that the two cars coincide wherever the brush
  // has rubbed.
  const revealed = picture('revealed', after, { width: CAR_WIDTH });
  const brush = node(`${name}Brush`, { with: [use(Daub, { displayNode: revealed })] }, [revealed]);
  return { brush, layer: picture(name, before, { y: -60, width: CAR_WIDTH, active: false }, [brush]) };
}

/**
 * The order is that of the steps, and of ENOUGH in level.ts. All begin inactive; showStep() turns
 * on one and turns off the one before.
 */
const layers = [
  layer('rinse', cars.muddy, cars.wet),
  layer('dry', cars.wet, cars.dull),
  layer('wax', cars.dull, cars.shiny),
];

/**
 * A tool works only while its index equals the step, so this order has to follow the layers. The
 * gun must stay first, since the jet is placed relative to items[0].
 */
const items = [
  picture('gun', waterGun(), { x: -245, y: -440, width: 190, scaleX: -1, angle: 35 }),
  picture('towel', towel(), { x: -5, y: -440, width: 180 }),
  picture('wax-tin', tin, { x: 235, y: -440, width: 160 }, [
    label('wax-name', words.wax.zh, { y: -12, width: 106, height: 52, size: 40 }),
  ]),
];

const spurts = [0, 1, 2, 3].map((index) => picture(`spurt${index}`, spurt, { opacity: 0 }));
/**
 * Four drops fan out, keyed by the names of the nodes. Index 0 ends at x -30, y 95 - 27 = 68,
 * index 3 at x 42, y 68; the two between them reach 86.
 */
const spray = clip(
  'penshui',
  0.4,
  Object.fromEntries(
    spurts.map(({ name }, index) => [
      name,
      {
        x: { 0: 0, 0.4: -30 + index * 24 },
        y: { 0: 0, 0.4: [95 - Math.abs(index - 1.5) * 18, 'quadOut'] },
        angle: { 0: 25 - index * 16 },
        opacity: { 0: 255, 0.3: 255, 0.4: 0 },
      } as const,
    ]),
  ),
  0,
);
/**
 * Its distance from the gun's place, (65, 55), is measured at the start and kept while the gun is
 * dragged, so moving either one here shifts the spray on the gun.
 */
const jet = node('jet', { x: -180, y: -385, active: false, with: [use(Figure, { clips: [spray] })] }, spurts);

const { card, progBar } = progressCard(290);
/**
 * Covers the patches left unwaxed, as waxing ends at little more than 0.7. It is hidden by opacity
 * and not by `active`, because finish() sets only the opacity.
 */
const shine = picture('shine', cars.shiny, { y: -60, width: CAR_WIDTH, opacity: 0 });

const LANDS = { x: -60, y: 66 };
/**
 * All times hang on PLOP, as does the sound in finish(). With 0.8 the dove is at x 0 after 0.55
 * seconds, the drop falls from 170 to 66 until 0.8, and the mess spreads until 0.95.
 */
const visit = clip('visit', 1.7, {
  dove: {
    x: { 0: 470, [PLOP - 0.25]: LANDS.x + 60, 1.7: -480 },
    y: { 0: 250, [PLOP - 0.25]: [200, 'sineInOut'], 1.7: [270, 'sineInOut'] },
  },
  drop: {
    y: { [PLOP - 0.25]: 170, [PLOP]: [LANDS.y, 'quadIn'] },
    opacity: { 0: 0, [PLOP - 0.25]: 0, [PLOP - 0.24]: 255, [PLOP]: 255, [PLOP + 0.01]: 0 },
  },
  mess: { scale: { 0: 0, [PLOP]: 0, [PLOP + 0.15]: [1, 'backOut'] } },
});
const bird = node('bird', { active: false, with: [use(Figure, { clips: [visit] })] }, [
  picture('drop', splat(colours.white), { x: LANDS.x, width: 34, opacity: 0 }),
  picture('mess', splat(colours.white), { ...LANDS, width: 120, scale: 0 }),
  picture('dove', dove, { x: 470, width: 150 }),
]);

export default level({
  words,
  scene: [
    street({ horizon: -50, storeys: 1 }),
    picture('shadow', groundShadow(600), { y: -205 }),
    ...layers.map(({ layer }) => layer),
    shine,
    card,
    ...items,
    jet,
    bird,
  ],
  mark: { x: 225, y: 90 },
  rules: [
    Level_162,
    {
      dirtys: layers.map(({ brush }) => brush.get(Daub)),
      steps: layers.map(({ layer }) => layer),
      items,
      progBar,
      waterDragon: jet.get(Figure),
      endEff: shine,
      blinkSound: sparkle,
      bird: bird.get(Figure),
      plopSound: drop,
    },
  ],
});
