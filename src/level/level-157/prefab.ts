/*
 * Builds a figure in layers, a sheep over a wolf over a girl, and the two clips that move it. A
 * costume is put together by costume and taken off by falls, which addresses its parts by node
 * name, so the names in both and those of the heaps must agree. In down_up the sheep drops first,
 * the wolf at SECOND, and then the girl jumps out. The actor and its Figure are handed to
 * Level_157.
 */
import proud from 'noto:grinning-face-with-big-eyes';
import { confettiBurst } from '../../component/cheer';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { colours, girl, says, stage } from '../../look';
import { tap, zip } from '../../sound';
import { COSTUME, fleece, fur, oneMore, opening, pull, sheep, tail, wolf, ZIP } from './costumes';
import { Level_157 } from './level';
import words from './words';

/**
 * Height of the soles in the actor's own space. Costumes, heaps, tail and girl are all measured
 * from it, so they move together when it changes.
 */
const FEET = -250;
/** From the soles up to where a zip begins. */
const NECK = COSTUME.height - ZIP.top;

/** A costume that stands on its soles, with its zip shut. */
const costume = (name: string, frame: Picture, inside: string, isWorn: boolean) =>
  node(name, { y: FEET, active: isWorn }, [
    picture('suit', frame, { anchorY: 0 }),
    picture('open', opening(inside), { y: NECK, anchorY: 1, scaleY: 0 }),
    picture('pull', pull, { y: NECK - 26 }),
  ]);

/** From a moment on the pull runs down, the costume sinks, and a heap is left of it. */
const falls = (name: string, from: number, appears = 0) => {
  // With from = 0 the zip is open at 0.3, the costume sinks from 0.35, and at 0.72 its heap takes
  // over; with from = 2.3 that swap comes at 3.02. When appears is 0, its key replaces the 0:
  // false before it, so the sheep is there from the start.
  const down = from + 0.72;
  return {
    [`${name}/pull`]: { y: { [from]: NECK - 26, [from + 0.3]: [NECK - ZIP.length, 'quadIn'] } },
    [`${name}/open`]: { scaleY: { [from]: 0, [from + 0.3]: [1, 'quadIn'] } },
    [name]: {
      active: { 0: false, [appears]: true, [down]: false },
      scaleY: { [from + 0.35]: 1, [down]: [0.2, 'quadIn'] },
      scaleX: { [from + 0.35]: 1, [down]: [1.12, 'quadIn'] },
    },
    [`${name}Heap`]: {
      active: { 0: false, [down]: true },
      scaleY: { [down]: 1.15, [down + 0.15]: [0.9, 'sineOut'], [down + 0.25]: 1 },
    },
  } as const;
};

const HER = { y: FEET + 196, scale: 1.42 };
const hidden = node('hidden', { active: false }, [
  girl('girl', { face: proud, arms: 'out', shirt: colours.yellow, skirt: colours.yellow, hair: 'bob' }, HER, [
    picture('oneMore', oneMore, { y: -52 }),
  ]),
]);
const cheers = confettiBurst(
  'cheers',
  { y: 170, active: false },
  { speed: [250, 620], spread: 360, count: 7 },
);

/** When the wolf's zip opens. */
const SECOND = 2.3;
/**
 * The tail is set back to 0 because idles may have left it in mid-swing. The girl comes on at 2.8,
 * behind the wolf that is still sinking, shoots up to 40 at 2.95 together with the confetti, and
 * lands at 0 at 3.15.
 */
const downUp = clip('down_up', 3.4, {
  denial: { active: { 0: false } },
  admission: { active: { 0: false, 1: true, [SECOND]: false } },
  tail: { angle: { 0: 0 }, active: { 0: true, [SECOND + 0.4]: false } },
  ...falls('sheep', 0),
  ...falls('wolf', SECOND, 0.3),
  hidden: {
    active: { 0: false, [SECOND + 0.5]: true },
    y: { [SECOND + 0.5]: -110, 2.95: [40, 'quadOut'], 3.15: [0, 'quadIn'] },
  },
  cheers: { active: { 0: false, 2.95: true } },
});
/**
 * The tail swings twice up to 1.2 and rests while the sheep's pull wobbles from 1.3 to 2.2, so the
 * two don't move at once.
 */
const idles = clip(
  'idles',
  2.4,
  {
    tail: {
      angle: {
        0: 0,
        0.3: [12, 'sineInOut'],
        0.6: [0, 'sineInOut'],
        0.9: [12, 'sineInOut'],
        1.2: [0, 'sineInOut'],
      },
    },
    'sheep/pull': { angle: { 0: 0, 1.3: 0, 1.5: 14, 1.75: -10, 2: 6, 2.2: 0 } },
  },
  0,
);

const bubble = (name: string, text: string, active: boolean) =>
  says(name, text, { x: 20, y: 328, active }, { width: 400, height: 96, tail: 'left', size: 42 });

/**
 * Later children cover earlier ones: the sheep hides the wolf, and the wolf hides the girl. The
 * sheep's heap lies in front of the wolf, so it stays in view at his feet.
 */
const actor = node(
  'actor',
  { y: -185, scale: 1.2, width: 340, height: 500, with: [use(Figure, { clips: [idles, downUp] })] },
  [
    picture('tail', tail, { x: 96, y: FEET + 92, anchorX: 0.05, anchorY: 0.1 }),
    hidden,
    picture('wolfHeap', fur, { y: FEET, anchorY: 0, active: false }),
    costume('wolf', wolf, '#5d4a3a', false),
    picture('sheepHeap', fleece, { y: FEET - 14, anchorY: 0, active: false }),
    costume('sheep', sheep, COSTUME.fur, true),
    bubble('denial', words.denial.zh, true),
    bubble('admission', words.admission.zh, false),
    cheers,
  ],
);

export default level({
  words,
  scene: [stage({ horizon: -300, curtain: '#3f9c8f', wall: '#2f3a6b' }), actor],
  mark: { x: 215, y: -60 },
  rules: [
    Level_157,
    { girlNode: actor, womanBodyDragonBones: actor.get(Figure), clickSound: tap, sinkingSound: zip },
  ],
});
