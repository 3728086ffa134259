/*
 * Builds the scene for six levels in which a hand holding a stone cracks nuts that roll over a
 * table, next to a jar for the kernels and a guest. The level id picks the background, guest,
 * table wood and sleeve; the rest of the layout is shared. Nodes and prefabs are made first,
 * because HitNut_GameMgr is handed references to them. Its instance then goes on to Level_866,
 * together with the jar's labels and the guest's Figure. The scene list at the end decides what is
 * painted over what, starting with the background.
 */
import pointing from 'noto:backhand-index-pointing-up';
import chipmunk from 'noto:chipmunk';
import hedgehog from 'noto:hedgehog';
import parrot from 'noto:parrot';
import { type LevelScene, level } from '../../component/level';
import { ball } from '../../component/line-game';
import {
  BoxCollider,
  clip,
  Figure,
  Label,
  label,
  type NodeData,
  node,
  Particles,
  type Picture,
  picture,
  prefab,
  Sprite,
  use,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  beach,
  bedroom,
  circle,
  colours,
  drawn,
  forest,
  groundShadow,
  kitchen,
  meadow,
  panel,
} from '../../look';
import { crack, drop, shatter, swish } from '../../sound';
import { HitNut_GameMgr } from './game';
import { Level_866 } from './level';
import { NutItem1, NutItem2 } from './nuts';
import { ordered } from './orders';
import {
  chip,
  crackPicture,
  cuff,
  grip,
  JAR,
  jarBack,
  jarFront,
  jarLabel,
  jarRim,
  kernels,
  shells,
  stonePicture,
  tableTop,
  wholeNuts,
} from './pictures';
import wordsOf from './words';

const NUT_WIDTH = 92;
/** Where the nuts roll over the table, and where the jar stands. */
const [TABLE, JAR_Y] = [-40, -440];

/**
 * The background is a function, so only the one for the opened level gets built. Where wood is
 * left out, as in both forests, the table takes colours.wood.
 */
interface Place {
  place: () => NodeData;
  guest: Picture;
  wood?: string;
  sleeve: string;
}
/**
 * The ids are the same as those of the win lines in words.ts. An id without an entry makes the
 * scene function throw as soon as it takes the fields apart.
 */
const places: Record<string, Place> = {
  '-866': { place: () => forest({ horizon: 60 }), guest: chipmunk, sleeve: colours.red },
  '-867': { place: () => kitchen(), guest: chipmunk, wood: '#c98f5a', sleeve: colours.blue },
  '-868': { place: () => beach({ horizon: 120 }), guest: parrot, wood: '#b98a5e', sleeve: colours.orange },
  '-869': {
    place: () => meadow({ sky: '#ffdcc9', grass: '#7fc2a0' }),
    guest: parrot,
    wood: '#9a6b48',
    sleeve: colours.yellow,
  },
  '-870': {
    place: () => forest({ horizon: 60, light: '#ffe3b3', ground: '#d9a25a' }),
    guest: hedgehog,
    sleeve: colours.green,
  },
  '-871': { place: () => bedroom(), guest: hedgehog, wood: '#96603c', sleeve: colours.purple },
};

// ---- What the game makes copies of ---------------------------------------------------------------------

const wholeNut = () => {
  const sp = picture('sp', wholeNuts[0], { width: NUT_WIDTH });
  // A sibling of sp and not its child, so it stays level when only sp is turned. At -44 it lies
  // near the lower edge of a nut that is 92 wide.
  const below = picture('shadow', groundShadow(104), { y: -44 });
  const parts = use(NutItem1, { sp: sp.get(Sprite), sfs: wholeNuts, shadow: below });
  // The shadow comes first among the children, so the nut is painted over it.
  return prefab(node('nut', { with: [parts] }, [below, sp]));
};

/**
 * Shows one of the kernels with a burst of nine crumbs behind it. It is given no physics body
 * here; the kernels that collide come from fallenKernel.
 */
const piece = () => {
  const sp = picture('sp', kernels[0], { width: 60 });
  const crumbs = node('start', {
    with: [
      use(Particles, {
        count: 9,
        life: [0.3, 0.5],
        startColor: '#ffe9b8',
        endColor: '#ffcf70',
        size: [8, 16],
      }),
    ],
  });
  return prefab(node('piece', { with: [use(NutItem2, { sp: sp.get(Sprite), sfs: kernels })] }, [crumbs, sp]));
};

/**
 * Called once for each kernel picture, so the list of prefabs keeps the order of kernels. The
 * picture is 52 wide on a body of 46, so two kernels that touch overlap by 6 to the eye.
 */
const fallenKernel = (frame: Picture) =>
  prefab(
    ball(
      'kernel',
      { width: 46, angle: 20 },
      { type: 'dynamic', density: 1, restitution: 0.2, friction: 0.3 },
      [picture('look', frame, { width: 52 })],
    ),
  );

