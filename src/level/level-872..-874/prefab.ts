/*
 * Builds the level for one of three ids from shared parts. An entry of `looks` gives the scene,
 * the heads, the two drawings of what grows and the final treat. The default function turns these
 * into nodes, lays them out back to front, and hands the ones that change during play to
 * `Level_872`, together with the queues from `growths(id)`. Clips find their pictures by node
 * name, so a renamed node has to be renamed in its clips too.
 */
import balloon from 'noto:balloon';
import coconut from 'noto:bowling';
import bubbles from 'noto:bubbles';
import { type LevelScene, level } from '../../component/level';
import {
  BoxCollider,
  CircleCollider,
  clip,
  Figure,
  Label,
  label,
  type NodeData,
  node,
  type Picture,
  type Point,
  picture,
  playing,
  use,
} from '../../engine';
import { basket, beach, box, colours, desert, drawn, groundShadow, kitchen, line, panel } from '../../look';
import { pop } from '../../sound';
import { growths } from './growths';
import {
  growing,
  type Head,
  heads,
  mitt,
  moods,
  prong,
  RADIUS,
  RAIL,
  rootRing,
  string,
  thorns,
} from './heads';
import { Level_872, Tag } from './level';
import wordsOf from './words';

/** The middle of the head in play. */
const HEAD_Y = 40;

/**
 * What differs between the three levels. `place` is a function, so only the scenery of the level
 * asked for gets built, while `grows` is ready as soon as the table is.
 */
interface Look {
  place: () => NodeData;
  heads: readonly Head[];
  grows: [straight: Picture, bend: Picture];
  /** What the plucked ones enjoy at the end, and where, unless it floats above them. */
  treat: Picture;
  /**
   * Measured from the middle of `winHero`, which itself stands at y -95. A treat at y -350
   * therefore ends up at -445 in the scene. Left out, it becomes x 0, y 60 in `party`.
   */
  treatAt?: Point;
}
/**
 * The keys are the level ids with their minus sign, and `words.ts` has to know the same ones.
 */
const looks: Record<string, Look> = {
  '-872': {
    place: () => kitchen(),
    heads: ['onion', 'radish', 'turnip'],
    grows: growing('#a8743c', 24),
    treat: bubbles,
  },
  '-873': {
    place: () => beach({ horizon: -60 }),
    heads: ['coconut', 'kiwi', 'rambutan', 'peach'],
    grows: growing('#6b4326', 24),
    treat: coconut,
    treatAt: { x: -250, y: -350 },
  },
  '-874': {
    place: () => desert({ horizon: -120 }),
    heads: ['cactus', 'burr', 'durian', 'thistle'],
    grows: thorns('#8a6a45'),
    treat: balloon,
  },
};

// The picture of a head reaches higher than its ball.
const MIDDLE_OF_PICTURE = 60;

/**
 * Moods of the head in play. The `look` track swaps the expression and `.` moves the whole figure,
 * ball and string included. Every turn or stretch ends at its resting value, so the next clip
 * starts from an upright head.
 */
const heroClips = [
  clip('daiji', 1.2, {
    look: { frame: { 0: moods.idle } },
    '.': { angle: { 0: 0, 0.3: [2, 'sineInOut'], 0.9: [-2, 'sineInOut'], 1.2: [0, 'sineInOut'] } },
  }),
  clip('ba', 0.4, {
    look: { frame: { 0: moods.pulled } },
    '.': { scaleY: { 0: 1, 0.1: [1.07, 'sineOut'], 0.25: [0.97, 'sineInOut'], 0.4: 1 } },
  }),
  clip('ku', 1.2, {
    look: { frame: { 0: moods.hurt } },
    '.': { angle: { 0: 0, 0.15: -4, 0.3: 4, 0.45: -4, 0.6: 4, 0.75: -3, 0.9: 3, 1.2: 0 } },
  }),
  clip('xiao', 0.5, {
    look: { frame: { 0: moods.glad } },
    '.': { angle: { 0: 0, 0.12: -6, 0.37: 6, 0.5: 0 } },
  }),
];

/**
 * One head on its string, with its own hand. The two prongs are one picture, the lower mirrored by
 * `scaleY: -1`, so their angles run opposite: `ba` takes them from 6 and -6 to -4 and 4, which
 * closes the grip. The hand's collider sits 24 to the right of its origin, on the side away from
 * the mitt.
 */
