/*
 * Builds the scene of one level from its map and its land: roads, soldiers, enemies and, in -637,
 * a guide. The nodes are made first; then the figures and labels in them are handed to the rules,
 * which so move the very nodes that are on show. The two graphs of the map go both to the road
 * picture and to Level_637, so that soldiers walk where roads are drawn.
 */
import pointing from 'noto:backhand-index-pointing-up';
import { type LevelScene, level } from '../../component/level';
import { numSoldier_bigSoldier, numSoldier_soldier, soldierKind } from '../../component/num-soldier';
import { clip, Figure, Label, label, type NodeData, node, picture, use } from '../../engine';
import { beach, colours, drawn, meadow, shadow, snow } from '../../look';
import { star, thud } from '../../sound';
import { Level_637 } from './level';
import { attackPathOf, maps, pathOf } from './maps';
import { arrow, cloudlet, plate, roads, soldierPicture, spark, swipeArrow, sword } from './pictures';
import wordsOf from './words';

const open = { horizon: 318, sun: 'none', trees: 'none' } as const;
/** Ten lands, each with its earth. */
const lands: Record<string, { place: () => NodeData; earth: string }> = {
  '-637': { place: () => meadow(open), earth: '#e8c98f' },
  '-638': {
    place: () => meadow({ ...open, grass: '#e6c67c', sky: '#ffe9bd', flowers: false }),
    earth: '#c9975c',
  },
  '-639': { place: () => meadow({ ...open, grass: '#7fbf8a', sky: '#d8f2c0' }), earth: '#e3d3b0' },
  '-640': { place: () => meadow({ ...open, grass: '#e2a15c', sky: '#ffe3b3' }), earth: '#f3ddb3' },
  '-641': { place: () => meadow({ ...open, grass: '#9ccf8f', sky: '#f9d7e3' }), earth: '#d9b48a' },
  '-642': { place: () => snow({ horizon: 318 }), earth: '#b7cfdf' },
  '-643': { place: () => meadow({ ...open, grass: '#b9a7d9', sky: '#e6dcf7' }), earth: '#efe0c8' },
  '-644': { place: () => beach({ horizon: 400, palm: false }), earth: '#d3a873' },
  '-645': { place: () => meadow({ ...open, grass: '#8aa65a', sky: '#ffd9a8' }), earth: '#d8c08c' },
  '-646': {
    place: () => meadow({ ...open, grass: '#d98b7a', sky: '#ffd0c2', flowers: false }),
    earth: '#f0c9a4',
  },
};

// ---- Soldiers ------------------------------------------------------------------------------------------

const swing = (length: number, angles: Record<number, number>, up = 0) =>
  ({
    sword: { angle: angles },
    body: { y: { 0: 0, [length / 2]: [up, 'sineOut'], [length]: [0, 'sineIn'] } },
  }) as const;

/**
 * Each pose ends at the sword angle and body height it began with, so it can repeat without a
 * jump. The track names must match the nodes 'sword' and 'body' in partsOf.
 */
const poses = [
  clip('idle', 1.4, swing(1.4, { 0: -20, 0.7: -26, 1.4: -20 }, 3), 0),
  clip('idle2', 0.5, swing(0.5, { 0: -20, 0.25: 10, 0.5: -20 }, 9), 0),
  clip('roll', 0.24, swing(0.24, { 0: -30, 0.12: -14, 0.24: -30 }, 14), 0),
  clip('walk', 0.36, swing(0.36, { 0: -30, 0.18: -14, 0.36: -30 }, 10), 0),
  clip('attack', 0.5, swing(0.5, { 0: -20, 0.1: 40, 0.2: -100, 0.5: -20 }, 12)),
  clip('win', 0.5, swing(0.5, { 0: 0, 0.25: 20, 0.5: 0 }, 30), 0),
];

/**
 * These indexes name both the tracks of poof and the pictures under 'die', so the two stay in
 * step.
 */
