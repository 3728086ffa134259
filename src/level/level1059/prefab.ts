/*
 * Builds the scene of level 1059: the patient with its four moods, the six bitter things in its
 * belly and the tongs. The nodes are handed to Level1059 in bagArray, where the level finds them
 * by their place and not by their name.
 */
import broccoli from 'noto:broccoli';
import chocolate from 'noto:chocolate-bar';
import coffee from 'noto:hot-beverage';
import olive from 'noto:olive';
import pill from 'noto:pill';
import tea from 'noto:teacup-without-handle';
import { level } from '../../component/level';
import { operation, TOP, tongs } from '../../component/surgery';
import { clip, Figure, node, picture, use } from '../../engine';
import { Level1059 } from './level';
import { bitterMelon, faces, sweetMelon } from './patient';
import words from './words';

const { knife, cursor, edge, scene, rules } = operation();

/**
 * The face is set at time 0 and swings once over and back. It ends at the angle it began with, so
 * a repeat shows no jump: with length 2 and swing 4 it would go from -4 to 4 at 1 s and be at -4
 * again at 2 s.
 */
const feels = (frame: keyof typeof faces, length: number, swing: number) =>
  ({
    face: {
      frame: { 0: faces[frame] },
      angle: { 0: -swing, [length / 2]: [swing, 'sineInOut'], [length]: [-swing, 'sineInOut'] },
    },
  }) as const;
const patient = node(
  'patient',
  {
    y: -110,
    with: [
      use(Figure, {
        clips: [
          clip('1', 2, feels('bitter', 2, 2), 0),
          clip('2', 0.3, feels('tickled', 0.3, 4), 0),
          clip('3', 2, feels('relieved', 2, 2), 0),
          clip('4', 1, { ...feels('sweet', 1, 6), melon: { frame: { 0: sweetMelon } } }, 0),
        ],
      }),
    ],
  },
  [picture('melon', bitterMelon), picture('face', faces.bitter, { y: 208 })],
);

const tool = node('tongs', { x: -272, y: -440, width: 210, height: 210, scale: 0.76 }, [
  // Down to the middle: some look at the points, others at their finger.
  node('tip', { x: 52, y: 52, width: 92, height: 92 }),
  picture('arms', tongs, { angle: -45 }),
]);
/** All that is bitter. */
const inside = (
  [
    [coffee, -4, -66],
    [chocolate, -38, -120],
    [tea, 40, -112],
    [pill, -38, -178],
    [broccoli, 38, -174],
    [olive, 0, -228],
  ] as const
).map(([frame, x, y], index) =>
  picture(`bitter${index}`, frame, { x, y: TOP + y, width: 66, active: false }),
);

/**
 * The order of bagArray is a contract with level.ts: knife at 0, tongs at 1, the bitter things at
 * 2 to 7, as FIRST and LAST say there. Another bitter thing would need a higher LAST and a higher
 * finshNum, or the closing would start with something left inside.
 */
export default level({
  words,
  scene: scene('#a9dcd6', patient, inside, [tool]),
  rules: [
    Level1059,
    { ...rules, bagArray: [knife, tool, ...inside, cursor, edge], bodyAnim: patient.get(Figure) },
  ],
});