function face(name: Head): NodeData {
  const hand = node('hand', {}, [
    node(
      'spineHand',
      {
        with: [
          use(BoxCollider, { size: { width: 18, height: 18 }, offset: { x: 24, y: 0 } }),
          use(Figure, {
            clips: [
              clip('daiji', 0.1, { upper: { angle: { 0: 6 } }, lower: { angle: { 0: -6 } } }),
              clip('ba', 0.05, {
                upper: { angle: { 0: 6, 0.05: -4 } },
                lower: { angle: { 0: -6, 0.05: 4 } },
              }),
            ],
          }),
        ],
      },
      [
        picture('upper', prong, { x: -26, y: 12 }),
        picture('lower', prong, { x: -26, y: -12, scaleY: -1 }),
        picture('mitt', mitt, { x: -84, width: 84 }),
      ],
    ),
  ]);
  // Touchable skin ends 24 inside the ball's radius, which leaves a rim that doesn't count as
  // `Tag.Face`.
  const skin = node('skin', { with: [use(CircleCollider, { radius: RADIUS - 24, tag: Tag.Face })] });
  return node(name, {}, [
    node('hero', { y: HEAD_Y, width: 2 * RADIUS, height: 2 * RADIUS }, [
      node('spineHero', { with: [use(Figure, { clips: heroClips })] }, [
        picture('string', string, { y: RAIL - 64 }),
        picture('ball', heads[name], { y: MIDDLE_OF_PICTURE }),
        picture('look', moods.idle, { y: -8 }),
      ]),
      skin,
      hand,
    ]),
  ]);
}

/**
 * Neighbours hop to different heights so the row doesn't move as one block: even places rise 26,
 * odd ones 42.
 */
const hopping = (index: number) =>
  clip(
    'hopping',
    0.6,
    { '.': { y: { 0: 0, 0.3: [26 + (index % 2) * 16, 'sineOut'], 0.6: [0, 'sineIn'] } } },
    0,
  );

/** All of them together, smooth and glad. */
const party = ({ heads: names, treat, treatAt = { x: 0, y: 60 } }: Look) =>
  node('winHero', { y: -95, active: false }, [
    picture('treat', treat, { ...treatAt, width: 170 }),
    ...names.map((name, index) =>
      node(`place${index}`, { x: (index - (names.length - 1) / 2) * 172, y: -130 + (index % 2) * 20 }, [
        picture('shadow', groundShadow(110), { y: -0.62 * RADIUS }),
        node(`guest${index}`, { scale: 0.62, with: [playing(hopping(index))] }, [
          picture('ball', heads[name], { y: MIDDLE_OF_PICTURE }),
          picture('look', moods.glad, { y: -8 }),
        ]),
      ]),
    ),
  ]);

const rail = drawn(
  'rail',
  750,
  34,
  box(0, 8, 750, 18, colours.wood, 9),
  line('M20 14H730', 'rgba(255,255,255,.35)', 4),
);

export default (id: string): LevelScene => {
  // The id must be a key of `looks`, as the next steps read its fields at once.
  const look = looks[id];
  // The order of `grows` decides which drawing gets which name: first straight, then bend. With
  // `anchorX: 0` a drawing starts at its root and turns around it.
  const [straight, bend] = look.grows.map((frame, index) =>
    picture(['straight', 'bend'][index], frame, {
      anchorX: 0,
      // Wide enough for a tap that comes a little late.
      with: [use(BoxCollider, { tag: Tag.Hair, size: { width: frame.width, height: frame.width } })],
    }),
  );
  // This ring and the two growths lie in the inactive `templates` node, so they don't show up in
  // the scene themselves.
  const circle = picture('circle', rootRing);
  const furLayer = node('furLayer');
  const circleLayer = node('circleLayer');
  const faces = look.heads.map(face);
  const winHero = party(look);
  const info = label('labGameInfo', '0/3', { size: 46, style: { plain: true } });
  // Later nodes are painted over earlier ones. `furLayer` comes before the faces, so what grows
  // there comes out from behind the ball, while `circleLayer` lies in front and keeps its rings
  // visible on the skin.
  return level({
    words: wordsOf(id),
    scene: [
      look.place(),
      node('templates', { active: false }, [straight, bend, circle]),
      picture('rail', rail, { y: HEAD_Y + RAIL }),
      furLayer,
      ...faces,
      circleLayer,
      winHero,
      picture('basket', basket(), { y: -525, width: 280 }),
      picture('counter', panel(130, 66), { y: -522 }, [info]),
    ],
    mark: { x: 245, y: -450 },
    rules: [
      Level_872,
      {
        straight,
        bend,
        circle,
        furLayer,
        circleLayer,
        winHero,
        labGameInfo: info.get(Label),
        faces,
        queues: growths(id),
        pluckSound: pop,
      },
    ],
  });
};
