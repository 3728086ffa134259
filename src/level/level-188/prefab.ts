/*
 * Builds the scene of the bald man and hands its nodes to Level_188. The man carries hidden
 * grains, drops, sprouts, curls and copies of bag and can; the clips a, b and c, played by the
 * level in that order, reveal them by name, so part names and clip keys must agree. The draggable
 * tools are separate nodes, hidden or moved by the level as each clip starts. Seeds on the scalp
 * are faded by the level itself, timed to fit the clips.
 */
import sad from 'noto:disappointed-face';
import droplet from 'noto:droplet';
import ticklish from 'noto:face-with-raised-eyebrow';
import cooled from 'noto:relieved-face';
import seedling from 'noto:seedling';
import cool from 'noto:smiling-face-with-sunglasses';
import sunPicture from 'noto:sun';
import { level } from '../../component/level';
import { clip, Figure, label, node, picture, use } from '../../engine';
import { colours, man, wateringCan } from '../../look';
import { Level_188 } from './level';
import { curls, garden, grain, seedBag, sown, tonic } from './pictures';
import words from './words';

const SCALE = 1.65;
/**
 * Positions inside the man are multiplied by SCALE and then shifted by this: a grain ending at 150
 * lands at 150 * 1.65 - 185 = 62.5, just at CROWN, which is 64.15.
 */
const MAN_Y = -185;
/** The middle of his face above that of the man, before he is scaled. */
const FACE = 89;
/** The top of his head in the scene. */
const CROWN = MAN_Y + (FACE + 62) * SCALE;

const grains = [-18, 4, 26].map((x, index) =>
  picture(`grain${index}`, grain, { x, y: 196, width: 9, opacity: 0 }),
);
const drops = [-24, -6, 12, 30].map((x, index) =>
  picture(`drop${index}`, droplet, { x, y: 190, width: 19, opacity: 0 }),
);
/**
 * The outer two stand lower because the skull curves, and lean outwards: x = -46 gives an angle of
 * 23. The anchor near the foot lets them grow up out of the skin.
 */
const sprouts = [-46, -16, 16, 46].map((x, index) =>
  picture(`sprout${index}`, seedling, {
    x,
    y: FACE + [47, 60, 60, 47][index],
    anchorY: 0.05,
    width: 46,
    angle: -x * 0.5,
    scale: 0,
  }),
);

/** Things that fall on the head, one after the other. */
const falling = (parts: readonly { name: string }[], from: number, seconds: number) =>
  Object.fromEntries(
    parts.map(({ name }, index) => {
      // Each part starts 0.12 seconds after the one before: with from = 0.15, the third grain
      // starts at 0.39 and lands at 0.64. The second zero in its opacity keeps it unseen until
      // then.
      const begin = from + index * 0.12;
      return [
        name,
        {
          y: { [begin]: 196, [begin + seconds]: [150, 'quadIn'] },
          opacity: {
            0: 0,
            [begin]: 0,
            [begin + 0.02]: 255,
            [begin + seconds]: 255,
            [begin + seconds + 0.05]: 0,
          },
        } as const,
      ];
    }),
  );
/**
 * Pins the parts of the previous clip to opacity 0 from the first moment, whatever state that clip
 * left them in.
 */
const gone = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, { opacity: { 0: 0 } } as const]));

const sow = clip('a', 1.3, {
  face: { frame: { 0: ticklish } },
  bag: {
    opacity: { 0: 255, 0.9: 255, 1.1: 0 },
    angle: { 0: 60, 0.2: 128, 0.35: 116, 0.5: 130, 0.65: 116, 0.8: 130 },
  },
  ...falling(grains, 0.15, 0.25),
});
/**
 * Sprouts start at 0.75 to 1.05 seconds and are full at 1.05 to 1.35, while the level fades the
 * seeds out between 0.7 and 1.2.
 */
const water = clip('b', 1.5, {
  face: { frame: { 0: cooled } },
  can: { opacity: { 0: 255, 1.1: 255, 1.3: 0 }, angle: { 0: 0, 0.25: [38, 'quadOut'], 1: 38, 1.2: 10 } },
  ...gone('bag', ...grains.map(({ name }) => name)),
  ...falling(drops, 0.2, 0.3),
  ...Object.fromEntries(
    sprouts.map(({ name }, index) => [
      name,
      { scale: { 0: 0, [0.75 + index * 0.1]: 0, [1.05 + index * 0.1]: [1, 'backOut'] } } as const,
    ]),
  ),
});
/**
 * The sprouts swell and are gone by 0.6, while the curls start at 0.4 and overshoot before
 * settling at 1, so the head isn't bare in between.
 */
const grow = clip('c', 1.5, {
  face: { frame: { 0: cooled, 0.75: cool } },
  ...gone('can', ...drops.map(({ name }) => name)),
  ...Object.fromEntries(
    sprouts.map(({ name }) => [name, { scale: { 0: 1, 0.35: [1.5, 'sineInOut'], 0.6: 0 } } as const]),
  ),
  curls: { scale: { 0: 0, 0.4: 0, 0.8: [1.16, 'backOut'], 1: 0.95, 1.15: 1.04, 1.3: 1 } },
});

/**
 * The curls hang on a node 44 above the middle of the face, so they scale from the crown; their
 * picture is moved by -44 + 63 to bring its own origin back onto the face.
 */
const patient = man(
  'man',
  {
    face: sad,
    hair: 'bald',
    shirt: colours.orange,
    trousers: '#5b7aa6',
    detail: 'overalls',
    detailColour: '#5b7aa6',
  },
  { y: MAN_Y, scale: SCALE, with: [use(Figure, { clips: [clip('waits', 1), sow, water, grow] })] },
  [
    ...sprouts,
    // It grows out of the crown.
    node('curls', { y: FACE + 44, scale: 0 }, [picture('picture', curls, { y: -44 + 63 })]),
    ...grains,
    ...drops,
    picture('bag', seedBag, { x: 44, y: 222, width: 76, opacity: 0 }),
    picture('can', wateringCan(), { x: 84, y: 222, width: 122, opacity: 0 }),
  ],
);

/**
 * The order is the solution: Level_188 accepts just the item at its current step and picks the
 * clip by the same index.
 */
const items = [
  picture('seeds', seedBag, { x: -262, y: -440, width: 138 }),
  picture('can', wateringCan(), { x: 248, y: -440, width: 206 }),
  picture('sun', sunPicture, { x: -262, y: 222, width: 176 }),
];
const bottle = picture('0', tonic, { x: -98, y: -502, width: 104 }, [
  label('name', words.tonic.zh, { y: -18, width: 82, height: 50, size: 34, color: colours.plum }),
]);

/**
 * A sibling of the man, not a child, so its place is in scene units and SCALE doesn't apply.
 */
const blackPoint = picture('sown', sown, { y: CROWN - 34, width: 176, opacity: 0 });
/** Above the crown: one sows, pours and shines from there. */
const endPosNode = node('head', { y: CROWN + 30 });

/**
 * Tools and head share the parent `patch` because Level_188 subtracts their local positions
 * directly. It also lets the sun, at zIndex -1, slip behind the man yet stay in front of the
 * garden.
 */
export default level({
  words,
  scene: [garden, node('patch', {}, [patient, blackPoint, endPosNode, bottle, ...items])],
  mark: { x: 250, y: -440 },
  rules: [Level_188, { items, endPosNode, roleDragon: patient.get(Figure), blackPoint, tonic: bottle }],
});
