/*
 * Builds the nodes of a frog level and hands the very same nodes to the fields of `Level_166`, so
 * that the rules move what is drawn. `swarm` makes the layer of flies, which goes into
 * `frogAndFlies` as `enemyLayer`; that one adds the frog, its tongue and the droppings. Several
 * values here answer to the rules: the tongue's resting height, the tip's place and the clip's
 * name.
 */
import {
  BoxCollider,
  CircleCollider,
  type Clip,
  clip,
  Figure,
  GroupsApart,
  type NodeData,
  node,
  type Picture,
  picture,
  playing,
  prefab,
  type Sound,
  use,
} from '../../engine';
import { circle, drawn, puff } from '../../look';
import { gulp } from '../../sound';
import { Wenzi } from '../wenzi';
import { flyBody, frogBody, tongueStrip, tongueTip, wings } from './pond';
import { Level_166 } from './rules';

// ---- The flies -----------------------------------------------------------------------------------------

/** How wings beat, as a clip's way of their `scaleY`. */
export const beating = (seconds: number) =>
  Object.fromEntries(Array.from({ length: seconds * 10 + 1 }, (_, step) => [step / 10, step % 2 ? 0.45 : 1]));

/**
 * Gives neighbours different paths: fly 4 swings 12 + 1 * 5 = 17 to each side and 8 up. Only the
 * child `buzz` moves, so the fly's collider stays in its place.
 */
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

/** Flies at some places. Each hovers, unless it has a way of its own. */
export function swarm(places: readonly { x: number; y: number; way?: Clip }[]): NodeData {
  // `Level_166` asks each child of this layer for its `Wenzi` and takes a layer without children
  // for an eaten swarm, so nothing but flies belongs in it.
  const flies = places.map(({ way, ...place }, index) =>
    node(
      `fly${index}`,
      {
        ...place,
        group: 'fly',
        width: 84,
        height: 84,
        with: [use(Wenzi), use(CircleCollider, { radius: 34 }), playing(way ?? hover(index))],
      },
      [node('buzz', {}, [picture('wings', wings, { y: 16, anchorY: 0.2 }), picture('body', flyBody)])],
    ),
  );
  // Flies that touch one another are no meal yet.
  return node('flies', { with: [use(GroupsApart, { pairs: [['fly', 'fly']] })] }, flies);
}

// ---- The frog ------------------------------------------------------------------------------------------

const white = drawn('eye', 72, 72, circle(36, 36, 35, '#ffffff'));
const black = drawn('pupil', 40, 40, circle(20, 20, 19, '#2d2430'), circle(26, 13, 6, '#ffffff'));

/** Two eyes with pupils that can look about. */
export function frogEyes() {
  // y 10 is where `swing` puts a pupil while the tongue points straight up, so the eyes don't jump
  // at the start.
  const pupils = [0, 1].map(() => picture('pupil', black, { y: 10 }));
  const eyes = pupils.map((pupil, index) => picture('eye', white, { x: index ? 72 : -72, y: 84 }, [pupil]));
  return { pupils, eyes };
}

/** A frog with its tongue, the flies, and what it drops after a meal: the parts of a scene, and the rules. */
export function frogAndFlies(enemyLayer: NodeData, dropping: Picture, shiSound: Sound) {
  const tip = picture('tip', tongueTip, {
    y: 60,
    with: [use(BoxCollider, { size: { width: 50, height: 50 }, swept: true })],
  });
  // Anchored at its lower end, the tongue grows and swings from the mouth. Its height equals
  // `shetouMin`, and the tip starts at that same height.
  const tongue = picture('tongue', tongueStrip, { y: -10, anchorY: 0, width: 40, height: 60 }, [tip]);
  const { pupils, eyes } = frogEyes();
  const frog = node('frog', { y: -330 }, [picture('body', frogBody), ...eyes, tongue]);

  const shi = prefab(picture('dropping', dropping, { width: 64 }));
  // A dropping falls by 50 from here, to -475, about where `dragon` stands with its puff.
  const shiLayer = node('shiLayer', { x: 165, y: -425 });
  const cloud = clip('newAnimation', 0.5, {
    puff: { scale: { 0: 0.2, 0.3: [1, 'quadOut'], 0.5: 1.15 }, opacity: { 0: 255, 0.25: 255, 0.5: 0 } },
  });
  // `drop` switches this on and the rules leave it on; the clip ends at opacity 0, so it is unseen
  // between meals.
  const dragon = node('dragon', { x: 165, y: -480, active: false, with: [use(Figure, { clips: [cloud] })] }, [
    picture('puff', puff('#e6f5c9'), { width: 130, opacity: 0 }),
  ]);
  return {
    scene: [shiLayer, dragon, enemyLayer, frog],
    rules: [
      Level_166,
      {
        shetou: tongue,
        shetouTopBox: tip,
        enemyLayer,
        eyesBall: pupils,
        shi,
        shiLayer,
        dragon: dragon.get(Figure),
        eatSound: gulp,
        shiSound,
        qingwaBody: frog,
      },
    ] as const,
  };
}
