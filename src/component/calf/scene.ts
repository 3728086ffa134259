import cloud from 'noto:cloud';
import {
  Figure,
  insidePolygon,
  label,
  type NodeData,
  node,
  type Picture,
  picture,
  type Sprite,
} from '../../engine';
import { RigidBody } from '../../engine/physics';
import type { LevelWords, Text } from '../../language/text';
import { box, colours, drawn, small as lettering, panel, shade, silhouette } from '../../look';
import { boom } from '../../sound';
import type { LevelScene } from '../level';
import { guideHand, lineLevel, noDrawing } from '../line-game';
import { PhysicsContact } from '../physics-contact';
import { BOMB, bar, bomb, bullet, calf, cannon, monster, stone } from './cast';
import { SoundCowBase, SoundCowCannons, SoundCowMonster } from './game';
import { type Corner, type Ground, land } from './land';

/** What one level is made of. All that can move waits for the first line. */
export interface CalfScene {
  /** Where the calf stands, and which way it looks. */
  calf: Corner;
  looks?: 'left' | 'right';
  /** Solid ground, by its corners, clockwise. */
  lands: readonly (readonly Corner[])[];
  /** Pits and caves, by their upper left and lower right corners: there one sees earth, and not the landscape. */
  hollows?: readonly (readonly [Corner, Corner])[];
  /** Where nothing can be drawn. */
  bans?: readonly { x: number; y: number; width: number; height: number }[];
  /** Bars that turn round their middle. */
  bars?: readonly { x: number; y: number; length: number; angle?: number }[];
  bombs?: readonly Corner[];
  stones?: readonly (readonly [x: number, y: number, size: number])[];
  /** How much bombs and stones weigh for their size, 1 unless told: no speck of a line holds up a heavy one. */
  density?: number;
  /** Cannons, and how fast their balls set off. */
  cannons?: readonly { at: Corner; speed: Corner }[];
  /** It flies by and drops things. */
  monster?: { at: Corner; way: number; seconds: number; bullets: number };
  /** Of the lines. */
  friction?: number;
  /** From the first line to the end. */
  resultTime?: number;
  /** Where a hand draws before the player does. */
  guide?: readonly Corner[];
  watch?: { x: number; y: number };
}

/** Where a calf gets into trouble. */
export interface Place {
  backdrop: NodeData<Sprite>;
  ground: Ground;
  /** Two things that lie in the ground, for whoever looks closely. */
  buried: readonly [Picture, Picture];
  ink?: string;
  /** The colour of its stones. */
  rock?: string;
}

/** The lowest place where a card doesn't cover the calf. */
const HELP_Y = -545;

/** Whether something round lies on solid ground or on a bar. What doesn't is held by a cloud until the first line. */
const rests = ([x, y, size]: readonly [number, number, number], { lands, bars = [] }: CalfScene): boolean => {
  const reach = size / 2 + 12;
  const below = [-45, 0, 45].map((degrees) => {
    const turn = (degrees * Math.PI) / 180;
    return { x: x + reach * Math.sin(turn), y: y - reach * Math.cos(turn) };
  });
  const isOnBar = bars.some(
    (beam) => Math.abs(x - beam.x) < beam.length / 2 && Math.abs(y - reach - beam.y) < 20,
  );
  const isOnLand = lands.some((corners) => {
    const outline = corners.map(([left, up]) => ({ x: left, y: up }));
    return below.some((point) => insidePolygon(point, outline));
  });
  return isOnBar || isOnLand;
};

/** Pits and caves show earth. */
const pit = (ground: Ground, [[left, top], [right, bottom]]: readonly [Corner, Corner], index: number) => {
  const [width, height] = [right - left, top - bottom];
  const earth = drawn(`hollow-${ground.earth}`, width, height, box(0, 0, width, height, shade(ground.earth)));
  return picture(`hollow${index}`, earth, { x: (left + right) / 2, y: (top + bottom) / 2 });
};

const find = (ground: Ground, thing: Picture, index: number) =>
  picture(`find${index}`, silhouette(thing, shade(ground.earth)), {
    x: index ? 300 : -300,
    y: HELP_Y + 20 - index * 24,
    width: 84,
    angle: index ? -20 : 16,
  });