/**
 * Tracks for a part thrown out from the middle. It rises to its top in 0.2 seconds, falls to -70
 * and fades during the last 0.15. The last keys stand at 0.5, so a clip using them has to last
 * that long. With x = -130 the left shell starts near -22, a sixth of the way out, and ends at
 * -130.
 */
const flying = (x: number, top: number, turn: number) => ({
  x: { 0: x / 6, 0.5: x },
  y: { 0: 0, 0.2: [top, 'sineOut'], 0.5: [-70, 'sineIn'] } as const,
  angle: { 0: 0, 0.5: turn },
  opacity: { 0: 255, 0.35: 255, 0.5: 0 },
});

/**
 * Tracks and skins find the halves by the names left and right, so a new name is needed in all
 * three places. Each skin gives both halves the same shell, and scaleX -1 makes the right one its
 * mirror image.
 */
const brokenNut = prefab(
  node(
    'hetao',
    {
      with: [
        use(Figure, {
          clips: [clip('hetao', 0.5, { left: flying(-130, 60, 200), right: flying(130, 70, -220) })],
          skins: Object.fromEntries(
            Object.entries(shells).map(([kind, shell]) => [kind, { left: shell, right: shell }]),
          ),
        }),
      ],
    },
    [picture('left', shells.hetao, { width: 52 }), picture('right', shells.hetao, { width: 52, scaleX: -1 })],
  ),
);

/**
 * How far each chip flies sideways. Its index gives the name, chip0 to chip4, under which the
 * track finds the picture. Chips near the middle fly higher: 130 - |x| / 3 is 130 for x = 0, but
 * 70 for x = 180, which also turns by 420 degrees.
 */
const chips = [-170, -90, 0, 100, 180];
const brokenStone = prefab(
  node(
    'shitou',
    {
      with: [
        use(Figure, {
          clips: [
            clip(
              'shitou',
              0.5,
              Object.fromEntries(
                chips.map((x, index) => [`chip${index}`, flying(x, 130 - Math.abs(x) / 3, x * 2 + 60)]),
              ),
            ),
          ],
        }),
      ],
    },
    chips.map((_, index) => picture(`chip${index}`, chip, { width: 70 - (index % 2) * 18 })),
  ),
);

// ---- The hand, the jar and the guest -------------------------------------------------------------------

function handWithStone(sleeve: string) {
  // Children of the stone, so they move and disappear with it. Both start inactive, and an unused
  // stone shows none.
  const cracks = [
    { x: -46, y: -16 },
    { x: 42, y: -22, angle: 160 },
  ].map((place, index) => picture(`crack${index}`, crackPicture, { ...place, width: 40, active: false }));
  const stone = picture('stone', stonePicture, { width: 170 }, cracks);
  const handSp = picture('handSp', grip, { y: 74, width: 146 });
  const end = picture('cuff', cuff(sleeve), { y: 148, width: 104 });
  // The grip comes last, so that the fingers lie over the stone and the cuff.
  return { hand: node('hand', { y: 122 }, [stone, end, handSp]), handSp, stone };
}

/**
 * A floor and two sides, with the middle of the jar as origin. The inner faces of the sides lie 16
 * inside the edges of the jar: 4 outwards, less half of the 40 they are thick. Centred at 60 and
 * 120 taller than the jar, they begin at its bottom and end 120 above its top, which keeps kernels
 * from slipping past the rim.
 */
const walls = [
  { x: 0, y: -JAR.height / 2, width: JAR.width, height: 40 },
  { x: -JAR.width / 2 - 4, y: 60, width: 40, height: JAR.height + 120 },
  { x: JAR.width / 2 + 4, y: 60, width: 40, height: JAR.height + 120 },
];

function jar() {
  const targetTitle = label('targetTitle', '10', { y: 22, size: 46, style: { plain: true } });
  const typeTitle = label('typeTitle', '', { y: -22, width: 164, height: 38, size: 32 });
  const tag = picture('tag', jarLabel, { y: -40, opacity: 235 }, [targetTitle, typeTitle]);
  const colliders = walls.map(({ x, y, width, height }) =>
    use(BoxCollider, { offset: { x, y }, size: { width, height } }),
  );
  // One static body carries all three boxes, so the jar stays put under the falling kernels. The
  // tag hangs on the front of the glass and moves with it.
  const bottle = node('bottle', { y: JAR_Y, with: [use(RigidBody, { type: 'static' }), ...colliders] }, [
    picture('bottleBottom', jarFront, {}, [tag]),
    picture('bottleTop', jarRim, { y: JAR.height / 2 - 4 }),
  ]);
  return { bottle, targetTitle, typeTitle };
}

/**
 * The body is anchored at its feet, so scaleY squashes it from above and leaves the feet on the
 * ground. Both clips end on the values they begin with and can be repeated without a jump. In glad
 * the guest hops 60 units, from -80 to -20 and back.
 */
