import {
  clip,
  Figure,
  label,
  type NodeData,
  node,
  Particles,
  type Picture,
  type Point,
  picture,
  use,
} from '../../engine';
import { box, circle, colours, drawn, oval, tint } from '../../look';
import { sparkle } from '../../sound';
import { Daub, wiped } from '../daub';
import { DecorateSelect } from './decorate-select';
import {
  chipped,
  forms,
  hand,
  nailForms,
  nailLayer,
  nailSpots,
  nails,
  plainNails,
  singleNails,
} from './hand';
import { POLISHES, ResultRole, RubbingNails, RubbingNails0 } from './manicure';
import { choice } from './panel';
import { parlour } from './parlour';
import { PolishingMachine } from './steps';
import { polishBrush, polisher, puff, tool } from './tools';
import words from './words';

/** Where the hand lies. */
const HAND_Y = -95;

const file = drawn(
  'file',
  190,
  44,
  box(0, 5, 190, 39, '#b8577a', 20),
  box(0, 0, 190, 38, '#f59ab8', 19),
  box(34, 6, 122, 26, '#ffd9e4', 10),
);
/** What a file or a machine leaves of a nail, from wherever it is. */
const dust = (name: string, colour = '#ffffff', width = 0): NodeData =>
  node(name, {
    active: false,
    with: [
      use(Particles, {
        count: 60,
        duration: Number.POSITIVE_INFINITY,
        life: [0.5, 0.9],
        speed: [80, 240],
        area: { width, height: width / 4 },
        size: [12, 24],
        startColor: colour,
      }),
    ],
  });

/** From nail to nail, to and fro on each. */
const sanding = clip('sand', 3.5, {
  '.': {
    x: Object.fromEntries(
      nailSpots.flatMap(({ x }, index) =>
        [0, 1, 2, 3].map((turn) => [index * 0.7 + turn * 0.175, x + (turn % 2 ? 28 : -28)]),
      ),
    ),
    y: Object.fromEntries(
      nailSpots.flatMap(({ y }, index) => [
        [index * 0.7, HAND_Y + y + 30],
        [index * 0.7 + 0.55, HAND_Y + y + 30],
      ]),
    ),
  },
});

const lies = clip('move1', 0.4, { '.': { opacity: { 0: 0, 0.4: 255 } } });
const slides = clip('move2', 0.6, { '.': { y: { 0: 0, 0.6: [70, 'quadIn'] }, opacity: { 0: 255, 0.6: 0 } } });
const shimmers = clip('shimmer', 0.5, { '.': { opacity: { 0: 255, 0.25: 225, 0.5: 255 } } }, 0);

const blob = (colour: string): Picture =>
  drawn('blob', 100, 100, circle(50, 50, 44, colour), oval(34, 32, 13, 9, tint(colour, 0.6)));

/** A nail that gives off dust in the colour of its old polish while the machine is at it. */
function dustOf(spot: Point, colour: string, machineCheckNode: NodeData): NodeData {
  const particleNode = dust('polishing-dust', colour);
  const nailCheckNode = node('nail-check', { width: 44, height: 64 });
  const machine = use(PolishingMachine, { machineCheckNode, nailCheckNode, particleNode });
  return node('polished-nail', { x: spot.x, y: spot.y, with: [machine] }, [nailCheckNode, particleNode]);
}

interface NailBar {
  skin: string;
  sleeve: string;
  /** What is left of the polish before. */
  old: string;
  ground: NodeData;
  frame: string;
  table: string;
  things: readonly [Picture, Picture];
  steps: number;
  /** The form of the nails in the end; the rules leave the thumb's as it is. */
  form: number;
  ornaments?: readonly Picture[];
  /** Powder keeps its colour while it is filed. */
  isPowder?: boolean;
}

/** The same ornament on all nails, and so for each to choose from. */
const ornamentsToTry = (ornaments: readonly Picture[]): NodeData =>
  node(
    'ornaments',
    {},
    ornaments.map((each, index) =>
      node(
        `ornament${index}`,
        { active: false },
        nailSpots.map((spot, nail) => picture(`gem${nail}`, each, { ...spot, width: 38 })),
      ),
    ),
  );

