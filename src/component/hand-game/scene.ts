/*
 * Builds a whole rock, paper, scissors level from what a caller supplies: words, ground, two
 * players and the things they wear. `handGame` lays out both players, their hands, a panel with
 * three choices and some hearts, then gives those same nodes to `HandGame`, whose rules work on
 * them. One order runs through hands, lights and choices, so an index means the same in each list.
 * `cape` and `belt` are pictures to dress the players in.
 */
import droplet from 'noto:droplet';
import raisedFist from 'noto:raised-fist';
import paperHand from 'noto:raised-hand';
import sparkles from 'noto:sparkles';
import scissorsHand from 'noto:victory-hand';
import { button, clip, Figure, type NodeData, node, type PartMotion, picture, use } from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, card, circle, colours, drawn, oval, shade, tile } from '../../look';
import { whoosh } from '../../sound';
import { StaysPut } from '../action-utils';
import { hearts } from '../hearts';
import { level } from '../level';
import { HandGame } from './rules';

/**
 * The order is shared with `NAMES` and with the `clicks` of `handGame`, where index 0 is rock, 1
 * scissors and 2 paper. Change one and the others must follow.
 */
const hands = [raisedFist, scissorsHand, paperHand];
const NAMES = ['rock', 'scissors', 'paper'];

/** Where hands are shown: beside the middle, below the faces. */
const [ASIDE, HEIGHT, SIZE] = [62, -215, 116];

const waits = clip('a', 1, { fist: { opacity: { 0: 0 } } });
/**
 * Three pumps of 46 units, down again at 0.6, 1.2 and 1.9 s. The fist fades only in the last 0.02
 * s, once it is back at rest, so that an open hand can take its place.
 */
const shakes = clip('newAnimation', 1.92, {
  fist: {
    opacity: { 0: 255, 1.9: 255, 1.92: 0 },
    y: {
      0: 0,
      0.3: [46, 'quadOut'],
      0.6: [0, 'quadIn'],
      0.9: [46, 'quadOut'],
      1.2: [0, 'quadIn'],
      1.5: [46, 'quadOut'],
      1.9: [0, 'quadIn'],
    },
  },
});

/** The hands of one side: a fist that is shaken, and the three that come of it. */
function handsOf(name: string, side: 1 | -1) {
  const place = { x: side * ASIDE, y: HEIGHT };
  // The outer node holds the place and the inner picture moves, so the clips can count `y` from 0
  // on either side. The picture's name must stay "fist", the key of both clips.
  const fist = node(`${name}-shakes`, { ...place, with: [use(Figure, { clips: [waits, shakes] })] }, [
    picture('fist', raisedFist, { width: SIZE, opacity: 0 }),
  ]);
  const shown = hands.map((hand, index) =>
    picture(`${name}-${NAMES[index]}`, hand, { ...place, width: SIZE * 1.15, active: false }),
  );
  return { fist, shown, all: node(`${name}-hands`, {}, [fist, ...shown]) };
}

/** Two that play rock, paper, scissors, and what each of them can lose. */
interface HandGameScene {
  words: LevelWords;
  ground: NodeData<any>;
  /** The player's side, in parts from the rear to the front. */
  boy: readonly NodeData[];
  /**
   * Only the parts in `boy` are put into the scene, so this node has to be among them to be seen.
   * The same holds for `girlWears` and `girl`.
   */
  boyWears: NodeData;
  girl: readonly NodeData[];
  /** What goes first, second, third and last. */
  girlWears: readonly NodeData[];
  faces?: readonly [NodeData, NodeData];
  /** Only two rounds, of which the player's side wins the last. */
  isShort?: boolean;
  levelID?: number;
  colour?: string;
  /** What changes at the end; its parts are "boy" and "girl". */
  ending?: Record<string, PartMotion>;
}

const [LEFT, GROUND] = [-205, -30];

/** The last fists go up in triumph. */
const goes: PartMotion = {
  y: { 0: HEIGHT, 0.25: [HEIGHT + 90, 'backOut'] },
  scale: { 0: 1, 0.5: 1, 0.7: [0, 'quadIn'] },
};
/**
 * Keys are paths of node names, so renaming a node here or in `handsOf` breaks them. A caller's
 * `ending` is spread over this, and an equal key replaces the whole entry.
 */