const guestOf = (frame: Picture) =>
  node(
    'guest',
    {
      x: 252,
      y: -455,
      with: [
        use(Figure, {
          clips: [
            clip(
              'waits',
              1.6,
              { body: { scaleY: { 0: 1, 0.8: [0.96, 'sineInOut'], 1.6: [1, 'sineInOut'] } } },
              0,
            ),
            clip(
              'glad',
              0.4,
              {
                body: {
                  y: { 0: -80, 0.2: [-20, 'sineOut'], 0.4: [-80, 'sineIn'] },
                  scaleY: { 0: 0.9, 0.1: 1.08, 0.4: 0.9 },
                },
              },
              0,
            ),
          ],
        }),
      ],
    },
    [
      picture('ground', groundShadow(180), { y: -76 }),
      picture('body', frame, { y: -80, width: 176, anchorY: 0 }),
    ],
  );

/**
 * Two half-transparent discs, one on the other. In the middle they add up to an opacity of 0.7 +
 * 0.3 * 0.45, about 0.84.
 */
const ripple = drawn(
  'ripple',
  130,
  130,
  circle(65, 65, 62, 'rgba(255,255,255,.45)'),
  circle(65, 65, 42, 'rgba(255,255,255,.7)'),
);

// ---- The scene -----------------------------------------------------------------------------------------

export default (id: string): LevelScene => {
  const { place, guest, wood = colours.wood, sleeve } = places[id];
  const { hand, handSp, stone } = handWithStone(sleeve);
  const { bottle, targetTitle, typeTitle } = jar();
  const nutLayer = node('nutLayer', { y: TABLE });
  const brokenLayer = node('brokenLayer', { y: TABLE });
  // Begins 10 above the glass, which is still between the side walls, as these reach 120 above it.
  const dropLayer = node('dropLayer', { y: JAR_Y + JAR.height / 2 + 10 });
  const shadowHand = picture('shadowHand', groundShadow(180), {
    y: TABLE - 46,
  });
  const colliderArea = node('colliderArea', { width: 116, height: 100 });
  const checkNode = node('checkNode', { x: 450 });
  const g1 = picture('g1', pointing, { y: -20, width: 110 });
  // The pressing hand starts hidden, so g1 is the one that shows at first.
  const g2 = node('g2', { active: false }, [
    picture('ripple', ripple, { y: 40 }),
    picture('pressing', pointing, { width: 100 }),
  ]);
  const guidanceLayer = node('guidanceLayer', { x: -250, y: -470 }, [g1, g2]);
  // Anchored at its right end, while the total is anchored at its left. Both numbers grow away
  // from the slash, which stays in its place when a digit is added.
  const labCurItem = label('labCurItem', '0', { x: -14, anchorX: 1, size: 42, style: { plain: true } });
  const labTotalItem = label('labTotalItem', '10', { x: 14, anchorX: 0, size: 42, style: { plain: true } });
  const counter = picture('counter', panel(190, 66), { x: -250, y: -290 }, [
    labCurItem,
    label('separator', '/', { size: 42, style: { plain: true } }),
    labTotalItem,
  ]);
  const visitor = guestOf(guest);

  const rules = use(HitNut_GameMgr, {
    clickSound: swish,
    hitClip: crack,
    unhitClip: drop,
    stoneBrokenClip: shatter,
    nutLayer,
    brokenLayer,
    dropLayer,
    guidanceLayer,
    g1,
    g2,
    colliderArea,
    checkNode,
    nutBrokenPrefab: brokenNut,
    stoneBrokenPrefab: brokenStone,
    nutPrefab: wholeNut(),
    walnutPrefab: piece(),
    walnutRigidBodyPrefab: kernels.map(fallenKernel),
    hand,
    handSp: handSp.get(Sprite),
    shadowHand,
    stone,
    labCurItem: labCurItem.get(Label),
    labTotalItem: labTotalItem.get(Label),
    sf: crackPicture,
  });
  const game = node('game', { width: 750, height: 2000, with: [rules] });

  // The order matters for the jar: dropLayer stands between its back and its front, so kernels are
  // seen inside the glass. The broken parts come after the hand and fly in front of it.
  return level({
    words: wordsOf(id),
    scene: [
      place(),
      picture('table', tableTop(wood), { y: TABLE - 70 }),
      visitor,
      picture('jarBack', jarBack, { y: JAR_Y }),
      dropLayer,
      bottle,
      counter,
      shadowHand,
      nutLayer,
      hand,
      brokenLayer,
      colliderArea,
      checkNode,
      guidanceLayer,
      game,
    ],
    mark: { x: 230, y: 190 },
    rules: [
      Level_866,
      {
        ...ordered(id),
        hnMgr: game.get(HitNut_GameMgr),
        targetTitle: targetTitle.get(Label),
        typeTitle: typeTitle.get(Label),
        guest: visitor.get(Figure),
      },
    ],
  });
};