/** The nails are filed as long as a finger holds. */
function filing(isPowder: boolean, filed: NodeData): NodeData {
  const still = picture('file', file, { x: 0, y: -446, active: false, opacity: 0 });
  const powder = dust('dust', '#ffffff', 120);
  const moving = node('filing', { y: HAND_Y, active: false, with: [use(Figure, { clips: [sanding] })] }, [
    picture('file-in-use', file),
    powder,
  ]);
  const prompt = label('hold', words.hold.zh, { y: -512, size: 40, color: colours.ink, active: false });
  const press = node('press', { y: -180, width: 700, height: 780, active: false });
  const sander = {
    abrasivesDB: moving.get(Figure),
    liziNode: powder,
    repressTextNode: prompt,
    abrasivesNode: still,
    touchNode: press,
  };
  const rules = isPowder
    ? use(RubbingNails, { ...sander, nailsNodeDB: filed.get(Figure) })
    : use(RubbingNails0, sander);
  return node('sanding', { with: [rules] }, [still, moving, prompt, press]);
}

/** The hand as its owner takes it home. */
function finishedHand(
  { skin, sleeve, form, ornaments = [], isPowder }: NailBar,
  starNode: NodeData,
): NodeData {
  const nailRoot = node('final-nails', {}, singleNails(form));
  const jewels = ornaments
    .slice(0, 1)
    .flatMap((gem) =>
      nailSpots.map((spot, index) => picture(`jewel${index}`, gem, { ...spot, width: 38, active: false })),
    );
  const role = use(ResultRole, {
    nailRoot,
    decorateArrNode: jewels,
    nailTypeSpriteFrame: [...nailForms],
    [isPowder ? 'decorate2SpriteFrame' : 'decorate0SpriteFrame']: [...ornaments],
    starNode,
  });
  return node('result', { y: HAND_Y, active: false, with: [role] }, [
    hand(skin, sleeve),
    nailRoot,
    ...jewels,
  ]);
}

/** A hand that gets its old polish off, its nails filed, and a new colour. */
export function nailBar(bar: NailBar) {
  const { skin, sleeve, old, ornaments = [], isPowder = false, ...place } = bar;
  const before = nailLayer('old-polish', chipped(old), wiped, true);
  const bare = nailLayer('bare-nails', plainNails('#ffe3da'), wiped, false);
  const polish = nails('polish', '#ffffff', { active: false });
  const rough = nails('rough-nails', '#f2cfc6');
  const mould = node('mould', { active: false, with: [use(Figure, { clips: [lies, slides] })] }, [
    forms('#f7dc95'),
  ]);
  const filed = node('filed', { active: false, with: [use(Figure, { clips: [shimmers] })] }, [
    nails('filed-nails', '#ffffff'),
  ]);
  const describeIcon = ornamentsToTry(ornaments);
  const bit = node('bit', { width: 24, height: 24 });
  const remover = isPowder
    ? tool('polisher', polisher(place.frame), true, [bit])
    : tool('cotton', puff('#fff6f0'), true);
  const items = [remover, polishBrush(isPowder ? POLISHES.slice(0, 4) : [])];
  const dusty = isPowder ? nailSpots.map((spot) => dustOf(spot, old, bit)) : [];
  const game = node('game', {}, [
    mould,
    hand(skin, sleeve),
    rough,
    polish,
    bare,
    before,
    filed,
    ...dusty,
    describeIcon,
  ]);
  const part = filing(isPowder, filed);
  const colourPanel = choice('colour', words.colour.zh, POLISHES.slice(0, 4).map(blob));
  const ornamentPanel = choice('ornament', words.ornament.zh, ornaments);
  const { scene, rules } = parlour({
    ...place,
    isHand: true,
    who: [game],
    tools: [...items, node('sanding-root', {}, [part]), colourPanel, ornamentPanel],
  });
  const result = finishedHand(bar, rules.starNode);
  // Behind the table, as the hand before. Nails fade and appear, but a hand stays where it lies.
  const [customer, table] = ['customer', 'table'].map((name) =>
    scene.findIndex((part) => part.name === name),
  );
  const resting = node('resting-hand', { y: HAND_Y }, [hand(skin, sleeve)]);
  return {
    scene: [
      ...scene.slice(0, customer),
      resting,
      ...scene.slice(customer, table),
      result,
      ...scene.slice(table),
    ],
    rules: {
      ...rules,
      items,
      daubs: [before.get(Daub), bare.get(Daub)],
      colorSelectRoot: colourPanel.get(DecorateSelect),
      resultNode: result.get(ResultRole),
      gameNode: game,
      rubbingNailsRoot: part.get(isPowder ? RubbingNails : RubbingNails0),
      colorNails: isPowder ? polish : rough,
      daub1_bg: polish,
      starSound: sparkle,
    },
    /** What only some of them have. */
    ornate: { decorateSelectRoot: ornamentPanel.get(DecorateSelect), describeIcon },
    mouldNode: mould,
  };
}