/** What would fall at once lies on clouds until the first line is drawn. */
function cloudsIn(scene: CalfScene): NodeData {
  const { bombs = [], stones = [] } = scene;
  const heavy = [...bombs.map(([x, y]) => [x, y, BOMB] as const), ...stones];
  const held = heavy.filter((thing) => !rests(thing, scene));
  return node(
    'clouds',
    {},
    held.map(([x, y, size], index) =>
      picture(`cloud${index}`, cloud, { x, y: y - size * 0.66, width: size * 1.5 }),
    ),
  );
}

/** A scene of land, a calf and all that threatens it. */
export function calfLevel(words: LevelWords & { help: Text }, place: Place, scene: CalfScene): LevelScene {
  const { ground, backdrop, ink, rock = '#9a9793' } = place;
  const {
    hollows = [],
    bans = [],
    bars = [],
    bombs = [],
    stones = [],
    density = 1,
    cannons = [],
    friction = 0.4,
    resultTime = 5,
  } = scene;
  const lands = scene.lands.map((corners, index) => land(`land${index}`, corners, ground));
  const areas = bans.map((area, index) => noDrawing(`ban${index}`, area));
  const { role, figure } = calf(scene.calf, scene.looks);
  const turning = bars.map((at, index) => bar(`rotate${index}`, at));
  const falling = [
    ...bombs.map((at, index) => bomb(`bomb${index}`, at, density)),
    ...stones.map(([x, y, size], index) => stone(`stone${index}`, [x, y], size, rock, density)),
  ];
  const clouds = cloudsIn(scene);
  const guns = cannons.map(({ at, speed }, index) => cannon(`paotai${index}`, at, speed[0] < 0));
  const balls = guns.map(({ bullet }) => bullet.get(RigidBody));
  const bulletLayer = node('bulletLayer');
  const beast = scene.monster ? monster(scene.monster.at) : null;
  const guide = scene.guide ? guideHand(...scene.guide) : null;
  const helpNode = picture('help', panel(460, 68, colours.paper, 34), { y: HELP_Y, zIndex: 20 }, [
    label('text', words.help.zh, { ...lettering, y: 2 }),
  ]);

  const values = {
    friction,
    resultTime,
    clouds,
    guide,
    helpNode,
    actors: [figure.get(Figure)],
    bombSound1: boom,
    lineBreakObjs: [role.get(PhysicsContact)],
    dynamicObjs: [...falling, ...turning.map(({ beam }) => beam)]
      .map((thing) => thing.get(RigidBody))
      .concat(balls),
    polyNodes: [...lands, ...areas],
  };
  const rules = () => {
    if (beast && scene.monster) {
      const { way, seconds, bullets } = scene.monster;
      return [
        SoundCowMonster,
        { ...values, monster: beast, bullet1: bullet, bulletLayer, way, seconds, bullets },
      ] as const;
    }
    if (guns.length === 0) return [SoundCowBase, values] as const;
    const speeds = cannons.map(({ speed: [x, y] }) => ({ x, y }));
    const dapao = guns.map((gun) => gun.figure.get(Figure));
    return [SoundCowCannons, { ...values, bulletBodys: balls, dapao, speeds }] as const;
  };
  return lineLevel<SoundCowBase>({
    words,
    ink,
    watch: scene.watch,
    // Above all roofs, and what comes to lie on them.
    mark: { x: 0, y: 130 },
    scene: [
      backdrop,
      ...hollows.map((hollow, index) => pit(ground, hollow, index)),
      ...areas,
      ...turning.flatMap(({ pivot, beam }) => [beam, pivot]),
      ...lands,
      ...place.buried.map((thing, index) => find(ground, thing, index)),
      role,
      ...falling,
      clouds,
      ...guns.flatMap((gun) => [gun.bullet, gun.figure]),
      bulletLayer,
      ...(beast ? [beast] : []),
    ],
    front: [helpNode, ...(guide ? [guide] : [])],
    rules: rules(),
  });
}