const puffs = [0, 1, 2, 3, 4];
/**
 * The puffs fan out from the middle: index 0 ends 60 to the left, 2 stays, 4 ends 60 to the right.
 * The odd ones rise to 46, the others just to 14.
 */
const poof = clip(
  'animation',
  0.5,
  Object.fromEntries(
    puffs.map((index) => [
      `puff${index}`,
      {
        x: { 0: 0, 0.5: [(index - 2) * 30, 'quadOut'] },
        y: { 0: 0, 0.5: [index % 2 ? 46 : 14, 'quadOut'] },
        scale: { 0: 0.3, 0.2: [1, 'quadOut'], 0.5: 0.5 },
        opacity: { 0: 255, 0.3: 255, 0.5: 0 },
      } as const,
    ]),
  ),
);
const flash = clip('animation', 0.6, {
  light: {
    scale: { 0: 0.2, 0.35: [2.6, 'quadOut'], 0.6: 3 },
    opacity: { 0: 255, 0.35: 255, 0.6: 0 },
    angle: { 0: 0, 0.6: 120 },
  },
});
/**
 * It has the same clip name and the same track, 'light', as flash, so lightOf can take either one.
 */
const slash = clip('animation', 0.3, {
  light: { scale: { 0: 0.3, 0.12: 1.1, 0.3: 0.6 }, opacity: { 0: 255, 0.15: 255, 0.3: 0 } },
});

type Kind = (typeof soldierKind)[keyof typeof soldierKind];
const isBigKind = (kind: Kind) =>
  [soldierKind.big_blue, soldierKind.enemy_big_red].some((big) => big === kind);

/** What all soldiers are made of. Their feet stand on their places. */
function partsOf(kind: Kind, colour: string, isEnemy: boolean) {
  const isBig = isBigKind(kind);
  const width = isBig ? 96 : 70;
  // The soldier is drawn 100 by 130, and this keeps its shape: a width of 70 gives a height of 91.
  const height = width * 1.3;
  const number = label('number', '1', { size: isBig ? 36 : 30, style: { plain: true } });
  // Body and sword are separate children, so that a pose can lift one and turn the other. The
  // sword's anchor lies near its lower end, where the hand is drawn, so it turns about the hand.
  const role = node('role', { with: [use(Figure, { clips: poses })] }, [
    node('body', {}, [picture('look', soldierPicture(colour, isEnemy, isBig), { y: height / 2 + 4, width })]),
    picture('sword', sword, { x: width * 0.4, y: width * 0.56, width: width * 0.3, anchorY: 0.15 }),
  ]);
  const die = node(
    'die',
    { active: false, with: [use(Figure, { clips: [poof] })] },
    puffs.map((index) => picture(`puff${index}`, cloudlet, { width: width * 0.7 })),
  );
  // From back to front: the shadow lies under the soldier, the badge covers the feet, and the
  // puffs come over everything.
  const children = [
    picture('shadow', drawn('soldierShadow', 80, 20, shadow(40, 10, 36)), { y: -16, width: width * 1.2 }),
    role,
    picture('badge', plate(isBig ? 78 : 58, isBig ? 44 : 36, colour), { y: 2 }, [number]),
    die,
  ];
  // The callers spread these into use(), so the keys have to be fields of both soldier components.
  const values = {
    soldierKind: kind,
    lbNumber: number.get(Label),
    roleSkeleton: role.get(Figure),
    dieSkeleton: die.get(Figure),
  };
  return { children, values, height };
}

/**
 * Makes one soldier only, which the rules get as moveSmallRoleNode, next to a parent node that is
 * still empty. The arrow hangs 24 above the height of 91, at 115.
 */
function smallSoldier() {
  const { children, values, height } = partsOf(soldierKind.small_blue, colours.blue, false);
  const imgArrow = picture('arrow', arrow, { y: height + 24 });
  return node('soldier', { with: [use(numSoldier_soldier, { ...values, imgArrow })] }, [
    ...children,
    imgArrow,
  ]);
}

const lightOf = (name: string, motion: typeof flash, y: number) =>
  node(name, { y, active: false, with: [use(Figure, { clips: [motion] })] }, [picture('light', spark)]);

