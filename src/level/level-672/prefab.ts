/*
 * Sets the table with a mouse king, a bottle and two cups, and wires them to Level_672. Shaking
 * the bottle brings up the fizz, then the spray is switched on and the cap flies off; only after
 * that can the cap be dragged to the king's head. The foam, the cap and its target are placed by
 * hand to fit the bottle's and the king's drawings.
 */
import cheese from 'noto:cheese-wedge';
import mouse from 'noto:mouse-face';
import tea from 'noto:teacup-without-handle';
import trophy from 'noto:trophy';
import { level } from '../../component/level';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { clip, Figure, node, picture, use } from '../../engine';
import { drawn, groundShadow, king, room, shadow } from '../../look';
import { cork } from '../../sound';
import { Level_672 } from './level';
import { bottlePicture, capPicture, fizzPicture, foam, tabletop } from './pictures';
import words from './words';

/** Where the bottle stands. */
const BOTTLE = { x: 110, y: -40 };

const his = king('his', { face: mouse, hat: undefined, arms: 'out' }, { y: 118, scale: 0.8 });
/**
 * Where the crown belongs. It sits inside the body, and the cap is moved to the same parent on
 * winning, so the crown hops and sways along with him.
 */
const capEndPosNode = node('capEndPosNode', { y: 236 });
/**
 * Both clips move just the body, so the cheese and the shadow keep still while he cheers. Clip b
 * begins and ends at angle -4 and height 0, so its loop has no jump.
 */
const spine1 = node(
  'king',
  {
    x: -225,
    y: -310,
    with: [
      use(Figure, {
        clips: [
          clip('a', 2, { body: { scaleY: { 0: 1, 1: [0.98, 'sineInOut'], 2: [1, 'sineInOut'] } } }, 0),
          clip(
            'b',
            0.5,
            {
              body: {
                angle: { 0: -4, 0.25: [4, 'sineInOut'], 0.5: [-4, 'sineInOut'] },
                y: {
                  0: 0,
                  0.125: [14, 'sineOut'],
                  0.25: [0, 'sineIn'],
                  0.375: [14, 'sineOut'],
                  0.5: [0, 'sineIn'],
                },
              },
            },
            0,
          ),
        ],
      }),
    ],
  },
  [
    picture('ground', drawn('kingShadow', 260, 44, shadow(130, 22, 120))),
    picture('throne', cheese, { x: 0, y: 96, width: 260, scaleX: -1 }),
    node('body', {}, [his, capEndPosNode]),
  ],
);

/** How high the drops fly. */
const PEAKS = [70, 130, 95, 160, 110, 80];
/**
 * Spreads six drops evenly to both sides: -3, -1.8, -0.6, 0.6, 1.8 and 3. Times 40, the outermost
 * end 120 from the middle.
 */
const drops = [-2, -1, 0, 1, 2, 3].map((way) => way * 1.2 - 0.6);
/**
 * The tracks find the drops by name, so foam0 to foam5 must match the children of the spray, and
 * each drop needs its own entry in PEAKS.
 */
const spray = clip(
  'spray',
  0.7,
  Object.fromEntries(
    drops.map((way, index) => [
      `foam${index}`,
      {
        x: { 0: 0, 0.7: way * 40 },
        y: { 0: 0, 0.3: [PEAKS[index], 'sineOut'], 0.7: [-30, 'sineIn'] },
        scale: { 0: 0.5, 0.3: 1, 0.7: 0.4 },
        opacity: { 0: 255, 0.5: 255, 0.7: 0 },
      } as const,
    ]),
  ),
  0,
);
/**
 * Stands beside the bottle in the scene and not inside it. That works because the bottle is back
 * in its place before the spray is shown, with the mouth 200 above its middle.
 */
const spine2 = node(
  'spray',
  { x: BOTTLE.x, y: BOTTLE.y + 205, active: false, with: [use(Figure, { clips: [spray] })] },
  drops.map((_, index) => picture(`foam${index}`, foam, { width: 44 })),
);

/**
 * As a child of the bottle it is shaken along. Its flight adds -130 and -400, so it comes down at
 * -130, -194 within the bottle, which is about -20, -234 in the scene: on the table.
 */
const bottleCap = picture('bottleCap', capPicture, { y: 206, width: 100 });
const fizz = picture('fizz', fizzPicture, { opacity: 0 });
// As high as its cap: that is what everybody touches first.
const bottle = node('bottle', { ...BOTTLE, width: 150, height: 480 }, [
  picture('glass', bottlePicture),
  fizz,
  bottleCap,
]);

/**
 * Level with the bottle's foot at -240. Afterwards only its x and opacity follow the bottle, so it
 * stays on the table when the bottle is lifted.
 */
const bottleShadow = picture('bottleShadow', groundShadow(180), { x: BOTTLE.x, y: -238 });
/**
 * Decoys: let go anywhere, they return and count as wrong.
 */
const cups = [
  picture('trophy', trophy, { x: 285, y: -290, width: 150 }),
  picture('teacup', tea, { x: 90, y: -380, width: 130 }),
];

/**
 * The bottle comes last so that its cap flies in front of the king and the cups, while the foam
 * rises behind the glass.
 */
export default level({
  words,
  scene: [
    room({ wall: '#cfe3f0', floor: '#b98d6a', pattern: 'stripes', window: 'none' }),
    picture('table', tabletop, { y: -500 }),
    spine1,
    bottleShadow,
    spine2,
    ...cups,
    bottle,
  ],
  mark: { x: -50, y: -470 },
  with: [use(Tessivo3_LevelCommon)],
  rules: [
    Level_672,
    {
      bottle,
      bottleShadow,
      spine2: spine2.get(Figure),
      bottleCap,
      capEndPosNode,
      spine1: spine1.get(Figure),
      cups,
      fizz,
      popSound: cork,
    },
  ],
});