const calmDown: Record<string, PartMotion> = {
  'boy/excitement': { active: { 0: false } },
  'boy-hands/boy-rock': goes,
  'girl-hands/girl-rock': goes,
};

export function handGame(options: HandGameScene) {
  const {
    words,
    ground,
    girlWears,
    faces,
    isShort = false,
    levelID = -376,
    colour = colours.cool,
    ending,
  } = options;
  const [boyHands, girlHands] = [handsOf('boy', -1), handsOf('girl', 1)];
  const excitement = node('excitement', { x: 44, y: 116, active: false }, [
    picture('sparkles', sparkles, { x: 62, y: 52, width: 44 }),
    picture('drop', droplet, { width: 30 }),
  ]);
  // Each light is 176 wide behind a tile of 148, which leaves a rim of 14 all round. Both use the
  // same x: -190, 0 and 190.
  const lights = hands.map((_, index) =>
    picture('light', drawn('light', 176, 176, box(0, 0, 176, 176, colours.white, 44)), {
      x: (index - 1) * 190,
    }),
  );
  const choices = hands.map((hand, index) =>
    picture(NAMES[index], tile(148, colour), { x: (index - 1) * 190, with: [button()] }, [
      picture('hand', hand, { y: 4, width: 104 }),
    ]),
  );
  // At scale 0 nothing of the panel shows at first. The lights come before the choices so that
  // they lie behind them.
  const panel = node('panel', { y: -440, scale: 0 }, [
    picture('ground', card(620, 220, colours.paper, 44)),
    ...lights,
    ...choices,
  ]);
  const love = hearts('love', { width: 260, rise: 240 }, { x: -LEFT, y: 60, active: false });
  return level({
    words,
    scene: [
      ground,
      node('boy', { x: LEFT, y: GROUND, width: 260, height: 420 }, [...options.boy, excitement]),
      node('girl', { x: -LEFT, y: GROUND, width: 260, height: 420, with: [use(StaysPut)] }, options.girl),
      boyHands.all,
      girlHands.all,
      panel,
      love,
    ],
    mark: { x: 0, y: -430 },
    rules: [
      HandGame,
      {
        handSelectNode: panel,
        girlHandNode: girlHands.all,
        boyHandNode: boyHands.all,
        girlShangyi: girlWears[0],
        girlKuzi: girlWears[1] ?? null,
        girlNeiyi: girlWears[2] ?? null,
        girlNeiku: girlWears[3] ?? null,
        girlHandEffect: girlHands.fist.get(Figure),
        boyShangyi: options.boyWears,
        boyFaceNode: excitement,
        boyHandEffect: boyHands.fist.get(Figure),
        aixinEffectNode: love,
        xiuSound: whoosh,
        guessSelectArr: lights,
        girlHandKindArr: girlHands.shown,
        boyHandKindArr: boyHands.shown,
        bbbb: isShort,
        levelID,
        faceNode0: faces?.[0] ?? null,
        faceNode1: faces?.[1] ?? null,
      },
    ],
    clicks: { btnClick_shiTou: choices[0], btnClick_jianDao: choices[1], btnClick_bu: choices[2] },
    atTheWin: clip('ending', 1, { ...calmDown, ...ending }),
  });
}

/** A cape, as wide as its wearer's shoulders and more. */
export const cape = (colour: string) =>
  drawn(
    'cape',
    250,
    210,
    `<path d="M78 0H172L246 196Q186 214 125 202T4 196Z" fill="${shade(colour)}"/>`,
    `<path d="M78 0H172L214 200Q170 210 125 202T36 200Z" fill="${colour}"/>`,
    circle(125, 8, 15, colours.yellow),
  );

/** A champion's belt, with a plate of gold. */
export const belt = (colour: string) =>
  drawn(
    'belt',
    130,
    62,
    box(0, 15, 130, 34, shade(colour), 9),
    box(0, 13, 130, 30, colour, 9),
    oval(65, 33, 27, 25, shade(colours.yellow)),
    oval(65, 30, 27, 25, colours.yellow),
    circle(65, 30, 11, colours.white),
  );