/**
 * The light comes after the shared parts, so it shines in front of the soldier. Unlike an enemy,
 * this one is given no number here.
 */
function bigSoldier() {
  const { children, values } = partsOf(soldierKind.big_blue, colours.blue, false);
  const levelup = lightOf('levelup', flash, 50);
  const rules = use(numSoldier_bigSoldier, { ...values, levelupSkeleton: levelup.get(Figure) });
  return node('bigSoldier', { with: [rules] }, [...children, levelup]);
}

/** Enemies below this number are small, if another one stands behind them. */
const SMALL = 3;
const [FIRST_X, ENEMY_Y, BEHIND_SMALL, BEHIND_BIG] = [105, -530, 170, 124];

/**
 * Lines the enemies up from right to left, the first one at 105. For 2, 7, 3 in -643 the first is
 * small, so the others stand at -65 and -189.
 */
function enemiesOf(numbers: readonly number[]) {
  let x = FIRST_X;
  return numbers.map((number, index) => {
    // The last one is big whatever its number, so a row never ends with a small enemy.
    const isSmall = number < SMALL && index < numbers.length - 1;
    const kind = isSmall ? soldierKind.enemy_small_red : soldierKind.enemy_big_red;
    const { children, values } = partsOf(kind, colours.red, true);
    const strike = lightOf('strike', slash, 40);
    const rules = use(numSoldier_bigSoldier, { ...values, number, attackSkeleton: strike.get(Figure) });
    const enemy = node(index ? `enemy${index + 1}` : 'enemy', { x, y: ENEMY_Y, with: [rules] }, [
      ...children,
      strike,
    ]);
    // Lowered only after the node has taken its own x; the room depends on the enemy in front, not
    // on the one that follows.
    x -= isSmall ? BEHIND_SMALL : BEHIND_BIG;
    return enemy;
  });
}

// ---- The scene -----------------------------------------------------------------------------------------

function guide() {
  // Starts where the first swipe of Level_637 begins, give or take a fraction.
  const imgHand = picture('hand', pointing, { x: -142, y: 265, width: 90 });
  const guideNode = node('guide', {}, [
    picture('toLeft', swipeArrow, { x: -205, y: 292, width: 110 }),
    picture('toRight', swipeArrow, { x: 275, y: 292, width: 110, scaleX: -1 }),
    imgHand,
  ]);
  // Both names are fields of Level_637, because the result is spread into its values.
  return { guideNode, imgHand };
}

export default (id: string): LevelScene => {
  // The id must be in both maps and lands: an unknown one throws as soon as its land is taken
  // apart.
  const map = maps[id];
  const { place, earth } = lands[id];
  const [levelPathData, levelAttackPathData] = [pathOf(map), attackPathOf(map)];
  const smallSoldierParentNode = node('soldiers');
  const template = smallSoldier();
  const big = bigSoldier();
  const enemies = enemiesOf(map.enemies);
  // Elsewhere null is spread into the rules, which adds nothing, so guideNode and imgHand keep
  // their own null and no hand is moved.
  const first = id === '-637' ? guide() : null;
  return level({
    words: wordsOf(id),
    scene: [
      place(),
      picture('roads', roads(levelPathData, levelAttackPathData, earth, enemies.length), { y: -145 }),
      template,
      smallSoldierParentNode,
      ...enemies,
      big,
      ...(first ? [first.guideNode] : []),
    ],
    prompt: { y: 424 },
    mark: { x: 260, y: 300 },
    rules: [
      Level_637,
      {
        smallSoldierParentNode,
        moveSmallRoleNode: template,
        moveBigRole: big.get(numSoldier_bigSoldier),
        enemyArr: enemies.map((enemy) => enemy.get(numSoldier_bigSoldier)),
        hitSoundAudio: thud,
        starSoundAudio: star,
        levelPathData,
        levelAttackPathData,
        groups: (map.groups ?? []).map((group) => [...group]),
        ...first,
      },
    ],
  });
};
